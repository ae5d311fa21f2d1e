/*
 * Tells the platform which push token to use or drop. The caller passes the session, so a token
 * can be taken back for an account that is no longer signed in.
 */
import type { AuthSession } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { ANDROID_APPLICATION_ID, PUSH_RELAY_TOKEN_PREFIXES } from "@/lib/env";
import type { NotificationChannelSchema } from "@/lib/push/notices";

export function registerToken(
  token: string,
  notificationChannelSchema: NotificationChannelSchema,
  sessionOverride: AuthSession,
): Promise<unknown> {
  const device = {
    platform: tokenPlatform(token),
    token,
    applicationId: ANDROID_APPLICATION_ID,
    notificationChannelSchema,
  };
  return api.registerDevice(device, { sessionOverride });
}

export function unregisterToken(token: string, sessionOverride: AuthSession): Promise<unknown> {
  return api.unregisterDevice({ platform: tokenPlatform(token), token }, { sessionOverride });
}

function tokenPlatform(token: string): "EXPO" | "FCM" {
  // A token that starts with none of the prefixes counts as FCM; its form isn't checked further.
  const isFromRelay = PUSH_RELAY_TOKEN_PREFIXES.some((prefix) => token.startsWith(prefix));
  return isFromRelay ? "EXPO" : "FCM";
}
