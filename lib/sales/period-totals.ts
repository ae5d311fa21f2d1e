/** A revenue that the dashboard doesn't give is unknown, not nothing. */
export type PeriodTotals = { revenue?: number; orders: number };
export type TrendBar = { day: string; label: string; sales: number };
