/*
 * Checks the courier's caption and detail together for seven states of an order, from no request
 * through search and trip to delivery. Each row gives a status, the tracking data and both
 * expected texts. The time is fixed, so the ages of the updates don't depend on when the test
 * runs.
 */
import type { JsonObject } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import { i18n } from "@/lib/i18n";
import { courierCaption, courierDetail } from "./courier-text";

// By the device's clock, wherever it is.
const now = new Date(2026, 2, 4, 19, 30).getTime();
/**
 * An hour has 3,600,000 ms, so hoursAgo(6) is 13:30 of the same day by the device's clock, written
 * in UTC.
 */
const hoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toISOString();

// The rows with six and seven hours stand on either side of the age at which a failed search turns
// stale: at six the caption is still the plain ETA, at seven it says that no courier was
// available.
test.each<[string, string, JsonObject, string, string | RegExp]>([
  [
    "nobody was asked",
    "READY_FOR_DISPATCH",
    {},
    "Courier ETA",
    "This order is ready, but no courier was requested.",
  ],
  ["the search is on", "PREPARING", { status: "OFFERED" }, "Courier ETA", "Looking for a courier"],
  [
    "nobody came forward",
    "NO_COURIER",
    { status: "NO_COURIER", updatedAt: hoursAgo(6) },
    "Courier ETA",
    "No courier accepted this order. You can offer it again.",
  ],
  [
    "nobody came forward long ago",
    "NO_COURIER",
    { status: "NO_COURIER", updatedAt: hoursAgo(7) },
    "No courier was available",
    /^The last search was Mar \d, .+\. No courier accepted\. You can offer it again\.$/,
  ],
  [
    "a courier is on the way here",
    "PREPARING",
    { status: "ACCEPTED", courierName: "Bo", etaMinutes: 4 },
    "Courier ETA (Bo)",
    "Arriving in 4 mins",
  ],
  [
    "a courier went silent",
    "OUT_FOR_DELIVERY",
    { status: "IN_TRANSIT", courierName: "Bo", updatedAt: hoursAgo(7) },
    "Delivery not confirmed",
    /^The last courier update was Mar \d, /,
  ],
  [
    "the order arrived",
    "DELIVERED",
    { status: "DELIVERED", courierName: "Bo" },
    "Courier · Bo",
    "Delivered",
  ],
])("what staff read of the courier when %s", (_, status, deliveryTracking, caption, detail) => {
  const order = exampleOrder({ status, deliveryTracking });
  expect(courierCaption(order, i18n.t, now)).toBe(caption);
  // A string need only occur in the detail, while a pattern can leave the formatted time open; the
  // caption above must be equal.
  expect(courierDetail(order, i18n.t, now)).toMatch(detail);
});
