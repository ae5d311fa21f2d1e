import type { RestaurantBranch } from "@tamzo/api-client";
import type { Translate } from "@/lib/i18n";
import { readText } from "@/lib/json";

export type BranchChoice = {
  id: number;
  name: string;
  /** Empty when nothing is known of it. */
  address: string;
};

/** The branches as staff choose among them, without those that can't be chosen by an id. */
export function branchChoices(branches: RestaurantBranch[], t: Translate): BranchChoice[] {
  return branches.flatMap((branch) => {
    const id = Number(branch.id);
    if (!(id > 0 && Number.isFinite(id))) return [];
    const name = readText(branch.name) || t("suite.restaurant.branch.fallbackName", { id });
    const address = [branch.addressLine1, branch.postcode].map(readText).filter(Boolean).join(", ");
    return [{ id, name, address }];
  });
}
