import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { formatMoney, formattedLines, handoffLines } from "@/features/ops/order-model";
import { useTranslation } from "@/lib/i18n";

/** What to cook, with every option and note: the part staff read before they answer. */
export function AlertItems({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  return (
    <View style={{ gap: theme.space[12] }}>
      <SuiteText variant="overline" tone="inkMuted">
        {t("suite.restaurant.ops.itemsOrdered")}
      </SuiteText>
      {formattedLines(order, t("suite.restaurant.ops.itemFallback")).map((line) => (
        <View key={line.key} style={{ gap: theme.space[2] }}>
          <View style={{ flexDirection: "row", gap: theme.space[12] }}>
            <SuiteText variant="bodyLg" numberOfLines={2} style={{ flex: 1 }}>
              <SuiteText
                variant="bodyLg"
                tone="primary"
                style={{ fontFamily: theme.fonts.bodyBold }}
              >
                {`${line.quantity}× `}
              </SuiteText>
              {line.title}
            </SuiteText>
            <SuiteText
              variant="bodyLg"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
            >
              {formatMoney(line.amount, line.currency)}
            </SuiteText>
          </View>
          {line.modifiers !== "" && (
            <SuiteText variant="caption" tone="inkMuted" numberOfLines={4}>
              {line.modifiers}
            </SuiteText>
          )}
          {line.note !== "" && (
            <SuiteText variant="caption" tone="primary" numberOfLines={4}>
              {line.note}
            </SuiteText>
          )}
        </View>
      ))}
      {handoffLines(order, t).map((text) => (
        <SuiteText key={text} variant="caption" tone="primary">
          {text}
        </SuiteText>
      ))}
    </View>
  );
}
