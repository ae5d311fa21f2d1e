/*
 * Shows the shares that earningsMix works out as two labelled bars, or a notice on why they are
 * missing. A failed read keeps the orders held from before, so the error notice with its retry
 * button and the bars can stand together. The notice about incomplete data appears only when there
 * is no error to show instead.
 */
import {
  SuiteButton,
  SuiteCard,
  SuiteGlyph,
  SuiteProgressBar,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { earningsMix } from "./earnings-mix";
import type { EarningsSnapshot } from "./earnings-snapshot";

type BreakdownCardProps = {
  /**
   * The whole source and not just its value, because its error chooses the notice.
   */
  orders: EarningsSnapshot["orders"];
  /**
   * Taken from the parameter of earningsMix, whose type isn't exported: the week, the currency and
   * the revenue must belong together.
   */
  known: Parameters<typeof earningsMix>[1];
  isRetrying: boolean;
  onRetry: () => void;
};

/** How the week's earnings divide into food and what was given away. */
export function BreakdownCard({ orders, known, isRetrying, onRetry }: BreakdownCardProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The bars depend on complete and not on the percentages: a week without sales or discounts is
  // complete at 0 and 0, and an incomplete one gives the same numbers.
  const { complete, foodPct, promosPct } = earningsMix(orders.value, known);
  // The two bars are one element to a screen reader, with one sentence that names both shares.
  return (
    <SuiteCard style={{ flexGrow: 1, gap: space[12] }}>
      <OpsSectionTitle>{t("suite.restaurant.earnings.breakdown")}</OpsSectionTitle>
      {orders.error ? (
        <BreakdownNotice message={messageFromApiError(orders.error, t)}>
          <SuiteButton
            size="sm"
            variant="ghost"
            label={t("suite.restaurant.earnings.retry")}
            loading={isRetrying}
            onPress={onRetry}
            // Its words stand in line with the message, and as far from the edge.
            style={{ marginLeft: -space[16], marginBottom: -space[12] }}
          />
        </BreakdownNotice>
      ) : (
        !complete && (
          <BreakdownNotice message={t("suite.restaurant.earnings.breakdownIncomplete")} />
        )
      )}
      {complete && (
        <View
          accessible
          accessibilityLabel={t("suite.restaurant.earnings.breakdownA11yFoodPromos", {
            food: foodPct,
            promos: promosPct,
          })}
          style={{ gap: space[12] }}
        >
          <BreakdownRow
            label={t("suite.restaurant.earnings.food", { percent: foodPct })}
            percent={foodPct}
            tone="primary"
          />
          <BreakdownRow
            label={t("suite.restaurant.earnings.promos", { percent: promosPct })}
            percent={promosPct}
            tone="gold"
          />
        </View>
      )}
    </SuiteCard>
  );
}

type BreakdownRowProps = { label: string; percent: number; tone: "primary" | "gold" };

/**
 * The percentage is whole, while the bar takes a fraction: 67 becomes 0.67. The label above
 * already says the value, so the bar is wrapped in SpokenElsewhere.
 */
function BreakdownRow({ label, percent, tone }: BreakdownRowProps) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[4] }}>
      <SuiteText variant="label">{label}</SuiteText>
      <SpokenElsewhere>
        <SuiteProgressBar progress={percent / 100} tone={tone} accessibilityLabel={label} />
      </SpokenElsewhere>
    </View>
  );
}

/**
 * The children stand under the message in the same column, so a button lines up with the text and
 * not with the glyph.
 */
function BreakdownNotice({ message, children }: { message: string; children?: ReactNode }) {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        flexDirection: "row",
        gap: space[8],
        padding: space[12],
        borderRadius: radius.lg,
        backgroundColor: colors.warningSurface,
      }}
    >
      <SuiteGlyph name="alert" size={18} color={colors.warningText} />
      <View style={{ flex: 1, gap: space[4] }}>
        <SuiteText variant="caption" numberOfLines={4}>
          {message}
        </SuiteText>
        {children}
      </View>
    </View>
  );
}
