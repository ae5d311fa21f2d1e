/*
 * Lists what the kitchen has to cook, with the customer's own words around it. Notes that may rule
 * the order out come first, then the dishes, then the remaining handoff lines. The handoff lines
 * are used twice: to find an order note that merely repeats them, and, without those already shown
 * above, as the closing lines.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type Translate, useTranslation } from "@/lib/i18n";
import { type FormattedOrderLine, formattedLines, handoffLines } from "@/lib/order-model";
import { isRedundantStructuredNote } from "@/lib/order-model/redundant-note";

/** What to cook, with every option and note: the part staff read before they answer. */
export function AlertItems({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Worked out before the wishes, which leave out what is in here.
  const notes = customerNotes(order, t);
  // Compares whole texts: a diet line is dropped here only if handoffLines words it exactly as
  // customerNotes does. Otherwise it would be shown twice.
  const wishes = handoffLines(order, t).filter((line) => !notes.includes(line));
  return (
    <View style={{ gap: space[12] }}>
      <SuiteText variant="overline" tone="inkMuted" accessibilityRole="header" aria-level={2}>
        {t("suite.restaurant.ops.itemsOrdered")}
      </SuiteText>
      {notes.map(drawWish)}
      {formattedLines(order, t("suite.restaurant.ops.itemFallback")).map((line) => (
        <AlertItem key={line.key} line={line} />
      ))}
      {wishes.map(drawWish)}
    </View>
  );
}

/** Whole: an allergy may stand in its last line. */
const drawWish = (text: string) => (
  <SuiteText key={text} variant="caption" tone="primary">
    {text}
  </SuiteText>
);

/** What may decide whether the kitchen can take the order at all. */
function customerNotes(order: RestaurantOrder, t: Translate): string[] {
  // A note of nothing but spaces becomes empty after the trim and is treated as missing.
  const note = order.orderNotes?.trim();
  const diet = order.dietaryNotes?.trim();
  // Holds the diet as the customer wrote it as well as the handoff lines, so an order note can be
  // checked against the bare words too.
  const others = [...handoffLines(order, t), ...(diet ? [diet] : [])];
  // The order note stands before the diet. The diet gets its label from the translation: it would
  // otherwise be a bare text among the notes.
  return [
    ...(note && !isRedundantStructuredNote(note, others) ? [note] : []),
    ...(diet ? [t("suite.restaurant.ops.handoffDiet", { note: diet })] : []),
  ];
}

/**
 * One dish: quantity, title and amount in a row, then its options and its note, where there are
 * any. The title takes the width that is left, which keeps the amount at the end of the row.
 */
function AlertItem({ line }: { line: FormattedOrderLine }) {
  const { fonts, space } = useSuiteTheme();
  // Picks out the locale, the one part of the market that the amount needs. The currency comes
  // from the line.
  const locale = useMarketSnapshot((market) => market.locale);
  // Title, options and note are limited, from a base of 2, 4 and 4 lines. The customer's notes on
  // the whole order have no limit.
  const lineLimit = useSuiteLineLimit();
  return (
    // Read out as one. An Arabic text, too, belongs under its quantity.
    <View accessible style={{ alignItems: "flex-start", gap: space[2] }}>
      <View style={{ flexDirection: "row", alignSelf: "stretch" }}>
        <SuiteText variant="bodyLg" tone="primary" style={{ fontFamily: fonts.bodyBold }}>
          {`${line.quantity}× `}
        </SuiteText>
        <View style={{ flex: 1, alignItems: "flex-start" }}>
          <SuiteText variant="bodyLg" numberOfLines={lineLimit(2)}>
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
      {line.modifiers !== "" && (
        <SuiteText variant="caption" tone="inkMuted" numberOfLines={lineLimit(4)}>
          {line.modifiers}
        </SuiteText>
      )}
      {line.note !== "" && (
        <SuiteText variant="caption" tone="primary" numberOfLines={lineLimit(4)}>
          {line.note}
        </SuiteText>
      )}
    </View>
  );
}
