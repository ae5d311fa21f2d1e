import assert from "node:assert/strict";
import { readFile } from "node:fs/promises";
import { test } from "node:test";
import { sampleAccounts, sampleBranches } from "../platform/sample/accounts.ts";
import { openApp, openQueue, signIn } from "./browser.ts";

test("an owner turns to the other kitchen, reads what happened and leaves", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const { control } = platform;
  const placeAccepted = (branchId: number) => {
    const { orderNumber } = control.placeOrder({ branchId });
    return control.act(orderNumber, "accept").orderNumber;
  };
  const here = placeAccepted(sampleBranches.canalStreet);
  const there = placeAccepted(sampleBranches.millRoad);
  const cancelled = [here, there].map(() => placeAccepted(sampleBranches.millRoad));
  for (const orderNumber of cancelled) control.act(orderNumber, "cancel");
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  const openSetting = async (name: string) => {
    await page.getByRole("tab", { name: "Settings" }).click();
    await page.getByRole("button", { name, exact: true }).click();
  };

  await signIn(page);
  await openQueue(page);
  await page.getByRole("tab", { name: "Prep, 1 order" }).click();
  await button(new RegExp(`^Order ${here}`)).waitFor();
  await openSetting("Branches");
  await page.getByRole("radio", { name: "Select kitchen Mill Road" }).click();
  await page.getByText("Mill Road is now the active kitchen on this device.").waitFor();
  await button("Back").click();
  await openQueue(page);
  await button(new RegExp(`^Order ${there}`)).waitFor();
  await button(new RegExp(`^Order ${here}`)).waitFor({ state: "hidden" });

  await openSetting("Notifications");
  await button(`Unread. Order ${cancelled[0]} was cancelled`).click();
  await page.getByRole("heading", { name: `Order #${cancelled[0]}` }).waitFor();
  await page.goBack();
  await button(`Read. Order ${cancelled[0]} was cancelled`).waitFor();
  await button("Mark all read").click();
  await page.getByText("All notifications marked as read.").waitFor();
  assert(control.restaurant().notices.every(({ readAt }) => readAt));
  await button("Back").click();

  await page.getByRole("tab", { name: "Home" }).click();
  await button("Open restaurant account").click();
  const [download] = await Promise.all([
    page.waitForEvent("download"),
    button("Export my data").click(),
  ]);
  const exported = JSON.parse(await readFile(await download.path(), "utf8"));
  assert.equal(exported.account.email, sampleAccounts.owner.email);
  await page.getByText("Export ready to share").waitFor();
  await button("Sign out").click();
  await page.getByRole("dialog").getByRole("button", { name: "Sign out" }).click();
  await page.getByLabel("Email, phone, or username").waitFor();
  assert.deepEqual(problems, []);
});
