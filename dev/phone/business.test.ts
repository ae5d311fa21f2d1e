/*
 * Plays a whole working day through the app: one delivered order and one review are put into the
 * platform before sign-in, and the order's amount is then followed from the home screen to the
 * stats and into an exported file.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openAllWeek } from "../test/opening-hours.ts";
import { openPhone } from "./phone.ts";

test("the day's figures, insights and reviews are worked out by the phone's own engine", async (t) => {
  const phone = await openPhone(t);
  const { control } = phone.platform;
  const restaurant = control.restaurant();
  restaurant.hours = openAllWeek();
  // The amount is in pence: 1250 must show as £12.50 below.
  const { orderNumber } = control.placeOrder({ status: "DELIVERED", foodAmount: 1250 });
  restaurant.reviews.push({
    id: 1,
    sku: "WRAP",
    rating: 4,
    body: "Lovely food.",
    createdAt: new Date().toISOString(),
    orderNumber,
    buyerDisplayName: "Ana Lee",
    itemName: "Falafel wrap",
    foodQuality: 9,
    deliverySpeed: 8,
    packaging: 8,
  });
  await phone.signIn();
  await phone.see("Revenue, £12.50");
  await phone.press("Reviews");
  await phone.see("Lovely food.");
  // This returns at once; the next press waits until the Stats button is there.
  phone.pressBack();
  await phone.press("Stats");
  await phone.see("7 Days Total: £12.50");
  await phone.press("Export CSV");
  const report = await phone.sharedFile();
  assert.match(report.name ?? "", /^restaurant-insights-.*\.csv$/);
  assert.match(report.text, new RegExp(orderNumber));
});
