/*
 * Lists the first payout statements with date, amount and status, and leads to the earnings screen
 * for the rest. `statements` and `error` together decide what is drawn: with neither there is a
 * skeleton, with both the held rows stay below a banner, and the empty state needs a read that
 * brought no rows and no error. Nothing is read here; a retry goes back to the owner through
 * `onRetry`.
 */
import type { JsonObject, PageResult } from "@tamzo/api-client";
import {
  SuiteBadge,
  SuiteBanner,
  SuiteButton,
  SuiteEmptyState,
  SuiteListRow,
  SuiteSkeleton,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { statementAmount, statementDate, statementStatus } from "@/features/settings/model";
import { InColumns } from "@/kit/in-columns";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { messageFromApiError } from "@/lib/api";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import { isTransferred } from "../model";
import { RowAmount } from "../row-amount";

/**
 * The setup read asks for up to 50 statements, of which at most this many are drawn.
 */
const SHOWN = 8;

type RecentPayoutsProps = {
  /** Undefined until they were read once. */
  statements?: PageResult<JsonObject>;
  /**
   * The setup screen passes undefined while a new read runs, so the banner goes away until the
   * outcome is known.
   */
  error?: unknown;
  /** Nothing else is known of the account either. */
  isAlone: boolean;
  onRetry: () => void;
};

export function RecentPayouts({ statements, error, isAlone, onRetry }: RecentPayoutsProps) {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const router = useRouter();
  const rows = statements?.items.slice(0, SHOWN) ?? [];
  // Compared with the rows drawn, not with those read: 8 drawn of a total of 20 bring up the
  // caption and the button, 5 of 5 bring up neither.
  const total = statements?.total ?? 0;
  // With `isAlone` the error is the main thing to tell, hence the danger tone; beside an account
  // or held statements it is a warning.
  return (
    <View style={{ gap: space[8] }}>
      <OpsSectionTitle>{t("suite.restaurant.earnings.recent")}</OpsSectionTitle>
      {!!error && (
        <SuiteBanner
          compact
          tone={isAlone ? "danger" : "warning"}
          title={messageFromApiError(error, t)}
          actionLabel={t("suite.restaurant.earnings.retry")}
          onAction={onRetry}
        />
      )}
      {!statements && !error && <SuiteSkeleton tone="strong" height={68} radius={radius.card} />}
      {total > rows.length && (
        <>
          <SuiteText variant="caption" tone="inkMuted">
            {t("suite.restaurant.earnings.listTruncated", { shown: rows.length, total })}
          </SuiteText>
          <SuiteButton
            size="sm"
            variant="secondary"
            label={t("suite.restaurant.earnings.viewAllPayouts")}
            onPress={() => router.navigate(routes.earnings)}
          />
        </>
      )}
      {statements && rows.length === 0 && !error && (
        <SuiteEmptyState
          compact
          iconName="wallet"
          title={t("suite.restaurant.earnings.emptyPayoutsTitle")}
        />
      )}
      <InColumns gap={8}>
        {rows.map((row) => (
          <PayoutRow key={String(row.statementRef)} row={row} />
        ))}
      </InColumns>
    </View>
  );
}

function PayoutRow({ row }: { row: JsonObject }) {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  // Statements are plain JSON, so the status may be missing or of another type; both checks below
  // get a string in any case.
  const status = String(row.status ?? "");
  // Either check is enough to call the payout completed. A status that neither accepts is shown as
  // processing.
  const isCompleted = isTransferred(status) || statementStatus(status) === "completed";
  // A row without a readable date is titled by its reference, so it can still be told from the
  // others.
  const title = statementDate(row, locale) || String(row.statementRef ?? "");
  const amount = statementAmount(row, t("suite.restaurant.analytics.dash"), locale);
  const label = t(
    isCompleted
      ? "suite.restaurant.earnings.statusCompleted"
      : "suite.restaurant.earnings.statusProcessing",
  );
  return (
    <SuiteListRow
      title={title}
      accessibilityLabel={[title, amount, label].join(", ")}
      trailing={
        <RowAmount amount={amount}>
          <SuiteBadge tone={isCompleted ? "success" : "warning"} label={label} />
        </RowAmount>
      }
    />
  );
}
