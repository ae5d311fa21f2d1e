/*
 * Draws the top of the alert: the bell, the call, the order's number, pickup or delivery, and the
 * time it is wanted for, if there is one. One flag turns the layout from a centred column into a
 * row that starts at the left, and the texts and the badge have to follow it together. Nothing is
 * stored here: it all comes from the order, the market and the theme.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteBadge, SuiteBreathe, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isPickup, scheduledAt, wantedLabel } from "@/lib/order-model";

type AlertHeadlineProps = {
  order: RestaurantOrder;
  /**
   * Brings the lines closer together and makes the bell smaller. It is independent of isRow.
   */
  compact: boolean;
  /** The bell stands beside the words, where there is no height for it above them. */
  isRow?: boolean;
};

/** Says which order it is, in letters that can be read from the stove. */
export function AlertHeadline({ order, compact, isRow = false }: AlertHeadlineProps) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  // The space between the lines of text. In a column it also parts the bell from the words, while
  // a row uses step 12 there.
  const gap = space[compact ? 4 : 8];
  const market = useMarketSnapshot();
  const pickup = isPickup(order);
  // Depends on the market as well as the order. When it is undefined, the line is left out.
  const scheduled = wantedLabel(scheduledAt(order), market, t);
  // Goes with alignItems below: that one places the blocks, this one the lines inside a text that
  // breaks. Changing one alone would leave a heading of two lines askew.
  const textAlign = isRow ? "left" : "center";
  // The words may shrink, so that beside the bell they wrap instead of pushing past the edge.
  return (
    <View
      style={{
        flexDirection: isRow ? "row" : "column",
        alignItems: "center",
        gap: isRow ? space[12] : gap,
      }}
    >
      <Bell compact={compact} />
      <View style={{ flexShrink: 1, alignItems: isRow ? "flex-start" : "center", gap }}>
        <SuiteText
          variant="displayLg"
          numberOfLines={2}
          // These letters are large already. Twice as large, they would leave the dishes no room.
          maxFontSizeMultiplier={1.4}
          style={{ textAlign }}
        >
          {t("suite.restaurant.ops.newOrderBang")}
        </SuiteText>
        <SuiteText
          variant="headingLg"
          tone="primary"
          style={{ textAlign, fontFamily: fonts.bodyBold }}
        >
          {t("suite.restaurant.ops.orderHash", { number: order.orderNumber })}
        </SuiteText>
        <SuiteBadge
          tone={pickup ? "gold" : "primary"}
          label={t(
            pickup
              ? "suite.restaurant.ops.fulfillmentPickup"
              : "suite.restaurant.ops.fulfillmentDelivery",
          )}
          style={{ alignSelf: isRow ? "flex-start" : "center" }}
        />
        {scheduled !== undefined && (
          <SuiteText tone="inkMuted" style={{ textAlign }}>
            {scheduled}
          </SuiteText>
        )}
      </View>
    </View>
  );
}

/**
 * Accessible as a single image, so a screen reader meets one labelled element and not the icon
 * inside.
 */
function Bell({ compact }: { compact: boolean }) {
  const { t } = useTranslation();
  const { colors, radius } = useSuiteTheme();
  // The icon grows with the tile: 24 in 48, 32 in 72.
  const tile = compact ? 48 : 72;
  return (
    <SuiteBreathe>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={t("suite.restaurant.ops.newOrderBang")}
        style={{
          width: tile,
          height: tile,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.xl,
          backgroundColor: colors.primarySurface,
        }}
      >
        <OpsIcon name="bell" size={compact ? 24 : 32} />
      </View>
    </SuiteBreathe>
  );
}
