/*
 * Draws one past order as a card that opens it when pressed: number and outcome, customer, items,
 * time and amounts. HistoryCard derives its texts from the order, the market and the language, and
 * hands the same strings to the screen and to the screen reader. The component is memoised, so it
 * is drawn again when a prop changes identity or one of its hooks reports something new. What the
 * order cost is settled in amountsOf, apart from the layout.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  formatMinorUnits,
  SuiteBadge,
  SuiteCard,
  SuiteDivider,
  SuitePressable,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { memo } from "react";
import { View } from "react-native";
import { OrderNumberRow } from "@/features/orders/order-number-row";
import { spokenDetails } from "@/kit/spoken-details";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type Translate, useTranslation } from "@/lib/i18n";
import {
  customerName,
  fulfillmentLabel,
  isClosedSale,
  isRefunded,
  itemCount,
  orderCurrency,
  orderDisplayAmount,
  payoutTotal,
  queueItemSummary,
} from "@/lib/order-model";
import { orderOutcome } from "./order-outcome";
import { placedLabel, scheduledLabel } from "./order-times";

type HistoryCardProps = {
  /**
   * Compared by identity: an order changed in place would leave the old card standing.
   */
  order: RestaurantOrder;
  /** It is the one shown beside the list. */
  selected: boolean;
  /** Has to stay the same function, or every card is drawn again with each typed letter. */
  onOpen: (orderNumber: string) => void;
};

/** A closed order. */
export const HistoryCard = memo(function HistoryCard({
  order,
  selected,
  onOpen,
}: HistoryCardProps) {
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Taken whole rather than by one field, since the time labels need the market as well as its
  // locale.
  const market = useMarketSnapshot();
  // Spread straight into the badge below, so whatever orderOutcome returns has to fit the badge's
  // props.
  const outcome = orderOutcome(order, t);
  const customer = customerName(order) ?? t("suite.restaurant.ops.customer");
  const items = queueItemSummary(order);
  const scheduled = scheduledLabel(order, market, t);
  // "Today" turns into "yesterday" at midnight, on a screen that was left open too.
  const placed = useByTheClock((now) => placedLabel(order, market, t, now));
  // Worked out once and used twice, as spoken details and as the rows at the foot of the card.
  const amounts = amountsOf(order, market.locale, t);
  // The card has no padding of its own; the pressable inside carries it and grows, so that the
  // edges react to a touch too. The divider's automatic top margin pushes the amounts to the
  // bottom when a card is stretched beyond its content.
  return (
    <SuiteCard
      padded={false}
      style={{ flexGrow: 1, borderColor: selected ? colors.primary : colors.border }}
    >
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.ops.orderCardA11y", {
          number: order.orderNumber,
          customer,
        })}
        {...spokenDetails(items, placed, ...amounts.map(({ label, value }) => `${label} ${value}`))}
        accessibilityState={{ selected }}
        {...(selected && { "aria-current": true })}
        haptic="selection"
        onPress={() => onOpen(order.orderNumber)}
        style={{ flexGrow: 1, gap: space[8], padding: space[12] }}
      >
        <OrderNumberRow orderNumber={order.orderNumber} trailing={<SuiteBadge {...outcome} />} />
        <View style={{ gap: space[2] }}>
          <SuiteText numberOfLines={lineLimit(2)} style={{ fontFamily: fonts.bodySemi }}>
            {customer}
          </SuiteText>
          {!!items && (
            <SuiteText tone="inkSecondary" numberOfLines={lineLimit(2)}>
              {items}
            </SuiteText>
          )}
          <SuiteText variant="caption" tone="inkMuted">
            {t("suite.restaurant.ops.historyMeta", {
              count: itemCount(order),
              when: placed,
            })}
          </SuiteText>
        </View>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          <SuiteBadge tone="neutral" label={fulfillmentLabel(order, t)} />
          {!!scheduled && <SuiteBadge tone="warning" label={scheduled} />}
        </View>
        <SuiteDivider style={{ marginTop: "auto" }} />
        <View style={{ gap: space[4] }}>
          {amounts.map((amount) => (
            <AmountRow key={amount.label} {...amount} />
          ))}
        </View>
      </SuitePressable>
    </SuiteCard>
  );
});

/** What the food came to, where that differs, and what was paid. */
function amountsOf(order: RestaurantOrder, locale: string, t: Translate): AmountRowProps[] {
  const food = payoutTotal(order);
  // Only a missing amount falls back to the display amount; an amount of 0 is kept and shown.
  const total = order.amount ?? orderDisplayAmount(order);
  // A refunded or unfinished sale shows the same figure, but as the order's total, since calling
  // it paid would mislead.
  const isPaid = isClosedSale(order) && !isRefunded(order);
  const money = (amount?: number) => formatMinorUnits(amount, orderCurrency(order), locale);
  const paid = {
    label: t(isPaid ? "suite.restaurant.ops.paidAmount" : "suite.restaurant.ops.orderTotal"),
    value: money(total),
    strong: true,
  };
  // Food of 1800 in a total of 2150 gives two rows. With 1800 for both, or no known payout, one
  // row is enough.
  if (food === undefined || food === total) return [paid];
  return [{ label: t("suite.restaurant.ops.foodTotal"), value: money(food) }, paid];
}

/**
 * The label also serves as the React key of its row, so two amounts of one order may not share a
 * label.
 */
type AmountRowProps = { label: string; value: string; strong?: boolean };

/**
 * Only the label may shrink, so a long one wraps while the amount keeps its width.
 */
function AmountRow({ label, value, strong = false }: AmountRowProps) {
  const { fonts, space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", justifyContent: "space-between", gap: space[8] }}>
      <SuiteText tone="inkMuted" style={{ flexShrink: 1 }}>
        {label}
      </SuiteText>
      <SuiteText style={{ fontFamily: strong ? fonts.bodyBold : fonts.bodySemi }}>
        {value}
      </SuiteText>
    </View>
  );
}
