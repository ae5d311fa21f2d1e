/*
 * Drives the app in a browser against a platform that the test controls, from signing in to the
 * alert for a new order. Each test opens its own app, acts as staff would, and then asks the
 * platform, not only the page, whether the answer arrived.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, press, serverHas, signIn, tap } from "./browser.ts";

test("staff sign in, and a new order takes over the screen until they answer", async (t) => {
  const { page, platform, problems } = await openApp(t);
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();

  const accepted = platform.control.placeOrder();
  await page.getByRole("button", { name: "Accept order", exact: true }).waitFor();
  await page.getByText(`Order #${accepted.orderNumber}`).waitFor();
  await page.getByRole("progressbar", { name: /^Time left to accept/ }).waitFor();
  await tap(page.getByRole("button", { name: "45 Min" }));
  await press(page, "Accept order");
  await serverHas(platform, accepted.orderNumber, "ACCEPTED");
  assert.equal(platform.control.order(accepted.orderNumber).prepMinutes, 45);
  // The first alert has to be gone before the next order is placed, or the press on Decline Order
  // could meet the one still closing.
  await page
    .getByRole("button", { name: "Accept order", exact: true })
    .waitFor({ state: "hidden" });

  const declined = platform.control.placeOrder();
  await press(page, "Decline Order");
  await tap(page.getByRole("radio", { name: "Too busy" }));
  await press(page, "Decline");
  await serverHas(platform, declined.orderNumber, "REJECTED");

  // At an age of 295 seconds the order has little time left, so its alert must vanish without a
  // press.
  const missed = platform.control.placeOrder({ ageSeconds: 295 });
  await page.getByText(`Order #${missed.orderNumber}`).waitFor();
  await page.getByText(`Order #${missed.orderNumber}`).waitFor({ state: "hidden" });
  assert.deepEqual(problems, []);
});

test("a wrong password, and an account without access, are told so and can try again", async (t) => {
  const { page } = await openApp(t);
  await press(page, "Sign in");
  await page.getByText("Enter your email or phone.").waitFor();
  await page.getByText("Enter your password.").waitFor();

  await signIn(page, "courier");
  await page.getByText("You do not have permission to view this data.").waitFor();

  // The form is used again without a reload, so a refused account must not leave it locked.
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
});
