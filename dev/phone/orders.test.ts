/*
 * Takes orders from their arrival to the printed ticket or the next status, with the test playing
 * customers and colleagues through the platform's control while the phone plays the staff. Most
 * checks wait for the screen, the alarm or the printer; the platform's own state is then compared
 * directly.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import { startPrinter } from "../platform/printer.ts";
import { openPhone } from "./phone.ts";

/** A phone at work, and the tickets that come out of its printer. */
async function openKitchen(t: TestContext) {
  const phone = await openPhone(t);
  const tickets: string[] = [];
  // Port 0 lets the system choose a free one, which is read back for the settings below.
  const printer = await startPrinter({ port: 0, onTicket: (text) => tickets.push(text) });
  t.after(printer.close);
  const settings = { host: "127.0.0.1", port: printer.port };
  // Stored before sign-in, in the form in which the app keeps its own printer settings, so no test
  // has to enter them by hand.
  phone.storage.secure.set("tamzo_suite_printer_prefs", JSON.stringify(settings));
  await phone.signIn();
  await phone.openQueue();
  // Waits until the queue is on the screen, so that an order placed next arrives at an app already
  // at work.
  await phone.see("Prep, 0 orders");
  // Looks through all tickets so far, so it doesn't matter whether the ticket came before or after
  // the call.
  const prints = (orderNumber: string) =>
    phone.until("the ticket", () => tickets.some((text) => text.includes(orderNumber)));
  return { phone, control: phone.platform.control, prints };
}

test("a new order rings until staff accept it, and then its ticket prints", async (t) => {
  const { phone, control, prints } = await openKitchen(t);
  const { orderNumber } = control.placeOrder();
  await phone.ring();
  await phone.press("Accept order");
  await phone.fallSilent();
  assert.equal(control.order(orderNumber).status, "ACCEPTED");
  await prints(orderNumber);
});

test("an order that the platform accepts sounds once, and prints when staff start it", async (t) => {
  const { phone, control, prints } = await openKitchen(t);
  // Set before the order is placed, so that the platform accepts it without the staff.
  control.restaurant().profile.autoAcceptOrders = true;
  const { orderNumber } = control.placeOrder();
  await phone.ring();
  // Nobody presses anything in between: the sound must end by itself.
  await phone.fallSilent();
  await phone.press("Prep, 1 order");
  await phone.press("Start preparing");
  await prints(orderNumber);
});

test("an order rings on while the screen is dark", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.openQueue();
  phone.platform.control.placeOrder();
  await phone.ring();
  phone.leaveApp();
  // Waits for a sound that plays now, with the app already behind others.
  await phone.ring();
  phone.comeBack();
  await phone.press("Accept order");
  await phone.fallSilent();
});

test("staff find an order by what they type", async (t) => {
  const phone = await openPhone(t);
  const { orderNumber } = phone.platform.control.placeOrder({ fulfillmentMode: "PICKUP" });
  // Accepted before sign-in, because the queue is opened by a button that says there are no new
  // orders.
  phone.platform.control.act(orderNumber, "accept");
  await phone.signIn();
  await phone.openQueue();
  await phone.press("Prep, 1 order");
  await phone.press("Search");
  // A search without a match shows first that the list is really filtered; otherwise the next one
  // would prove nothing.
  await phone.type("Search order number or customer", "nobody");
  await phone.see("No matching orders");
  await phone.type("Search order number or customer", orderNumber);
  await phone.see("Start preparing");
});

test("two quick taps on a card open its order, and do no more", async (t) => {
  const phone = await openPhone(t);
  const { control } = phone.platform;
  const { orderNumber } = control.placeOrder({
    buyerDisplayName: "Tom",
    fulfillmentMode: "DELIVERY",
  });
  control.act(orderNumber, "accept");
  // In this state the order's screen offers the button that the second tap might hit by mistake.
  control.act(orderNumber, "preparing");
  await phone.signIn();
  await phone.openQueue();
  await phone.press("Prep, 1 order");
  await phone.press(`Order ${orderNumber}, Tom`);
  await phone.see(`Order #${orderNumber}`);
  // Each quick tap is timed 200 ms after the one before, so these two come 200 and 400 ms after
  // the press on the card. Both are under the 600 ms within which the app takes a press for a
  // slip, so the status must stay as it was.
  await phone.tapAgain("Mark as Ready for Dispatch");
  await phone.tapAgain("Print ticket");
  assert.equal(control.order(orderNumber).status, "PREPARING");

  // An ordinary press first waits until those 600 ms are over, so the same button now works.
  await phone.press("Mark as Ready for Dispatch");
  await phone.see("Ready for dispatch");
  assert.equal(control.order(orderNumber).status, "READY_FOR_DISPATCH");
});

test("what colleagues do shows at once, over streams that stay open", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.openQueue();
  await phone.see("Prep, 0 orders");
  const { orderNumber } = phone.platform.control.placeOrder({ fulfillmentMode: "PICKUP" });
  // Makes sure that the app has heard of the order before a colleague accepts it.
  await phone.ring();
  phone.platform.control.act(orderNumber, "accept");
  await phone.see("Prep, 1 order");
  phone.platform.control.act(orderNumber, "preparing");
  // Follows the last step without a wait, so the app must end up right after two changes in quick
  // succession.
  phone.platform.control.act(orderNumber, "ready");
  await phone.see("Ready, 1 order");
  phone.platform.control.act(orderNumber, "collect");
  await phone.see("Ready, 0 orders");
  // The app reads everything again whenever a stream breaks: the news alone doesn't show that.
  assert.equal(phone.platform.control.openStreams(), 2);
});
