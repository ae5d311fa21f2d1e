import type { RestaurantOrder } from "@tamzo/api-client";
import {
  formatSuiteDateTime,
  SuiteBadge,
  SuiteBreathe,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isPickup, scheduledAt } from "@/lib/order-model";

const SCHEDULE_FORMAT = { weekday: "short", hour: "numeric", minute: "2-digit" } as const;

/** These letters are large already. Twice as large, they would leave the dishes no room. */
export const LARGEST_HEADLINE = 1.4;

/** Says which order it is, in letters that can be read from the stove. */
export function AlertHeadline({ order, compact }: { order: RestaurantOrder; compact: boolean }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const { locale, timezone } = useMarketSnapshot();
  const tile = compact ? 48 : 72;
  const pickup = isPickup(order);
  const scheduled = scheduledAt(order);
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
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
      <View style={{ flex: 1, gap: space[4] }}>
        <SuiteText variant="displayLg" numberOfLines={2} maxFontSizeMultiplier={LARGEST_HEADLINE}>
          {t("suite.restaurant.ops.newOrderBang")}
        </SuiteText>
        <SuiteText variant="displayMd" tone="primary" maxFontSizeMultiplier={LARGEST_HEADLINE}>
          {t("suite.restaurant.ops.orderHash", { number: order.orderNumber })}
        </SuiteText>
        <View
          style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[8] }}
        >
          <SuiteBadge
            tone={pickup ? "gold" : "primary"}
            label={t(
              pickup
                ? "suite.restaurant.ops.fulfillmentPickup"
                : "suite.restaurant.ops.fulfillmentDelivery",
            )}
          />
          {scheduled !== undefined && (
            <SuiteText tone="inkMuted">
              {t("suite.restaurant.ops.scheduledFor", {
                time: formatSuiteDateTime(scheduled, locale, timezone, SCHEDULE_FORMAT),
              })}
            </SuiteText>
          )}
        </View>
      </View>
    </View>
  );
}
