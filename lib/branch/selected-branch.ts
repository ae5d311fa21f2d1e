import type { RestaurantBranch } from "@tamzo/api-client";

type Listed = Pick<RestaurantBranch, "id">;

/** The chosen branch; undefined while none is chosen, and for a list that lacks it. */
export const findSelectedBranch = <Branch extends Listed>(
  branches: Branch[],
  selectedId: number | null,
) => branches.find((branch) => selectedId !== null && Number(branch.id) === selectedId);

/** The branch that staff work on: the chosen one, or the first while that isn't in the list. */
export const pickSelectedBranch = <Branch extends Listed>(
  branches: Branch[],
  selectedId: number | null,
) => findSelectedBranch(branches, selectedId) ?? branches[0];
