import type { RestaurantBranch } from "@tamzo/api-client";
import { currentRestaurantAccountOwner } from "@/lib/account/account-owner";
import { getSessionLifecycleRevision } from "@/lib/account/session";
import { api } from "@/lib/api";
import { createReadCache } from "@/lib/read-cache";

/** The branches as the platform has them now. Its list may have a null in it. */
export async function readRestaurantBranches(): Promise<RestaurantBranch[]> {
  const branches = await api.listRestaurantBranches();
  return branches.filter(Boolean);
}

const cache = createReadCache(2000);

export function loadRestaurantBranches(): Promise<RestaurantBranch[]> {
  const key = `${currentRestaurantAccountOwner()}:${getSessionLifecycleRevision()}`;
  return cache.read(key, readRestaurantBranches);
}

export const resetRestaurantBranchesReadCache = cache.reset;
