/*
 * Covers how the app starts, restarts, leaves the front and recovers, and that orders still reach
 * staff after each.
 */
import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("a phone that is new to the app asks whether it may report orders", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.see("Never miss a new order");
});

test("after a restart the orders are there again, and links and the back button through the app", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.openQueue();
  const { orderNumber } = phone.platform.control.placeOrder();
  phone.platform.control.act(orderNumber, "accept");
  await phone.see("Prep, 1 order");

  // Storage and platform outlast the restart. Nobody signs in again, so the session must come from
  // what the app has stored.
  phone.restart();
  await phone.openQueue();
  await phone.see("Prep, 1 order");

  phone.openLink(`https://tamzo.example/seller/orders/${orderNumber}`);
  await phone.see(`Order #${orderNumber}`);
  phone.pressBack();
  await phone.see("Prep, 1 order");

  // Here the link starts the app, whereas the one above reaches an app that already runs.
  phone.restart("tamzo-restaurant-mobile://orders/history");
  await phone.see("Order History");
});

test("when Android opens the app's window anew, an order goes on ringing", async (t) => {
  const phone = await openPhone(t);
  await phone.press("Remember me");
  await phone.signIn();
  await phone.press("Not now");
  phone.platform.control.placeOrder();
  await phone.ring();

  // The order must survive the new window: its choice of minutes is still offered, and the alarm
  // still plays.
  await phone.reopenWindow();
  await phone.press("25 Min");
  await phone.ring();
});

test("an order that came while staff were in another app waits for them there", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Not now");
  await phone.openQueue();

  phone.leaveApp();
  // The tokens run out while the app is behind others, so on its return it must renew its session
  // before it can learn of the order.
  phone.platform.control.expireTokens();
  phone.platform.control.placeOrder();
  phone.comeBack();
  await phone.press("Accept order");
  await phone.see("Prep, 1 order");
});

test("after a failure in a press or a timer, the app goes on and orders ring", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Not now");
  // The phone takes this one problem off its list, as otherwise the next wait would end with it.
  phone.failOnce();
  phone.platform.control.placeOrder();
  await phone.ring();
});
