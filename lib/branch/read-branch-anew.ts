import { type RestaurantBranch, StoreApiError, type StoreHoliday } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { readJsonObject } from "@/lib/json";
import { readRestaurantBranches } from "./restaurant-branches";

/**
 * The branch as it stands now, for a change to be laid over it: branches are written whole, and a
 * copy from some minutes ago would undo what colleagues did meanwhile.
 */
export async function readBranchRecord(branchId: number): Promise<RestaurantBranch> {
  const branches = await readRestaurantBranches();
  const branch = branches.find(({ id }) => Number(id) === branchId);
  if (!branch) throw new StoreApiError("This branch no longer exists.", 404);
  return branch;
}

/** The same with the restaurant's holidays on it. */
export async function readBranchAnew(
  branchId: number,
  tenantId: string | undefined,
): Promise<RestaurantBranch> {
  const [branch, holidays] = await Promise.all([
    readBranchRecord(branchId),
    api.listStoreHourHolidays(tenantId),
  ]);
  return withHolidays(branch, holidays);
}

/** The branch as it goes back to the platform, which keeps the holidays on it as well. */
export function withHolidays(branch: RestaurantBranch, holidays: StoreHoliday[]): RestaurantBranch {
  return {
    ...branch,
    holidayOverridesJson:
      holidays.length > 0 ? { holidays } : readJsonObject(branch.holidayOverridesJson),
  };
}
