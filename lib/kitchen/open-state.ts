import { isWithinHours } from "@/lib/branch/opening-hours";
import { takesOrders } from "@/lib/branch/takes-orders";
import type { KitchenData } from "./state";

/** Whether orders come in now; "unknown" until the hours and the profile are read. */
export type OpenState = "open" | "paused" | "closed" | "unknown";

type Known = Pick<KitchenData, "hours" | "hoursKnown" | "profile" | "branch">;

export function openStateAt(
  now: number,
  { hours, hoursKnown, profile, branch }: Known,
  timeZone: string | undefined,
): OpenState {
  if (hoursKnown && !isWithinHours(hours, new Date(now), timeZone)) return "closed";
  if (profile && !takesOrders(profile, branch, now)) return "paused";
  return hoursKnown && profile ? "open" : "unknown";
}
