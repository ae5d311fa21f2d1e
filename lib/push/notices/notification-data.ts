/*
 * Reads the data that a notification carries and decides whether it is meant for the account that
 * is signed in. notificationOwnership looks at the boundary between accounts first and only then
 * compares the recipient with the session in the store.
 */
import { type AuthSession, asJsonObject, type JsonObject, readJwtSubject } from "@tamzo/api-client";
import type { Notification } from "expo-notifications";
import { useSessionStore } from "@/lib/account/session";
import { filledText, readText } from "@/lib/json";
import { isNotificationBoundarySafe } from "./boundary";

export function notificationData(notification: Notification): JsonObject {
  return asJsonObject(notification.request.content.data) ?? {};
}

/** A member of the data, trimmed; empty when it is missing or no text. */
export const dataText = (data: JsonObject, member: string): string =>
  filledText(data[member]) ?? "";

/** "defer" while notifications of the last account may still be about. */
export type NotificationOwnership = "match" | "mismatch" | "defer";

export function notificationOwnership(data: JsonObject): NotificationOwnership {
  // Comes before any comparison, so even data that fits the session is put off until the boundary
  // is safe.
  if (!isNotificationBoundarySafe()) return "defer";
  const { session } = useSessionStore.getState();
  return notificationBelongsToRestaurantSession(data, session) ? "match" : "mismatch";
}

export function notificationBelongsToRestaurantSession(
  data: JsonObject,
  session: AuthSession | null | undefined,
): boolean {
  if (!session) return false;
  const tenant = dataText(data, "recipientTenantId").toLowerCase();
  const user = dataText(data, "recipientUserId");
  // A session without a user id of its own is known by the subject of its access token.
  const sessionUser = readText(session.userId) || (readJwtSubject(session.accessToken) ?? "");
  // Empty ids match nothing; otherwise data without a user would fit a session whose user is
  // unknown. Tenants are compared regardless of case, so "bistro" fits "Bistro", but users
  // exactly.
  return (
    tenant !== "" &&
    tenant === session.tenantId.trim().toLowerCase() &&
    user !== "" &&
    user === sessionUser
  );
}
