/*
 * Measures what a year's insights cost against parsing the answers that they come from. A platform
 * for tests gets 10,000 delivered orders and gives them out page by page; a browser page then
 * receives the answers, the records made of them and the range, and returns the ratio. Placing,
 * reading and mapping the orders stay outside the timing.
 */
import { mapOrder } from "../../packages/api-client/src/records/order.ts";
import { platformUnderTest } from "../platform/test-kit.ts";
import { inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import type { Figure } from "./figure.ts";

const DAY = 86_400_000;
const ORDERS = 10_000;
const PAGE_SIZE = 200;

/** The platform's answers about a year of sales, page by page. */
async function yearOfSales() {
  const { platform, signIn } = platformUnderTest({ accessTokenSeconds: 7200 });
  const now = Date.parse("2026-05-08T18:00:00Z");
  const ago = (days: number) => new Date(now - days * DAY).toISOString();
  for (let count = ORDERS; count > 0; count -= 1) {
    // Spreads the orders evenly over the year: the first is 365 days old, the last 0.0365 days, or
    // about 53 minutes.
    platform.control.placeOrder({ status: "DELIVERED", createdAt: ago((365 * count) / ORDERS) });
  }
  const { as } = await signIn();
  const pages = [];
  // Pages count from zero: 10,000 orders at 200 a page are pages 0 to 49.
  for (let page = 0; page < ORDERS / PAGE_SIZE; page += 1) {
    const { json } = await as(
      "GET",
      `/api/v1/commerce/orders?scope=seller&page=${page}&size=${PAGE_SIZE}&status=DELIVERED`,
    );
    pages.push(json);
  }
  return {
    answers: pages.map((page) => JSON.stringify(page)),
    records: JSON.stringify(pages.flatMap((page) => page.items.map(mapOrder))),
    range: { from: ago(365).slice(0, 10), to: ago(0).slice(0, 10) },
  };
}

export const insightsFigures: Figure[] = [
  {
    what: "A year's insights from 10,000 orders",
    yardstick: "JSON.parse of their answers",
    limit: { most: 1 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const sales = await yearOfSales();
        const page = await browser.newPage();
        await page.goto(`${(await serve(builds.pages)).url}/insights`);
        await page.waitForFunction(() => globalThis.measureInsights);
        return page.evaluate((given) => globalThis.measureInsights(given), sales);
      }),
  },
];
