/*
 * Lays an order's money out as labelled rows, from the line subtotal through charges and tip down
 * to the payout. Helpers work out the amounts in minor units; OrderTotals decides which rows
 * appear and formats them through one closure that fixes the order's currency and the market's
 * locale. Row holds the shared layout, and its callers pass in only what should look different.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteText, type SuiteTextProps, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { lineSubtotal, orderCurrency, payoutTotal } from "@/lib/order-model";
import { type ChargeKey, orderChargeRows, orderTipMinor } from "./order-charges";

/**
 * Typed over every ChargeKey, so a new kind of charge doesn't compile until it has a label here.
 * The order of the rows comes from orderChargeRows, not from this table.
 */
const CHARGES: Record<ChargeKey, MessageKey> = {
  discount: "suite.restaurant.ops.discount",
  delivery: "suite.restaurant.ops.deliveryFee",
  service: "suite.restaurant.ops.serviceFee",
  smallOrder: "suite.restaurant.ops.smallOrderFee",
  tax: "suite.restaurant.ops.tax",
};

export function OrderTotals({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  const currency = orderCurrency(order);
  // Discounts are negated before they get here: a discount row of 250 is formatted as -250, while
  // the other charges keep their sign.
  const money = (minor: number | undefined) => formatMinorUnits(minor, currency, locale);
  const tip = orderTipMinor(order);
  const payout = payoutTotal(order);
  // Both figures must be known and differ. With a payout of 2000, an amount of 2350 adds the
  // customer's price; 2000 or no amount leaves the row out.
  const isPriceApart =
    payout !== undefined && order.amount !== undefined && order.amount !== payout;
  return (
    <View style={{ gap: space[8] }}>
      <Row label={t("suite.restaurant.ops.subtotal")} amount={money(lineSubtotal(order))} />
      {orderChargeRows(order.metadata).map(({ key, minor }) => (
        <Row
          key={key}
          label={t(CHARGES[key])}
          amount={money(key === "discount" ? -minor : minor)}
        />
      ))}
      {tip > 0 && (
        <Row
          label={t("suite.restaurant.ops.chefTip")}
          amount={money(tip)}
          look={{ tone: "gold", style: { fontFamily: fonts.bodySemi } }}
        />
      )}
      {isPriceApart && (
        <Row label={t("suite.restaurant.ops.customerPrice")} amount={money(order.amount)} />
      )}
      <Row
        label={t("suite.restaurant.ops.totalPayout")}
        labelLook={{ tone: "ink", style: { fontFamily: fonts.bodyBold } }}
        amount={payout === undefined ? "—" : money(payout)}
        look={{ variant: "price", tone: "primary" }}
      />
    </View>
  );
}

type Look = Pick<SuiteTextProps, "variant" | "tone" | "style">;
type RowProps = { label: string; amount: string; labelLook?: Look; look?: Look };

/**
 * The label's look is spread after its default tone and so can replace it. The amount's look comes
 * before the fitting props, so no caller can switch those off: a long amount shrinks to 70% at the
 * least and stays on one line.
 */
function Row({ label, amount, labelLook, look }: RowProps) {
  const { space } = useSuiteTheme();
  return (
    <View accessible style={{ flexDirection: "row", alignItems: "baseline", gap: space[12] }}>
      <View style={{ flex: 1 }}>
        <SuiteText tone="inkMuted" {...labelLook}>
          {label}
        </SuiteText>
      </View>
      <SuiteText {...look} numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
        {amount}
      </SuiteText>
    </View>
  );
}
