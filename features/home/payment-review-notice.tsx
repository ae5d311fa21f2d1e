/*
 * Tells the restaurant how many recent orders have a payment under review and leads to the order
 * history, where they can be found. The count is taken from the orders given and checked against
 * the clock, since an order can grow too old without any change to the list. With none left the
 * notice renders nothing.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteButton, SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useWindowDimensions } from "react-native";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { isPaymentReview } from "@/lib/order-model";
import { routes } from "@/navigation/routes";

/** As far back as the order history goes, which the notice leads to. */
const WINDOW_MS = 30 * 24 * 60 * 60_000;

/**
 * Counts an order that is exactly 30 days old. One without a date, or with one that can't be
 * parsed, gives NaN, which fails the comparison and leaves the order out.
 */
const paymentsUnderReview = (orders: RestaurantOrder[], now: number) =>
  orders.filter(
    (order) => isPaymentReview(order) && Date.parse(order.createdAt ?? "") >= now - WINDOW_MS,
  ).length;

export function PaymentReviewNotice({ orders }: { orders: RestaurantOrder[] }) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { fontScale } = useWindowDimensions();
  const router = useRouter();
  const count = useByTheClock((now) => paymentsUnderReview(orders, now));
  // Stands below the hooks, which React needs to run in the same order on each render.
  if (count === 0) return null;
  return (
    <SuiteCard
      variant="flat"
      padded={false}
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        alignItems: "center",
        gap: space[12],
        padding: space[12],
        borderWidth: 1,
        borderColor: colors.warning,
        backgroundColor: colors.warningSurface,
      }}
    >
      <SuiteText
        tone="inkMuted"
        numberOfLines={3}
        // Enlarged words that would be too narrow beside the button stand above it.
        style={{ flexGrow: 1, flexShrink: 1, flexBasis: 96 * fontScale }}
      >
        {t("suite.restaurant.ops.paymentReviewCount", { count })}
      </SuiteText>
      <SuiteButton
        label={t("suite.restaurant.ops.viewHeldOrders")}
        variant="secondary"
        size="sm"
        onPress={() => router.navigate(`${routes.orderHistory}?period=30d`)}
        style={{ alignSelf: "center" }}
      />
    </SuiteCard>
  );
}
