/*
 * Measures how the menu copes with many dishes: the time to its first dish, as a ratio between a
 * long and a short menu, and the dishes redrawn by a search letter that changes no result. Both
 * figures start from openHome, which fills the platform's menu before the page loads.
 */
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { signIn } from "../road/browser.ts";
import { type Bench, device, inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import { watchDrawings } from "./drawings.ts";
import { type Figure, medianRatio } from "./figure.ts";

const dishRow = '[aria-label$=". Edit"]';
const menuTab = '[role="tab"][aria-label^="Menu"]';

/** The app at rest on its home screen, beside a menu of so many dishes. */
async function openHome({ browser, serve }: Bench, dishes: number) {
  const { url, platform } = await serve(builds.appForBrowser);
  const { menu } = platform.control.restaurant();
  const sample = menu.items;
  // Repeats the sample's dishes in turn until there are enough. The id and name come after the
  // spread to replace the copied ones: the last of 300 dishes is 100299, "Dish 299". The redraw
  // count tells dishes apart by these ids.
  menu.items = Array.from({ length: dishes }, (_, at) => ({
    ...(sample[at % sample.length] as (typeof sample)[number]),
    id: 100_000 + at,
    name: `Dish ${at}`,
  }));
  const context = await browser.newContext(device);
  const page = await context.newPage();
  await watchDrawings(page);
  await page.goto(url);
  await signIn(page);
  await page.locator(menuTab).waitFor();
  await sleep(2000);
  return page;
}

/** From a press on the menu tab to the first dish, in an app that has just been loaded. */
async function millisecondsToFirstDish(page: Page) {
  // A reload gives each round an app that has not shown its menu yet. It relies on the sign-in
  // outlasting the reload, as nobody signs in again here.
  await page.reload();
  await page.locator(menuTab).waitFor();
  await sleep(1000);
  return page.evaluate(
    ([tab = "", row = ""]) =>
      new Promise<number>((resolve) => {
        // The clock runs inside the page, so the calls between Node and the browser are not timed.
        const start = performance.now();
        const look = () => {
          if (document.querySelector(row)) resolve(performance.now() - start);
          else requestAnimationFrame(look);
        };
        document.querySelector<HTMLElement>(tab)?.click();
        look();
      }),
    [menuTab, dishRow],
  );
}

export const menuFigures: Figure[] = [
  {
    what: "The menu tab to its first dish, of 300",
    yardstick: "a menu of 30 dishes",
    limit: { most: 1.5 },
    measure: () =>
      inBrowser(async (bench) => {
        // Ten times the dishes may take at most half as long again: 60 ms against 50 ms gives 1.2
        // and holds.
        const [long, short] = [await openHome(bench, 300), await openHome(bench, 30)];
        return medianRatio(
          9,
          () => millisecondsToFirstDish(long),
          () => millisecondsToFirstDish(short),
        );
      }),
  },
  {
    what: "Dishes redrawn for a letter in the search",
    yardstick: "300 dishes, all of which stay",
    limit: { most: 0 },
    measure: () =>
      inBrowser(async (bench) => {
        const page = await openHome(bench, 300);
        await page.locator(menuTab).click();
        await page.locator(dishRow).first().waitFor();
        await page.getByRole("button", { name: "Search menu" }).click();
        const field = page.getByPlaceholder("Search dishes");
        // Every name starts with "Dish", so "dis" and then "dish" both keep all 300 rows, and no
        // row has a reason to be drawn again.
        await field.fill("dis");
        await sleep(2000);
        // Drops the drawings made so far, so the count begins with the keys below.
        await page.evaluate(() => void globalThis.takeDrawings());
        await field.press("End");
        await field.press("h");
        await sleep(1000);
        return page.evaluate(() => {
          // The list looks at each of its places; only a dish's own row can be switched.
          const ids = globalThis
            .takeDrawings()
            .map(({ props }) => props?.onToggle && (props.item as { id: number } | undefined)?.id);
          // The set counts a dish once however often it was drawn. The filter drops components
          // without a dish; it costs no real one, as no id is 0.
          return new Set(ids.filter(Boolean)).size;
        });
      }),
  },
];
