/*
 * Turns a notification's data into the address of the screen to open, or null, on which openTap
 * discards the tap. The first check that fits decides, so their order matters.
 */
import type { JsonObject } from "@tamzo/api-client";
import { helpChatHref, orderHref, routes } from "@/navigation/routes";
import { dataText } from "./notification-data";

const ORDER_EVENT_PARTS = ["ORDER", "DELIVER", "DISPATCH", "PICKUP"];
const ORDER_EVENTS = [
  "",
  "PLACED",
  "ACCEPTED",
  "PREPARING",
  "READY",
  "READY_FOR_PICKUP",
  "READY_FOR_DISPATCH",
  "CANCELLED",
  "REFUNDED",
];

/** The address of the screen that a notification is about; null when there is none. */
export function routeNotification(data: JsonObject): string | null {
  const event = dataText(data, "eventType").toUpperCase();
  const thread = dataText(data, "threadKey");
  const order = dataText(data, "orderNumber");
  const speaksOf = (...parts: string[]) => parts.some((part) => event.includes(part));

  // Without a thread a CHAT_MESSAGE falls through: it opens help if there is a ticket number and
  // otherwise ends as null.
  if (event === "CHAT_MESSAGE" && thread) return helpChatHref(thread, order);
  if (dataText(data, "ticketNumber")) return routes.help;
  if (speaksOf("PAYOUT", "WEEKLY_SUMMARY")) return routes.earnings;
  // Has to precede the order check: ORDER_REVIEW contains ORDER too and would open the order.
  if (speaksOf("REVIEW")) return routes.reviews;
  if (speaksOf("NEW_FEATURE", "MAINTENANCE")) return routes.notifications;
  const isAboutOrder =
    ORDER_EVENTS.includes(event) ||
    event.startsWith("NO_COURIER") ||
    speaksOf(...ORDER_EVENT_PARTS);
  return order && isAboutOrder ? orderHref(order) : null;
}
