import type { RestaurantBranch } from "@tamzo/api-client";
import { readJsonObject, readNumber, readText } from "@/lib/json";

/** What opening a branch or changing it needs, and what staff are told when it's missing. */
export class BranchAddressIncompleteError extends Error {
  override name = "BranchAddressIncompleteError";

  constructor() {
    super("BRANCH_ADDRESS_INCOMPLETE");
  }
}

/** A branch as the platform takes it back: the whole record, with a city and a street. */
export function branchRecord(branch: RestaurantBranch, fallbackName: string | undefined) {
  const cityCode = readText(branch.cityCode);
  const addressLine1 = readText(branch.addressLine1);
  if (!cityCode || !addressLine1) throw new BranchAddressIncompleteError();
  return {
    cityCode,
    name: String(branch.name || fallbackName || "Branch"),
    addressLine1,
    addressLine2: branch.addressLine2 == null ? undefined : String(branch.addressLine2),
    postcode: readText(branch.postcode),
    lat: optionalNumber(branch.lat),
    lng: optionalNumber(branch.lng),
    hoursJson: readJsonObject(branch.hoursJson),
    holidayOverridesJson: readJsonObject(branch.holidayOverridesJson),
    deliveryRadiusKm: optionalNumber(branch.deliveryRadiusKm),
    minOrderPence: optionalNumber(branch.minOrderPence),
    deliveryFeeBasePence: optionalNumber(branch.deliveryFeeBasePence),
    deliveryFeePerKmPence: optionalNumber(branch.deliveryFeePerKmPence),
    avgPrepMinutes: optionalNumber(branch.avgPrepMinutes),
    storeOpen: branch.storeOpen,
    active: true,
  };
}

export function optionalNumber(value: unknown): number | undefined {
  return value === null ? undefined : readNumber(value);
}

/** The address in one line; empty when nothing is known of it. */
export function branchAddress(branch: RestaurantBranch | undefined): string {
  return [branch?.addressLine1, branch?.addressLine2, branch?.postcode]
    .map(readText)
    .filter(Boolean)
    .join(", ");
}
