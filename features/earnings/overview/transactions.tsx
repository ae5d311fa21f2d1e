/*
 * Draws the settlements held in the earnings snapshot as a column of rows, each with its order
 * number, date, amount and a status badge. Rows and total come in as props, while growing the list
 * is left to `earnings`, whose longer read reaches this column through `settlements` again. The
 * key that `txStatus` gives for a row picks both the words and the colour of its badge from one
 * table.
 */
import type { SellerSettlement } from "@tamzo/api-client";
import {
  SuiteBadge,
  type SuiteBadgeTone,
  SuiteEmptyState,
  SuiteListRow,
  useSuiteLayout,
} from "@tamzo/suite-ui";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { formatShortDate } from "@/lib/sales/metrics";
import { type PayoutTxStatus, txStatus } from "../model";
import { RowAmount } from "../row-amount";
import { useMoney } from "../use-money";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { MoneyColumn } from "./money-column";
import type { Earnings } from "./use-earnings";

type TransactionsProps = { settlements: EarningsSnapshot["settlements"]; earnings: Earnings };

/** What the platform settled, order by order. */
export function Transactions({ settlements, earnings }: TransactionsProps) {
  const { t } = useTranslation();
  // Without a value the list counts as empty and the total as 0, so nothing more is offered. With
  // 6 rows held and a total of 20 there is more to load.
  const { items = [], total = 0 } = settlements.value ?? {};
  return (
    <MoneyColumn
      title={t("suite.restaurant.earnings.transactions")}
      hasMore={!earnings.isLoading && total > items.length}
      isExtending={earnings.isExtending}
      onMore={earnings.loadMoreTransactions}
    >
      {items.length === 0 && !settlements.error ? (
        <SuiteEmptyState
          compact
          iconName="receipt"
          title={t("suite.restaurant.earnings.emptyTxTitle")}
          body={t("suite.restaurant.earnings.emptyTx")}
        />
      ) : (
        items.map((row) => <TransactionRow key={row.orderNumber} row={row} />)
      )}
    </MoneyColumn>
  );
}

function TransactionRow({ row }: { row: SellerSettlement }) {
  const { t } = useTranslation();
  const { isCompact } = useSuiteLayout();
  const locale = useMarketSnapshot((market) => market.locale);
  // The gross amount stands in only when the net one is null or undefined; a net amount of 0 is
  // kept.
  const amount = useMoney()(row.netAmount ?? row.grossAmount, row.currency);
  const { orderNumber } = row;
  const status = STATUSES[txStatus(row)];
  const label = t(status.label);
  const title = isCompact
    ? `#${orderNumber}`
    : t("suite.restaurant.earnings.orderLabel", { orderNumber });
  // An empty date gives way to the dash, so the subtitle and the spoken label both keep something
  // in its place.
  const date = formatShortDate(row.createdAt, locale) || t("suite.restaurant.analytics.dash");
  return (
    <SuiteListRow
      title={title}
      subtitle={date}
      accessibilityLabel={[title, date, amount, label].join(", ")}
      trailing={
        <RowAmount amount={amount}>
          <SuiteBadge tone={status.tone} label={label} />
        </RowAmount>
      }
    />
  );
}

/**
 * A status added to `PayoutTxStatus` won't compile until it has its words and tone here.
 */
const STATUSES: Record<PayoutTxStatus, { label: MessageKey; tone: SuiteBadgeTone }> = {
  paidOut: { label: "suite.restaurant.earnings.statusPaidOut", tone: "neutral" },
  pending: { label: "suite.restaurant.earnings.statusPending", tone: "warning" },
  completed: { label: "suite.restaurant.earnings.statusCompleted", tone: "success" },
};
