/*
 * Lays out the whole earnings page from the snapshot that useEarnings holds. One currency is
 * chosen here and handed to the balance, the week's tiles, the trend and the breakdown, so that
 * their amounts agree. The lists get the earnings state as well, because they load more rows
 * through it.
 */
import { useSuiteLayout } from "@tamzo/suite-ui";
import { InColumns } from "@/kit/in-columns";
import { ScrollingPage } from "@/kit/scrolling-page";
import { currencyCode, pickCurrency, totalsFor } from "@/lib/sales/metrics";
import { BalanceCard } from "./balance-card";
import { BreakdownCard } from "./breakdown-card";
import { EarningsBanners } from "./earnings-banners";
import { EarningsHeader } from "./earnings-header";
import { EarningsSkeleton } from "./earnings-skeleton";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { PayoutHistory } from "./payout-history";
import { TaxDocuments } from "./tax-documents";
import { Transactions } from "./transactions";
import { TrendCard } from "./trend-card";
import { useEarnings } from "./use-earnings";
import { WeekTiles } from "./week-tiles";

/** The restaurant's money: what waits, what came in, and what was paid out. */
export function EarningsPage({ tenantId }: { tenantId: string }) {
  const layout = useSuiteLayout();
  const earnings = useEarnings(tenantId);
  const { data, week, isLoading } = earnings;
  // A snapshot can exist and hold nothing but errors, so its presence alone doesn't mean that
  // there is something to show.
  const hasData = !!data && holdsAmounts(data);
  const currency = data && mainCurrency(data);
  // The refresh spinner is for renewing what is already visible; a first load shows the skeleton
  // instead. Without any amounts the banner's retry button calls pull, as the pull gesture does,
  // and otherwise retry. Once loading ends the cards appear even if nothing could be read, with
  // the banners above them.
  return (
    <ScrollingPage
      contentMaxWidth={layout.isTablet ? 760 : 640}
      refreshing={isLoading && hasData}
      onRefresh={earnings.pull}
    >
      <EarningsHeader />
      {data && (
        <EarningsBanners
          data={data}
          isRetrying={earnings.isRetrying}
          onRetry={hasData ? earnings.retry : earnings.pull}
        />
      )}
      {!data || (isLoading && !hasData) ? (
        <EarningsSkeleton />
      ) : (
        <>
          <BalanceCard data={data} currency={currency} earnings={earnings} />
          <WeekTiles data={data} currency={currency} />
          <InColumns>
            <TrendCard dashboard={data.week.value} currency={currency} week={week} />
            <BreakdownCard
              orders={data.orders}
              known={{ week, currency, revenue: totalsFor(data.week.value, currency).revenue }}
              isRetrying={earnings.isRetrying}
              onRetry={earnings.retry}
            />
          </InColumns>
          <InColumns>
            <Transactions settlements={data.settlements} earnings={earnings} />
            <PayoutHistory data={data} earnings={earnings} />
          </InColumns>
          <TaxDocuments statements={data.statements} />
        </>
      )}
    </ScrollingPage>
  );
}

/**
 * Empty lists don't count as content, but a dashboard does, even one whose totals are zero. The
 * orders and the account are left out: neither gives an amount that could fill the page by itself.
 */
const holdsAmounts = ({ week, statements, settlements }: EarningsSnapshot) =>
  !!week.value || !!statements.value?.items.length || !!settlements.value?.items.length;

/** The one currency of the totals and the balance; undefined while nothing tells it. */
const mainCurrency = ({ week, statements, settlements }: EarningsSnapshot) =>
  currencyCode(pickCurrency(week.value)) ||
  currencyCode(statements.value?.items[0]?.currency) ||
  currencyCode(settlements.value?.items[0]?.currency) ||
  undefined;
