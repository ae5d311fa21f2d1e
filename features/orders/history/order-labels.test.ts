/*
 * Checks the texts for an order: how it ended, when it was placed and for when it was wanted. The
 * times are fixed and the market is in Tokyo, so the results do not hang on the device's clock or
 * zone.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { i18n } from "@/lib/i18n";
import { orderOutcome } from "./order-outcome";
import { placedLabel, scheduledLabel } from "./order-times";

// The first row has both a closed status and a refund, and the refund must win. The last has a
// status whose label is made from its own name.
test.each([
  { order: { status: "DELIVERED", settlementStatus: "REFUNDED" }, label: "Refunded" },
  { order: { status: "PENDING_RISK_REVIEW" }, label: "Payment under review" },
  { order: { status: "REJECTED" }, label: "Rejected" },
  { order: { status: "COMPLETED", fulfillmentMode: "PICKUP" }, label: "Collected" },
  { order: { status: "COMPLETED" }, label: "Delivered" },
  { order: { status: "RETURNED_TO_SHOP" }, label: "Returned To Shop" },
])("$order ended as $label", ({ order, label }) => {
  expect(orderOutcome(exampleOrder(order), i18n.t).label).toBe(label);
});

const market = { locale: "en-GB", timezone: "Asia/Tokyo" };
/**
 * In Tokyo, nine hours ahead, this is 01:00 on 9 May, so 15:05 UTC on the 8th is already today at
 * 0:05, and ten minutes earlier is yesterday.
 */
const now = Date.parse("2026-05-08T16:00:00Z");

test.each([
  { createdAt: "2026-05-08T15:05:00Z", label: "Today, 0:05" },
  { createdAt: "2026-05-08T14:55:00Z", label: "Yesterday, 23:55" },
  { createdAt: "2026-05-07T14:55:00Z", label: "7 May, 23:55" },
])("an order of $createdAt came $label by the market's clock", ({ createdAt, label }) => {
  expect(placedLabel(exampleOrder({ createdAt }), market, i18n.t, now)).toBe(label);
});

test("an order counts as scheduled from ten minutes after it was placed", () => {
  const createdAt = "2026-05-08T09:00:00Z";
  const label = (requestedFor: string) =>
    scheduledLabel(exampleOrder({ createdAt, requestedFor }), market, i18n.t);
  // Nine minutes still count as at once; ten do not, and 09:10 UTC is 18:10 in Tokyo.
  expect(label("2026-05-08T09:09:00Z")).toBe("");
  expect(label("2026-05-08T09:10:00Z")).toBe("Scheduled for Fri 18:10");
});
