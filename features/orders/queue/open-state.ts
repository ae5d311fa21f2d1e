import { isWithinHours } from "@/lib/branch/opening-hours";
import type { KitchenState } from "@/lib/kitchen";

/** Whether the restaurant takes orders now; "unknown" until its hours and profile are read. */
export type OpenState = "open" | "paused" | "closed" | "unknown";

type Known = Pick<KitchenState, "hours" | "hoursKnown" | "profile">;

export function openStateAt(
  now: number,
  { hours, hoursKnown, profile }: Known,
  timeZone: string | undefined,
): OpenState {
  if (hoursKnown && !isWithinHours(hours, new Date(now), timeZone)) return "closed";
  if (!hoursKnown || !profile) return "unknown";
  return profile.storeOpen === false ? "paused" : "open";
}
