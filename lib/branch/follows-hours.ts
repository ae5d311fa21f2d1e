import type { RestaurantBranch } from "@tamzo/api-client";
import { readFlag } from "@/lib/json";

/**
 * Whether a branch opens and closes with its published hours, not by hand; undefined where the
 * platform doesn't say.
 */
export const followsHours = (branch: RestaurantBranch | null | undefined) =>
  branch && "autoPauseKitchen" in branch ? (readFlag(branch.autoPauseKitchen) ?? false) : undefined;
