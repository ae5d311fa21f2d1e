/*
 * Measures rendered text in the browser to find sums that are cut off and labels that wrap. Both
 * tests place a delivered order with a long amount, so that the screens have something wide to
 * show. Widths and lines are taken from a DOM range around the text, since an element's own box
 * doesn't tell how much room its text needs.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openAllWeek } from "../test/opening-hours.ts";
import { openApp, openTab, phone, signIn } from "./browser.ts";

/** Sums of money whose last digits the browser replaces by dots. */
const cutSums = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll("div")]
      .filter(({ children, textContent }) => !children.length && textContent?.startsWith("£"))
      .filter((sum) => {
        const digits = document.createRange();
        digits.selectNodeContents(sum);
        const room = sum.getBoundingClientRect().width;
        // The 0.05 pixels allow for rounding: in a box of 100, text of 100.04 fits and text of
        // 100.1 is cut.
        return digits.getBoundingClientRect().width > room + 0.05;
      })
      .map((sum) => sum.textContent),
  );

test("a sum of money shrinks until its last digit fits, on phones of every width", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  // Amounts are in pence, so 123_456_78 is shown as £123,456.78.
  platform.control.placeOrder({ status: "DELIVERED", amount: 123_456_78, foodAmount: 123_456_78 });
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  await page.goto(`${url}/orders/history`);
  await page.getByText("£123,456.78").first().waitFor();
  // Failures are gathered by width, so that one run names each width that cuts a sum, and which
  // sums.
  const cutAt: Record<number, (string | null)[]> = {};
  for (let width = 340; width <= 430; width += 3) {
    await page.setViewportSize({ ...phone, width });
    await page.waitForTimeout(50);
    // A sum counts as cut if it still is after 40 more looks, 50 ms apart, or about two seconds.
    let cut = await cutSums(page);
    // A busy machine measures later.
    for (let tries = 0; cut.length > 0 && tries < 40; tries += 1) {
      await page.waitForTimeout(50);
      cut = await cutSums(page);
    }
    if (cut.length > 0) cutAt[width] = cut;
  }
  assert.deepEqual(cutAt, {});
  assert.deepEqual(problems, []);
});

const linesOf = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).evaluate((element) => {
    // A range around plain text gives one rectangle for each line it runs over, so 1 means that it
    // doesn't wrap.
    const words = document.createRange();
    words.selectNodeContents(element);
    return words.getClientRects().length;
  });

test("on a phone of usual width, short labels keep to one line and the tabs to their column", async (t) => {
  const { page, platform } = await openApp(t);
  platform.control.restaurant().hours = openAllWeek();
  platform.control.placeOrder({ status: "DELIVERED", amount: 1534_25, foodAmount: 1534_25 });
  await signIn(page);
  await page.getByLabel("Revenue, £1,534.25").waitFor();
  assert.equal(await linesOf(page, "Orders Today"), 1);

  await openTab(page, /^Orders/);
  const history = await page.getByRole("button", { name: "Open order history" }).boundingBox();
  const search = await page.getByRole("button", { name: "Search" }).boundingBox();
  // Compares right edges: the history button may not reach further right than the search button. A
  // button that isn't visible has no box and fails here as well.
  assert.ok(history && search && history.x + history.width <= search.x + search.width);

  await openTab(page, "Stats");
  await page.getByText("7 Days Total: £1,534.25").waitFor();
  assert.equal(await linesOf(page, "7 Days Total: £1,534.25"), 1);
});
