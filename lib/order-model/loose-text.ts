import { asJsonObject, type JsonObject, type RestaurantOrder } from "@tamzo/api-client";

/** The first of the keys whose value is a text that says something, trimmed. */
export function firstString(record: JsonObject | undefined, keys: string[]): string | undefined {
  for (const key of keys) {
    const value = record?.[key];
    if (typeof value === "string" && value.trim()) return value.trim();
  }
  return undefined;
}

/** What the platform knows of the order's delivery job. */
export function trackingRecord(order: RestaurantOrder): JsonObject | undefined {
  return asJsonObject(order.deliveryTracking ?? order.deliveryStatus);
}

/** Couriers of other platforms carry the platform's name where a person's name belongs. */
export function namesOtherPlatform(name: string): boolean {
  return /uber\s*eats|deliveroo/i.test(name);
}
