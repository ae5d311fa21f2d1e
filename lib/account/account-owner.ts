import { type AuthSession, authSessionPrincipal } from "@tamzo/api-client";
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { useSessionStore } from "./session";

/** Names the account that data on this device belongs to. */
export type RestaurantAccountOwner = string;

/** Owns what is stored while nobody is signed in. */
export const GUEST_RESTAURANT_OWNER: RestaurantAccountOwner = "guest";

export function restaurantAccountOwner(
  session: AuthSession | null | undefined,
): RestaurantAccountOwner {
  if (!session) return GUEST_RESTAURANT_OWNER;
  const tenant = session.tenantId.trim().toLowerCase() || "unknown";
  return `${tenant}:${authSessionPrincipal(session) ?? "unknown"}`;
}

export const currentRestaurantAccountOwner = () =>
  restaurantAccountOwner(useSessionStore.getState().session);

/** The key under which an account keeps a preference of its own. */
export const restaurantAccountPreferenceKey = (
  name: string,
  owner = currentRestaurantAccountOwner(),
) => suitePersistedKey(name, "v2", owner);

/** The key under which the staff of one restaurant share a value on this device. */
export const restaurantTenantPersistedKey = (name: string, tenantId = currentTenantId()) =>
  suitePersistedKey(name, "v2", tenantId);

const currentTenantId = () => useSessionStore.getState().session?.tenantId.trim() || "guest";
