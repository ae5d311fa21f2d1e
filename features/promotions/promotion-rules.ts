import type { Promotion, SellerDashboard } from "@tamzo/api-client";
import { formatSuiteDate, suiteCalendarDayKey, suiteDateInputToIso } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";
import { serverNow } from "@/lib/server-clock";

export type PromotionBucket = "live" | "scheduled" | "past";

type Dates = Pick<Promotion, "startsAt" | "endsAt">;

/** Where a promotion stands at a moment. One that was switched off is over, whatever its dates. */
export function promoBucket(
  { active, startsAt, endsAt }: Dates & Pick<Promotion, "active">,
  now = serverNow(),
): PromotionBucket {
  const end = instantOf(endsAt);
  if (!active || (end !== undefined && end < now)) return "past";
  return (instantOf(startsAt) ?? now) <= now ? "live" : "scheduled";
}

/** Staff know an offer by its description rather than by its code. */
export const promoTitle = ({ description, code }: Pick<Promotion, "description" | "code">) =>
  description?.trim() || code?.trim() || "";

export type PromotionSchedule = { kind: "range" | "starts" | "ongoing"; text: string };

/** In the market's days. */
export function promoSchedule(
  { startsAt, endsAt }: Dates,
  locale: string,
  now = serverNow(),
): PromotionSchedule {
  const day = (instant: string | undefined) =>
    formatSuiteDate(instant, locale, getMarketSnapshot().timezone);
  const start = day(startsAt);
  const end = day(endsAt);
  if (end) return { kind: "range", text: start ? `${start} – ${end}` : end };
  return { kind: (instantOf(startsAt) ?? now) > now ? "starts" : "ongoing", text: start };
}

/** The first or last second of a day that staff typed; undefined for what is no day. */
export const dateInputToIso = (
  day: string,
  isEndOfDay = false,
  timeZone = getMarketSnapshot().timezone,
) => suiteDateInputToIso(day, timeZone, isEndOfDay);

/** No screen calls this. */
export const isoToDateInput = (
  instant: string | undefined,
  timeZone = getMarketSnapshot().timezone,
) => suiteCalendarDayKey(instant, timeZone);

/** How the last day's sales compare with those of the day before it. No screen calls this. */
export function revenueTrend(dashboard: SellerDashboard | undefined) {
  const rows = (dashboard?.dailySalesSummary ?? []).filter(
    ({ currency, totalSales }) => currency && typeof totalSales === "number",
  );
  const [before, last] = rows.slice(-2);
  if (!before || !last || before.currency !== last.currency) return undefined;
  const earlier = Number(before.totalSales);
  const percent = Math.round(((Number(last.totalSales) - earlier) / Math.abs(earlier)) * 100);
  if (!Number.isFinite(percent)) return undefined;
  return { value: `${percent > 0 ? "+" : ""}${percent}%`, up: percent >= 0 };
}

export function instantOf(text: string | undefined): number | undefined {
  const time = Date.parse(text ?? "");
  return Number.isNaN(time) ? undefined : time;
}
