/*
 * Measures how much work the app does when news comes in: what a toast redraws, what one changed
 * order redraws, and how often a burst of events makes it read the orders. The two order figures
 * start from the same full queue at rest. Each figure discards what was recorded while opening
 * before it sets off its own news, and waits until the news shows on the screen before it counts.
 */
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { type Bench, device, inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import { watchDrawings } from "./drawings.ts";
import type { Figure } from "./figure.ts";
import { orderCard, storedKitchen } from "./kitchen.ts";

/** The app with 200 new orders in its queue, once it has come to rest. */
async function openQueue({ browser, serve }: Bench) {
  const { url, platform } = await serve(builds.appForBrowser);
  const storageState = await storedKitchen(browser, url, platform);
  const page = await browser.newPage({ ...device, storageState });
  await watchDrawings(page);
  await page.goto(`${url}/orders`);
  await page.locator(orderCard).first().waitFor();
  // Loading goes on after the first card shows; whatever it still draws or reads must not fall
  // into the measured part.
  await sleep(3000);
  return { page, platform };
}

/** The most reads of the orders that began within one second. */
const busiestSecond = (page: Page) =>
  page.evaluate(() => {
    // The question mark keeps to reads of the list with a query; a read of a single order under
    // its own path has none there.
    const starts = performance
      .getEntriesByType("resource")
      .filter(({ name }) => name.includes("/commerce/orders?"))
      .map(({ startTime }) => startTime);
    // The fullest second can be taken to begin with a read, so it is enough to try each start.
    // Reads at 0, 400, 1000 and 1300 ms give 2, 3, 2 and 1, so the answer is 3. A read exactly
    // 1000 ms later falls outside.
    const counts = starts.map(
      (start) => starts.filter((other) => other >= start && other < start + 1000).length,
    );
    return Math.max(...counts);
  });

export const newsFigures: Figure[] = [
  {
    what: "Components redrawn for a toast",
    yardstick: "those that don't read toasts",
    limit: { most: 0 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const page = await browser.newPage(device);
        await watchDrawings(page);
        await page.goto(`${(await serve(builds.pages)).url}/toast`);
        await page.getByText("Row 20").waitFor();
        await sleep(1000);
        await page.evaluate(() => void globalThis.takeDrawings());
        await page.getByText("Show").click();
        await page.getByText("A toast").waitFor();
        // The toast's going counts as well as its coming, so both have to be over before the
        // drawings are taken.
        await page.getByText("A toast").waitFor({ state: "detached" });
        return page.evaluate(
          () => globalThis.takeDrawings().filter(({ within }) => within?.closest("#below")).length,
        );
      }),
  },
  {
    what: "Cards redrawn for an event",
    yardstick: "200 new orders, one changed",
    limit: { most: 1 },
    measure: () =>
      inBrowser(async (bench) => {
        const { page, platform } = await openQueue(bench);
        const label = await page.locator(orderCard).nth(1).getAttribute("aria-label");
        const [orderNumber = ""] = label?.match(/TZ-\d+/) ?? [];
        await page.evaluate(() => void globalThis.takeDrawings());
        // The change is made on the platform, not in the page, so it reaches the card only as
        // news. The note's text on the screen shows that it has arrived.
        platform.control.act(orderNumber, "note", "Please ring twice");
        await page.getByText("Please ring twice").waitFor();
        return page.evaluate(() => {
          const orders = globalThis.takeDrawings().map(({ props }) => props?.order);
          const numbers = orders.map((order) => (order as { orderNumber: string })?.orderNumber);
          // Parts of a card that get the same order count as one, which leaves 1 for the changed
          // card itself.
          return new Set(numbers.filter(Boolean)).size;
        });
      }),
  },
  {
    what: "Order reads within one second",
    yardstick: "100 events in that time",
    limit: { most: 2 },
    measure: () =>
      inBrowser(async (bench) => {
        const { page, platform } = await openQueue(bench);
        await page.evaluate(() => performance.clearResourceTimings());
        const orders = platform.control.restaurant().orders.slice(0, 100);
        for (const { orderNumber } of orders) {
          platform.control.act(orderNumber, "accept");
          // A hundred pauses of 9 ms spread the events over roughly one second instead of sending
          // them in one go.
          await sleep(9);
        }
        await page.getByRole("tab", { name: /^Prep.*100/ }).waitFor();
        return busiestSecond(page);
      }),
  },
];
