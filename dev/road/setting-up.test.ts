/*
 * Signs in as a newcomer, opens the first of five setup steps, and checks that the app's start
 * address then leads to the Home tab.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp, press, signIn } from "./browser.ts";

test("a new restaurant sees what is left to set up, until it opens the first step", async (t) => {
  const { page, problems, url } = await openApp(t);
  await signIn(page, "newcomer");
  await page.getByText("0 of 5 complete").waitFor();
  await press(page, /^Restaurant details, Start/);
  await page.getByRole("tab", { name: "Settings", selected: true }).waitFor();
  // Loading the address afresh shows where the app starts now.
  await page.goto(url);
  await page.getByRole("tab", { name: "Home", selected: true }).waitFor();
  assert.deepEqual(problems, []);
});
