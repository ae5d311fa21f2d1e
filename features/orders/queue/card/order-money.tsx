import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits, SuiteText } from "@tamzo/suite-ui";
import { useMarketSnapshot } from "@/lib/branch/market";
import { orderCurrency, orderDisplayAmount } from "@/lib/order-model";

/** What the restaurant earns with the order, at the right end of its row. */
export function OrderMoney({ order }: { order: RestaurantOrder }) {
  // The market may be known only after the first orders are drawn.
  const locale = useMarketSnapshot((market) => market.locale);
  return (
    <SuiteText
      variant="price"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      style={{ flexShrink: 0, marginLeft: "auto", textAlign: "right" }}
    >
      {formatMinorUnits(orderDisplayAmount(order), orderCurrency(order), locale)}
    </SuiteText>
  );
}
