/*
 * Gives the order cards one outline, heading and spoken description, around content that each card
 * supplies. The heading and children lie inside a pressable that opens the order; the actions
 * stand beside it, because on iOS a pressable is a single element to a screen reader and would
 * hide buttons within it. The look picks the border, and selection is also announced, not just
 * drawn.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  SuiteCard,
  type SuiteColorName,
  SuiteDivider,
  SuitePressable,
  type SuitePressableProps,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { OrderNumberRow } from "@/features/orders/order-number-row";
import { spokenDetails } from "@/kit/spoken-details";
import { useTranslation } from "@/lib/i18n";
import {
  customerName,
  kitchenCueLines,
  modifierSummary,
  queueItemSummary,
} from "@/lib/order-model";

/**
 * Every look needs an entry in BORDERS, which the Record type enforces.
 */
export type OrderCardLook = "plain" | "fresh" | "urgent" | "selected";

type OrderCardFrameProps = Pick<SuitePressableProps, "ignoresPress"> & {
  order: RestaurantOrder;
  look: OrderCardLook;
  /**
   * Only spoken here; a card that wants it visible draws it among its children. Undefined means
   * that there is no time to tell.
   */
  scheduled: string | undefined;
  /** Who fetches the order, and how far they are. */
  handover: string;
  /** A badge or the order's age, beside its number. */
  trailing: ReactNode;
  /** Buttons, which stand under the part that opens the order. */
  actions?: ReactNode;
  /**
   * Runs for a press on the heading or the children, not on the actions.
   */
  onPress: () => void;
  children: ReactNode;
};

/**
 * The width may be at most 2 and the left edge at most 3, since padding makes up the difference
 * and must not turn negative. A fresh card has borders of 1 and 3 with padding of 1 and 0; a
 * selected one has 2 and 3 with no padding. Both take up 2 on three sides and 3 on the left.
 */
const BORDERS: Record<OrderCardLook, { color: SuiteColorName; width: number; left: number }> = {
  plain: { color: "border", width: 1, left: 1 },
  fresh: { color: "primary", width: 1, left: 3 },
  urgent: { color: "warning", width: 1, left: 3 },
  selected: { color: "primary", width: 2, left: 3 },
};

/** What the cards of an order have in common: the border that tells its state, and its name. */
export function OrderCardFrame(props: OrderCardFrameProps) {
  const { order, look, scheduled, handover, trailing, actions, onPress, children } = props;
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { color, width, left } = BORDERS[look];
  // The general word for a customer stands in only for a missing name, both in the heading and in
  // the spoken label.
  const guest = customerName(order) ?? t("suite.restaurant.ops.customer");
  // The infinite limit is for the spoken text, which has no lines to save; OrderWishes leaves this
  // argument out for the cues that it draws.
  const cues = kitchenCueLines(order, t, Number.POSITIVE_INFINITY);
  return (
    <SuiteCard
      padded={false}
      style={{
        borderColor: colors[color],
        borderWidth: width,
        borderLeftWidth: left,
        // Together always as wide as the widest border, so that the content never moves.
        padding: 2 - width,
        paddingLeft: 3 - left,
      }}
    >
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.ops.orderCardA11y", {
          number: order.orderNumber,
          customer: guest,
        })}
        {...spokenDetails(
          scheduled,
          queueItemSummary(order),
          modifierSummary(order),
          ...cues,
          handover,
        )}
        accessibilityState={{ selected: look === "selected" }}
        {...(look === "selected" && { "aria-current": true })}
        haptic="selection"
        ignoresPress={props.ignoresPress}
        onPress={onPress}
        style={{ gap: space[8], padding: space[12] }}
      >
        <Heading orderNumber={order.orderNumber} guest={guest} trailing={trailing} />
        <SuiteDivider />
        {children}
      </SuitePressable>
      {actions && (
        <View style={{ gap: space[8], padding: space[12], paddingTop: space[4] }}>{actions}</View>
      )}
    </SuiteCard>
  );
}

type HeadingProps = { orderNumber: string; guest: string; trailing: ReactNode };

/**
 * The guest's name sits under the number rather than beside it, so it does not compete with the
 * badge for width.
 */
function Heading({ orderNumber, guest, trailing }: HeadingProps) {
  const { space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  return (
    <View style={{ gap: space[2] }}>
      <OrderNumberRow orderNumber={orderNumber} trailing={trailing} />
      {/* An Arabic name, too, belongs under the number. */}
      <SuiteText
        variant="caption"
        tone="inkSecondary"
        numberOfLines={lineLimit(2)}
        style={{ textAlign: "left" }}
      >
        {guest}
      </SuiteText>
    </View>
  );
}
