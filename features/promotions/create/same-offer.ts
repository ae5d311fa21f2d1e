import type { Promotion, PromotionDraft } from "@tamzo/api-client";
import { isSameValue } from "@/lib/same-value";
import { instantOf, promoBucket } from "../promotion-rules";

/** Whether the platform's record has all the terms of a draft, and customers can still use it. */
export function isSameOffer(promotion: Promotion, draft: PromotionDraft): boolean {
  // What staff create switched off is over from the start.
  const isOver = draft.active && promoBucket(promotion) === "past";
  return !isOver && !isUsedUp(promotion) && isSameValue(termsOf(promotion), termsOf(draft));
}

const isUsedUp = ({ maxRedemptions, redemptionCount = 0 }: Promotion) =>
  !!maxRedemptions && redemptionCount >= maxRedemptions;

/** In one form for both: the platform may write instants its own way, and no limit as 0. */
const termsOf = (offer: Partial<PromotionDraft>) => ({
  code: offer.code,
  description: offer.description || undefined,
  discountType: offer.discountType,
  discountValue: offer.discountValue || 0,
  minOrderAmount: offer.minOrderAmount || 0,
  maxRedemptions: offer.maxRedemptions || 0,
  startsAt: instantOf(offer.startsAt),
  endsAt: instantOf(offer.endsAt),
  active: offer.active,
});
