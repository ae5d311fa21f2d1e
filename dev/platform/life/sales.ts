import type { Order, Restaurant } from "../world.ts";

/** What the platform keeps of the food's price. */
const COMMISSION = 0.2;

export const isCompleted = ({ status }: Order) => status === "DELIVERED" || status === "COMPLETED";

export const completedOrders = (restaurant: Restaurant) => restaurant.orders.filter(isCompleted);

export const commissionOn = (pence: number) => Math.round(pence * COMMISSION);

const dayFormats = new Map<string, Intl.DateTimeFormat>();

/** The calendar day (YYYY-MM-DD) and hour that a clock in the zone shows. */
export function zonedDayAndHour(instant: string, timeZone: string) {
  let format = dayFormats.get(timeZone);
  if (!format) {
    // Swedish writes dates the way ISO 8601 does.
    format = new Intl.DateTimeFormat("sv-SE", {
      timeZone,
      dateStyle: "short",
      timeStyle: "short",
    });
    dayFormats.set(timeZone, format);
  }
  const text = format.format(new Date(instant));
  return { day: text.slice(0, 10), hour: Number(text.slice(11, 13)) };
}
