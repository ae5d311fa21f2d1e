import type { Promotion, SellerDashboard } from "@tamzo/api-client";
import { currencyCode } from "@/lib/sales/metrics";

/** The restaurant's own promotions in the currency of its sales; the platform's are not its affair. */
export function ownPromotions(
  promotions: Promotion[],
  tenantId: string,
  dashboard: SellerDashboard | undefined,
): Promotion[] {
  const currency = currencyCode(dashboard?.currency);
  return promotions.filter((promotion) => {
    const own = currencyCode(promotion.currency);
    const isOther = !!own && !!currency && own !== currency;
    return (
      promotion.tenantId === tenantId &&
      promotion.campaignScope?.trim().toUpperCase() !== "PLATFORM" &&
      !isOther
    );
  });
}
