import type { RestaurantOrder } from "@tamzo/api-client";
import type { Translate } from "@/lib/i18n";
import { DROP_OFF_CAPTIONS, isDropOffCode } from "./drop-off";
import { isPickup } from "./status";

export const fulfillmentLabel = (order: RestaurantOrder, t: Translate): string =>
  isPickup(order)
    ? t("suite.restaurant.ops.fulfillmentPickup")
    : t("suite.restaurant.ops.fulfillmentDelivery");

/** The customer's wishes for packing the order and handing it over. */
export function handoffLines(order: RestaurantOrder, t: Translate): string[] {
  const lines: string[] = [];
  if (!isPickup(order)) {
    const dropOff = order.dropOff?.trim() ?? "";
    if (isDropOffCode(dropOff)) lines.push(t(DROP_OFF_CAPTIONS[dropOff]));
    if (order.contactless) lines.push(t("suite.restaurant.ops.handoffContactless"));
  }
  if (order.utensils) lines.push(t("suite.restaurant.ops.handoffUtensils"));
  if (order.utensils === false) lines.push(t("suite.restaurant.ops.handoffNoUtensils"));
  const note = order.dietaryNotes?.trim();
  if (note) lines.push(t("suite.restaurant.ops.handoffDiet", { note }));
  return lines;
}

/** What the kitchen must not miss, most telling first: notes, then the wishes for handing over. */
export function kitchenCueLines(order: RestaurantOrder, t: Translate, limit = 4): string[] {
  const notes = [order.orderNotes, ...(order.lines ?? []).map((line) => line.notes)];
  const texts = [...notes, ...handoffLines(order, t)].map((text) => text?.trim() ?? "");
  const cues = [...new Set(texts.filter(Boolean))];
  if (cues.length <= limit || !order.dietaryNotes?.trim()) return cues.slice(0, limit);
  // The diet note is the last one, and an allergy must not be what finds no room.
  return [...cues.slice(0, limit - 1), ...cues.slice(-1)];
}
