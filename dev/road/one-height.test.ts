/*
 * Measures, on nearly every page of the app, how far the first visible thing stands below the
 * header, and compares that with 12 pixels for lists and 16 for the rest. The addresses come from
 * the restaurant's own data, so an order is placed and accepted before they are gathered. All
 * distances are collected first and compared in one go, so a failure shows each page that is off
 * and not just the first.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import "../tools/ts-imports.mjs";
import { sampleAccounts } from "../platform/sample/accounts.ts";
import { openApp, signIn } from "./browser.ts";

/**
 * These imports run after `ts-imports.mjs` has been evaluated. Static ones would be resolved
 * before it had run.
 */
const { addressesOf } = await import("../screens/addresses.ts");
const { routes } = await import("../../navigation/routes.ts");

/**
 * On these pages the first thing is expected at 12 pixels and not at 16.
 */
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
const others = [routes.orders, routes.offline, routes.chats, routes.helpChat];

/** How far the first thing stands below the header, or on a tab below the window's upper edge. */
const start = (page: Page) =>
  page.evaluate(() => {
    // An element counts if it paints something of its own: a background other than the page's, or
    // an upper border. Plain wrappers would otherwise pass for the first thing.
    const isSeen = (element: Element) => {
      const { backgroundColor, borderTopWidth, opacity } = getComputedStyle(element);
      const isCanvas = ["rgba(0, 0, 0, 0)", "rgb(242, 250, 246)"].includes(backgroundColor);
      return opacity !== "0" && (!isCanvas || borderTopWidth !== "0px");
    };
    // A text node has no box of its own, so a range around it is measured.
    const topOf = (text: Node) => {
      const range = document.createRange();
      range.selectNodeContents(text);
      return range.getBoundingClientRect().top;
    };
    const back = document
      .querySelector('[aria-label="Back"], [aria-label="Active Queue"]')
      ?.getBoundingClientRect();
    // With a back button that ends at 48 the header ends at 56, and a first card at 72 gives 16.
    // Without one the window's edge, 0, is the start.
    const headerEnd = back ? back.bottom + 8 : 0;
    const tops = [...document.querySelectorAll("#root *")].flatMap((element) => [
      ...(isSeen(element) ? [element.getBoundingClientRect().top] : []),
      ...[...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE).map(topOf),
    ]);
    // Boxes at 0 are left out, such as full-page wrappers and elements that aren't rendered, and
    // so is whatever begins inside the header.
    return Math.round(Math.min(...tops.filter((top) => top > 0 && top >= headerEnd)) - headerEnd);
  });

test("every page starts at the same height, so that nothing hops from step to step", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  await page.emulateMedia({ reducedMotion: "reduce" });
  const { orderNumber } = platform.control.placeOrder({});
  platform.control.act(orderNumber, "accept");
  await signIn(page);
  await page.getByRole("tab", { name: /^Orders/ }).waitFor();
  const found: Record<string, number> = {};
  const expected: Record<string, number> = {};
  const restaurant = platform.control.restaurant(sampleAccounts.owner.tenantId);
  for (const address of addressesOf(restaurant)) {
    if (others.some((other) => other === address) || address.startsWith("/order-chat")) continue;
    // The group in parentheses is part of the route's name but not of the browser's address:
    // `/(tabs)/x` is opened as `/x`.
    await page.goto(url + address.replace("/(tabs)", ""));
    await page.getByRole("heading").first().waitFor();
    // As long as the placeholder is there, its position would be measured instead of the page's.
    await page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });
    found[address] = await start(page);
    expected[address] = lists.some((list) => list === address) ? 12 : 16;
  }
  assert.deepEqual(found, expected);
  assert.deepEqual(problems, []);
});
