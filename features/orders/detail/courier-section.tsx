/*
 * Decides from an order's status and tracking data what staff see of its delivery: a card with the
 * courier's state, a button to offer the order again, or one to request a courier. The two buttons
 * exclude each other, since one needs courierUnavailable to be true and the other needs it to be
 * false, but the card can stand above either. Both take their busy state from the tasks of the
 * open order and their actions from useCourierOffer.
 */
import { asJsonObject, type RestaurantOrder } from "@tamzo/api-client";
import {
  SuiteButton,
  SuiteCard,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import {
  courierName,
  courierProgressKey,
  courierUnavailable,
  isPaymentReview,
  isPickup,
  orderStatus,
} from "@/lib/order-model";
import { isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";
import { courierCaption, courierDetail } from "./courier-text";
import type { OpenOrder } from "./open-order";
import { useCourierOffer } from "./use-courier-offer";

/** Where the courier is, and the way to one while there is none. */
export function CourierSection(open: OpenOrder) {
  const { order, tasks } = open;
  const { t } = useTranslation();
  const { requestCourier, offerAgain } = useCourierOffer(open);
  // Any running task disables both buttons, but only the courier task of this very order shows as
  // loading.
  const button = {
    variant: "secondary",
    loading: tasks.isRunning("courier", order.orderNumber),
    disabled: tasks.running !== null,
  } as const;
  return (
    <>
      {hasCourierCard(order) && <CourierCard order={order} />}
      {courierUnavailable(order) && offerAgain && (
        <SuiteButton
          {...button}
          label={t("suite.restaurant.ops.offerAgain")}
          size="sm"
          style={{ alignSelf: "flex-end" }}
          onPress={offerAgain}
        />
      )}
      {isWithoutDelivery(order) && (
        <SuiteButton
          {...button}
          label={t("suite.restaurant.ops.requestCourier")}
          fullWidth
          onPress={requestCourier}
        />
      )}
    </>
  );
}

function CourierCard({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Caption and detail are both functions of the time, because news of a courier turns stale by
  // age alone, without any change to the order.
  const caption = useByTheClock((now) => courierCaption(order, t, now));
  const detail = useByTheClock((now) => courierDetail(order, t, now));
  return (
    <SuiteCard style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={
          isCompletedOrderStatus(order.status)
            ? t("suite.restaurant.ops.courier")
            : t("suite.restaurant.ops.courierEta")
        }
        style={{
          width: 28,
          height: 28,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.md,
          backgroundColor: colors.primarySurface,
        }}
      >
        <OpsIcon name="truck" size={16} />
      </View>
      <View style={{ flex: 1, gap: space[2] }}>
        <SuiteText variant="caption" tone="inkMuted" numberOfLines={lineLimit(2)}>
          {caption}
        </SuiteText>
        <SuiteText
          variant="bodyLg"
          numberOfLines={lineLimit(3)}
          style={{ fontFamily: fonts.bodyBold }}
        >
          {detail}
        </SuiteText>
      </View>
    </SuiteCard>
  );
}

function hasCourierCard(order: RestaurantOrder): boolean {
  // These two rule the card out first, whatever tracking data the order carries.
  if (isPickup(order) || isPaymentReview(order)) return false;
  const tracking = asJsonObject(order.deliveryTracking);
  // The two statuses are enough by themselves: a ready order with empty tracking still gets the
  // card, which then says that no courier was requested. In another status, such as PREPARING, one
  // trace of a courier is needed: a job number, a tracking status or a name.
  return (
    ["READY_FOR_DISPATCH", "NO_COURIER"].includes(orderStatus(order)) ||
    Boolean(tracking?.jobNumber || tracking?.status || tracking?.courierName || courierName(order))
  );
}

/** The food is ready and nobody has been asked to fetch it. */
function isWithoutDelivery(order: RestaurantOrder): boolean {
  // Being ready isn't enough. A progress key means that a courier is already being sought or is
  // under way, and after a failed search the button to offer the order again is the one that
  // applies.
  return (
    orderStatus(order) === "READY_FOR_DISPATCH" &&
    !isPickup(order) &&
    !courierProgressKey(order) &&
    !courierUnavailable(order)
  );
}
