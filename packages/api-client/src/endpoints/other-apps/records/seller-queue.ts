/*
 * Interprets order statuses for sellers and for badges: whether work remains, which step comes
 * next, how many orders share a status and which colours show it. The functions are independent
 * and keep no state. Each upper-cases its input first, so letter case never matters, and a missing
 * status falls to a default instead of throwing.
 */
import type { RestaurantOrder } from "../../../records/order";

/** The orders that a seller still has to do something about. */
export const SELLER_QUEUE_STATUSES: readonly string[] = [
  "PLACED",
  "ACCEPTED",
  "PREPARING",
  "READY_FOR_DISPATCH",
  "READY_FOR_PICKUP",
];

type MaybeStatus = string | null | undefined;

export function isSellerActionableStatus(status: MaybeStatus): boolean {
  return SELLER_QUEUE_STATUSES.includes(status?.toUpperCase() ?? "");
}

export function countOrdersByStatus(
  orders: readonly Pick<RestaurantOrder, "status">[],
): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const order of orders) {
    const status = order.status?.toUpperCase() ?? "UNKNOWN";
    counts[status] = (counts[status] ?? 0) + 1;
  }
  return counts;
}

export type SellerAction = "accept" | "preparing" | "ready" | "dispatch";

export function nextSellerAction(status: MaybeStatus): SellerAction | undefined {
  // READY_FOR_PICKUP counts as actionable above but has no case here, so it gives undefined, like
  // any unlisted status.
  switch (status?.toUpperCase()) {
    case "PLACED":
      return "accept";
    case "ACCEPTED":
      return "preparing";
    case "PREPARING":
      return "ready";
    case "READY_FOR_DISPATCH":
      return "dispatch";
  }
}

/**
 * The first match wins, and the words match anywhere: OUT_FOR_DELIVERY contains DELIVER and turns
 * green.
 */
const STATUS_CLASSES: [words: RegExp, classes: string][] = [
  [/CANCEL/, "bg-red-100 text-red-800"],
  [/DELIVER|FULFIL|COMPLETE/, "bg-green-100 text-green-800"],
  [/RESERV|CONFIRM/, "bg-blue-100 text-blue-800"],
  [/PEND|PLACED/, "bg-amber-100 text-amber-800"],
];

/** Style classes for a status badge on the web. */
export function orderStatusColor(status: MaybeStatus): string {
  const upper = status?.toUpperCase() ?? "";
  const match = STATUS_CLASSES.find(([words]) => words.test(upper));
  return match?.[1] ?? "bg-gray-100 text-gray-800";
}
