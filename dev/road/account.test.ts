/*
 * Walks an owner through one session in the browser, from switching the kitchen to signing out.
 * The orders are placed and cancelled through the platform's control before sign-in, and the
 * numbers kept from there find their buttons and notices on screen later. The steps share one
 * page, so each starts from the screen on which the one before it ended.
 */
import assert from "node:assert/strict";
import { readFile } from "node:fs/promises";
import { test } from "node:test";
import { sampleAccounts, sampleBranches } from "../platform/sample/accounts.ts";
import { openApp, openQueue, openTab, press, see, signIn, tap } from "./browser.ts";

test("an owner turns to the other kitchen, reads what happened and leaves", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const { control } = platform;
  const placeAccepted = (branchId: number) => {
    const { orderNumber } = control.placeOrder({ branchId });
    return control.act(orderNumber, "accept").orderNumber;
  };
  const here = placeAccepted(sampleBranches.canalStreet);
  const there = placeAccepted(sampleBranches.millRoad);
  // The two numbers serve here just as a count: both cancelled orders belong to Mill Road.
  const cancelled = [here, there].map(() => placeAccepted(sampleBranches.millRoad));
  for (const orderNumber of cancelled) control.act(orderNumber, "cancel");
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  const openSetting = async (name: string) => {
    await openTab(page, "Settings");
    await press(page, name);
  };

  await signIn(page);
  await openQueue(page);
  await openTab(page, "Prep, 1 order");
  // Mill Road has an accepted order too, yet the tab counts 1, that of Canal Street.
  await button(new RegExp(`^Order ${here}`)).waitFor();
  await openSetting("Branches");
  await tap(page.getByRole("radio", { name: "Select kitchen Mill Road" }));
  await see(page, "Mill Road is now the active kitchen on this device.");
  await press(page, "Back");
  await openQueue(page);
  await button(new RegExp(`^Order ${there}`)).waitFor();
  // An absent button also passes as hidden, so the other kitchen's order is awaited first, as a
  // sign that the list has changed.
  await button(new RegExp(`^Order ${here}`)).waitFor({ state: "hidden" });

  await openSetting("Notifications");
  await tap(button(`Unread. Order ${cancelled[0]} was cancelled`));
  await page.getByRole("heading", { name: `Order #${cancelled[0]}` }).waitFor();
  await page.goBack();
  await button(`Read. Order ${cancelled[0]} was cancelled`).waitFor();
  await press(page, "Mark all read");
  await see(page, "All notifications marked as read.");
  assert(control.restaurant().notices.every(({ readAt }) => readAt));
  await press(page, "Back");

  await openTab(page, "Home");
  await press(page, "Open restaurant account");
  // The download is awaited before the press, or a quick one could be missed.
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    press(page, "Export my data"),
  ]);
  const exported = JSON.parse(await readFile(await download.path(), "utf8"));
  assert.equal(exported.account.email, sampleAccounts.owner.email);
  await see(page, "Export ready to share");
  await press(page, "Sign out");
  await see(page, "Sign out?");
  // The dialog's button has the same name as the one that opened it; `press` takes the last.
  await press(page, "Sign out");
  await page.getByLabel("Email, phone, or username").waitFor();
  assert.deepEqual(problems, []);
});
