/*
 * Shows today's orders, revenue and average preparation time as a row of cards. TodayFigures
 * watches for a change of day or market, and FiguresOfDay asks todayStats for the numbers and
 * words them. A figure that is not known shows as a dash, never as 0.
 */
import { suiteCalendarDayKey, useSuiteLayout } from "@tamzo/suite-ui";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { isCompactPortraitLayout, isLowWindow } from "@/kit/window-size";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { formatMoney } from "@/lib/order-model";
import { serverNow } from "@/lib/server-clock";
import { StatCard } from "./stat-card";
import { StatsStrip } from "./stats-strip";
import { todayStats } from "./today-stats";

/** Works its figures out anew when the market's day changes, on a tablet that runs for days too. */
export function TodayFigures({ kitchen }: { kitchen: KitchenState }) {
  const { timezone, locale } = useMarketSnapshot();
  // The day in the market's timezone, which may differ from the tablet's own.
  const day = useByTheClock((now) => suiteCalendarDayKey(now, timezone));
  // A new key makes React mount the figures afresh, so nothing worked out for the old day,
  // timezone or locale is kept.
  return <FiguresOfDay key={[day, timezone, locale].join()} kitchen={kitchen} />;
}

function FiguresOfDay({ kitchen }: { kitchen: KitchenState }) {
  const { t } = useTranslation();
  const layout = useSuiteLayout();
  // Any of these may be undefined. ordersToday of 0 still shows as 0, because the card tests for
  // undefined and not for a falsy value.
  const { ordersToday, delta, revenue, currency } = todayStats(kitchen, serverNow());
  const dash = t("suite.restaurant.edge.dash");
  // Spread into each card, and compact goes to the strip as well: the strip snaps by the fixed
  // width that only compact cards have.
  const size = {
    compact: layout.width < 300,
    dense: isLowWindow(layout) || isCompactPortraitLayout(layout),
  };
  // A delta of 25 reads +25 and has the arrow; -87 brings its own sign, and 0 has neither. Without
  // a delta the hint is left out.
  return (
    <StatsStrip compact={size.compact}>
      <StatCard
        {...size}
        featured
        label={t("suite.restaurant.ops.ordersToday")}
        value={ordersToday === undefined ? dash : String(ordersToday)}
        hint={
          delta === undefined
            ? undefined
            : t("suite.restaurant.ops.vsYesterday", { delta: delta > 0 ? `+${delta}` : `${delta}` })
        }
        icon={delta !== undefined && delta > 0 ? "trendingUp" : undefined}
      />
      <StatCard
        {...size}
        label={t("suite.restaurant.ops.revenue")}
        value={formatMoney(revenue, currency) || dash}
        valueTone="gold"
      />
      <StatCard
        {...size}
        label={t("suite.restaurant.ops.avgPrep")}
        value={
          kitchen.avgPrepMinutes === null
            ? dash
            : t("suite.restaurant.ops.avgPrepValue", { minutes: kitchen.avgPrepMinutes })
        }
      />
    </StatsStrip>
  );
}
