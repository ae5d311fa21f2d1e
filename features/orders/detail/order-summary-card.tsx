/*
 * Lists the order's lines, each followed by a divider, and closes with the totals. Line texts come
 * ready made from formattedLines; only the amounts are formatted here. An order without lines
 * shows its totals alone.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteDivider, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { Fragment } from "react";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { type FormattedOrderLine, formattedLines } from "@/lib/order-model";
import { DetailCard } from "./detail-card";
import { OrderTotals } from "./order-totals";

/** What the kitchen makes, and what it is worth. Nothing is cut: it can be read nowhere else. */
export function OrderSummaryCard({ order }: { order: RestaurantOrder }) {
  const { t } = useTranslation();
  return (
    <DetailCard title={t("suite.restaurant.ops.orderSummary")}>
      {formattedLines(order).map((line) => (
        <Fragment key={line.key}>
          <OrderLine line={line} />
          <SuiteDivider />
        </Fragment>
      ))}
      <OrderTotals order={order} />
    </DetailCard>
  );
}

/**
 * The quantity has a least width and digits of equal breadth, so that dishes line up under each
 * other. Modifiers and note are tested with !!, because a bare empty string inside a View makes
 * React Native fail.
 */
function OrderLine({ line }: { line: FormattedOrderLine }) {
  const { fonts, space } = useSuiteTheme();
  // The locale shapes only how the amount is written; its currency is the line's own.
  const locale = useMarketSnapshot((market) => market.locale);
  // Marked accessible, the row is read out as one element instead of quantity, dish and price
  // apart.
  return (
    <View accessible style={{ flexDirection: "row", gap: space[8] }}>
      <SuiteText variant="title" style={{ minWidth: 32, fontVariant: ["tabular-nums"] }}>
        {`${line.quantity}×`}
      </SuiteText>
      {/* As wide as its words: an Arabic dish would else stand far from its quantity. */}
      <View style={{ flex: 1, alignItems: "flex-start", gap: space[2] }}>
        <SuiteText variant="title" style={{ maxWidth: "100%" }}>
          {line.title}
        </SuiteText>
        {!!line.modifiers && (
          <SuiteText variant="caption" tone="inkMuted" style={{ maxWidth: "100%" }}>
            {`+ ${line.modifiers}`}
          </SuiteText>
        )}
        {!!line.note && (
          <SuiteText
            variant="caption"
            tone="primary"
            style={{ maxWidth: "100%", fontFamily: fonts.bodySemi }}
          >
            {line.note}
          </SuiteText>
        )}
      </View>
      <SuiteText tone="inkMuted">{formatMinorUnits(line.amount, line.currency, locale)}</SuiteText>
    </View>
  );
}
