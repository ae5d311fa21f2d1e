/*
 * Reads the courier's side of an order from its loosely shaped tracking record: arrival, name,
 * assignment, progress and age. Texts are looked up under several keys, and the first one found
 * decides. Progress and both staleness checks share one upper-cased job status, whereas assignment
 * reads the status keys in another order and also accepts a courier's name or id as proof. Times
 * are measured against the server's clock unless the caller passes its own to the staleness
 * checks.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { MessageKey } from "@/lib/i18n";
import { serverNow } from "@/lib/server-clock";
import { firstString, namesOtherPlatform, trackingRecord } from "./loose-text";
import { instantOf } from "./timing";

/**
 * Keys are upper case to match what jobStatus returns. A status that isn't listed has no caption,
 * so the lookup gives undefined.
 */
const PROGRESS_CAPTIONS: Record<string, MessageKey> = {
  NO_COURIER: "suite.restaurant.ops.courierNone",
  CREATED: "suite.restaurant.ops.courierSearching",
  OFFERED: "suite.restaurant.ops.courierSearching",
  ACCEPTED: "suite.restaurant.ops.courierAssignedLine",
  AT_PICKUP: "suite.restaurant.ops.courierAtPickup",
  PICKED_UP: "suite.restaurant.ops.courierOnTheWay",
  IN_TRANSIT: "suite.restaurant.ops.courierOnTheWay",
  AT_DROPOFF: "suite.restaurant.ops.courierAtDropoff",
  DELIVERED: "suite.restaurant.ops.courierDelivered",
  FAILED: "suite.restaurant.ops.courierFailed",
  CANCELLED: "suite.restaurant.ops.courierCancelled",
  RETURNED: "suite.restaurant.ops.courierReturned",
};

/**
 * Final states are in neither list, so a delivery that ended long ago never counts as stale.
 * ACCEPTED is in neither as well.
 */
const IN_PROGRESS = ["AT_PICKUP", "PICKED_UP", "IN_TRANSIT", "AT_DROPOFF"];
const SEARCHING = ["NO_COURIER", "CREATED", "OFFERED"];
const STALE_AFTER_MS = 6 * 60 * 60_000;

/**
 * Matches anywhere in the status, so that a longer one such as EN_ROUTE_TO_PICKUP counts too.
 */
const ASSIGNED = /ASSIGNED|ACCEPTED|EN_ROUTE|AT_PICKUP|PICKED_UP|IN_TRANSIT|AT_DROPOFF|ARRIVED/;

/** Whole minutes until the courier arrives. */
export function etaMinutes(order: RestaurantOrder): number | undefined {
  const tracking = trackingRecord(order);
  const minutes = tracking?.etaMinutes ?? tracking?.etaMins;
  // A finite number wins over any arrival time; a count sent as text falls through to the times
  // below.
  if (typeof minutes === "number" && Number.isFinite(minutes)) return wholeMinutes(minutes);
  const arrival = instantOf(firstString(tracking, ["etaAt", "dropoffEtaAt"]));
  return arrival === undefined ? undefined : wholeMinutes((arrival - serverNow()) / 60_000);
}

export function courierName(order: RestaurantOrder): string | undefined {
  const name = firstString(trackingRecord(order), [
    "courierName",
    "courierDisplayName",
    "assignedCourierName",
  ]);
  // A delivery platform's name in this field names no person, so it counts neither as a name nor,
  // in courierAssigned, as an assignment.
  return name && !namesOtherPlatform(name) ? name : undefined;
}

export function courierAssigned(order: RestaurantOrder): boolean {
  const tracking = trackingRecord(order);
  // "status" comes before "jobStatus" here, unlike in jobStatus() below: with OFFERED and ACCEPTED
  // in that order, no courier is assigned, yet the caption is the one for ACCEPTED.
  const status = firstString(tracking, ["status", "jobStatus", "courierStatus"]) ?? "";
  return (
    ASSIGNED.test(status.toUpperCase()) ||
    Boolean(courierName(order) || tracking?.courierId || tracking?.courierUserId)
  );
}

/** The catalog key that tells how far the delivery has come. */
export function courierProgressKey(order: RestaurantOrder): MessageKey | undefined {
  return PROGRESS_CAPTIONS[jobStatus(order)];
}

export function courierProgressUpdatedAt(order: RestaurantOrder): number | undefined {
  return instantOf(firstString(trackingRecord(order), ["updatedAt"]));
}

/** Whether a courier who should be on the way has not been heard of for hours. */
export function courierProgressIsStale(order: RestaurantOrder, now = serverNow()): boolean {
  return IN_PROGRESS.includes(jobStatus(order)) && isStale(order, now);
}

/** Whether the search for a courier ended so long ago that its outcome says nothing any more. */
export function courierSearchIsStale(order: RestaurantOrder, now = serverNow()): boolean {
  return SEARCHING.includes(jobStatus(order)) && isStale(order, now);
}

export function courierUnavailable(order: RestaurantOrder): boolean {
  // A longer status that contains NO_COURIER counts here, while SEARCHING asks for the exact word.
  return jobStatus(order).includes("NO_COURIER");
}

function jobStatus(order: RestaurantOrder): string {
  // An order without a status gives "", which is in no list and has no caption.
  return (firstString(trackingRecord(order), ["jobStatus", "status"]) ?? "").toUpperCase();
}

function isStale(order: RestaurantOrder, now: number): boolean {
  const updated = courierProgressUpdatedAt(order);
  return updated !== undefined && now - updated > STALE_AFTER_MS;
}

/**
 * An arrival 90 seconds overdue is -1.5 minutes, rounds to -1 and is shown as 0.
 */
const wholeMinutes = (minutes: number) => Math.max(0, Math.round(minutes));
