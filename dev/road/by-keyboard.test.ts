import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, openQueue, openTab, serverHas, signIn } from "./browser.ts";

test("an order is cooked and a dish deleted with the keyboard alone", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const { orderNumber } = platform.control.placeOrder({ fulfillmentMode: "DELIVERY" });
  platform.control.act(orderNumber, "accept");
  await signIn(page);
  await openQueue(page);

  const start = page.getByRole("button", { name: `Start preparing ${orderNumber}` });
  await start.press("Enter");
  await serverHas(platform, orderNumber, "PREPARING");
  // The button was disabled meanwhile, and still has the focus for the next step.
  await page.locator(`button:focus[aria-label$="${orderNumber}"]`).waitFor();
  await page.waitForTimeout(700);
  await page.keyboard.press("Enter");
  await serverHas(platform, orderNumber, "READY_FOR_DISPATCH");

  await openTab(page, "Menu");
  const fries = page.getByRole("button", { name: "Fries. Edit", exact: true });
  assert.match((await fries.getAttribute("aria-description")) ?? "", /^£\d.+Sides$/);
  await fries.press("Delete");
  const remove = { name: "Delete", disabled: false };
  await page.getByRole("dialog").getByRole("button", remove).press("Enter");
  await fries.waitFor({ state: "detached" });
  assert.deepEqual(problems, []);
});
