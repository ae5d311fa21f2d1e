/*
 * Reads dashboard, brand, hours and profile through one shared cache. Each loader adds its own
 * kind to a common key and hands over the API call to run when the cache needs an answer; `force`
 * is passed on to the cache.
 */
import { currentRestaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { getSessionLifecycleRevision } from "@/lib/account/session";
import { api } from "@/lib/api";
import { createReadCache } from "@/lib/read-cache";

const cache = createReadCache(3000);

function read<Answer>(
  kind: string,
  tenantId: string,
  force: boolean | undefined,
  load: () => Promise<Answer>,
) {
  const { selectedBranchId } = usePrefsStore.getState();
  const owner = currentRestaurantAccountOwner();
  // Account owner, session revision and branch are part of the key, so an answer kept under one of
  // them is not found under another.
  const scope = [tenantId, owner, getSessionLifecycleRevision(), selectedBranchId, kind];
  return cache.read(scope.join(":"), load, force);
}

export const loadKitchenDashboard = (tenantId: string, force?: boolean) =>
  read("dashboard", tenantId, force, () => api.getSellerDashboard(tenantId));

/**
 * The tenant only goes into the key here; the request itself takes none.
 */
export const loadKitchenBrand = (tenantId: string, force?: boolean) =>
  read("brand", tenantId, force, () => api.getRestaurantBrand());

export const loadKitchenHours = (tenantId: string, force?: boolean) =>
  read("hours", tenantId, force, () => api.listStoreHours(tenantId));

export const loadKitchenProfile = (tenantId: string, force?: boolean) =>
  read("profile", tenantId, force, () => api.getMerchantProfile(tenantId));

export const resetKitchenWidgetReadCache = cache.reset;
