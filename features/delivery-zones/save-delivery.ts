import { api } from "@/lib/api";
import { type DeliveryBranch, parseBranch } from "@/lib/branch/delivery-branch";
import { zonesFromBranch, zonesPayload } from "@/lib/branch/delivery-zones";
import { readBranchRecord } from "@/lib/branch/read-branch-anew";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";

/** What staff can change here. */
const EDITABLE = ["deliveryRadiusKm", "deliveryFeeBasePence", "deliveryFeePerKmPence"] as const;

export type Edit = {
  /** As last read or saved. */
  saved: DeliveryBranch;
  /** With what staff changed since. */
  branch: DeliveryBranch;
  /** What failed saves have sent: the platform may have it, or a part of it. */
  tried?: (typeof EDITABLE)[number][];
};

/** Whatever decides if there is something to save: the settings, and the rings as they are sent. */
export const deliveryZoneSnapshot = (branch: DeliveryBranch) =>
  JSON.stringify([
    ...EDITABLE.map((field) => branch[field]),
    zonesPayload(zonesFromBranch(branch)),
  ]);

/** What a save has to write, since it may differ from what the platform has. */
export const changedFields = ({ saved, branch, tried = [] }: Edit) =>
  EDITABLE.filter((field) => tried.includes(field) || branch[field] !== saved[field]);

/**
 * Lays what staff changed over the branch as it stands now, so that nothing is undone that
 * colleagues did meanwhile.
 */
export async function branchToWrite(edit: Edit): Promise<DeliveryBranch> {
  const { saved, branch } = edit;
  const now = parseBranch(await readBranchRecord(saved.id)) ?? saved;
  const changes = Object.fromEntries(changedFields(edit).map((field) => [field, branch[field]]));
  return { ...now, ...changes, deliveryZones: branch.deliveryZones };
}

export async function writeDelivery(branch: DeliveryBranch) {
  const { id, currency, distanceUnit, deliveryZones, ...record } = branch;
  await api.updateRestaurantBranch(id, record);
  resetRestaurantBranchesReadCache();
  await api.patchRestaurantBranchOps(id, { deliveryZones: zonesPayload(zonesFromBranch(branch)) });
}
