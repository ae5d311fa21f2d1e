/*
 * Checks which promotions pass as the restaurant's own by sending one at a time through the
 * filter.
 */
import type { Promotion } from "@tamzo/api-client";
import { ownPromotions } from "./own-promotions";

const own: Promotion = { tenantId: "bistro", active: true };

// Currency and scope match despite spaces and lower case, but the tenant id has to be exact:
// "Bistro" isn't "bistro".
test.each([
  { promotion: own, isOwn: true },
  { promotion: { ...own, currency: " gbp" }, isOwn: true },
  { promotion: { ...own, currency: "EUR" }, isOwn: false },
  { promotion: { ...own, campaignScope: " platform " }, isOwn: false },
  { promotion: { ...own, tenantId: "Bistro" }, isOwn: false },
])("$promotion belongs to the restaurant: $isOwn", ({ promotion, isOwn }) => {
  expect(ownPromotions([promotion], "bistro", { currency: "GBP" })).toHaveLength(isOwn ? 1 : 0);
});

test("without a known currency none is hidden for it", () => {
  expect(ownPromotions([{ ...own, currency: "EUR" }], "bistro", undefined)).toHaveLength(1);
});
