/*
 * Plays a working day at the restaurant: pausing and reopening, an outage, sales figures and
 * answers to reviews. The tests act through the screen like staff, and through `platform.control`
 * like colleagues, customers or a failing network. What the app shows is compared with the
 * platform's own records, and for insights with sums worked out here from its orders. Faults stay
 * in force until `clearFaults`, so each test lifts them before it expects good answers again.
 */
import assert from "node:assert/strict";
import { readFile } from "node:fs/promises";
import { test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { isCompleted, zonedDayAndHour } from "../platform/life/sales.ts";
import type { Platform } from "../platform/platform.ts";
import { closedForMinutes, openAllWeek } from "../test/opening-hours.ts";
import { openApp, openTab, press, see, signIn, tap } from "./browser.ts";

const DAY = 86_400_000;

/** Returns home until it shows the news: the screens share each answer for three seconds. */
async function seeAtHome(page: Page, news: Locator) {
  // Each try waits 3.5 seconds, a little longer than an answer is shared, so the next visit can
  // bring a fresh one. After five tries the test fails with the news it was waiting for.
  for (let tries = 5; tries > 0; tries -= 1) {
    await openTab(page, /^Orders/);
    await openTab(page, "Home");
    const isShown = news.waitFor({ timeout: 3500 }).then(() => true);
    // A timeout only means that this visit showed old data, so it leads to another try and not to
    // a failure.
    if (await isShown.catch(() => false)) return;
  }
  throw new Error(`Home never shows ${news}.`);
}

test("the restaurant is paused and reopened from home; a colleague's pause and the night end by themselves", async (t) => {
  const { page, platform, problems, now, wind } = await openApp(t);
  const restaurant = platform.control.restaurant();
  // Open all week, the restaurant can't turn out to be closed at the hour the test happens to run.
  restaurant.hours = openAllWeek();
  const [branch] = restaurant.branches;
  assert(branch);
  await signIn(page);
  await see(page, "Incoming Orders");

  await tap(page.getByRole("switch", { name: "Pause" }));
  await press(page, "Pause orders");
  await see(page, "~30 minutes");
  assert.equal(branch.storeOpen, false);
  await press(page, "Extend Pause");
  await press(page, "15 minutes");
  // The 15 minutes are added to the 30 that were already running.
  await see(page, "~45 minutes");
  await press(page, "Resume Accepting Orders");
  await see(page, "Incoming Orders");
  assert.equal(branch.storeOpen, true);

  // `now()` is the clock that `wind` moves, so the end of the pause is reckoned from it and not
  // from `Date.now()`.
  const pausedUntil = new Date(now() + 20 * 60_000).toISOString();
  Object.assign(branch, { storeOpen: false, pausedUntil, pauseKind: "manual" });
  restaurant.profile.storeOpen = false;
  await seeAtHome(page, page.getByText("~20 minutes"));
  // The platform is open again before the clock passes the 20 minutes. The test doesn't leave home
  // after this, so the page has to notice the end of the pause by itself.
  Object.assign(branch, { storeOpen: true, pausedUntil: null, pauseKind: null });
  restaurant.profile.storeOpen = true;
  wind(21);
  await see(page, "Incoming Orders");

  // The same goes for the night: closed for 30 minutes, then wound on by 31.
  restaurant.hours = closedForMinutes(30, now());
  await seeAtHome(page, page.getByText(/^Next opening: /));
  wind(31);
  await see(page, "Incoming Orders");
  assert.deepEqual(problems, []);
});

test("home says what it can't read, and is complete again once the platform is back", async (t) => {
  const { page, platform } = await openApp(t);
  platform.control.restaurant().hours = openAllWeek();
  platform.control.placeOrder({ status: "DELIVERED", foodAmount: 1234 });
  platform.control.fail({ path: "/api/v1/analytics", status: 500 });
  await signIn(page);
  const revenue = page.getByLabel("Revenue, £12.34");
  await page.getByRole("button", { name: "Try again" }).waitFor();
  // Unknown revenue is shown as a dash, because a zero would look like a day without sales.
  await page.getByLabel("Revenue, —").waitFor();
  platform.control.clearFaults();
  await press(page, "Try again");
  await revenue.waitFor();

  // The slow answers keep the placeholder in view long enough to be seen after the reload.
  platform.control.fail({ path: "/api/", delayMs: 1500 });
  await page.reload();
  await page.getByRole("progressbar", { name: "Loading" }).first().waitFor();
  await revenue.waitFor();
  platform.control.clearFaults();

  platform.control.setService(false);
  await see(page, "Showing the saved kitchen queue");
  // The outage must not wipe out the figure that was already read.
  await revenue.waitFor();
  // This sale happens while the app is cut off. It brings the day to 1234 + 766 = 2000 pence, the
  // £20.00 expected at the end.
  platform.control.placeOrder({ status: "DELIVERED", foodAmount: 766 });
  platform.control.setService(true);
  // A change of the device's network has the app look at once, not after a while.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page.getByText("Showing the saved kitchen queue").waitFor({ state: "detached" });
  await seeAtHome(page, page.getByLabel("Revenue, £20.00"));
});

/**
 * The day is London's and not that of the machine, whose date can differ around midnight.
 */
const today = zonedDayAndHour(new Date().toISOString(), "Europe/London").day;
/**
 * Counts back from noon in UTC, where every day has 24 hours, so a change of the clocks can't skip
 * or repeat a date. If today is the 10th, `dayAgo(6)` is the 4th.
 */
const dayAgo = (days: number) =>
  new Date(Date.parse(`${today}T12:00:00Z`) - days * DAY).toISOString().slice(0, 10);

/** Two months of sales in two branches, some of them cancelled; none today. */
function sellForTwoMonths(platform: Platform) {
  const { branches } = platform.control.restaurant();
  for (let day = 60; day > 0; day -= 1) {
    for (const [at, branch] of branches.entries()) {
      // Every fifth day is cancelled, one day apart in neighbouring branches: day 60 in the first,
      // day 59 in the second. A sum that mixes up branches or counts cancelled orders therefore
      // comes out wrong. At noon UTC the date is the same in London.
      platform.control.placeOrder({
        branchId: branch.id,
        status: (day + at) % 5 === 0 ? "CANCELLED" : "DELIVERED",
        createdAt: `${dayAgo(day)}T12:00:00Z`,
      });
    }
  }
}

/** What the first branch sold on days of the platform's own calendar, as the app writes it. */
function soldBetween(platform: Platform, from: string, to: string) {
  const { orders, branches } = platform.control.restaurant();
  // Both ends are included. Dates written as year, month and day sort correctly as plain text.
  const sales = orders.filter(
    (order) =>
      isCompleted(order) &&
      order.branchId === branches[0]?.id &&
      order.createdAt.slice(0, 10) >= from &&
      order.createdAt.slice(0, 10) <= to,
  );
  const pence = sales.reduce((sum, { foodAmount }) => sum + foodAmount, 0);
  // Whole pounds go without pence: 12000 becomes £120, and 12050 becomes £120.50.
  const revenue = (pence / 100).toLocaleString("en-GB", {
    style: "currency",
    currency: "GBP",
    minimumFractionDigits: pence % 100 === 0 ? 0 : 2,
  });
  return { revenue, orders: String(sales.length) };
}

test("insights agree with the orders to the penny, for each choice of days", async (t) => {
  const { page, platform, problems } = await openApp(t);
  sellForTwoMonths(platform);
  // The expected figures are worked out anew at each call, from the platform's orders at that
  // moment.
  async function seeSales(from: string, to: string) {
    const { revenue, orders } = soldBetween(platform, from, to);
    // A comma or the end must follow the amount, so that £120 isn't found in £120.50.
    await page.getByLabel(new RegExp(`^Total Revenue, ${revenue}(,|$)`)).waitFor();
    await page.getByLabel(`Total Orders, ${orders}`, { exact: true }).waitFor();
  }

  await signIn(page);
  await openTab(page, "Stats");
  // Insights open on seven days, today included, hence 6 and not 7.
  await seeSales(dayAgo(6), today);

  platform.control.fail({ path: "/api/v1/analytics", delayMs: 1500 });
  await openTab(page, "Today");
  await see(page, /^Updating insights/);
  // No sale was made today, so this expects £0 and 0 orders.
  await seeSales(today, today);
  platform.control.clearFaults();
  await openTab(page, "Month");
  // The month runs from its first day, made from the year and month of today plus `01`.
  await seeSales(`${today.slice(0, 8)}01`, today);

  await openTab(page, "Custom");
  await page.getByRole("textbox", { name: "From" }).fill(dayAgo(40));
  await page.getByRole("textbox", { name: "To" }).fill(dayAgo(10));
  await press(page, "Apply range");
  await seeSales(dayAgo(40), dayAgo(10));

  // The download is awaited together with the press, so that it can't start before anyone listens.
  const [download] = await Promise.all([page.waitForEvent("download"), press(page, "Export CSV")]);
  const name = `restaurant-insights-${dayAgo(40)}-${dayAgo(10)}.csv`;
  assert.equal(download.suggestedFilename(), name);
  assert.match(await readFile(await download.path(), "utf8"), /^Order,Placed,/);

  platform.control.fail({ path: "/api/v1/analytics", cut: "before" });
  await openTab(page, "Week");
  await page.getByRole("button", { name: "Try again" }).waitFor();
  // The week couldn't be read, so the figures of the custom range must still stand.
  await seeSales(dayAgo(40), dayAgo(10));
  platform.control.clearFaults();
  // Without the orders themselves the platform's own sums stand.
  platform.control.fail({ path: "/api/v1/commerce/orders", status: 500 });
  await press(page, "Try again");
  await seeSales(dayAgo(6), today);
  assert.deepEqual(problems, []);
});

test("staff find the reviews that wait for an answer, and answer two in a row", async (t) => {
  const { page, platform, problems } = await openApp(t);
  const restaurant = platform.control.restaurant();
  restaurant.hours = openAllWeek();
  // The ratings 1, 3 and 5 are 4, 3 and 2 days old, so the best review is also the newest. None
  // has an answer yet.
  restaurant.reviews = [1, 3, 5].map((rating, at) => ({
    id: rating,
    sku: "WRAP",
    rating,
    body: `It was a ${rating}.`,
    createdAt: new Date(Date.now() - (4 - at) * DAY).toISOString(),
    orderNumber: `TZ-${rating}`,
    buyerDisplayName: `Guest ${rating}`,
    itemName: "Falafel wrap",
    foodQuality: 2 * rating,
    deliverySpeed: 8,
    packaging: 8,
  }));
  await signIn(page);
  platform.control.fail({ path: "/restaurant/reviews?", status: 500 });
  await press(page, "Reviews");
  await page.getByRole("button", { name: "Try again" }).waitFor();
  platform.control.clearFaults();
  await press(page, "Try again");
  await see(page, "It was a 5.");
  await press(page, "Critical");
  await see(page, "It was a 1.");
  await page.getByText("It was a 5.").waitFor({ state: "detached" });

  await press(page, "Needs reply (3)");
  await see(page, "It was a 5.");
  // The list that is read anew after each answer holds nobody up.
  platform.control.fail({ path: "/restaurant/reviews", method: "GET", delayMs: 3000 });
  // Guest 5 leaves two waiting and Guest 3 leaves one. `first()` is a different review each time,
  // because the one just answered has to leave the list.
  for (const [left, guest] of ["Guest 5", "Guest 3"].entries()) {
    await tap(page.getByRole("button", { name: "Write Reply" }).first());
    const sheet = page.getByRole("dialog");
    // The name shows that the sheet belongs to the next review and not to the one answered before.
    await sheet.getByText(guest).waitFor();
    await sheet.getByLabel("Your reply").fill(`Thank you, ${guest}!`);
    await press(page, "Send Reply");
    await page.getByRole("button", { name: `Needs reply (${2 - left})` }).waitFor();
  }
  // The reviews stand in the order they were made, so the guest without an answer comes first.
  assert.deepEqual(
    restaurant.reviews.map(({ sellerReply }) => sellerReply),
    [undefined, "Thank you, Guest 3!", "Thank you, Guest 5!"],
  );
  assert.deepEqual(problems, []);
});
