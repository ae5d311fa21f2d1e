/*
 * Checks, by two tables, when a listed promotion counts as the draft that staff wrote. Each row
 * spreads its changes over a record that matches the draft, so it names only what differs. The
 * first table varies an offer with all its terms set, the second one with few terms.
 */
import type { Promotion, PromotionDraft } from "@tamzo/api-client";
import { isSameOffer } from "./same-offer";

/**
 * The end lies far ahead because isSameOffer also looks at the current time: once it had passed,
 * no row could be true.
 */
const written = {
  code: "XMAS",
  description: "For two",
  discountType: "FIXED",
  discountValue: 2.5,
  minOrderAmount: 15,
  maxRedemptions: 50,
  startsAt: "2025-12-01T00:00:00.000Z",
  endsAt: "2099-12-24T22:59:59.000Z",
  active: true,
};

// With a limit of 50, 49 redemptions leave the offer usable and 50 use it up. The first start is
// midnight UTC written with an offset, so it is the same instant.
test.each<{ listed: Partial<Promotion>; isSame: boolean }>([
  { listed: { startsAt: "2025-12-01T01:00:00+01:00", redemptionCount: 49 }, isSame: true },
  { listed: { redemptionCount: 50 }, isSame: false },
  { listed: { active: false }, isSame: false },
  { listed: { code: "XMAS2" }, isSame: false },
  { listed: { description: undefined }, isSame: false },
  { listed: { discountType: "PERCENT" }, isSame: false },
  { listed: { discountValue: 2 }, isSame: false },
  { listed: { minOrderAmount: undefined }, isSame: false },
  { listed: { maxRedemptions: 500 }, isSame: false },
  { listed: { startsAt: undefined }, isSame: false },
  { listed: { endsAt: "2099-12-31T22:59:59.000Z" }, isSame: false },
])("an offer listed with $listed is the one that staff wrote: $isSame", ({ listed, isSame }) => {
  expect(isSameOffer({ ...written, ...listed }, written)).toBe(isSame);
});

const open = { code: "XMAS", discountType: "BOGO", discountValue: 0, active: true };

// A draft that is itself switched off still matches, while an active one whose end has passed
// doesn't, although its terms are equal.
test.each<{ draft: PromotionDraft; listed?: Partial<Promotion>; isSame: boolean }>([
  { draft: open, listed: { description: "", minOrderAmount: 0, maxRedemptions: 0 }, isSame: true },
  { draft: open, listed: { discountValue: undefined }, isSame: true },
  { draft: { ...open, active: false }, isSame: true },
  { draft: { ...open, endsAt: "2025-12-24T22:59:59.000Z" }, isSame: false },
])("$draft is listed, with $listed: $isSame", ({ draft, listed, isSame }) => {
  expect(isSameOffer({ active: true, ...draft, ...listed }, draft)).toBe(isSame);
});
