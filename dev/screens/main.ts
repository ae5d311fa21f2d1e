/*
 * Takes a picture of each wanted screen in each wanted state and size, and writes a page that
 * shows them together. main turns the options into jobs, one for each pair of state and size, and
 * several workers share them in one browser. A job reads from visit, which runs a platform, a
 * server and a browser context of its own and hands over the page whenever a screen has settled.
 * The picture has to be taken before visit is resumed, because it then moves the same page on.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { parseArgs } from "node:util";
import { type Browser, chromium, type Page } from "playwright-core";
import { createPlatform } from "@/dev/platform/platform";
import { sampleAccounts } from "@/dev/platform/sample/accounts";
import { startPlatformServer } from "@/dev/platform/server";
import { signIn } from "@/dev/road/browser";
import { routes } from "@/navigation/routes";
import { addressesOf, guestAddresses } from "./addresses";
import { overviewPage, pictureName, screenName } from "./page";
import { contextOf, type Size, sizes } from "./sizes";
import { type State, states } from "./states";

const folder = "artifacts/screens";

const help = `Draws every screen in its main states and sizes, and lays them out on one page.

npm run screens -- [options]
  --only reviews     only addresses that contain this
  --state full       only this state: ${Object.keys(states).join(", ")}
  --size 390x844     only this size: ${Object.keys(sizes).join(", ")}
  --built            take the last build as it is`;

async function main() {
  const text = { type: "string" } as const;
  const flag = { type: "boolean" } as const;
  const { values } = parseArgs({
    options: { only: text, state: text, size: text, built: flag, help: flag },
  });
  if (values.help) {
    console.log(help);
    return;
  }
  // Without a name the whole table is taken; with one, a single entry. An unknown name ends the
  // run before the browser starts, with the possible names in the message.
  const chosen = <Value>(table: Record<string, Value>, name?: string) => {
    if (!name) return Object.entries(table);
    const value = table[name];
    if (value) return [[name, value] as const];
    throw new Error(`There is no "${name}", but ${Object.keys(table).join(", ")}.`);
  };
  const isWanted = (address: string) => address.includes(values.only ?? "");

  // A set, because each job draws the same screens again, and the overview needs one row for each.
  const drawn = new Set<string>();
  const [wantedStates, wantedSizes] = [chosen(states, values.state), chosen(sizes, values.size)];

  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  // These are functions and not yet running work, so the workers decide how many run at once. Six
  // states in six sizes make 36 jobs.
  const jobs = wantedStates.flatMap(([stateName, state]) =>
    wantedSizes.map(([sizeName, size]) => async () => {
      for await (const [screen, page] of visit(browser, state, size, isWanted)) {
        const file = join(folder, pictureName(sizeName, stateName, screen));
        mkdirSync(dirname(file), { recursive: true });
        await page.screenshot({ path: file });
        drawn.add(screen);
      }
      console.log(`${stateName}, ${sizeName}`);
    }),
  );
  const work = async () => {
    // Taking a job off the list happens without a pause, so two workers never get the same one.
    for (let job = jobs.shift(); job; job = jobs.shift()) await job();
  };
  try {
    await Promise.all(Array.from({ length: availableParallelism() }, work));
  } finally {
    await browser.close();
  }
  const names = (table: object) => Object.keys(table);
  // Names the whole tables even if one state or size was chosen; pictures left in the folder by
  // earlier runs then show beside the new ones.
  writeFileSync(join(folder, "index.html"), overviewPage(names(sizes), names(states), [...drawn]));
  console.log(`Open ${folder}/index.html`);
}

/** Opens one address after the other, each on a platform in the same state. */
async function* visit(
  browser: Browser,
  { account, options, arrange, staysLoading }: State,
  size: Size,
  isWanted: (address: string) => boolean,
): AsyncGenerator<[screen: string, page: Page]> {
  // The state's options come last and win: those with sample orders turn the false here into true.
  const platform = createPlatform({ sampleOrders: false, accessTokenSeconds: 7200, ...options });
  // Port 0 lets the system pick a free one, so that jobs can run side by side.
  const server = await startPlatformServer({ platform, port: 0, webRoot: "dist/web" });
  const context = await browser.newContext(contextOf(size));
  try {
    const page = await context.newPage();
    if (size.letters) await enlargeLetters(page, size.letters);
    const restaurant = platform.control.restaurant(sampleAccounts[account].tenantId);
    // A new order would ring above every screen, also from the copy that the app keeps.
    for (const { orderNumber, status } of restaurant.orders) {
      if (status === "PLACED") platform.control.act(orderNumber, "accept");
    }
    for (const address of guestAddresses.filter(isWanted)) {
      await page.goto(server.url + address);
      await settle(page);
      yield [screenName(address), page];
    }
    const isNew = await enter(page, server.url, account);
    if (isNew) {
      await settle(page);
      if (isWanted(routes.onboarding)) yield [screenName(routes.onboarding), page];
      // The checklist ends with the first step that is opened.
      await firstStep(page).click();
      await page.getByRole("tab", { name: /^Orders/ }).waitFor();
    }
    const addresses = addressesOf(restaurant).filter(isWanted);
    // Only now, because signing in needs a platform that answers: with "offline" in place earlier,
    // nobody would get past the login.
    await arrange?.(platform.control, restaurant);
    for (const address of addresses) {
      // The groups in an address are for the router alone.
      await page.goto(server.url + (address.replace("/(tabs)", "") || "/"));
      await settle(page, staysLoading);
      yield [screenName(address.replace("/(tabs)", "")), page];
    }
  } finally {
    await context.close();
    await server.close();
  }
}

/** A phone draws text larger and tells the app so; the browser does only the first. */
async function enlargeLetters(page: Page, letters: number) {
  const style = `html { text-size-adjust: ${letters * 100}% }`;
  // This runs before the page has been read, so the style waits until there is a head to put it
  // in.
  await page.addInitScript((css) => {
    document.addEventListener("DOMContentLoaded", () => {
      document.head.append(Object.assign(document.createElement("style"), { textContent: css }));
    });
  }, style);
  await page.route("**/index-*.js", async (route) => {
    const script = await route.fetch();
    // With letters at 1.3, fontScale:1 becomes fontScale:1.3, while a value such as 16 is left
    // alone. It relies on how the built script spells this; without a match the app would go on
    // laying out for normal letters.
    const body = (await script.text()).replaceAll(/fontScale:1\b/g, `fontScale:${letters}`);
    await route.fulfill({ response: script, body });
  });
}

/** Answers whether the checklist of a new restaurant comes first. */
async function enter(page: Page, url: string, account: State["account"]) {
  await page.goto(url + routes.login);
  await signIn(page, account);
  const step = firstStep(page);
  // isVisible answers at once without waiting, so one of the two possible screens must have
  // appeared before it is asked.
  await page
    .getByRole("tab", { name: /^Orders/ })
    .or(step)
    .waitFor();
  return step.isVisible();
}

const firstStep = (page: Page) => page.getByRole("button", { name: /^Restaurant details/ });

const QUIET_MS = 500;
const PATIENCE_MS = 12_000;

/** Ends once the app has loaded and said the same for a moment. */
async function settle(page: Page, staysLoading = false) {
  // When the time is up this returns without an error, and the screen is drawn as it then looks.
  const end = Date.now() + PATIENCE_MS;
  const placeholders = page.getByRole("progressbar", { name: "Loading" });
  let last: string | null = "";
  while (Date.now() < end) {
    await page.waitForTimeout(QUIET_MS);
    const text = await page.locator("#root").textContent();
    // Two readings in a row must agree and hold some text, so even a fast screen takes about a
    // second.
    const isQuiet = text && text === last;
    // Where placeholders are meant to stay, waiting for them to go would cost the full 12 seconds
    // for each screen.
    if (isQuiet && (staysLoading || !(await placeholders.first().isVisible()))) return;
    last = text;
  }
}

main().catch((error: Error) => {
  console.error(error);
  process.exitCode = 1;
});
