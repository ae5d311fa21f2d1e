/*
 * Checks by measuring that the pages look alike: where they start, how large titles and main
 * buttons are, where columns end, and that a choice or a long text shifts nothing. Every test
 * starts with `openRestaurant`, which returns a signed-in app with one accepted order and the
 * restaurant's own record. `open` then brings up a page and returns once it's loaded, and only
 * after that are boxes read. The functions given to `page.evaluate` run inside the browser, so
 * they can't use anything from this module and carry their helpers with them.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Locator, Page } from "playwright-core";
import "../tools/ts-imports.mjs";
import { sampleAccounts } from "../platform/sample/accounts.ts";
import { openApp, signIn, tablet, tap } from "./browser.ts";

/**
 * The order matters here: `ts-imports.mjs` has been evaluated by the time these two are loaded,
 * which static imports couldn't count on.
 */
const { addressesOf } = await import("../screens/addresses.ts");
const { menuItemHref, routes } = await import("../../navigation/routes.ts");

const lists = [
  routes.team,
  routes.reviews,
  routes.notifications,
  routes.menuCategories,
  routes.menuInventory,
  routes.orderHistory,
  "/help/faq/orders",
];
/** Their first thing is a line of text, or stands in the middle. */
const startElsewhere = [routes.orders, routes.offline, routes.chats, routes.helpChat];

/**
 * The address is resolved against the page that is open now, so the app must have been opened
 * before the first call.
 */
async function open(page: Page, address: string) {
  await page.goto(new URL(address.replace("/(tabs)", ""), page.url()).href);
  await page.getByRole("heading").first().waitFor();
  await page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });
  // Letters of another typeface stand higher or lower in their line.
  await page.evaluate(() => document.fonts.ready.then(() => {}));
}

/** How far the first thing stands below the header, or on a tab below the window's upper edge. */
const start = (page: Page) =>
  page.evaluate(() => {
    // Only the element's own style is looked at. A transparent wrapper, or one in the page's
    // background colour, is passed over unless it has an upper border.
    const isSeen = (element: Element) => {
      const { backgroundColor, borderTopWidth, opacity } = getComputedStyle(element);
      const isCanvas = ["rgba(0, 0, 0, 0)", "rgb(242, 250, 246)"].includes(backgroundColor);
      return opacity !== "0" && (!isCanvas || borderTopWidth !== "0px");
    };
    const topOf = (text: Node) => {
      const range = document.createRange();
      range.selectNodeContents(text);
      return range.getBoundingClientRect().top;
    };
    const back = document
      .querySelector('[aria-label="Back"], [aria-label="Active Queue"]')
      ?.getBoundingClientRect();
    // Tabs have no back button and start from 0. Elsewhere the header reaches 8 pixels below the
    // button.
    const headerEnd = back ? back.bottom + 8 : 0;
    // Texts count even inside wrappers that aren't seen themselves, since a bare line can be the
    // first thing on a page.
    const tops = [...document.querySelectorAll("#root *")].flatMap((element) => [
      ...(isSeen(element) ? [element.getBoundingClientRect().top] : []),
      ...[...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE).map(topOf),
    ]);
    return Math.round(Math.min(...tops.filter((top) => top > 0 && top >= headerEnd)) - headerEnd);
  });

/** Titles of sections that are as large as the page's, and main buttons that aren't 46 high. */
const oddSizes = (page: Page) =>
  page.evaluate(() => {
    const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
    const letters = (element: Element) => Number.parseFloat(getComputedStyle(element).fontSize);
    // Without a main title there is nothing to compare with, and no section title is reported.
    const title = all('[aria-level="1"]')[0];
    // What stands in the middle says why a page is empty.
    const titles = all('[aria-level="2"]').filter(
      (each) =>
        title && letters(each) >= letters(title) && getComputedStyle(each).textAlign !== "center",
    );
    // A button is a main one if its background or solid border is green and it takes more than 80%
    // of the window's width, which is over 312 pixels in a window of 390. A border that isn't
    // solid gives `false` here and matches no colour.
    const buttons = all("button").filter((button) => {
      const { borderColor, borderStyle, backgroundColor } = getComputedStyle(button);
      const isGreen = [borderStyle === "solid" && borderColor, backgroundColor].includes(
        "rgb(7, 94, 75)",
      );
      return isGreen && button.offsetWidth > window.innerWidth * 0.8 && button.offsetHeight !== 46;
    });
    // The texts name the culprits in the failure message. A page without any adds nothing to its
    // entry.
    return [...titles, ...buttons].map(({ textContent }) => textContent);
  });

async function openRestaurant(...options: Parameters<typeof openApp>) {
  const app = await openApp(...options);
  // Less motion is asked for so that animations that heed it don't disturb the measuring.
  await app.page.emulateMedia({ reducedMotion: "reduce" });
  const { orderNumber } = app.platform.control.placeOrder({});
  app.platform.control.act(orderNumber, "accept");
  await signIn(app.page);
  await app.page.getByRole("tab", { name: /^Orders/ }).waitFor();
  return { ...app, restaurant: app.platform.control.restaurant(sampleAccounts.owner.tenantId) };
}

test("pages start at one height, and their titles and buttons have one size", async (t) => {
  const { page, problems, restaurant } = await openRestaurant(t);
  const found: Record<string, unknown> = {};
  const expected: Record<string, unknown> = {};
  for (const address of addressesOf(restaurant)) {
    if (address.startsWith("/order-chat")) continue;
    await open(page, address);
    const isElsewhere = startElsewhere.some((each) => each === address);
    // For pages that start elsewhere the entry is `true` and `start` isn't called, but their
    // titles and buttons are still checked. A good list gives `[12]`, and one odd button would
    // make it `[12, "Save"]`.
    found[address] = [isElsewhere || (await start(page)), ...(await oddSizes(page))];
    expected[address] = [isElsewhere || (lists.some((list) => list === address) ? 12 : 16)];
  }
  assert.deepEqual(found, expected);
  assert.deepEqual(problems, []);
});

/**
 * Gives the right edge of the last match in whole pixels, so 20.4 + 329.8 becomes 350. Rounding
 * absorbs fractions from the layout.
 */
const endOf = async (part: Locator) => {
  const box = await part.last().boundingBox();
  return box && Math.round(box.x + box.width);
};

test("what is quiet ends where its column does", async (t) => {
  const { page, restaurant } = await openRestaurant(t);
  const dish = restaurant.menu.groups[0]?.itemId;
  const text = (name: string) => page.getByText(name, { exact: true });
  const named = (name: string) => page.getByLabel(name, { exact: true });
  // Each entry names a page, the quiet control on it, and a neighbour whose right edge it has to
  // share. The key is the message if the two differ.
  const ends: Record<string, [address: string, quiet: Locator, other: Locator]> = {
    deactivate: [routes.promotions, text("Deactivate"), text("Active").locator("..")],
    "a day's switch": [routes.hours, named("Monday"), named("Auto-accept orders")],
    "an option's bin": [
      menuItemHref(dish),
      page.locator('[aria-label^="Remove "] svg'),
      text("£5.95"),
    ],
    pencil: [routes.settings, named("Phone").locator("svg"), text("Edit Hours")],
  };
  for (const [name, [address, quiet, other]] of Object.entries(ends)) {
    await open(page, address);
    await other.last().waitFor();
    assert.equal(await endOf(quiet), await endOf(other), name);
  }
});

test("a choice moves none of the others", async (t) => {
  const { page } = await openRestaurant(t);
  for (const [address, name] of [
    [routes.menu, /^Small plates/],
    [routes.reviews, "Positive"],
    [routes.promotionsCreate, "Fixed"],
  ] as const) {
    await open(page, address);
    const chip = page.getByRole("button", { name });
    const before = await chip.boundingBox();
    await tap(chip);
    // The box is read again only when the choice shows as pressed; before that nothing could have
    // moved yet.
    await page.locator('[aria-pressed="true"]').filter({ hasText: name }).waitFor();
    // The whole box is compared, so a chip that grows fails just like one that shifts.
    assert.deepEqual(await chip.boundingBox(), before);
  }
});

test("on tablets what stands side by side is equally high", async (t) => {
  const { page, restaurant } = await openRestaurant(t, { viewport: tablet });
  const [branch] = restaurant.branches;
  // Eight times 17 characters make an address of several lines, which stretches the first card.
  // It's set before the page is opened, so that the page loads it.
  Object.assign(branch ?? {}, { addressLine1: "14 Canal Street, ".repeat(8) });
  // `evaluateAll` doesn't wait for matches, so this is only of use once `open` has returned.
  const heights = (parts: Locator) =>
    parts.evaluateAll((all) => all.map((part) => part.getBoundingClientRect().height));
  await open(page, routes.branch);
  const [first, second] = await heights(page.getByRole("radio"));
  // The first card must really have grown, or the equal heights below would prove nothing.
  assert.ok(first && first > 80);
  assert.equal(second, first);

  await open(page, routes.menuItem);
  const frame = await page.getByLabel("Add dish photo").boundingBox();
  const lastField = await page.getByLabel(/^Price/).boundingBox();
  // The photo's frame has to reach further down than the last field beside it.
  assert.ok(frame && lastField && frame.y + frame.height > lastField.y + lastField.height);
});
