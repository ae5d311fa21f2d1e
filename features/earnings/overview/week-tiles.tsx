/*
 * Shows this week's revenue and last week's in two tiles side by side, both totalled in the one
 * currency handed in. The first tile carries a badge with the change between the two, the second
 * the date of a transferred payout statement in that currency. Either extra is left out when there
 * is nothing to base it on, while the amounts are drawn in any case.
 */
import { SuiteBadge, SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import {
  currencyCode,
  formatShortDate,
  formatSignedPercent,
  percentChange,
  totalsFor,
} from "@/lib/sales/metrics";
import { isTransferred } from "../model";
import { useMoney } from "../use-money";
import type { EarningsSnapshot } from "./earnings-snapshot";

type WeekTilesProps = { data: EarningsSnapshot; currency?: string };

/** What this week brought in beside the one before it. */
export function WeekTiles({ data, currency }: WeekTilesProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const money = useMoney();
  const locale = useMarketSnapshot((market) => market.locale);
  // A read error makes this total undefined even where a value is still held, so an older figure
  // doesn't pass for the current one.
  const current = data.week.error ? undefined : totalsFor(data.week.value, currency).revenue;
  const last = totalsFor(data.lastWeek, currency).revenue;
  // Undefined leaves the badge out. A change of exactly 0 still gets one, in the success tone.
  const change = percentChange(current, last);
  // The first match in the list's own order wins, and without a currency nothing matches. The date
  // shown is `updatedAt`, then `periodEnd`, then `createdAt`, where `||` also passes over empty
  // strings.
  const paid = data.statements.value?.items.find(
    (each) => isTransferred(each.status) && currency && currencyCode(each.currency) === currency,
  );
  return (
    <View style={{ flexDirection: "row", gap: space[16] }}>
      <WeekTile label={t("suite.restaurant.earnings.thisWeek")} amount={money(current, currency)}>
        {change !== undefined && (
          <SuiteBadge
            tone={change >= 0 ? "success" : "warning"}
            label={t("suite.restaurant.earnings.changeBadge", {
              change: formatSignedPercent(change),
            })}
          />
        )}
      </WeekTile>
      <WeekTile label={t("suite.restaurant.earnings.lastWeek")} amount={money(last, currency)}>
        {paid && (
          <SuiteText variant="caption" tone="inkMuted">
            {t("suite.restaurant.earnings.paidOn", {
              date: formatShortDate(paid.updatedAt || paid.periodEnd || paid.createdAt, locale),
            })}
          </SuiteText>
        )}
      </WeekTile>
    </View>
  );
}

type WeekTileProps = { label: string; amount: string; children: ReactNode };

/**
 * `flex: 1` with `minWidth: 0` keeps the tiles equally wide however long an amount is. The amount
 * stays on one line and shrinks to fit, down to 60% of its size.
 */
function WeekTile({ label, amount, children }: WeekTileProps) {
  const { space } = useSuiteTheme();
  return (
    <SuiteCard style={{ flex: 1, minWidth: 0, gap: space[4] }}>
      <SuiteText variant="label" tone="inkMuted">
        {label}
      </SuiteText>
      <SuiteText variant="priceLg" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.6}>
        {amount}
      </SuiteText>
      {children}
    </SuiteCard>
  );
}
