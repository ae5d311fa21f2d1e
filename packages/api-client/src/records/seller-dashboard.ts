import type { JsonObject } from "../json";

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
