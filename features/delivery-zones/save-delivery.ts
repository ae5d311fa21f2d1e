import { api } from "@/lib/api";
import { type DeliveryBranch, parseBranch } from "@/lib/branch/delivery-branch";
import { zonesFromBranch, zonesPayload } from "@/lib/branch/delivery-zones";
import { readBranchAnew } from "@/lib/branch/read-branch-anew";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";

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
export async function saveDelivery(
  before: DeliveryBranch,
  edited: DeliveryBranch,
  tenantId: string | undefined,
): Promise<DeliveryBranch> {
  const now = parseBranch(await readBranchAnew(before.id, tenantId)) ?? before;
  const changed = EDITABLE.filter((field) => edited[field] !== before[field]);
  const branch: DeliveryBranch = {
    ...now,
    ...Object.fromEntries(changed.map((field) => [field, edited[field]])),
    deliveryZones: edited.deliveryZones,
  };
  const { id, currency, distanceUnit, deliveryZones, ...record } = branch;
  await api.updateRestaurantBranch(id, record);
  resetRestaurantBranchesReadCache();
  await api.patchRestaurantBranchOps(id, { deliveryZones: zonesPayload(zonesFromBranch(branch)) });
  return branch;
}
