import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { moneyLabel } from "@/lib/sales/metrics";

/** Amounts as the market writes them; a dash for one that can't be told. */
export function useMoney() {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  return (amount: number | undefined, currency: string | undefined) =>
    moneyLabel(amount, currency, t("suite.restaurant.analytics.dash"), locale);
}
