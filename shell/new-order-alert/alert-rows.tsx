/*
 * Draws whom an order is for and what the restaurant gets for it, as rows of a muted label and a
 * bold value. Both exported parts read the order through the order model and hand finished text to
 * one shared row. They return fragments, so the spacing between rows is left to whatever holds
 * them.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  formatMinorUnits,
  SuiteText,
  type SuiteTextProps,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import {
  customerAddress,
  customerName,
  isPickup,
  orderCurrency,
  payoutTotal,
} from "@/lib/order-model";

export function AlertCustomer({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // A pickup order shows no address even if it carries one; a delivery for which none is found
  // just goes without the block.
  const address = isPickup(order) ? undefined : customerAddress(order);
  return (
    <>
      <Row
        label={t("suite.restaurant.ops.customer")}
        value={customerName(order) ?? t("suite.restaurant.ops.customer")}
      />
      {address && (
        <View accessible style={{ alignItems: "flex-start", gap: space[2] }}>
          <SuiteText tone="inkMuted">{t("suite.checkout.deliveryAddress")}</SuiteText>
          <SuiteText numberOfLines={lineLimit(3)}>{address}</SuiteText>
        </View>
      )}
    </>
  );
}

/**
 * The tip has a row only above zero: a missing tip counts as 0 and is left out, while 150 gets its
 * gold row.
 */
export function AlertPayout({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  const currency = orderCurrency(order);
  // An undefined payout shows a dash, but a payout of 0 is still written as an amount.
  const payout = payoutTotal(order);
  return (
    <>
      {(order.tipPence ?? 0) > 0 && (
        <Row
          label={t("suite.restaurant.ops.chefTip")}
          value={formatMinorUnits(order.tipPence, currency, locale)}
          tone="gold"
        />
      )}
      <Row
        label={t("suite.restaurant.ops.totalPayout")}
        value={
          payout === undefined
            ? t("suite.restaurant.edge.dash")
            : formatMinorUnits(payout, currency, locale)
        }
        variant="priceLg"
      />
    </>
  );
}

type RowProps = Pick<SuiteTextProps, "tone" | "variant"> & { label: string; value: string };

function Row({ label, value, tone, variant = "bodyLg" }: RowProps) {
  const { fonts, space } = useSuiteTheme();
  // An amount must not break across lines, so it shrinks instead, down to 60% of its size.
  const isPrice = variant === "priceLg";
  return (
    <View
      accessible
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        justifyContent: "space-between",
        alignItems: "center",
        gap: space[8],
      }}
    >
      <SuiteText tone="inkMuted" numberOfLines={2} style={{ flexShrink: 1 }}>
        {label}
      </SuiteText>
      <SuiteText
        variant={variant}
        tone={tone}
        numberOfLines={isPrice ? 1 : 2}
        adjustsFontSizeToFit={isPrice}
        minimumFontScale={0.6}
        style={{ flexShrink: 1, textAlign: "right", fontFamily: fonts.bodyBold }}
      >
        {value}
      </SuiteText>
    </View>
  );
}
