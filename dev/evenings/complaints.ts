/*
 * Compares what a tablet shows, stores, prints and has promised with the platform's own state, and
 * puts each difference into words. The evening asks twice and keeps only texts found both times,
 * so a text must stay the same for as long as its cause does.
 */
import type { Control } from "@/dev/platform/platform";
import { queueKeyFor } from "@/lib/order-model/kitchen-buckets";
import { kitchenStatusRank } from "@/lib/order-model/kitchen-status";
import type { Tablet } from "./tablet";

/** What staff at a tablet could complain of, once nothing is wrong any more. */
export function complaintsOf(tablet: Tablet, control: Control): string[] {
  const complaints: string[] = [];
  const complain = (text: string) => complaints.push(`${tablet.name}: ${text}`);
  const { orders, busyOrder, errors } = tablet.app().kitchen();
  const statusOf = new Map(orders.map(({ orderNumber, status }) => [orderNumber, status]));

  // This does more than ask: after lost tokens it also starts a new sign-in.
  if (!tablet.isSignedIn()) complain("signed out");
  if (busyOrder !== null) complain(`${busyOrder} still holds the kitchen`);
  for (const text of Object.values(errors)) complain(text);
  for (const action of tablet.device.storedActions()) complain(`stored: ${JSON.stringify(action)}`);

  // Failed accepts count too, so fewer tickets than accepts are no complaint; 4 tickets for 3
  // accepts are.
  if (tablet.device.printer.jobs > tablet.accepts()) complain("a ticket was printed twice");

  const { branches, orders: all } = control.restaurant();
  for (const { orderNumber, status, branchId } of all) {
    const shown = statusOf.get(orderNumber);
    if (branchId !== branches[0]?.id) continue;
    if (shown !== status) complain(`${orderNumber} is ${status}, and shows as ${shown}`);
  }
  if (all.some((order) => queueKeyFor(order) === "new") && !tablet.ring()) {
    complain("a new order, and nothing rings");
  }

  for (const { orderNumber, status } of tablet.promised) {
    const reached = control.order(orderNumber).status;
    // An order that has moved beyond the promised step has kept the promise.
    const isKept = kitchenStatusRank(reached) >= kitchenStatusRank(status);
    if (!isKept && !tablet.takenBack.has(orderNumber)) {
      complain(`${orderNumber} was to be ${status}, and is ${reached}`);
    }
  }
  return complaints;
}
