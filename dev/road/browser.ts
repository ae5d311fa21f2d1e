import { mkdirSync } from "node:fs";
import type { TestContext } from "node:test";
import { type BrowserContextOptions, chromium, type Locator, type Page } from "playwright-core";
import { createPlatform, type Platform } from "../platform/platform.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "../platform/sample/accounts.ts";
import { startPlatformServer } from "../platform/server.ts";

export const phone = { width: 390, height: 844 };
export const tablet = { width: 1280, height: 800 };

const screenshots = "artifacts";

/** A picture of one point, for staff to upload. */
export const picture = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);

/** The built app in a browser, with a platform of its own. A failed test leaves a screenshot. */
export async function openApp(test: TestContext, { viewport = phone } = {}) {
  let aheadMs = 0;
  const now = () => Date.now() + aheadMs;
  const platform = createPlatform({ sampleOrders: false, now });
  const server = await startPlatformServer({ platform, port: 0, webRoot: "dist/web" });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const options: BrowserContextOptions = { locale: "en-GB", timezoneId: "Europe/London" };
  const problems: string[] = [];
  /** Opens the app on one more device. */
  async function openDevice(device: BrowserContextOptions) {
    const context = await browser.newContext({ ...options, ...device });
    const opened = await context.newPage();
    opened.setDefaultTimeout(15_000);
    watchForProblems(opened, problems);
    await opened.goto(server.url);
    return opened;
  }

  const page = await openDevice({ viewport });
  test.after(async () => {
    // Node knows it, its types don't yet.
    if (!(test as { passed?: boolean }).passed) {
      mkdirSync(screenshots, { recursive: true });
      const name = test.name.replace(/[^a-z0-9]+/gi, "-");
      await page.screenshot({ path: `${screenshots}/${name}.png` }).catch(() => {});
    }
    await browser.close();
    await server.close();
  });
  return {
    page,
    openDevice,
    platform,
    problems,
    url: server.url,
    now,
    /** Lets time pass on the platform, by whose clock the app goes. */
    wind(minutes: number) {
      aheadMs += minutes * 60_000;
      platform.advance();
      // Only an answer tells the app what time it is.
      platform.control.dropStreams();
    },
  };
}

/** What the browser complains of: an app that works says nothing there. */
function watchForProblems(page: Page, problems: string[]) {
  page.on("pageerror", (error) => problems.push(String(error)));
  page.on("console", (message) => {
    const isRefusedCall = message.text().startsWith("Failed to load resource");
    // Where no graphics chip draws the maps, the browser says that they are slow.
    const isSlowDrawing = message.text().includes("GPU stall");
    if (["error", "warning"].includes(message.type()) && !isRefusedCall && !isSlowDrawing) {
      problems.push(message.text());
    }
  });
}

export async function signIn(page: Page, account: keyof typeof sampleAccounts = "owner") {
  await page.getByLabel("Email, phone, or username").fill(sampleAccounts[account].email);
  await page.getByLabel("Password", { exact: true }).fill(SAMPLE_PASSWORD);
  await press(page, "Sign in");
}

/** The app's tab is left for another one, and staff come back to it. */
export async function comeBack(page: Page) {
  // A browser draws a tab behind others once a second.
  await page.bringToFront();
  for (const state of ["hidden", "visible"]) {
    await page.evaluate((value) => {
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  }
}

const SLIP_MS = 700;
const lastTaps = new WeakMap<Page, number>();

/** Presses no faster than a hand: the app takes the second of two quick taps for a slip. */
export async function tap(target: Locator, options?: Parameters<Locator["click"]>[0]) {
  const page = target.page();
  const sinceLast = Date.now() - (lastTaps.get(page) ?? 0);
  if (sinceLast < SLIP_MS) await page.waitForTimeout(SLIP_MS - sinceLast);
  await target.click(options);
  lastTaps.set(page, Date.now());
}

/** Presses the uppermost such button. */
export const press = (page: Page, name: string | RegExp) =>
  tap(page.getByRole("button", { name, exact: true }).last());

export const openTab = (page: Page, name: string | RegExp) => tap(page.getByRole("tab", { name }));

export const see = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

/** From the home screen, with which the app starts. */
export const openQueue = (page: Page) => openTab(page, /^Orders/);

/** Waits until the platform has an order as it should be. */
export async function serverHas(
  platform: Platform,
  orderNumber: string,
  status: string,
  seconds = 10,
) {
  const until = Date.now() + seconds * 1000;
  while (platform.control.order(orderNumber).status !== status) {
    if (Date.now() > until) {
      const now = platform.control.order(orderNumber).status;
      throw new Error(`The platform has ${orderNumber} as ${now}, not as ${status}.`);
    }
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}
