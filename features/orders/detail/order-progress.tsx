/*
 * Shows the head of an order: its status badge, a note while the payment is under review, the time
 * it is scheduled for, and the item count beside the preparation timer. Status wording and tone
 * come from the order-status helpers.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  formatSuiteDateTime,
  SuiteBadge,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isPaymentReview, isPickup, itemCount, scheduledAt } from "@/lib/order-model";
import { orderStatusText, orderStatusTone } from "./order-status";
import { PrepTimer } from "./prep-timer";

/** How far the order has come, when it is wanted, and how long the kitchen still has. */
export function OrderProgress({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // The scheduled time is written in the market's timezone, which may differ from that of the
  // device.
  const { locale, timezone } = useMarketSnapshot();
  // The result depends on the present moment as well as on the order, so it is worked out through
  // the clock hook. When it is undefined, the line is left out.
  const wantedAt = useByTheClock((now) => scheduledAt(order, now));
  const count = itemCount(order);
  return (
    <View style={{ gap: space[8] }}>
      <SuiteBadge label={orderStatusText(order, t)} tone={orderStatusTone(order)} />
      {isPaymentReview(order) && (
        <SuiteText tone="inkMuted" numberOfLines={lineLimit(3)}>
          {t("suite.restaurant.ops.paymentReviewOrder")}
        </SuiteText>
      )}
      {wantedAt !== undefined && (
        <SuiteText tone="primary" style={{ fontFamily: fonts.bodySemi }}>
          {t("suite.restaurant.ops.scheduledFor", {
            time: formatSuiteDateTime(wantedAt, locale, timezone, SCHEDULE_FORMAT),
          })}
        </SuiteText>
      )}
      <PrepTimer order={order}>
        <SuiteText variant="bodyLg" style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}>
          {isPickup(order)
            ? t("suite.restaurant.ops.pickupMeta", { count })
            : t("suite.restaurant.ops.deliveryMeta", { count })}
        </SuiteText>
      </PrepTimer>
    </View>
  );
}

/**
 * Can stand below the component, because it is read only on render, after the module has loaded.
 * The const assertion keeps values such as "short" as literal types.
 */
const SCHEDULE_FORMAT = {
  weekday: "short",
  month: "short",
  day: "numeric",
  hour: "numeric",
  minute: "2-digit",
} as const;
