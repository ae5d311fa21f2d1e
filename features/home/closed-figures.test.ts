/*
 * Checks what a closed restaurant reads on its home screen: the next opening in words, the day's
 * figures, and the line about orders left ready. One fixed instant serves all cases, as the fake
 * clock and as the argument passed in. The market is likewise both written to the shared store and
 * handed over, so a function that reads either one by itself agrees with the arguments.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { useMarketSnapshot } from "@/lib/branch/market";
import type { HourRow } from "@/lib/branch/opening-hours";
import { i18n } from "@/lib/i18n";
import { closedFigures, nextOpeningLabel } from "./closed-figures";
import { readyWaitingCopy } from "./ready-waiting-copy";

const market = { locale: "en-GB", timezone: "Europe/London" };
/** A Friday, one o'clock in the afternoon in London. */
const now = Date.parse("2026-05-08T12:00:00Z");

beforeEach(() => {
  jest.useFakeTimers({ now });
  useMarketSnapshot.setState(market);
});

test.each([
  { opens: "later today", dayOfWeek: 5, openTime: "17:30", label: "Today at 17:30" },
  { opens: "tomorrow", dayOfWeek: 6, openTime: "11:00", label: "Tomorrow at 11:00" },
  { opens: "after the weekend", dayOfWeek: 1, openTime: "11:00", label: "Monday at 11:00" },
])("a restaurant that opens $opens", ({ dayOfWeek, openTime, label }) => {
  // One row makes one opening a week, so the label can come from no other day. Friday is 5 and
  // Monday is 1 here, and at 13:00 the 17:30 opening still lies ahead.
  const hours: HourRow[] = [{ dayOfWeek, openTime, closeTime: "23:00", closed: false }];
  expect(nextOpeningLabel(hours, market, i18n.t, now)).toBe(label);
});

test("a closed restaurant sees the day's sales in each currency, or what the orders say", () => {
  const row = (currency: string, totalSales: number, orderCount: number) => ({
    day: "2026-05-08",
    currency,
    totalSales,
    orderCount,
  });
  const orders = [exampleOrder({ status: "DELIVERED", createdAt: "2026-05-08T09:00:00Z" })];
  const read = { orders, loading: false, errors: {}, online: true };
  const figures = (sales: ReturnType<typeof row>[]) =>
    closedFigures({ ...read, dashboard: { dailySalesSummary: sales } }, market, i18n.t, now);
  // Counts are added across currencies, 2 + 1 = 3, but money is not: 1250 and 900 minor units stay
  // two amounts.
  expect(figures([row("GBP", 1250, 2), row("EUR", 900, 1)])).toEqual({
    completed: "3",
    revenue: "£12.50 · €9.00",
  });
  // Without sales rows the count comes from the one delivered order, while revenue has no such
  // second source and becomes a dash.
  expect(figures([])).toEqual({ completed: "1", revenue: "—" });
});

test.each([
  { updatedAt: "2026-05-08T06:30:00Z", copy: "1 order is ready and waiting" },
  { updatedAt: "2026-05-07T23:30:00Z", copy: "1 order has been ready since 8 May" },
  { updatedAt: "soon", copy: "1 order is ready and waiting" },
])("an order ready at $updatedAt", ({ updatedAt, copy }) => {
  // Both readable times fall on 8 May in London, at 07:30 and 00:30, so it is not the date that
  // parts them but the wait: five and a half hours against twelve and a half. A time that can't be
  // parsed gets the plain sentence.
  expect(readyWaitingCopy([exampleOrder({ updatedAt })], i18n.t)).toBe(copy);
});
