/*
 * Works out how the restaurant's day is going from the kitchen state it is given, without any
 * request of its own. An instant becomes a calendar day in the market's timezone, that day's sales
 * rows are merged into one, and count, revenue and currency are read from the result. Where no
 * single row comes out, the count falls back to the orders in hand, unless lacksSales says they
 * tell nothing yet.
 */
import type { DailySales } from "@tamzo/api-client";
import { suiteCalendarDayKey } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";
import type { KitchenState } from "@/lib/kitchen";
import { addDays } from "@/lib/order-model";
import { completedTodayCount } from "@/lib/order-model/kitchen-buckets";
import { currencyCode } from "@/lib/sales/metrics";

/** What is not known is absent. */
export type TodayStats = {
  ordersToday?: number;
  /** Today's orders against yesterday's, in per cent. */
  delta?: number;
  /** In minor units. */
  revenue?: number;
  currency?: string;
};

export type KnownSales = Pick<
  KitchenState,
  "dashboard" | "orders" | "loading" | "errors" | "online"
>;

export function todayStats(kitchen: KnownSales, now: number): TodayStats {
  const { dashboard, orders } = kitchen;
  const mainCurrency = currencyCode(dashboard?.currency);
  // The day turns at the market's midnight, not the device's: at 23:30 UTC a market two hours
  // ahead is already in the next day.
  const salesAt = (instant: Date) => {
    const day = suiteCalendarDayKey(instant, getMarketSnapshot().timezone);
    return salesOfDay(dashboard?.dailySalesSummary ?? [], day, mainCurrency);
  };
  const today = salesAt(new Date(now));
  // Without the lacksSales check, orders still loading would show as a false 0.
  const ordersToday =
    today?.orderCount ?? (lacksSales(kitchen) ? undefined : completedTodayCount(orders, now));
  const yesterday = salesAt(addDays(new Date(now), -1))?.orderCount ?? 0;
  // With 12 orders today and 8 yesterday the delta is (12 - 8) / 8, so 50. A yesterday of 0 or
  // without a row gives no delta, which also avoids dividing by zero.
  return {
    ordersToday,
    delta:
      ordersToday === undefined || yesterday <= 0
        ? undefined
        : Math.round(((ordersToday - yesterday) / yesterday) * 100),
    revenue: today?.totalSales,
    currency: today?.currency?.trim() || mainCurrency || undefined,
  };
}

/** Neither the platform's figures nor the orders themselves tell how the day goes. */
export const lacksSales = ({ dashboard, orders, loading, errors, online }: KnownSales) =>
  !dashboard && (loading || !!errors.orders || (!online && orders.length === 0));

/**
 * A prefix match, so a row's day may carry a time after the date; rows without a day drop out.
 */
export const rowsOfDay = (rows: DailySales[], day: string) =>
  rows.filter((row) => row.day?.startsWith(day));

/** A day's sales in one currency; nothing where several could be meant. */
function salesOfDay(rows: DailySales[], day: string, mainCurrency: string): DailySales | undefined {
  const sales = rowsOfDay(rows, day).filter(
    ({ currency }) => !mainCurrency || currencyCode(currency) === mainCurrency,
  );
  // Decides only where the main currency is unknown: EUR and USD rows make two codes, and their
  // sum would mean nothing. Rows without a code do not count as a second currency.
  const currencies = new Set(sales.map(({ currency }) => currencyCode(currency)).filter(Boolean));
  const [first] = sales;
  if (!first || currencies.size > 1) return undefined;
  if (sales.length === 1) return first;
  const sum = (field: "orderCount" | "totalSales") =>
    sales.reduce((total, row) => total + (row[field] ?? 0), 0);
  // Takes the one code found, or the first row's own value when no row has a code.
  const [currency = first.currency] = currencies;
  return { ...first, currency, orderCount: sum("orderCount"), totalSales: sum("totalSales") };
}
