/*
 * Follows orders through the kitchen, by delivery and by collection, on a phone and on a tablet.
 * Most tests sign in, open the queue and let takeNewOrder bring an order to ACCEPTED, then go on
 * from the Prep tab. Steps of staff are pressed on the page and checked on the platform; steps of
 * couriers and colleagues are made on the platform and must show on the page. The order number
 * ties both sides together.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import type { Platform } from "../platform/platform.ts";
import { openApp, openQueue, openTab, press, serverHas, signIn, tablet, tap } from "./browser.ts";

/**
 * Places an order, accepts it in the alert and returns it once both sides agree. The queue must be
 * open and no other alert showing, since the button is found by its name alone.
 */
async function takeNewOrder(
  page: Page,
  platform: Platform,
  fulfillmentMode: "DELIVERY" | "PICKUP",
) {
  const order = platform.control.placeOrder({ fulfillmentMode });
  // On a tablet the order has such a button beside the queue, too.
  const accept = page
    .getByRole("dialog")
    .getByRole("button", { name: "Accept order", exact: true });
  await tap(accept);
  await serverHas(platform, order.orderNumber, "ACCEPTED");
  // While the alert is still closing it covers the page, and the caller's next press would not get
  // through.
  await accept.waitFor({ state: "hidden" });
  return order;
}

test("an order is worked from its arrival until the courier has delivered it", async (t) => {
  const { page, platform, problems } = await openApp(t);
  await signIn(page);
  await openQueue(page);
  const { orderNumber } = await takeNewOrder(page, platform, "DELIVERY");

  await openTab(page, "Prep, 1 order");
  await press(page, `Start preparing ${orderNumber}`);
  await serverHas(platform, orderNumber, "PREPARING");

  await press(page, new RegExp(`^Order ${orderNumber}`));
  await page.getByRole("heading", { name: `Order #${orderNumber}` }).waitFor();
  await press(page, "Mark as Ready for Dispatch");
  await serverHas(platform, orderNumber, "READY_FOR_DISPATCH");

  // The courier moves one step at a time, and the loop stops at AT_PICKUP so that the page can be
  // checked before the food leaves.
  for (const step of ["OFFERED", "ACCEPTED", "AT_PICKUP"] as const) {
    platform.control.moveCourier(orderNumber, step);
  }
  await page.getByText("Courier at the restaurant").first().waitFor();
  for (const step of ["PICKED_UP", "IN_TRANSIT", "AT_DROPOFF", "DELIVERED"] as const) {
    platform.control.moveCourier(orderNumber, step);
  }
  await page.getByText("Delivered").first().waitFor();
  assert.deepEqual(problems, []);
});

test("a phone shows what was ordered, and what the customer wrote, before anyone scrolls", async (t) => {
  const { page, platform } = await openApp(t);
  await signIn(page);
  const price = { unitPrice: 850, lineTotal: 850, currency: "GBP", quantity: 1 };
  platform.control.placeOrder({
    fulfillmentMode: "DELIVERY",
    orderNotes: "Nut allergy!",
    dietaryNotes: "No gluten",
    lines: ["Lamb kofta", "Baklava"].map((title) => ({ ...price, sku: title, title })),
  });
  const alert = page.getByRole("dialog");
  const texts = ["Nut allergy!", "No gluten", "Lamb kofta", "Baklava"];
  // Listed in the order in which they must stand from top to bottom, with the time left to accept
  // as the last.
  const downwards = [...texts.map((text) => alert.getByText(text)), alert.getByRole("progressbar")];
  let end = 0;
  for (const part of downwards) {
    // A part that isn't visible has no box. NaN then makes the comparison below false, so a
    // missing part fails the test instead of passing as 0.
    const { y, height } = (await part.boundingBox()) ?? { y: Number.NaN, height: 0 };
    assert.ok(y >= end, `${part} begins at ${y}, above ${end}`);
    // The next part must begin where this one ends or lower: one at 100 with a height of 40 sets
    // the limit to 140.
    end = y + height;
  }
});

test("a customer collects with the code that only they know", async (t) => {
  const { page, platform } = await openApp(t);
  await signIn(page);
  // The message that names the branch; what is dismissed below is the list of periods.
  await press(page, "Dismiss");
  await openQueue(page);
  // A new order comes first, whatever staff have open.
  await press(page, "Open order history");
  // The list of periods is left open on purpose, so that the alert has to appear above another
  // dialog.
  await press(page, /^History period/);
  const { orderNumber } = await takeNewOrder(page, platform, "PICKUP");
  await press(page, "Dismiss");
  await press(page, "Back");
  // Both steps are made on the platform, in this order, because the test is about the collection
  // that follows them.
  platform.control.act(orderNumber, "preparing");
  platform.control.act(orderNumber, "ready");
  await openTab(page, "Ready, 1 order");
  await press(page, new RegExp(`^Order ${orderNumber}`));
  // The code is read from the platform, in the place of a customer who says it at the counter.
  const { pickupCode = "" } = platform.control.order(orderNumber);
  await page.getByRole("textbox").fill(pickupCode);
  await press(page, "Verify collection");
  await serverHas(platform, orderNumber, "COMPLETED");
});

test("what staff decide while the platform is gone arrives when it is back", async (t) => {
  const { page, platform } = await openApp(t);
  await signIn(page);
  await openQueue(page);
  const { orderNumber } = await takeNewOrder(page, platform, "DELIVERY");
  await openTab(page, "Prep, 1 order");

  platform.control.setService(false);
  await press(page, `Start preparing ${orderNumber}`);
  await page.getByText(/^Saved on this device/).waitFor();
  // The press is so far known to the device alone; the platform must not have moved on.
  assert.equal(platform.control.order(orderNumber).status, "ACCEPTED");
  platform.control.setService(true);
  // Nothing is pressed after the service returns, so the app has to send the saved step by itself.
  await serverHas(platform, orderNumber, "PREPARING", 60);
  await page.getByText("1 queued kitchen action synced.").waitFor();
});

test("on a tablet the order stands beside the queue, and a colleague's step shows by itself", async (t) => {
  const { page, platform, problems } = await openApp(t, { viewport: tablet });
  await signIn(page);
  await openQueue(page);
  const { orderNumber } = await takeNewOrder(page, platform, "DELIVERY");
  await openTab(page, "Prep, 1 order");
  await page.getByRole("heading", { name: `Order #${orderNumber}` }).waitFor();
  platform.control.act(orderNumber, "preparing");
  await page.getByRole("button", { name: "Mark as Ready for Dispatch" }).first().waitFor();
  // A cancelled order must leave the tab without a reload, taking its count from 1 to 0.
  platform.control.act(orderNumber, "cancel");
  await page.getByRole("tab", { name: "Prep, 0 orders" }).waitFor();
  assert.deepEqual(problems, []);
});

/** Presses what lies at a place as soon as no dialog covers it, as a finger on its way would. */
const pressBelowDialog = (page: Page, place: { x: number; y: number }) =>
  page.evaluate(
    ({ x, y }) =>
      new Promise<void>((resolve) => {
        // Looks again on each frame while a dialog is on top, so the click falls in the first
        // moment the page below is free, sooner than a separate call from the test could manage.
        function press() {
          const target = document.elementFromPoint(x, y);
          if (target?.closest("[role=dialog]")) return requestAnimationFrame(press);
          // A click made by script has a detail of 0, as one from the keyboard does; 1 makes it
          // look like a single press of a finger.
          const at = { clientX: x, clientY: y, detail: 1 };
          target?.dispatchEvent(new MouseEvent("click", { bubbles: true, ...at }));
          resolve();
        }
        press();
      }),
    place,
  );

test("a press for an order that a colleague answers meanwhile doesn't fall on the one below", async (t) => {
  const { page, platform } = await openApp(t);
  await signIn(page);
  await openQueue(page);
  const { orderNumber } = await takeNewOrder(page, platform, "DELIVERY");
  platform.control.act(orderNumber, "preparing");
  await openTab(page, "Prep, 1 order");
  await press(page, new RegExp(`^Order ${orderNumber}`));
  const ready = page.getByRole("button", { name: "Mark as Ready for Dispatch" }).last();
  await ready.waitFor();
  // Measured before the next order arrives, since the press needs the place where the button lies
  // under the alert. The 20 pixels added later move it from the corner to the inside.
  const { x, y } = (await ready.boundingBox()) ?? { x: 0, y: 0 };

  const next = platform.control.placeOrder();
  await page.getByRole("dialog").getByRole("button", { name: "Accept order" }).waitFor();
  // Not awaited yet: it ends only when the alert closes, and that takes the colleague's accept on
  // the next line.
  const pressed = pressBelowDialog(page, { x: x + 20, y: y + 20 });
  platform.control.act(next.orderNumber, "accept");
  await pressed;
  // A step sent by mistake needs time to reach the platform; checked at once, the status would
  // still be PREPARING either way.
  await page.waitForTimeout(1000);
  assert.equal(platform.control.order(orderNumber).status, "PREPARING");
  // The same button must work again afterwards, so the page may ignore a press only for a moment.
  await press(page, "Mark as Ready for Dispatch");
  await serverHas(platform, orderNumber, "READY_FOR_DISPATCH");
});
