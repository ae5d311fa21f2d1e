/*
 * Gives the server's sales answer the types that the app expects. `mapSellerDashboard` copies the
 * answer, lays the known members over the copy as their readers return them, and drops those that
 * came to nothing. List rows, totals per currency and the cohort go through small readers that are
 * built once, when the module loads.
 */
import { asJsonObject, type JsonObject } from "../json";
import { recordReader } from "./record-reader";
import { asFiniteNumber, asListOf, asText, compact } from "./values";

/** A seller's sales in a range of days. Amounts are in minor units. */
export type SellerDashboard = JsonObject & {
  currency?: string;
  dailySalesSummary?: DailySales[];
  totalsByCurrency?: Record<string, CurrencyTotals>;
  topProducts?: TopProduct[];
  peakHours?: PeakHours[];
  customerCohort?: CustomerCohort;
};

export type DailySales = {
  day?: string;
  currency?: string;
  totalSales?: number;
  orderCount?: number;
};

export type CurrencyTotals = {
  currency?: string;
  totalSales?: number | string;
  orderCount?: number;
};

export type TopProduct = {
  sku?: string;
  productName?: string;
  currency?: string;
  /** How many were sold. */
  orderCount?: number;
  totalRevenue?: number;
};

export type PeakHours = {
  /** From and to, as in "12-14". */
  slot?: string;
  orderCount?: number;
  intensity?: "peak" | "med" | "low";
};

export type CustomerCohort = {
  distinctBuyers?: number;
  newBuyers?: number;
  repeatPercent?: number;
};

const mapDailySales = recordReader({
  day: asText,
  currency: asText,
  totalSales: asFiniteNumber,
  orderCount: asFiniteNumber,
});

const mapCurrencyTotals = recordReader({
  currency: asText,
  // Text stays text here, unlike in the daily sales: "500" remains "500", while a daily "12"
  // becomes 12. Other values are left out unless they give a finite number.
  totalSales: (amount) => (typeof amount === "string" ? amount : asFiniteNumber(amount)),
  orderCount: asFiniteNumber,
});

const mapTopProduct = recordReader({
  sku: asText,
  productName: asText,
  currency: asText,
  orderCount: asFiniteNumber,
  totalRevenue: asFiniteNumber,
});

const mapPeakHours = recordReader({
  slot: asText,
  orderCount: asFiniteNumber,
  // The cast checks nothing: a word other than the three passes through as sent.
  intensity: (value) => asText(value) as PeakHours["intensity"],
});

const mapCustomerCohort = recordReader({
  distinctBuyers: asFiniteNumber,
  newBuyers: asFiniteNumber,
  repeatPercent: asFiniteNumber,
});

/** The answer as sent, but for members that nobody could read. */
export function mapSellerDashboard(answer: JsonObject): SellerDashboard {
  const cohort = asJsonObject(answer.customerCohort);
  // The spread comes first so that the members below replace what was sent. A currency of { code:
  // "GBP" } becomes undefined and is then dropped, while a member not named here, such as
  // `calendar`, stays.
  return compact({
    ...answer,
    currency: asText(answer.currency),
    dailySalesSummary: asListOf(answer.dailySalesSummary, mapDailySales),
    totalsByCurrency: mapTotals(answer.totalsByCurrency),
    topProducts: asListOf(answer.topProducts, mapTopProduct),
    peakHours: asListOf(answer.peakHours, mapPeakHours),
    customerCohort: cohort && mapCustomerCohort(cohort),
  });
}

function mapTotals(value: unknown): SellerDashboard["totalsByCurrency"] {
  const totals = asJsonObject(value);
  if (!totals) return undefined;
  return Object.fromEntries(
    Object.entries(totals).flatMap(([currency, entry]) => {
      const row = asJsonObject(entry);
      // `flatMap` takes away one level of brackets, so the doubled ones leave a pair for
      // `fromEntries` and [] leaves nothing: a null EUR entry disappears while GBP stays.
      return row ? [[currency, mapCurrencyTotals(row)]] : [];
    }),
  );
}
