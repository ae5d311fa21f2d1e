import type { RestaurantOrder } from "@tamzo/api-client";
import { serverNow } from "@/lib/server-clock";
import { orderStatus } from "./status";

const MINUTE = 60_000;

/** How long a new order may wait for the kitchen's answer. */
export const ACCEPT_SLA_MS = 5 * MINUTE;
const URGENT_AFTER_MINUTES = 5;
/** An order wanted sooner than this is cooked at once, like any other. */
const SCHEDULING_LEAD_MS = 10 * MINUTE;

/** The instant of an ISO 8601 text, in milliseconds; none when it is absent or no date. */
export function instantOf(text: string | undefined): number | undefined {
  const instant = Date.parse(text?.trim() ?? "");
  return Number.isNaN(instant) ? undefined : instant;
}

export function acceptDeadline(order: RestaurantOrder): number {
  const deadline = (instantOf(order.createdAt) ?? serverNow()) + ACCEPT_SLA_MS;
  // Its payment was looked into for longer than that, and it has only now come to the kitchen.
  const changedAt = orderStatus(order) === "PLACED" ? instantOf(order.updatedAt) : undefined;
  return changedAt !== undefined && changedAt > deadline ? changedAt + ACCEPT_SLA_MS : deadline;
}

export function remainingMs(deadline: number, now = serverNow()): number {
  return Math.max(0, deadline - now);
}

/** A countdown such as "04:59", or "1:05:09" from an hour on. */
export function formatClock(milliseconds: number): string {
  const total = Math.max(0, Math.floor(milliseconds / 1000));
  const hours = Math.floor(total / 3600);
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  const clock = `${twoDigits(Math.floor((total % 3600) / 60))}:${twoDigits(total % 60)}`;
  return hours > 0 ? `${hours}:${clock}` : clock;
}

export function isUrgentPlaced(order: RestaurantOrder, now = serverNow()): boolean {
  const age = minutesSince(order.createdAt, now);
  return orderStatus(order) === "PLACED" && age !== undefined && age >= URGENT_AFTER_MINUTES;
}

export function minutesSince(text: string | undefined, now = serverNow()): number | undefined {
  const instant = instantOf(text);
  return instant === undefined ? undefined : Math.max(0, Math.floor((now - instant) / MINUTE));
}

/** Milliseconds until the food should be ready; negative when it is late. */
export function prepRemainingMs(order: RestaurantOrder, now = serverNow()): number | undefined {
  if (!["ACCEPTED", "PREPARING"].includes(orderStatus(order))) return undefined;
  const ready = instantOf(order.prepEtaAt);
  if (ready !== undefined) return ready - now;
  const minutes = order.prepMinutes ?? 0;
  const start = instantOf(order.prepStartsAt ?? order.createdAt);
  if (start === undefined || !Number.isFinite(minutes) || minutes <= 0) return undefined;
  return start + minutes * MINUTE - now;
}

/** When a scheduled order is wanted; none for an order that is wanted as soon as possible. */
export function scheduledAt(order: RestaurantOrder, now = serverNow()): number | undefined {
  const wanted = instantOf(order.requestedFor);
  return wanted !== undefined && wanted - now >= SCHEDULING_LEAD_MS ? wanted : undefined;
}
