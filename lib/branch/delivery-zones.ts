import { asJsonObject, parseJson } from "@tamzo/api-client";
import { readNumber } from "@/lib/json";

const ZONE_KEYS = ["core", "standard", "extended"] as const;
export type DeliveryZoneKey = (typeof ZONE_KEYS)[number];

/** A ring around the branch, with a fee and a time of its own. */
export type DeliveryZone = {
  key: DeliveryZoneKey;
  enabled: boolean;
  innerKm: number;
  outerKm: number;
  /** Minor units. */
  feePence: number;
  /** How long a delivery takes, in minutes. */
  timeMin: number;
  timeMax: number;
};

/** From what the rings of a branch follow. */
export type RingSource = {
  deliveryRadiusKm: number;
  /** Minor units of the currency, as is the next. */
  deliveryFeeBasePence: number;
  /** For each kilometre, or for each mile where the branch counts in "mi". */
  deliveryFeePerKmPence: number;
  avgPrepMinutes: number;
  /** "km" or "mi". */
  distanceUnit?: string;
  /** The rings that the platform keeps; without them they follow from the radius. */
  deliveryZones?: DeliveryZone[];
};

export const CORE_OUTER_KM = 3;
const STANDARD_OUTER_KM = 5;
export const DEFAULT_DELIVERY_RADIUS_KM = 8;
export const MAX_DELIVERY_RADIUS_KM = 50;
export const KM_TO_MILES = 0.621371192;

const countsInMiles = (unit: string | undefined) => unit?.toLowerCase() === "mi";

/** The rings that the platform keeps, from a list or the text of one; absent when there are none. */
export function parseDeliveryZones(value: unknown): DeliveryZone[] | undefined {
  const list = typeof value === "string" ? parseJson(value) : value;
  if (!Array.isArray(list)) return undefined;
  const zones = list.flatMap((item): DeliveryZone[] => {
    const zone = asJsonObject(item);
    const key = ZONE_KEYS.find((one) => one === zone?.key);
    if (!zone || !key) return [];
    return [
      {
        key,
        enabled: zone.enabled !== false,
        innerKm: readNumber(zone.innerKm) ?? 0,
        outerKm: readNumber(zone.outerKm) ?? 0,
        feePence: readNumber(zone.feePence) ?? 0,
        timeMin: readNumber(zone.etaMin ?? zone.timeMin) ?? 15,
        timeMax: readNumber(zone.etaMax ?? zone.timeMax) ?? 30,
      },
    ];
  });
  return zones.length > 0 ? zones : undefined;
}

export const zonesFromBranch = (branch: RingSource): DeliveryZone[] =>
  branch.deliveryZones?.length ? branch.deliveryZones : derivedZones(branch);

/** The rings that follow from a branch's radius, fees and preparation time. */
export function derivedZones(branch: RingSource): DeliveryZone[] {
  const { deliveryRadiusKm: radius, avgPrepMinutes: minutes } = branch;
  /** The fee in the middle of a ring. */
  const feeAt = (km: number) => {
    const distance = countsInMiles(branch.distanceUnit) ? km * KM_TO_MILES : km;
    const fee = branch.deliveryFeeBasePence + branch.deliveryFeePerKmPence * distance;
    return Math.max(0, Math.round(fee));
  };
  return [
    {
      key: "core",
      enabled: radius > 0,
      innerKm: 0,
      outerKm: Math.min(CORE_OUTER_KM, radius),
      feePence: feeAt(CORE_OUTER_KM / 2),
      timeMin: minutes,
      timeMax: minutes + 5,
    },
    {
      key: "standard",
      enabled: radius > CORE_OUTER_KM,
      innerKm: CORE_OUTER_KM,
      outerKm: Math.min(STANDARD_OUTER_KM, Math.max(CORE_OUTER_KM, radius)),
      feePence: feeAt((CORE_OUTER_KM + STANDARD_OUTER_KM) / 2),
      timeMin: minutes + 5,
      timeMax: minutes + 15,
    },
    {
      key: "extended",
      enabled: radius > STANDARD_OUTER_KM,
      innerKm: STANDARD_OUTER_KM,
      outerKm: radius > STANDARD_OUTER_KM ? radius : DEFAULT_DELIVERY_RADIUS_KM,
      feePence: feeAt((STANDARD_OUTER_KM + Math.max(DEFAULT_DELIVERY_RADIUS_KM, radius)) / 2),
      timeMin: minutes + 15,
      timeMax: minutes + 30,
    },
  ];
}

/** Kilometres as people read them, in their unit and with at most one decimal. */
export function displayDistance(km: number, unit?: string): number {
  const distance = Math.max(0, km) * (countsInMiles(unit) ? KM_TO_MILES : 1);
  return Math.round(distance * 10) / 10;
}

/** How far a branch delivers once a ring is switched: the rings further out go with it. */
export function radiusAfterToggle(radiusKm: number, key: DeliveryZoneKey, isOn: boolean): number {
  if (key === "core") return isOn ? Math.max(radiusKm, CORE_OUTER_KM) : CORE_OUTER_KM;
  if (key === "standard") return isOn ? Math.max(radiusKm, STANDARD_OUTER_KM) : CORE_OUTER_KM;
  return isOn ? Math.max(radiusKm, DEFAULT_DELIVERY_RADIUS_KM) : STANDARD_OUTER_KM;
}

export function applyCustomOuter(radiusKm: number): number {
  if (!Number.isFinite(radiusKm) || radiusKm <= 0) return DEFAULT_DELIVERY_RADIUS_KM;
  return Math.min(MAX_DELIVERY_RADIUS_KM, Math.max(CORE_OUTER_KM, radiusKm));
}

/** The rings as the platform keeps them. */
export const zonesPayload = (zones: readonly DeliveryZone[]) =>
  zones.map(({ key, enabled, innerKm, outerKm, feePence, timeMin, timeMax }) => ({
    key,
    enabled,
    innerKm,
    outerKm,
    feePence,
    etaMin: timeMin,
    etaMax: timeMax,
  }));
