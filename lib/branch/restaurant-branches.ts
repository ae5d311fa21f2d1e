import type { RestaurantBranch } from "@tamzo/api-client";
import { currentRestaurantAccountOwner } from "@/lib/account/account-owner";
import { getSessionLifecycleRevision } from "@/lib/account/session";
import { api } from "@/lib/api";
import { createReadCache } from "@/lib/read-cache";

const cache = createReadCache(2000);

export function loadRestaurantBranches(): Promise<RestaurantBranch[]> {
  const key = `${currentRestaurantAccountOwner()}:${getSessionLifecycleRevision()}`;
  return cache.read(key, () => api.listRestaurantBranches());
}

export const resetRestaurantBranchesReadCache = cache.reset;
