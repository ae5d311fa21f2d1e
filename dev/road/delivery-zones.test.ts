/*
 * Changes a branch's delivery zones and fees in the browser and compares the result with the
 * platform's own record. That record is also altered behind the app's back before saving, which
 * shows that a save leaves a colleague's changes alone.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, press, see, signIn } from "./browser.ts";

test("staff change where the branch delivers and for what fee, with a map to look at", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  // Set before the page is opened, so that its first request for the picture is already refused.
  platform.control.fail({ path: "/staticmap.php", status: 503 });
  await page.goto(`${url}/delivery-zones`);
  const [branch] = platform.control.restaurant().branches;
  assert.ok(branch);
  // A copy is needed, as `branch` is the platform's live object and changes below.
  const before = structuredClone(branch);

  // Without its picture, too, the map comes.
  await see(page, /^Map preview unavailable/);
  const map = page.frameLocator('iframe[title="Delivery Zones"]');
  await map.getByLabel("Delivery Zones").waitFor({ timeout: 60_000 });
  assert.equal(await page.getByText(/^Map preview unavailable/).count(), 0);

  await press(page, "Add Custom Zone");
  await page.getByLabel("Outer radius (mi)").fill("6");
  await press(page, "Use this radius");
  await see(page, "3.1-6 mi");
  await press(page, "Edit Global Fees");
  await page.getByLabel("Base delivery fee").fill("2.49");
  await press(page, "Update fees");

  // On another device a colleague pauses the branch and changes its least order.
  Object.assign(branch, {
    storeOpen: false,
    pausedUntil: "2099-01-01T12:00:00Z",
    minOrderPence: 1500,
  });
  await press(page, "Save Changes");
  await see(page, "Delivery settings saved.");
  // Zones are counted apart; the rest must match exactly, with 6 miles kept as about 9.66 km and
  // £2.49 as 249 pence.
  const { deliveryZones, ...saved } = branch;
  assert.deepEqual(saved, {
    ...before,
    deliveryRadiusKm: 6 / 0.621371192,
    deliveryFeeBasePence: 249,
    storeOpen: false,
    pausedUntil: "2099-01-01T12:00:00Z",
    minOrderPence: 1500,
  });
  assert.equal((deliveryZones as unknown[]).length, 3);
  assert.deepEqual(problems, []);
});
