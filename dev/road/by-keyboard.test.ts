import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, openQueue, serverHas, signIn } from "./browser.ts";

test("an order is cooked and a dish deleted with the keyboard alone", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const { orderNumber } = platform.control.placeOrder({ fulfillmentMode: "DELIVERY" });
  platform.control.act(orderNumber, "accept");
  await signIn(page);
  await openQueue(page);

  await page.getByRole("button", { name: `Start preparing ${orderNumber}` }).focus();
  // A key that is held is pressed again and again, and the next step has the same button.
  for (let count = 0; count < 30; count += 1) {
    await page.keyboard.down("Enter");
    await page.waitForTimeout(50);
  }
  await page.keyboard.up("Enter");
  await serverHas(platform, orderNumber, "PREPARING");
  // The button was disabled meanwhile, and still has the focus for the next step.
  await page.locator('button:focus[aria-label^="Mark as Ready"]').waitFor();
  await page.keyboard.press("Enter");
  await serverHas(platform, orderNumber, "READY_FOR_DISPATCH");

  await page.getByRole("tab", { name: "Menu" }).press("Enter");
  const fries = page.getByRole("button", { name: "Fries. Edit", exact: true });
  assert.match((await fries.getAttribute("aria-description")) ?? "", /^£\d.+Sides$/);
  await fries.press("Delete");
  const remove = { name: "Delete", disabled: false };
  await page.getByRole("dialog").getByRole("button", remove).press("Enter");
  await fries.waitFor({ state: "detached" });
  assert.deepEqual(problems, []);
});
