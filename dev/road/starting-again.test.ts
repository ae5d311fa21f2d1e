/*
 * Checks what survives when the page is reloaded or opened twice: the sign-in, the orders last
 * seen and an answer still waiting to be sent. The tests break the platform between two loads, by
 * ending its tokens or cutting requests, and then look for the same tab count as before. Faults
 * stay until they are cleared, so their place among the reloads decides what each load can reach.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, openQueue, press, signIn, tap } from "./browser.ts";

test("a restart leads back to the orders, with an expired token and without the platform too", async (t) => {
  const { page, platform, problems } = await openApp(t);
  await signIn(page);
  await openQueue(page);
  const { orderNumber } = platform.control.placeOrder();
  await press(page, "Accept order");
  // A locator is looked up anew at each use, so this one also serves after the reloads below.
  const preparing = page.getByRole("tab", { name: "Prep, 1 order" });
  await preparing.waitFor();

  await page.reload();
  await preparing.waitFor();

  // A page that is left while it renews its token loses the answer, and staff have to sign in.
  const address = page.url();
  await page.goto("about:blank");
  platform.control.expireTokens();
  await page.goto(address);
  await tap(preparing);
  await page.getByRole("button", { name: new RegExp(`^Order ${orderNumber}`) }).waitFor();

  // The pages still come from there; only the platform itself is gone.
  platform.control.fail({ path: "/api/", cut: "before" });
  await page.reload();
  await tap(preparing);
  await page.getByRole("button", { name: new RegExp(`^Order ${orderNumber}`) }).waitFor();
  platform.control.clearFaults();
  assert.deepEqual(problems, []);
});

test("an accept whose answer got lost outlasts a restart, and counts as what it is", async (t) => {
  const { page, platform, problems } = await openApp(t);
  await signIn(page);
  await openQueue(page);
  platform.control.placeOrder();
  // Cut after the platform has handled it, the accept counts there while the app hears nothing and
  // has to keep it.
  platform.control.fail({ path: "/accept", cut: "after" });
  await press(page, "Accept order");
  await page.getByText(/^Saved on this device/).waitFor();

  // With requests cut before they arrive, the count of 1 can only come from what the device has
  // kept.
  platform.control.fail({ path: "/api/", cut: "before" });
  await page.reload();
  await page.getByRole("tab", { name: "Prep, 1 order" }).waitFor();

  // The accept is sent again to a platform that already has it, and must count as synced rather
  // than refused.
  platform.control.clearFaults();
  await page.reload();
  await page.getByText("1 queued kitchen action synced.").waitFor();
  await page.getByRole("tab", { name: "Prep, 1 order" }).waitFor();
  assert.deepEqual(problems, []);
});

test("whoever doesn't want to be remembered signs in again after a restart", async (t) => {
  const { page } = await openApp(t);
  // The box starts ticked, so this tap clears it, and it has to come before signing in.
  await tap(page.getByRole("checkbox", { name: "Remember me" }));
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  await page.reload();
  await page.getByRole("button", { name: "Sign in", exact: true }).waitFor();
});

test("two tabs whose shared token ends both stay signed in", async (t) => {
  const { page, platform, url } = await openApp(t);
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  // A page of the same context shares its storage, so the second tab opens without signing in.
  const other = await page.context().newPage();
  await other.goto(url);
  await other.getByRole("tab", { name: /^Orders/ }).waitFor();

  // Both tabs now hold an ended token, and the alert reaches only a tab that has managed to renew
  // it.
  platform.control.expireTokens();
  platform.control.placeOrder();
  for (const tab of [page, other]) {
    await tab.getByRole("button", { name: "Accept order", exact: true }).waitFor();
  }
});
