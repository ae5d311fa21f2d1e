import { api } from "@/lib/api";
import { type DeliveryBranch, parseBranch } from "@/lib/branch/delivery-branch";
import { zonesFromBranch, zonesPayload } from "@/lib/branch/delivery-zones";
import { readBranchRecord } from "@/lib/branch/read-branch-anew";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";

export type Edit = {
  /** As last read or saved. */
  saved: DeliveryBranch;
  /** With what staff changed since. */
  branch: DeliveryBranch;
  /** What a failed save sent: the platform may have it, or a part of it. */
  tried?: DeliveryBranch;
};

/** What staff can change here. */
const EDITABLE = ["deliveryRadiusKm", "deliveryFeeBasePence", "deliveryFeePerKmPence"] as const;

/** Whatever decides if there is something to save: the settings, and the rings as they are sent. */
export const deliveryZoneSnapshot = (branch: DeliveryBranch) =>
  JSON.stringify([
    ...EDITABLE.map((field) => branch[field]),
    zonesPayload(zonesFromBranch(branch)),
  ]);

/**
 * Lays what staff changed over the branch as it stands now, so that nothing is undone that
 * colleagues did meanwhile. Gives the branch as it was written.
 */
export async function saveDelivery({ saved, branch, tried }: Edit): Promise<DeliveryBranch> {
  const now = parseBranch(await readBranchRecord(saved.id)) ?? saved;
  const isMeant = (field: (typeof EDITABLE)[number]) =>
    branch[field] !== saved[field] || (!!tried && tried[field] !== saved[field]);
  const written: DeliveryBranch = {
    ...now,
    ...Object.fromEntries(EDITABLE.filter(isMeant).map((field) => [field, branch[field]])),
    deliveryZones: branch.deliveryZones,
  };
  const { id, currency, distanceUnit, deliveryZones, ...record } = written;
  await api.updateRestaurantBranch(id, record);
  resetRestaurantBranchesReadCache();
  await api.patchRestaurantBranchOps(id, { deliveryZones: zonesPayload(zonesFromBranch(written)) });
  return written;
}
