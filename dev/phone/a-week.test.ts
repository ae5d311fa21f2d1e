/*
 * Takes one new restaurant through its whole life in the app, from its address to signing out. The
 * phone object presses, types and looks as the user would, and control acts on the platform for
 * everybody else. The steps share one session and depend on their order: the dish needs a
 * category, and the payout comes after a collected order. Labels are matched as they are read out,
 * often with a count in them.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { sampleTenants } from "../platform/sample/accounts.ts";
import { openAllWeek } from "../test/opening-hours.ts";
import { openPhone } from "./phone.ts";

test("a new restaurant is set up, sells, and is paid", async (t) => {
  const phone = await openPhone(t);
  const { control } = phone.platform;
  const restaurant = control.restaurant(sampleTenants.newcomer);
  // Opening hours are set on the platform before signing in, so the steps that follow don't depend
  // on the time at which the test runs.
  restaurant.hours = openAllWeek();
  await phone.signIn("newcomer");

  await phone.press("Restaurant details, Start Restaurant details");
  await phone.press("Address");
  await phone.type("Address", "7 Plum Yard");
  await phone.press("Save");
  await phone.see("7 Plum Yard");
  await phone.press("Delivery Zones");
  await phone.press("Edit Global Fees");
  await phone.type("Base delivery fee", "2.49");
  await phone.press("Update fees");
  await phone.press("Save Changes");
  await phone.see("Delivery settings saved.");
  phone.pressBack();

  await phone.press("Menu");
  await phone.press("Add dish");
  // The category is made from within the dish form. The first press leads to a list that is still
  // empty, the second to the form for a new one, and going back returns to the dish.
  await phone.press("Add category");
  await phone.see("No categories yet");
  await phone.press("Add category");
  await phone.type("Category name", "Plums");
  await phone.press("Save");
  await phone.see("Plums");
  phone.pressBack();
  await phone.type("Dish name *", "Plum pie");
  await phone.type("Price (GBP) *", "8.50");
  await phone.press("Allergen information reviewed");
  await phone.press("Save dish");
  await phone.see("Plum pie");

  await phone.press("Home");
  await phone.stayOn();
  await phone.press("Resume Accepting Orders");
  await phone.see("Incoming Orders");
  // The customer's side has no screen here, so the order comes in through control. Its number is
  // kept for the collection later, and pickup means that no courier is needed.
  const { orderNumber } = control.placeOrder({
    sellerTenantId: restaurant.tenantId,
    fulfillmentMode: "PICKUP",
  });
  await phone.press("Accept order");
  await phone.fallSilent();
  // The counts prove that the order moved: once accepted it is no longer new, then it is the one
  // order in Prep, and after that the one in Ready.
  await phone.press("Orders, no new orders");
  await phone.press("Prep, 1 order");
  await phone.press("Start preparing");
  await phone.press("Mark as Ready for Pickup");
  await phone.see("Ready, 1 order");
  // The customer collects the order, which is again an act on the platform and not a press on this
  // phone.
  control.act(orderNumber, "collect");

  await phone.press("Menu");
  await phone.press("Plum pie. Dish available to customers");
  await phone.press("Until end of day");
  await phone.press("Home");
  await phone.see("Orders Today, 1");
  // The first press asks and the second confirms. Orders are then resumed, and the incoming list
  // has to be back.
  await phone.press("Pause");
  await phone.press("Pause orders");
  await phone.press("Resume Accepting Orders");
  await phone.see("Incoming Orders");

  await phone.press("Settings");
  await phone.press("Promotions");
  await phone.press("Create promotion");
  await phone.type("Coupon code", "plum10");
  await phone.type("Percent off", "10");
  await phone.press("Create promotion");
  await phone.see("Promotion created.");
  phone.pressBack();
  await phone.press("Payment Settings");
  await phone.press("Set up payouts");
  await phone.press("Request payout");
  await phone.press("Send payout");
  await phone.see("There is no balance ready to transfer yet.");
  // The message on screen alone doesn't prove a payout, so the platform's latest statement is
  // checked too. Without any statement the value is undefined and the assertion fails.
  assert.equal(restaurant.statements.at(-1)?.status, "TRANSFERRED");
  phone.pressBack();

  await phone.press("Help & Support");
  await phone.see("Live chat");
  phone.pressBack();
  await phone.press("Staff account");
  // The same label is pressed twice: first to open the question, then to confirm it.
  await phone.press("Sign out");
  await phone.see("Sign out?");
  await phone.press("Sign out");
  await phone.see("Forgot password?");
  await phone.mayGoDark();
});
