import type { MessageKey } from "@/lib/i18n";
import { addDays, isoDayEnd, isoDayStart } from "@/lib/order-model";
import { serverNow } from "@/lib/server-clock";

/** By the device's calendar and the platform's clock; the last day is always today. */
export const HISTORY_PERIODS = {
  today: { label: "suite.restaurant.ops.periodToday", days: 1 },
  "7d": { label: "suite.restaurant.ops.period7", days: 7 },
  "30d": { label: "suite.restaurant.ops.period30", days: 30 },
} as const satisfies Record<string, { label: MessageKey; days: number }>;

export type HistoryPeriod = keyof typeof HISTORY_PERIODS;

export const isHistoryPeriod = (text: string): text is HistoryPeriod =>
  Object.hasOwn(HISTORY_PERIODS, text);

export const firstDayOf = (period: HistoryPeriod, now: Date) =>
  addDays(now, 1 - HISTORY_PERIODS[period].days);

/** The instants between which the period lies, both ends included. */
export function periodRange(period: HistoryPeriod, now = new Date(serverNow())) {
  return { from: isoDayStart(firstDayOf(period, now)), to: isoDayEnd(now) };
}
