import type { JsonObject, RestaurantBranch, RestaurantBrand } from "@tamzo/api-client";
import { readFlag, readJsonObject, readNumber } from "@/lib/json";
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
  minOrderPence?: number;
  currency?: string;
};

/** None when the record has no usable id. Older servers write some names with underscores. */
export function parseBranch(record: RestaurantBranch): DeliveryBranch | undefined {
  const id = readNumber(record.id ?? record.branchId) ?? 0;
  if (id <= 0) return undefined;
  const radius = readNumber(record.deliveryRadiusKm ?? record.delivery_radius_km) ?? 0;
  const baseFee = readNumber(record.deliveryFeeBasePence ?? record.delivery_fee_base_pence);
  const distanceFee = readNumber(record.deliveryFeePerKmPence ?? record.delivery_fee_per_km_pence);
  const minutes = readNumber(record.avgPrepMinutes ?? record.avg_prep_minutes);
  return {
    id,
    name: textOf(record.name)?.trim() ?? "",
    addressLine1: textOf(record.addressLine1 ?? record.address_line1) ?? "",
    addressLine2: textOf(record.addressLine2),
    postcode: textOf(record.postcode) ?? "",
    cityCode: textOf(record.cityCode),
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
    currency:
      (typeof record.currency === "string" && record.currency.trim().toUpperCase()) || undefined,
    distanceUnit: textOf(record.distanceUnit),
    deliveryZones: parseDeliveryZones(record.deliveryZones ?? record.deliveryZonesJson),
  };
}

/** What the restaurant calls itself; empty when the brand doesn't say. */
export function brandNameFrom(brand: RestaurantBrand | undefined): string {
  const name: unknown = brand?.name ?? brand?.brandName ?? brand?.displayName;
  return typeof name === "string" ? name.trim() : "";
}

const textOf = (value: unknown) => (value == null ? undefined : String(value));
