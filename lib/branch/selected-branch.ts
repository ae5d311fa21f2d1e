import { type RestaurantBranch, StoreApiError } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { readRestaurantBranches } from "./restaurant-branches";

type Listed = Pick<RestaurantBranch, "id">;

/** The chosen branch; undefined while none is chosen, and for a list that lacks it. */
export const findSelectedBranch = <Branch extends Listed>(
  branches: Branch[],
  selectedId: number | null,
) => branches.find((branch) => selectedId !== null && Number(branch.id) === selectedId);

/** Where any branch is better than none: the chosen one, or the first while that isn't in the list. */
export const pickSelectedBranch = <Branch extends Listed>(
  branches: Branch[],
  selectedId: number | null,
) => findSelectedBranch(branches, selectedId) ?? branches[0];

/**
 * The branch that staff work on, as the platform has it now: the chosen one, or the first while none
 * is chosen. A list without the chosen one fails like one that can't be read, since no other branch
 * may be shown or changed in its place.
 */
export async function readSelectedBranch(): Promise<RestaurantBranch | undefined> {
  const branches = await readRestaurantBranches();
  const { selectedBranchId } = usePrefsStore.getState();
  if (selectedBranchId === null) return branches[0];
  const branch = findSelectedBranch(branches, selectedBranchId);
  if (!branch) throw new StoreApiError("The branches lack the selected one.", 502);
  return branch;
}
