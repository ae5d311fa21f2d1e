/*
 * Draws the order's special requests in a fixed sequence: time first, then options, then kitchen
 * cues. The time and the cues share a stronger style, while options stay muted.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { kitchenCueLines, modifierSummary } from "@/lib/order-model";

/**
 * The card works out the scheduled text and also gives it to the frame, so the drawn and the
 * spoken time are the same.
 */
type OrderWishesProps = { order: RestaurantOrder; scheduled: string | undefined };

/** What the customer wants beside the dishes: a time, options, notes and wishes. */
export function OrderWishes({ order, scheduled }: OrderWishesProps) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const modifiers = modifierSummary(order);
  const cues = kitchenCueLines(order, t);
  // Returning null matters for the layout: an empty view would still count as a child, and the
  // card's gap would be added around it.
  if (scheduled === undefined && !modifiers && cues.length === 0) return null;
  const strong = { fontFamily: fonts.bodySemi };
  return (
    <View style={{ gap: space[4] }}>
      {scheduled !== undefined && (
        <SuiteText tone="primary" style={strong}>
          {scheduled}
        </SuiteText>
      )}
      {!!modifiers && (
        <SuiteText tone="inkMuted" numberOfLines={lineLimit(4)}>
          {modifiers}
        </SuiteText>
      )}
      {cues.map((cue) => (
        <SuiteText key={cue} tone="primary" numberOfLines={lineLimit(4)} style={strong}>
          {cue}
        </SuiteText>
      ))}
    </View>
  );
}
