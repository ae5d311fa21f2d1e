/*
 * Checks that the delivery map's page reaches its web view complete and with the restaurant's
 * radius.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("a map's page comes with the app, and its web view gets it whole", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.openQueue();
  phone.openLink("https://tamzo.example/seller/delivery");
  await phone.see("Active Delivery Areas");
  const page = await phone.webPage();
  assert.match(page, /"radiusKm":5\b/);
  // The closing tag must come last, so a page cut short fails.
  assert.match(page, /<\/html>\s*$/);
});
