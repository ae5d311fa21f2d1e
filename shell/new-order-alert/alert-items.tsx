import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { formattedLines, handoffLines } from "@/features/ops/order-model";
import { useTranslation } from "@/lib/i18n";
import { useMarketSnapshot } from "@/lib/market";

/** What to cook, with every option and note: the part staff read before they answer. */
export function AlertItems({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // An allergy stands in the order's own note, and must be known before it is accepted.
  const wishes = [order.orderNotes?.trim(), ...handoffLines(order, t)].filter(Boolean);
  const strong = { fontFamily: fonts.bodySemi };
  return (
    <View style={{ gap: space[12] }}>
      <SuiteText variant="overline" tone="inkMuted">
        {t("suite.restaurant.ops.itemsOrdered")}
      </SuiteText>
      {formattedLines(order, t("suite.restaurant.ops.itemFallback")).map((line) => (
        <View key={line.key} style={{ gap: space[2] }}>
          <View style={{ flexDirection: "row", gap: space[12] }}>
            <SuiteText
              variant="heading"
              numberOfLines={2}
              style={{ flex: 1, fontFamily: fonts.bodyMedium }}
            >
              <SuiteText variant="heading" tone="primary">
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
              {formatMinorUnits(line.amount, line.currency, locale)}
            </SuiteText>
          </View>
          {line.modifiers !== "" && (
            <SuiteText variant="bodyLg" tone="inkMuted" numberOfLines={4}>
              {line.modifiers}
            </SuiteText>
          )}
          {line.note !== "" && (
            <SuiteText variant="bodyLg" tone="primary" numberOfLines={4} style={strong}>
              {line.note}
            </SuiteText>
          )}
        </View>
      ))}
      {wishes.map((text) => (
        <SuiteText key={text} variant="bodyLg" tone="primary" numberOfLines={4} style={strong}>
          {text}
        </SuiteText>
      ))}
    </View>
  );
}
