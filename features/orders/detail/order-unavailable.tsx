/*
 * Fills the order's place while there is nothing to show: grey blocks during loading, and
 * afterwards a message with one way on.
 */
import { SuiteEmptyGlyph, SuiteEmptyState, SuiteSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";

/** Keeps the places of the order's parts until they are known. */
export function OrderSkeleton() {
  // The heights double as React keys, so they have to differ from one another.
  const { space } = useSuiteTheme();
  return (
    <LoadingGroup style={{ gap: space[16] }}>
      {[44, 80, 64, 191].map((height) => (
        <SuiteSkeleton key={height} tone="strong" height={height} radius={16} />
      ))}
    </LoadingGroup>
  );
}

type NoOrderProps = { error?: string; onRetry: () => void; onBack: () => void };

export function NoOrder({ error, onRetry, onBack }: NoOrderProps) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const icon = <SuiteEmptyGlyph name="receipt" color={colors.primary} />;
  // A failed read offers another try; without an error the order counts as missing and the only
  // way on is back. An empty error string falls into the second case too.
  return error ? (
    <SuiteEmptyState
      icon={icon}
      title={t("errors.title")}
      body={error}
      actionLabel={t("suite.restaurant.ops.retry")}
      onAction={onRetry}
    />
  ) : (
    <SuiteEmptyState
      icon={icon}
      title={t("suite.restaurant.ops.orderMissing")}
      body={t("suite.restaurant.ops.orderMissingBody")}
      actionLabel={t("suite.restaurant.ops.backQueue")}
      onAction={onBack}
    />
  );
}
