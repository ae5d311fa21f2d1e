import { recordReader } from "./record-reader";
import { asNumber, asText, isTrueOrOne } from "./values";

/** A discount code. Its amounts are in major units, unlike those of orders. */
export type Promotion = ReturnType<typeof mapPromotion>;
export const mapPromotion = recordReader({
  id: asNumber,
  tenantId: asText,
  code: asText,
  description: asText,
  discountType: asText,
  discountValue: asNumber,
  minOrderAmount: asNumber,
  currency: asText,
  maxRedemptions: asNumber,
  redemptionCount: asNumber,
  startsAt: asText,
  endsAt: asText,
  active: isTrueOrOne,
  campaignScope: asText,
  category: asText,
});
