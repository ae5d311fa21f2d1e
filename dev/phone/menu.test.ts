import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("staff correct a price, and look after sections and stock", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Menu");
  await phone.press("Chicken wrap. Edit");
  await phone.type("Price (GBP) *", "9.20");
  await phone.press("Save dish");
  await phone.see("£9.20");

  await phone.press("Sections (6)");
  await phone.press("Sweets. Drag to reorder");
  await phone.see("Menu order");
  phone.pressBack();
  await phone.press("Stock (2)");
  await phone.press("Increase stock: Sea bass with green herbs");
  await phone.press("Save stock changes");
  await phone.see("Stock updated.");
});
