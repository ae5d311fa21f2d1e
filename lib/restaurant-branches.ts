/*
 * Loads the restaurant's branches through a cache that joins simultaneous calls and reuses an
 * answer for two seconds.
 */
import type { RestaurantBranch } from "@tamzo/api-client";
import { currentRestaurantAccountOwner } from "./account-owner";
import { api } from "./api";
import { createReadCache } from "./read-cache";
import { getSessionLifecycleRevision } from "./session";

const cache = createReadCache(2000);

export function loadRestaurantBranches(): Promise<RestaurantBranch[]> {
  // A new owner or revision changes the key, so an earlier answer isn't served.
  const key = `${currentRestaurantAccountOwner()}:${getSessionLifecycleRevision()}`;
  return cache.read(key, () => api.listRestaurantBranches());
}

export const resetRestaurantBranchesReadCache = cache.reset;
