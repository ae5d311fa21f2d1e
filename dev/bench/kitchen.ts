/*
 * Prepares the browser storage of a signed-in kitchen with 200 new orders, so that a later page
 * can open the queue without signing in. It goes through the app's own sign-in, then places the
 * orders and stores their numbers as seen. The context is closed at the end; the returned state
 * and the platform's orders remain.
 */
import type { Browser } from "playwright-core";
import { suitePersistedKey } from "../../packages/suite-ui/src/persisted-key.ts";
import type { Platform } from "../platform/platform.ts";
import { sampleTenants } from "../platform/sample/accounts.ts";
import { signIn } from "../road/browser.ts";
import { device } from "./browser.ts";

/** Any card of the queue. */
export const orderCard = '[aria-label^="Order TZ-"]';

/** What the browser stores once staff have signed in, and seen the 200 new orders that wait. */
export async function storedKitchen(browser: Browser, url: string, platform: Platform) {
  const context = await browser.newContext(device);
  const page = await context.newPage();
  await page.goto(url);
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  // Ages run from 0 to 59 seconds and then start over, so no order is a minute old when placed.
  const orders = Array.from({ length: 200 }, (_, at) =>
    platform.control.placeOrder({ ageSeconds: at % 60 }),
  );
  const seen = {
    key: suitePersistedKey("tamzo_restaurant_seen_placed", sampleTenants.restaurant),
    text: JSON.stringify(orders.map((order) => order.orderNumber)),
  };
  await page.evaluate(({ key, text }) => localStorage.setItem(key, text), seen);
  // Taken last, so that it holds the list of seen orders as well.
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}
