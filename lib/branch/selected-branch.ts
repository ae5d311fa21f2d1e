import type { RestaurantBranch } from "@tamzo/api-client";

/** The branch that staff work on: the chosen one, or the first while that isn't in the list. */
export const pickSelectedBranch = <Branch extends Pick<RestaurantBranch, "id">>(
  branches: Branch[],
  selectedId: number | null,
) =>
  branches.find((branch) => selectedId !== null && Number(branch.id) === selectedId) ?? branches[0];
