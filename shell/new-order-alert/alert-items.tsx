import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SpecialNote } from "@/kit/orders/special-note";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { formattedLines, handoffLines } from "@/lib/order-model";
import { isRedundantStructuredNote } from "@/lib/order-model/redundant-note";

/** The quantities stand under one another, to be added up at a glance. */
const QUANTITY_WIDTH = 34;
/** An Arabic dish would else stand far from its quantity. */
const asWideAsWords = { alignItems: "flex-start" } as const;

/** What to cook, with every option and note: the part staff read before they answer. */
export function AlertItems({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  const handoff = handoffLines({ ...order, dietaryNotes: undefined }, t);
  // Ahead of the dishes: below the twentieth of them, an allergy would be accepted unread.
  const notes = [order.dietaryNotes, order.orderNotes]
    .flatMap((note) => note?.trim() || [])
    .filter((note, at, all) => all.indexOf(note) === at)
    .filter((note) => !isRedundantStructuredNote(note, handoff));
  const strong = { fontFamily: fonts.bodySemi };
  return (
    <View style={{ gap: space[12] }}>
      <SuiteText variant="overline" tone="inkMuted">
        {t("suite.restaurant.ops.itemsOrdered")}
      </SuiteText>
      {notes.length > 0 && <SpecialNote notes={notes} />}
      {formattedLines(order, t("suite.restaurant.ops.itemFallback")).map((line) => (
        <View key={line.key} style={{ gap: space[2] }}>
          <View style={{ flexDirection: "row" }}>
            <SuiteText variant="heading" tone="primary" style={{ minWidth: QUANTITY_WIDTH }}>
              {`${line.quantity}× `}
            </SuiteText>
            <View style={[asWideAsWords, { flex: 1 }]}>
              <SuiteText variant="heading" style={{ fontFamily: fonts.bodyMedium }}>
                {line.title}
              </SuiteText>
            </View>
            <SuiteText
              variant="bodyLg"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={{ marginLeft: space[12] }}
            >
              {formatMinorUnits(line.amount, line.currency, locale)}
            </SuiteText>
          </View>
          {(line.modifiers !== "" || line.note !== "") && (
            <View style={[asWideAsWords, { marginLeft: QUANTITY_WIDTH }]}>
              {line.modifiers !== "" && (
                <SuiteText variant="bodyLg" tone="inkMuted">
                  {line.modifiers}
                </SuiteText>
              )}
              {line.note !== "" && (
                <SuiteText variant="bodyLg" tone="primary" style={strong}>
                  {line.note}
                </SuiteText>
              )}
            </View>
          )}
        </View>
      ))}
      {handoff.map((text) => (
        <SuiteText key={text} variant="bodyLg" tone="primary" style={strong}>
          {text}
        </SuiteText>
      ))}
    </View>
  );
}
