/*
 * Walks a new restaurant through its first days in a real browser: details, hours, fees and
 * dishes, then an evening of orders on three devices, then reviews, a promotion and a payout. It
 * is one long test in which each step builds on those before, so steps cannot be moved or left out
 * freely. What the screens show is checked against the platform's own state along the way.
 * Problems gathered during the whole run are looked at once, at the very end.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { sampleTenants } from "../platform/sample/accounts.ts";
import {
  comeBack,
  openApp,
  openQueue,
  openTab,
  press,
  see,
  serverHas,
  signIn,
  tablet,
  tap,
} from "./browser.ts";

const DAY = 86_400_000;
/**
 * The name has to match a switch on the hours screen, so it is worked out for London and not for
 * the zone of the machine.
 */
const weekday = (time: number) =>
  new Date(time).toLocaleDateString("en-GB", { weekday: "long", timeZone: "Europe/London" });

test("a new restaurant is set up, sells for an evening, and is paid", async (t) => {
  const { page, platform, problems, now, wind, openDevice } = await openApp(t);
  const restaurant = platform.control.restaurant(sampleTenants.newcomer);
  await signIn(page, "newcomer");

  await press(page, /^Restaurant details, Start/);
  await press(page, "Address");
  await page.getByRole("dialog").getByLabel("Address").fill("7 Plum Yard");
  await press(page, "Save");
  await see(page, "7 Plum Yard");
  await press(page, "Edit Hours");
  // The evening may go on past midnight.
  for (const day of [0, 1].map((ahead) => weekday(now() + ahead * DAY))) {
    await tap(page.getByRole("switch", { name: day }));
    await page.getByLabel("Opens").fill("00:00");
    await page.getByLabel("Closes", { exact: true }).fill("00:00");
    await press(page, "Save");
    // The next day's switch is tapped only when this dialog no longer covers it.
    await page.getByRole("dialog").waitFor({ state: "hidden" });
  }
  await press(page, "Back");
  await press(page, "Delivery Zones");
  await press(page, "Edit Global Fees");
  await page.getByLabel("Base delivery fee").fill("2.49");
  await press(page, "Update fees");
  await press(page, "Save Changes");
  await see(page, "Delivery settings saved.");
  await press(page, "Back");

  await openTab(page, "Menu");
  await press(page, "Add dish");
  await page.getByLabel(/^Dish name/).fill("Plum pie");
  await press(page, "Add category");
  // The same label is pressed twice: the first press leads to the categories, the second to the
  // form for a new one.
  await press(page, "Add category");
  await page.getByLabel("Category name").fill("Plums");
  await press(page, "Save");
  await see(page, "Plums");
  await press(page, "Back");
  // Does not fill in the name. For the pie it was typed before the detour to the categories, so
  // finding "Plum pie" in the menu also shows that the draft outlived the detour.
  const finishDish = async (price: string) => {
    await page.getByLabel(/^Price/).fill(price);
    await tap(page.getByRole("switch", { name: "Allergen information reviewed" }));
    await press(page, "Save dish");
  };
  await finishDish("8.50");
  await see(page, "Plum pie");
  await press(page, "Add dish");
  await page.getByLabel(/^Dish name/).fill("Plum soup");
  await finishDish("6.00");
  await see(page, "Plum soup");

  await openTab(page, "Home");
  await press(page, "Resume Accepting Orders");
  await see(page, "Incoming Orders");
  // Asks the platform itself, since the screen alone could be ahead of it.
  assert.equal(restaurant.branches[0]?.storeOpen, true);

  // Some people switch the animations of their device off.
  const still = { viewport: tablet, reducedMotion: "reduce" } as const;
  const [pass, bar] = [await openDevice(still), await openDevice(still)];
  for (const device of [pass, bar]) {
    await signIn(device, "newcomer");
    await press(device, /^Restaurant details/);
    await openQueue(device);
  }
  // Each device accepts one order, which makes the three that Home must count later.
  const devices = [pass, bar, page];
  // An order comes up above whatever is open.
  await tap(page.getByRole("switch", { name: "Pause" }));
  // Looks inside the dialog only, so a button of the same name elsewhere on the screen does not
  // count.
  const accept = (device: Page) =>
    device.getByRole("dialog").getByRole("button", { name: "Accept order" });
  for (const device of devices) {
    const { orderNumber } = platform.control.placeOrder({
      sellerTenantId: restaurant.tenantId,
      fulfillmentMode: "PICKUP",
    });
    await tap(accept(device));
    // Waits for the platform before looking at the other devices, which can only learn of it from
    // there.
    await serverHas(platform, orderNumber, "ACCEPTED");
    // The other two fall silent by themselves.
    for (const each of devices) await accept(each).waitFor({ state: "hidden" });
    // The label carries the count, so each round needs the order before it to have left this tab.
    await openTab(bar, "Prep, 1 order");
    await press(bar, "Start preparing");
    await serverHas(platform, orderNumber, "PREPARING");
    await openTab(pass, "Prep, 1 order");
    await press(pass, "Mark as Ready for Pickup");
    await serverHas(platform, orderNumber, "READY_FOR_PICKUP");
    // Plays the customer, for whom no screen is open here, and clears the way for the next round.
    platform.control.act(orderNumber, "collect");
  }
  // Closes the pause dialog opened before the loop, which the orders had come up above.
  await press(page, "Cancel");

  await openTab(page, "Menu");
  await tap(page.getByRole("switch", { name: /Plum soup/ }));
  await press(page, "Until end of day");
  await see(page, /^Back at /);
  // The dish was switched off on another device, so this one must have heard of it from the
  // platform.
  await openTab(bar, "Menu");
  await see(bar, /^Back at /);

  await openTab(page, "Home");
  // The day's figures follow the orders within half a minute.
  await page.getByLabel(/^Orders today, 3/i).waitFor({ timeout: 45_000 });
  await tap(page.getByRole("switch", { name: "Pause" }));
  await press(page, "Pause orders");
  await openTab(bar, "Home");
  // No length was chosen, so this is the one offered first, seen from a device that did not set
  // it.
  await see(bar, "~30 minutes");
  await press(page, "Resume Accepting Orders");
  await see(page, "Incoming Orders");

  // Time moves on first, as the next step needs at least one review without a reply.
  wind(61);
  await press(page, "Reviews");
  await tap(page.getByRole("button", { name: "Write Reply" }).first());
  await page.getByLabel("Your reply").fill("Come again!");
  await press(page, "Send Reply");
  await see(page, "Reply sent.");
  await press(page, "Back");
  await press(page, "Promotions");
  await press(page, "Create promotion");
  await page.getByLabel("Coupon code").fill("plum10");
  await page.getByLabel("Percent off").fill("10");
  await press(page, "Create promotion");
  await see(page, "Promotion created.");
  await press(page, "Back");

  await press(page, "Payment Settings");
  // Waits from before the press, or the popup could open unnoticed. It is awaited only afterwards,
  // because nothing opens it until then.
  const provider = page.waitForEvent("popup");
  await press(page, "Set up payouts");
  await (await provider).waitForURL(/\/earnings/);
  await comeBack(page);
  await press(page, "Request payout");
  await press(page, "Send payout");
  // The sum is left open, as it follows from the orders; the next line shows that nothing remained
  // to be paid.
  await see(page, /^Payout of £[\d.]+ is on its way\.$/);
  await see(page, "There is no balance ready to transfer yet.");
  await press(page, "Back");

  await press(page, "Help & Support");
  await page.getByPlaceholder("Search help articles...").fill("payout");
  await press(page, /^Payments/);
  await press(page, "Back");
  await press(page, "Back");
  await press(page, "Staff account");
  await press(page, "Sign out");
  // The question that comes up has a button of the same name as the one just pressed, so the
  // search stays inside the dialog.
  await tap(page.getByRole("dialog").getByRole("button", { name: "Sign out" }));
  await page.getByLabel("Email, phone, or username").waitFor();
  assert.deepEqual(problems, []);
});
