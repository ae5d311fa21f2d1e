/*
 * Measures how long a first visit takes until something can be pressed, as a ratio to an empty app
 * served and opened in the same way, which takes the speed of the machine out of the result. The
 * three figures differ in where they start, with or without a stored session, and in the element
 * they wait for. The platform is prepared before the rounds begin, and every round then opens the
 * same state.
 */
import type { Browser, BrowserContextOptions } from "playwright-core";
import { openAllWeek } from "../test/opening-hours.ts";
import { device, inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import { type Figure, medianRatio } from "./figure.ts";
import { orderCard, storedKitchen } from "./kitchen.ts";

/**
 * An odd number leaves one middle value, the sixth of 11.
 */
const ROUNDS = 11;
const emptyScreen = '[aria-label="Empty"]';

/** Opens a page for the first time; gives the milliseconds until something can be pressed there. */
async function open(
  browser: Browser,
  url: string,
  awaited: string,
  storageState?: BrowserContextOptions["storageState"],
) {
  // A new context has no cache and no storage but the state passed in, so each round is a first
  // visit.
  const context = await browser.newContext({ ...device, storageState });
  const page = await context.newPage();
  // Goes on as soon as the navigation is committed, so the check below already runs while the page
  // loads.
  await page.goto(url, { waitUntil: "commit" });
  const time = await page.waitForFunction((selector) => {
    const element = document.querySelector(selector);
    if (!element) return undefined;
    const { x, y, width, height } = element.getBoundingClientRect();
    // Being in the document is not enough: the element's middle must also be on top. A box at 100,
    // 40 that is 200 wide and 60 high is tried at 200, 70. If something covers it, or the point is
    // off the screen, the answer is undefined and the wait goes on.
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    // The page's clock starts with its navigation, so this number is the whole time of opening.
    return element.contains(onTop) ? performance.now() : undefined;
  }, awaited);
  const milliseconds = (await time.jsonValue()) ?? Number.NaN;
  await context.close();
  return milliseconds;
}

export const openingFigures: Figure[] = [
  {
    what: "Opening the page to the sign-in",
    yardstick: "an empty app",
    limit: { most: 1.9 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const app = await serve(builds.appForBrowser);
        const empty = await serve(builds.emptyApp);
        return medianRatio(
          ROUNDS,
          () => open(browser, app.url, '[aria-label="Sign in"]'),
          () => open(browser, empty.url, emptyScreen),
        );
      }),
  },
  {
    what: "A stored session to the day's figures at home",
    yardstick: "an empty app",
    limit: { most: 2.9 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const app = await serve(builds.appForBrowser);
        const empty = await serve(builds.emptyApp);
        const { control } = app.platform;
        control.restaurant().hours = openAllWeek();
        // Gives the day a delivered order, for the revenue that the measured page waits for.
        control.placeOrder({ status: "DELIVERED" });
        const stored = await storedKitchen(browser, app.url, app.platform);
        return medianRatio(
          ROUNDS,
          () => open(browser, app.url, '[aria-label^="Revenue, £"]', stored),
          () => open(browser, empty.url, emptyScreen),
        );
      }),
  },
  {
    what: "A stored session to 200 orders in the queue",
    yardstick: "an empty app",
    limit: { most: 2.8 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const app = await serve(builds.appForBrowser);
        const empty = await serve(builds.emptyApp);
        const stored = await storedKitchen(browser, app.url, app.platform);
        return medianRatio(
          ROUNDS,
          () => open(browser, `${app.url}/orders`, orderCard, stored),
          () => open(browser, empty.url, emptyScreen),
        );
      }),
  },
];
