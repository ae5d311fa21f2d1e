/** A seller's sales summary; every amount is in minor units. */
export type SellerDashboard = {
  tenantId?: string;
  currency?: string;
  amountUnit?: string;
  dailySalesSummary?: DailySales[];
  totalsByCurrency?: Record<string, CurrencyTotals>;
  topProducts?: TopProduct[];
  /** `slot` names the hours, as in "12-14". */
  peakHours?: { slot?: string; orderCount?: number; intensity?: string }[];
  customerCohort?: { distinctBuyers?: number; newBuyers?: number; repeatPercent?: number };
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
  orderCount?: number;
  totalRevenue?: number;
};

/** A revenue that the dashboard doesn't give is unknown, not nothing. */
export type PeriodTotals = { revenue?: number; orders: number };
export type TrendBar = { day: string; label: string; sales: number };
