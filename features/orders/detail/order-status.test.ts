/*
 * Puts each pair of fulfilment mode and status through both helpers, so that the wording and the
 * colour of a badge are checked together.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { i18n } from "@/lib/i18n";
import { orderStatusText, orderStatusTone } from "./order-status";

// COMPLETED stands here once for each mode, since only its wording depends on it. The undefined
// status covers the fallbacks, "Order" and primary.
test.each([
  ["DELIVERY", "PLACED", "New", "warning"],
  ["DELIVERY", "OUT_FOR_DELIVERY", "Out For Delivery", "primary"],
  ["DELIVERY", "COMPLETED", "Delivered", "success"],
  ["PICKUP", "READY_FOR_COLLECTION", "Ready for pickup", "success"],
  ["PICKUP", "COMPLETED", "Collected", "success"],
  ["DELIVERY", "PENDING_RISK_REVIEW", "Payment under review", "warning"],
  ["DELIVERY", "PAYMENT_FAILED", "Payment Failed", "danger"],
  ["DELIVERY", "PARTIALLY_REFUNDED", "Partially Refunded", "success"],
  ["DELIVERY", undefined, "Order", "primary"],
])("a %s order that is %s reads %j in %s", (fulfillmentMode, status, text, tone) => {
  const order = exampleOrder({ fulfillmentMode, status });
  expect(orderStatusText(order, i18n.t)).toBe(text);
  expect(orderStatusTone(order)).toBe(tone);
});
