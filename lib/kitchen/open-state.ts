import { followsHours } from "@/lib/branch/follows-hours";
import { isWithinHours } from "@/lib/branch/opening-hours";
import { takesOrders } from "@/lib/branch/takes-orders";
import type { KitchenData } from "./state";

/** Whether orders come in now; "unknown" until the profile is read, and the hours if they count. */
export type OpenState = "open" | "paused" | "closed" | "unknown";

type Known = Pick<KitchenData, "hours" | "hoursKnown" | "profile" | "branch">;

export function openStateAt(
  now: number,
  { hours, hoursKnown, profile, branch }: Known,
  timeZone: string | undefined,
): OpenState {
  // Where staff open and close by hand, customers order at any hour.
  const isByHand = followsHours(branch) === false;
  if (!isByHand && hoursKnown && !isWithinHours(hours, new Date(now), timeZone)) return "closed";
  if (profile && !takesOrders(profile, branch, now)) return "paused";
  return profile && (isByHand || hoursKnown) ? "open" : "unknown";
}
