import type { StoreApiClient } from "@tamzo/api-client";
import { untilSessionEnds } from "@/lib/account/session-end";

type Member = (...input: unknown[]) => unknown;

/** Their outcome counts also when staff have signed out meanwhile. */
const OUTLASTING = new Set<string>([
  // A decision about an order is kept until the platform has heard of it, and its food is cooked.
  "acceptRestaurantOrder",
  "rejectRestaurantOrder",
  "startRestaurantPreparing",
  "markRestaurantReadyForDispatch",
  "markRestaurantReadyForPickup",
  "getKitchenTicket",
  // A sign-out makes these itself, or waits for them.
  "refreshAccessToken",
  "registerDevice",
  "unregisterDevice",
  // A report that seems to have failed is sent again.
  "reportClientError",
  "reportClientHeartbeat",
] satisfies (keyof StoreApiClient)[]);

/** Ends every other call with the session that began it, so that none follows it under the next. */
export function endingWithSession(client: StoreApiClient): StoreApiClient {
  const members = Object.entries(client as Record<string, Member>).map(([name, member]) => {
    const bound: Member = (...input) => {
      const answer = member(...input);
      return answer instanceof Promise ? untilSessionEnds(answer) : answer;
    };
    return [name, OUTLASTING.has(name) ? member : bound];
  });
  return Object.fromEntries(members);
}
