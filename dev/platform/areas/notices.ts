/*
 * Serves a restaurant's notifications, its registered devices and its notification preferences,
 * all kept on the restaurant record. The read time sits on the notice itself, so a notice read by
 * one member of staff counts as read for the others.
 */
import type { JsonObject } from "@tamzo/api-client";
import { change, text } from "../json.ts";
import { Refusal, type Routes } from "../routes.ts";

export const noticeRoutes: Routes = {
  "GET /api/v1/notifications": ({ restaurant, query }) => {
    const unreadOnly = query.get("unreadOnly") === "true";
    // filter makes the copy that reverse turns round, so the last notice stored comes first and
    // the stored list keeps its order.
    return restaurant.notices
      .filter(({ readAt }) => !unreadOnly || readAt === null)
      .reverse()
      .slice(0, Number(query.get("limit") ?? 50));
  },

  "POST /api/v1/notifications/{noticeId}/read": ({ world, restaurant, params }) => {
    const notice = restaurant.notices.find(({ id }) => String(id) === params.noticeId);
    if (!notice) throw new Refusal(404, "There is no such notification.");
    // ??= keeps the first read time when a notice is marked again.
    notice.readAt ??= world.time.iso();
    return notice;
  },

  "POST /api/v1/notifications/read-all": ({ world, restaurant }) => {
    for (const notice of restaurant.notices) notice.readAt ??= world.time.iso();
  },

  "POST /api/v1/notifications/devices": ({ restaurant, account, body }) => {
    if (!text(body.token)) throw new Refusal(400, "A device needs its token.");
    // Removing before adding keeps a device that registers again from being listed twice. The new
    // entry carries the id of whoever is signed in now, which overrides a userId in the body.
    restaurant.devices = restaurant.devices.filter((device) => !sameDevice(device, body));
    restaurant.devices.push({ ...body, userId: account.id });
    return { registered: true };
  },

  "DELETE /api/v1/notifications/devices": ({ restaurant, body }) => {
    restaurant.devices = restaurant.devices.filter((device) => !sameDevice(device, body));
  },

  "GET /api/v1/notifications/preferences": ({ restaurant }) => ({
    tenantId: restaurant.tenantId,
    ...restaurant.preferences,
  }),

  "PUT /api/v1/notifications/preferences": ({ restaurant, body }) => {
    const kinds = ["orders", "offers", "reminders", "payouts", "reviews"];
    change(restaurant.preferences, body, kinds);
    return { tenantId: restaurant.tenantId, ...restaurant.preferences };
  },
};

/**
 * Token and platform have to agree: the same token on another platform counts as another device.
 */
const sameDevice = (one: JsonObject, other: JsonObject) =>
  one.token === other.token && one.platform === other.platform;
