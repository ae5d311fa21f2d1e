import { type AuthSession, type AuthTokenResponse, StoreApiError } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";
import { resetKitchenWidgetReadCache } from "@/lib/kitchen/restaurant-reads";
import {
  reconcilePersistedPushToken,
  registerForPushNotifications,
  unregisterPushNotifications,
} from "@/lib/push";
import { clearRestaurantDeliveredNotifications } from "@/lib/push/notices";
import { waitAtMost } from "@/lib/wait-at-most";
import { currentRestaurantAccountOwner } from "./account-owner";
import { withFreshToken } from "./ensure-fresh-token";
import { usePrefsStore } from "./prefs";
import { type SetSessionOptions, useSessionStore } from "./session";
import { giveUpSteps } from "./session-end";

/** Every role that may use the app, and whether it manages the restaurant's team. */
const MANAGES_TEAM = new Map([
  ["RESTAURANT_ADMIN", true],
  ["RESTAURANT_STAFF", false],
  ["RESTAURANT_RECEPTION", false],
  ["SELLER_ADMIN", true],
  ["SELLER_STAFF", false],
  ["MERCHANT_ADMIN", true],
  ["PLATFORM_ADMIN", true],
]);

type Role = string | null | undefined;

export const isRestaurantRole = (role: Role) => MANAGES_TEAM.has(role?.toUpperCase() ?? "");

export const canManageRestaurantTeam = (role: Role) =>
  MANAGES_TEAM.get(role?.toUpperCase() ?? "") === true;

/** Signs staff in with the platform's answer; done once their preferences are there too. */
export async function persistStaffSession(
  answer: AuthTokenResponse,
  { persist, gateReady }: Pick<SetSessionOptions, "persist" | "gateReady"> = {},
): Promise<void> {
  // A platform in trouble may answer nothing at all.
  if (!answer?.accessToken) throw new Error("Missing access token");
  const { accessToken, refreshToken, tenantId, role, userId, phone } = answer;
  // Without it the platform would be asked for another restaurant's orders, or for none.
  if (!tenantId?.trim()) throw new Error("Missing restaurant");
  if (!isRestaurantRole(role)) throw new StoreApiError("RESTAURANT_ROLE_REQUIRED", 403);
  const session = { accessToken, refreshToken, tenantId, role, userId, phone };
  const applied = await useSessionStore.getState().setSession(session, { persist, gateReady });
  if (!applied) throw new Error("Session changed before sign-in completed");
  resetRestaurantReadCaches();
  await usePrefsStore.getState().hydrate();
  void takeOverPush(session);
}

/** The device may still get messages for whoever used it before. */
async function takeOverPush(session: AuthSession) {
  const owner = currentRestaurantAccountOwner();
  try {
    await reconcilePersistedPushToken(true, session);
    if (owner !== currentRestaurantAccountOwner()) return;
    await registerForPushNotifications({ requestPermission: false });
  } catch {
    // Signing in worked; the next start tries the messages again.
  }
}

/** How long signing out waits for work that may go on without the session. */
const PATIENCE_MS = 1500;

export async function logoutStaff(): Promise<void> {
  const { session, clearSession } = useSessionStore.getState();
  const leaving = Promise.all([
    waitAtMost(session ? endOnServer(session) : Promise.resolve(), PATIENCE_MS),
    waitAtMost(clearRestaurantDeliveredNotifications(), PATIENCE_MS),
    clearSession(session ?? undefined),
  ]);
  giveUpSteps();
  await leaving;
  resetRestaurantReadCaches();
  await usePrefsStore.getState().hydrate();
}

async function endOnServer(session: AuthSession) {
  // The client renews only the store's session, and this one is leaving it.
  const renewed = withFreshToken(api, session);
  // Push messages first: their end needs the session that the second call ends. It takes its turn
  // before the new token is there: it would else silence whoever signs in meanwhile.
  await unregisterPushNotifications({ sessionOverride: session, renewed }).catch(() => {});
  const last = await renewed;
  await api.logout(last.refreshToken, { sessionOverride: last });
}

/** Tidies up after a session that the platform no longer accepted and the client has dropped. */
export async function expireStaffSession(expired: AuthSession): Promise<void> {
  // Somebody may have signed in again meanwhile.
  if (useSessionStore.getState().session) return;
  await Promise.all([
    waitAtMost(unregisterPushNotifications({ sessionOverride: expired }), PATIENCE_MS),
    waitAtMost(clearRestaurantDeliveredNotifications(), PATIENCE_MS),
  ]);
  resetRestaurantReadCaches();
}

export function resetRestaurantReadCaches() {
  resetKitchenWidgetReadCache();
  resetRestaurantBranchesReadCache();
}
