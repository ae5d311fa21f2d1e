import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openApp, phone, signIn } from "./browser.ts";

/** Sums of money whose last digits the browser replaces by dots. */
const cutSums = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll("div")]
      .filter(({ children, textContent }) => !children.length && textContent?.startsWith("£"))
      .filter((sum) => {
        const digits = document.createRange();
        digits.selectNodeContents(sum);
        const room = sum.getBoundingClientRect().width;
        return digits.getBoundingClientRect().width > room + 0.05;
      })
      .map((sum) => sum.textContent),
  );

test("a sum of money shrinks until its last digit fits, on phones of every width", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  platform.control.placeOrder({ status: "DELIVERED", amount: 123_456_78, foodAmount: 123_456_78 });
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  await page.goto(`${url}/orders/history`);
  await page.getByText("£123,456.78").first().waitFor();
  const cutAt: Record<number, (string | null)[]> = {};
  for (let width = 340; width <= 430; width += 3) {
    await page.setViewportSize({ ...phone, width });
    await page.waitForTimeout(50);
    const cut = await cutSums(page);
    if (cut.length > 0) cutAt[width] = cut;
  }
  assert.deepEqual(cutAt, {});
  assert.deepEqual(problems, []);
});
