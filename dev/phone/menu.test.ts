/*
 * Changes the menu as staff would and checks the results in the platform's own data, not only on
 * the screen.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("staff correct a dish and add its photo, and look after sections and stock", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Menu");
  await phone.press("Chicken wrap. Edit");
  await phone.press("Add dish photo");
  await phone.see("Dish photo added. Save the dish to publish this change.");
  await phone.type("Price (GBP) *", "9.20");
  await phone.press("Save dish");
  await phone.see("£9.20");
  const { items } = phone.platform.control.restaurant().menu;
  // No dish has a photo address until the save has reached the platform, so the search is repeated
  // until one does.
  const photo = await fetch(
    await phone.until("the saved photo", () => items.find(({ photoUrl }) => photoUrl)?.photoUrl),
  );
  // The photo must arrive byte for byte as the icon file.
  assert.deepEqual(Buffer.from(await photo.arrayBuffer()), readFileSync("assets/icon.png"));

  await phone.press("Sections (6)");
  await phone.press("Sweets. Drag to reorder");
  await phone.see("Menu order");
  phone.pressBack();
  await phone.press("Stock (2)");
  const seaBass = items.find(({ name }) => name === "Sea bass with green herbs");
  // Kept as a number before the taps, because the dish is the platform's live object and changes
  // with the save. From 8, say, two taps must lead to 10.
  const count = seaBass?.stockCount ?? 0;
  await phone.press("Increase stock: Sea bass with green herbs");
  // Quick taps on one control all count.
  await phone.tapAgain("Increase stock: Sea bass with green herbs");
  await phone.press("Save stock changes");
  await phone.see("Stock updated.");
  assert.equal(seaBass?.stockCount, count + 2);
});
