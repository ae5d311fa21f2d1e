/*
 * Draws a new order as one card: headline, customer, preparation time, dishes, payout and
 * countdown, from top to bottom. The card keeps no state of its own. The chosen minutes come in as
 * a prop and a tap on a chip goes out through onPick, so the selection moves when the caller
 * passes new minutes. Parts the order has no data for are left out or shown as a dash.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  formatSuiteDateTime,
  SuiteBadge,
  SuiteBreathe,
  SuiteCard,
  SuiteChip,
  SuiteDivider,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import {
  customerAddress,
  customerName,
  formatMoney,
  isPickup,
  orderCurrency,
  payoutTotal,
  prepChoices,
  scheduledAt,
} from "@/features/ops/order-model";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import { getMarketSnapshot } from "@/lib/market";
import { AlertItems } from "./alert-items";
import { AlertRow } from "./alert-row";
import { Countdown } from "./countdown";

/** Windows from this width on have room for the chips beside their label. */
const CHIPS_BESIDE_WIDTH = 520;

type AlertCardProps = {
  order: RestaurantOrder;
  /**
   * Tightens the card for small windows: the bell's tile goes from 72 to 48, its icon from 32 to
   * 24, and the gap between the parts from step 16 to step 8.
   */
  compact: boolean;
  /**
   * Locks the chips, so that the time can't change in the meantime.
   */
  busy: boolean;
  /**
   * The chosen preparation time. If it is not among the offered choices, no chip is marked.
   */
  minutes: number;
  /**
   * Goes to prepChoices, which makes the list of chips from it, also when it is null.
   */
  defaultPrepMinutes: number | null;
  onPick: (minutes: number) => void;
};

export function AlertCard(props: AlertCardProps) {
  const { order, compact } = props;
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const pickup = isPickup(order);
  // Undefined for a pickup, which drops the address block below.
  const address = pickup ? undefined : customerAddress(order);
  const currency = orderCurrency(order);
  // May be undefined, which is shown as a dash. A payout of 0 is a known amount and is formatted
  // as money.
  const payout = payoutTotal(order);

  // A missing tip counts as 0, and the comparison yields false, not a bare 0, which React Native
  // can't draw outside a text. The countdown has the order's number as its key: when another order
  // takes the card, it is mounted anew and carries no state over from the last one.
  return (
    <SuiteCard>
      <View style={{ gap: theme.space[compact ? 8 : 16] }}>
        <Headline order={order} compact={compact} />
        <SuiteDivider />
        <AlertRow
          label={t("suite.restaurant.ops.customer")}
          value={customerName(order) ?? t("suite.restaurant.ops.customer")}
        />
        {address && (
          <View style={{ gap: theme.space[2] }}>
            <SuiteText tone="inkMuted">{t("suite.checkout.deliveryAddress")}</SuiteText>
            <SuiteText numberOfLines={3}>{address}</SuiteText>
          </View>
        )}
        <PrepChips {...props} />
        <SuiteDivider />
        <AlertItems order={order} />
        <SuiteDivider />
        {(order.tipPence ?? 0) > 0 && (
          <AlertRow
            label={t("suite.restaurant.ops.chefTip")}
            value={formatMoney(order.tipPence, currency)}
            tone="gold"
          />
        )}
        <AlertRow
          label={t("suite.restaurant.ops.totalPayout")}
          value={
            payout === undefined ? t("suite.restaurant.edge.dash") : formatMoney(payout, currency)
          }
          variant="priceLg"
        />
        <Countdown key={order.orderNumber} order={order} compact={compact} />
      </View>
    </SuiteCard>
  );
}

/**
 * The bell and the heading say the same words: the bell is an image to a screen reader and needs a
 * label of its own.
 */
function Headline({ order, compact }: { order: RestaurantOrder; compact: boolean }) {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  // A scheduled time is written in the market's locale and time zone, so a device set to another
  // zone still shows the restaurant's hour.
  const market = getMarketSnapshot();
  const tile = compact ? 48 : 72;
  const pickup = isPickup(order);
  // Undefined leaves out the line with the weekday and time.
  const scheduled = scheduledAt(order);
  return (
    <View style={{ alignItems: "center", gap: theme.space[8] }}>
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
            borderRadius: theme.radius.xl,
            backgroundColor: theme.colors.primarySurface,
          }}
        >
          <OpsIcon name="bell" size={compact ? 24 : 32} />
        </View>
      </SuiteBreathe>
      <SuiteText variant="displayLg" numberOfLines={2} style={{ textAlign: "center" }}>
        {t("suite.restaurant.ops.newOrderBang")}
      </SuiteText>
      <SuiteText variant="bodyLg" tone="primary" style={{ fontFamily: theme.fonts.bodyBold }}>
        {t("suite.restaurant.ops.orderHash", { number: order.orderNumber })}
      </SuiteText>
      <SuiteBadge
        tone={pickup ? "gold" : "primary"}
        label={t(
          pickup
            ? "suite.restaurant.ops.fulfillmentPickup"
            : "suite.restaurant.ops.fulfillmentDelivery",
        )}
        style={{ alignSelf: "center" }}
      />
      {scheduled !== undefined && (
        <SuiteText tone="inkMuted">
          {t("suite.restaurant.ops.scheduledFor", {
            time: formatSuiteDateTime(scheduled, market.locale, market.timezone, {
              weekday: "short",
              hour: "numeric",
              minute: "2-digit",
            }),
          })}
        </SuiteText>
      )}
    </View>
  );
}

/**
 * Takes the card's whole props but reads just these four. The minutes serve as keys too, so
 * prepChoices must not give the same number twice.
 */
function PrepChips({ minutes, defaultPrepMinutes, busy, onPick }: AlertCardProps) {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  // The limit itself counts as wide: at 520 the chips stand beside the label, at 519 below it.
  // Beside it they need flex 1 to wrap within the rest of the row. Below it they take their height
  // from their content.
  const beside = useSuiteLayout().width >= CHIPS_BESIDE_WIDTH;
  return (
    <View
      style={{
        flexDirection: beside ? "row" : "column",
        alignItems: beside ? "center" : "stretch",
        gap: theme.space[8],
      }}
    >
      <SuiteText tone="inkMuted">{t("suite.restaurant.ops.estimatedPrep")}</SuiteText>
      <View
        style={{
          flexDirection: "row",
          flexWrap: "wrap",
          flex: beside ? 1 : undefined,
          gap: theme.space[8],
        }}
      >
        {prepChoices(defaultPrepMinutes).map((choice) => (
          <SuiteChip
            key={choice}
            label={t("suite.restaurant.ops.prepChip", { minutes: choice })}
            selected={choice === minutes}
            disabled={busy}
            onPress={() => onPick(choice)}
          />
        ))}
      </View>
    </View>
  );
}
