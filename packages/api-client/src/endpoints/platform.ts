/*
 * Builds the calls for notifications, push devices and notification preferences, and for the
 * platform's public settings. The notification and device calls accept another session to run as,
 * while the preference calls take none. Both configuration calls are marked anonymous.
 * Notifications and preferences are mapped to records; the two configurations are only typed, not
 * converted here.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { PlatformMapsConfig } from "../maps/map-config";
import { mapNotification, mapNotificationPreferences } from "../records/notification";
import type { PlatformPublicConfig } from "../records/platform-config";
import { asListOf } from "../records/values";
import { recordOf } from "./answers";
import { wholeNumber } from "./pages";
import type { RunAs } from "./run-as";

export type PushDevice = { platform: string; token: string };

export type DeviceRegistration = PushDevice & {
  applicationId?: string;
  /** How the app's notification channels on the device are laid out. */
  notificationChannelSchema?: string;
};

export type NotificationPreferenceChanges = {
  orders?: boolean;
  offers?: boolean;
  reminders?: boolean;
  payouts?: boolean;
  reviews?: boolean;
};

export function platformEndpoints(http: StoreHttp) {
  return {
    listNotifications: async (
      unreadOnly = false,
      { limit, sessionOverride }: RunAs & { limit?: number } = {},
    ) => {
      // `withQuery` drops undefined values, so a false `unreadOnly` leaves no trace in the
      // address. Asked for unread ones with a limit of 20.7, the query is
      // `?unreadOnly=true&limit=20`; a limit of NaN vanishes as well.
      const query = { unreadOnly: unreadOnly ? "true" : undefined, limit: wholeNumber(limit) };
      const path = withQuery("/api/v1/notifications", query);
      // Callers get an array even where the answer yields no list.
      return asListOf(await http.get(path, { sessionOverride }), mapNotification) ?? [];
    },
    markNotificationRead: (notificationId: string | number, options?: RunAs) =>
      http.post(apiPath`/api/v1/notifications/${notificationId}/read`, undefined, options),
    markAllNotificationsRead: (options?: RunAs) =>
      http.post("/api/v1/notifications/read-all", undefined, options),

    registerDevice: (registration: DeviceRegistration, options?: RunAs) =>
      http.post("/api/v1/notifications/devices", registration, options),
    // The token is handed over beside the address, not within it, and the object goes as given: a
    // whole registration passed here would bring its further members along.
    unregisterDevice: (device: PushDevice, options?: RunAs) =>
      http.delete("/api/v1/notifications/devices", device, options),

    getNotificationPreferences: () =>
      http.get("/api/v1/notifications/preferences").then(recordOf(mapNotificationPreferences)),
    updateNotificationPreferences: (changes: NotificationPreferenceChanges) =>
      http
        .put("/api/v1/notifications/preferences", changes)
        .then(recordOf(mapNotificationPreferences)),

    getPlatformMaps: () =>
      http.get<PlatformMapsConfig>("/api/v1/platform/maps", { anonymous: true }),
    getPlatformPublicConfig: ({ cityCode }: { cityCode?: string } = {}) => {
      // A blank city counts as none: "  " trims to an empty text and takes the plain address,
      // while " york " asks for `cityCode=york`.
      const city = cityCode?.trim();
      const path = city
        ? apiPath`/api/v1/platform/public-config?cityCode=${city}`
        : "/api/v1/platform/public-config";
      return http.get<PlatformPublicConfig>(path, { anonymous: true });
    },
  };
}
