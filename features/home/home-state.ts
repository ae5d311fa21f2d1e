import { isWithinHours } from "@/lib/branch/opening-hours";
import type { KitchenState } from "@/lib/kitchen";

/** What the home screen is about. While the hours are unknown, the restaurant counts as open. */
export type HomeState = "open" | "paused" | "closed";

export function homeStateAt(
  now: number,
  { hours, hoursKnown, profile }: Pick<KitchenState, "hours" | "hoursKnown" | "profile">,
  timeZone: string | undefined,
): HomeState {
  if (hoursKnown && !isWithinHours(hours, new Date(now), timeZone)) return "closed";
  return profile?.storeOpen === false ? "paused" : "open";
}
