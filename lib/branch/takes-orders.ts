import type { MerchantProfile, RestaurantBranch } from "@tamzo/api-client";
import { readFlag } from "@/lib/json";
import { serverNow } from "@/lib/server-clock";

/**
 * Whether a branch takes new orders: the restaurant has to be open, and the branch as well. Each
 * counts as open unless it says otherwise.
 */
export const takesOrders = (
  profile: MerchantProfile | null,
  branch: RestaurantBranch | null | undefined,
  now = serverNow(),
): boolean =>
  readFlag(profile?.storeOpen) !== false &&
  readFlag(branch?.storeOpen) !== false &&
  // A pause that has run out says nothing any more.
  !(Date.parse(String(branch?.pausedUntil)) > now);
