/*
 * Measures how the app draws in a browser: the thread's time for mounting 200 rows, and the frames
 * that a long list manages while it scrolls. The app and a plain yardstick take turns in the same
 * browser, so a slow machine weighs on both. The rows share one page that switches between kinds;
 * the lists have a page each, and both are slowed down alike once they are filled.
 */
import type { Page } from "playwright-core";
import { device, inBrowser } from "./browser.ts";
import { builds } from "./builds.ts";
import { type Figure, medianRatio } from "./figure.ts";
import { orderCard, storedKitchen } from "./kitchen.ts";

/** Draws rows of one kind; gives the seconds for which that kept the page's thread busy. */
async function rowsCost(page: Page, kind: "suite" | "plain") {
  const cdp = await page.context().newCDPSession(page);
  await cdp.send("Performance.enable");
  const busySeconds = async () => {
    const { metrics } = await cdp.send("Performance.getMetrics");
    // A running total in seconds, hence two readings: 1.25 before and 1.40 after make a cost of
    // 0.15. If the metric is missing, NaN carries on into the ratio.
    return metrics.find((metric) => metric.name === "TaskDuration")?.value ?? Number.NaN;
  };
  const show = (rows?: "suite" | "plain") =>
    page.evaluate(async (wanted) => {
      globalThis.showRows(wanted);
      // The second frame begins when the first is painted.
      await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
    }, rows);
  // Clears the rows of the round before ahead of the first reading, so that their removal isn't
  // counted.
  await show(undefined);
  const before = await busySeconds();
  await show(kind);
  const cost = (await busySeconds()) - before;
  await cdp.detach();
  return cost;
}

/** Scrolls the longest list of a page for three seconds, as fast as a flick; counts the frames. */
function scrolledFrames(page: Page) {
  return page.evaluate(async () => {
    const lists = [...document.querySelectorAll("div")].filter(
      (each) => getComputedStyle(each).overflowY === "auto",
    );
    const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0] as HTMLElement;
    list.scrollTop = 0;
    const start = performance.now();
    let frames = 0;
    for (let now = start; now < start + 3000; now = performance.now()) {
      // The place follows the clock, not the frames: after 1,000 ms the list is at 3,000 px,
      // however few frames were drawn. Slow drawing thus lowers the count, not the distance.
      list.scrollTop = (now - start) * 3;
      await new Promise(requestAnimationFrame);
      frames += 1;
    }
    return frames;
  });
}

async function slowDown(page: Page) {
  const cdp = await page.context().newCDPSession(page);
  // The session stays attached, unlike the one in rowsCost, as the throttling belongs to it.
  await cdp.send("Emulation.setCPUThrottlingRate", { rate: 4 });
}

const box =
  '<div style="height: 200px; margin: 16px; border-radius: 16px; background: #fff"></div>';
/**
 * Margins between neighbours merge, so a box takes 216 px and all 200 about 43,200 px: far more
 * than the 9,000 px of one scroll.
 */
const boxes = `<body style="background: #f2faf6"><div style="height: 800px; overflow-y: auto">${box.repeat(200)}</div></body>`;

export const drawingFigures: Figure[] = [
  {
    what: "Drawing 200 list rows",
    yardstick: "the toolkit's own parts",
    limit: { most: 2.5 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const page = await browser.newPage(device);
        await page.goto(`${(await serve(builds.pages)).url}/rows`);
        await page.waitForFunction(() => globalThis.showRows);
        return medianRatio(
          25,
          () => rowsCost(page, "suite"),
          () => rowsCost(page, "plain"),
        );
      }),
  },
  {
    what: "Frames while 200 new orders scroll",
    yardstick: "a plain list of 200 boxes",
    limit: { least: 0.9 },
    measure: () =>
      inBrowser(async ({ browser, serve }) => {
        const { url, platform } = await serve(builds.appForBrowser);
        const storageState = await storedKitchen(browser, url, platform);
        const queue = await browser.newPage({ ...device, storageState });
        await queue.goto(`${url}/orders`);
        await queue.locator(orderCard).first().waitFor();
        const plain = await browser.newPage(device);
        await plain.setContent(boxes);
        await slowDown(queue);
        await slowDown(plain);
        return medianRatio(
          7,
          () => scrolledFrames(queue),
          () => scrolledFrames(plain),
        );
      }),
  },
];
