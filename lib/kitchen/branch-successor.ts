import type { RestaurantBranch } from "@tamzo/api-client";
import { findSelectedBranch } from "@/lib/branch/selected-branch";

/** About five minutes' worth: a branch that is missing for a while may well be alive. */
const LISTS_IN_A_ROW = 10;

const has = (branches: RestaurantBranch[], id: number | null) =>
  findSelectedBranch(branches, id) !== undefined;

/**
 * A branch may get a new record, and with it a new id. Told of each list in turn, this finds the
 * branch that has come in place of the selected one, which has its name if any has. A branch that
 * was there before is another kitchen.
 */
export function createSuccessorSearch() {
  /** The last list that had the selected branch. */
  let complete: RestaurantBranch[] = [];
  /** The newest lists since. */
  let lacking: RestaurantBranch[][] = [];

  /** `atOnce` takes one list without the selected branch for true. */
  return (branches: RestaurantBranch[], selectedId: number | null, atOnce = false) => {
    if (has(branches, selectedId)) {
      complete = branches;
      lacking = [];
    } else if (!lacking.includes(branches)) {
      // Reads close to each other share one list.
      lacking = [...lacking, branches].slice(-LISTS_IN_A_ROW);
    }
    const former = findSelectedBranch(complete, selectedId);
    const wanted = atOnce ? 1 : LISTS_IN_A_ROW;
    if (!former || lacking.length < wanted) return undefined;
    const successors = branches.filter(
      ({ id }) =>
        !has(complete, Number(id)) &&
        // Staff may have selected another branch in between, which the earlier lists had.
        lacking.slice(-wanted).every((list) => has(list, Number(id)) && !has(list, selectedId)),
    );
    return successors.find(({ name }) => name === former.name) ?? successors[0];
  };
}
