import type { RestaurantOrder } from "@tamzo/api-client";
import { getMarketSnapshot } from "@/lib/branch/market";
import type { Translate } from "@/lib/i18n";
import { handoffLines, scheduledAt, wantedLabel } from "@/lib/order-model";
import { losesLetters } from "./printer-text";

/** What the order list adds to a printed kitchen ticket. */
export type TicketExtra = { scheduledLabel?: string; handoff?: string[] };

export function printerTicketExtra(order: RestaurantOrder | undefined, t: Translate): TicketExtra {
  const extra: TicketExtra = {};
  if (!order) return extra;
  const wantedAt = scheduledAt(order);
  const market = getMarketSnapshot();
  const wanted = wantedLabel(wantedAt, market, t);
  if (wanted) {
    // Receipt printers have Latin letters alone: the day, or morning and evening, would be missing.
    const isPrintable = !losesLetters(wanted);
    extra.scheduledLabel = isPrintable
      ? wanted
      : wantedLabel(wantedAt, { ...market, locale: "en" }, t);
  }
  const handoff = handoffLines(order, t);
  if (handoff.length > 0) extra.handoff = handoff;
  return extra;
}
