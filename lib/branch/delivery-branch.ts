/*
 * Turns a branch record of the platform into the shape from which delivery rings are worked out
 * and with which the branch is saved. Parsing settles spelling, number formats and defaults once,
 * so that zonesFromBranch can count on a radius above zero, on fees and on a preparation time.
 * Rings that the record brings along are parsed too and take precedence there over derived ones.
 * The brand's name is read separately.
 */
import type { JsonObject, RestaurantBranch, RestaurantBrand } from "@tamzo/api-client";
import { filledText, readFlag, readJsonObject, readNumber, readText } from "@/lib/json";
import { DEFAULT_DELIVERY_RADIUS_KM, parseDeliveryZones, type RingSource } from "./delivery-zones";

/** A branch as far as it decides where the restaurant delivers, and what it has to be saved with. */
export type DeliveryBranch = RingSource & {
  id: number;
  name: string;
  addressLine1: string;
  addressLine2?: string;
  postcode: string;
  cityCode?: string;
  lat?: number;
  lng?: number;
  hoursJson?: JsonObject;
  holidayOverridesJson?: JsonObject;
  storeOpen?: boolean;
  active?: boolean;
  /**
   * Minor units. Stays undefined when the record doesn't say, whereas missing delivery fees become
   * 0.
   */
  minOrderPence?: number;
  /**
   * Trimmed and in capitals, but not checked to be a real code.
   */
  currency?: string;
};

/** None when the record has no usable id. Older servers write some names with underscores. */
export function parseBranch(record: RestaurantBranch): DeliveryBranch | undefined {
  // An id that can't be read as a number becomes 0 and is refused with the rest. An id of 0 is
  // refused as well, without a look at branchId, since only null or undefined lets that one in.
  const id = readNumber(record.id ?? record.branchId) ?? 0;
  if (id <= 0) return undefined;
  // Anything not above zero ends as the default below, so -1 gives 8 km.
  const radius = readNumber(record.deliveryRadiusKm ?? record.delivery_radius_km) ?? 0;
  const baseFee = readNumber(record.deliveryFeeBasePence ?? record.delivery_fee_base_pence);
  const distanceFee = readNumber(record.deliveryFeePerKmPence ?? record.delivery_fee_per_km_pence);
  // A missing time becomes 15 minutes below, and a shorter one than 10 is raised to 10.
  const minutes = readNumber(record.avgPrepMinutes ?? record.avg_prep_minutes);
  return {
    id,
    name: readText(record.name),
    addressLine1: readText(record.addressLine1 ?? record.address_line1),
    addressLine2: readText(record.addressLine2) || undefined,
    postcode: readText(record.postcode),
    cityCode: readText(record.cityCode) || undefined,
    lat: readNumber(record.lat ?? undefined),
    lng: readNumber(record.lng ?? undefined),
    hoursJson: readJsonObject(record.hoursJson),
    holidayOverridesJson: readJsonObject(record.holidayOverridesJson),
    storeOpen: readFlag(record.storeOpen),
    active: readFlag(record.active),
    deliveryRadiusKm: radius > 0 ? radius : DEFAULT_DELIVERY_RADIUS_KM,
    deliveryFeeBasePence: baseFee ?? 0,
    deliveryFeePerKmPence: distanceFee ?? 0,
    avgPrepMinutes: Math.max(10, minutes ?? 15),
    minOrderPence: readNumber(record.minOrderPence ?? undefined),
    currency: filledText(record.currency)?.toUpperCase(),
    distanceUnit: filledText(record.distanceUnit),
    deliveryZones: parseDeliveryZones(record.deliveryZones ?? record.deliveryZonesJson),
  };
}

/** What the restaurant calls itself; empty when the brand doesn't say. */
export const brandNameFrom = (brand: RestaurantBrand | undefined): string =>
  [brand?.name, brand?.brandName, brand?.displayName].map(readText).find(Boolean) ?? "";
