/*
 * Follows staff through the help screens: a chat that goes both ways, and a report left half
 * written.
 */
import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("staff and support write to each other", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Settings");
  await phone.press("Help & Support");
  await phone.press("Live chat");
  await phone.type("Type a message...", "Can we change our name?");
  await phone.press("Send");
  await phone.see("Can we change our name?");
  // Written on the platform's side; the open chat must show it without another press.
  phone.platform.control.writeAsSupport("Of course.");
  await phone.see("Of course.");
});

test("a report that was begun is asked about on the way out of an order above it", async (t) => {
  const phone = await openPhone(t);
  const { orderNumber } = phone.platform.control.placeOrder();
  phone.platform.control.act(orderNumber, "accept");
  await phone.signIn();
  await phone.press("Settings");
  await phone.press("Help & Support");
  await phone.press("Report an Issue");
  await phone.type("Subject", "The printer is silent");

  // The link lays the order over the unfinished report. Going on to the queue would leave both, so
  // the question must come although the report isn't the uppermost screen.
  phone.openLink(`https://tamzo.example/seller/orders/${orderNumber}`);
  await phone.press("Active Queue");
  await phone.see("Discard your changes?");
  await phone.press("Discard changes");
  await phone.see("Prep, 1 order");
});
