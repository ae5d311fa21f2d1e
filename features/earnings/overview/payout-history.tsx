/*
 * Lists the payouts that the earnings state has picked out, each with a date, a destination and an
 * amount. The destination comes from the account as it is now and is therefore the same on every
 * row.
 */
import type { PayoutAccountStatus } from "@tamzo/api-client";
import { SuiteEmptyState, SuiteListRow } from "@tamzo/suite-ui";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type Translate, useTranslation } from "@/lib/i18n";
import { formatShortDate } from "@/lib/sales/metrics";
import { connectText } from "../model";
import { RowAmount } from "../row-amount";
import { useMoney } from "../use-money";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { MoneyColumn } from "./money-column";
import type { Earnings } from "./use-earnings";

/** What has gone to the bank, payout by payout. */
export function PayoutHistory({ data, earnings }: { data: EarningsSnapshot; earnings: Earnings }) {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  const money = useMoney();
  const title = t("suite.restaurant.earnings.payoutHistory");
  const subtitle = destination(data.account.value, t);
  // An empty list is called empty only if statements were read at some time and the settlements
  // didn't fail; otherwise the column stays blank under its title.
  const isKnownEmpty = !!data.statements.value && !data.settlements.error;
  // The button for more rows is away while the page loads.
  return (
    <MoneyColumn
      title={title}
      hasMore={!earnings.isLoading && earnings.hasMorePayouts}
      isExtending={earnings.isExtending}
      onMore={earnings.loadMorePayouts}
    >
      {earnings.payouts.length === 0 && isKnownEmpty && (
        <SuiteEmptyState
          compact
          iconName="wallet"
          title={t("suite.restaurant.earnings.emptyPayoutsTitle")}
        />
      )}
      {earnings.payouts.map((payout) => {
        // The end of the period comes first, then the last change, then the creation. An empty
        // string is passed over like a missing one.
        const day = payout.periodEnd || payout.updatedAt || payout.createdAt;
        // A row without a usable date takes the column's title, so that it never stands nameless.
        const date = formatShortDate(day, locale) || title;
        const amount = money(payout.netPence, payout.currency);
        return (
          <SuiteListRow
            key={payout.statementRef}
            title={date}
            subtitle={subtitle}
            accessibilityLabel={[date, subtitle, amount].join(", ")}
            trailing={<RowAmount amount={amount} />}
          />
        );
      })}
    </MoneyColumn>
  );
}

/** Where payouts go now; statements don't say where theirs went. */
function destination(account: PayoutAccountStatus | undefined, t: Translate): string {
  const bank = connectText(account, "payoutBankName");
  const last4 = connectText(account, "payoutLast4");
  // The bank's name alone isn't shown: without the last digits the text falls back to a plain bank
  // transfer.
  if (!last4) return t("suite.restaurant.earnings.bankTransfer");
  return bank
    ? t("suite.restaurant.earnings.transferredTo", { bank, last4 })
    : t("suite.restaurant.earnings.transferredToBank", { last4 });
}
