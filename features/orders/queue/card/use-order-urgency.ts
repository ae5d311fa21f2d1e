import type { RestaurantOrder } from "@tamzo/api-client";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { isUrgentPlaced, minutesSince } from "@/lib/order-model";

const FRESH_MINUTES = 2;

/** "fresh" for an order that has just come, "urgent" for one that waits for an answer too long. */
export function useOrderUrgency(order: RestaurantOrder): "plain" | "fresh" | "urgent" {
  return useByTheClock((now) => {
    if (isUrgentPlaced(order, now)) return "urgent";
    const age = minutesSince(order.createdAt, now);
    return age !== undefined && age < FRESH_MINUTES ? "fresh" : "plain";
  });
}
