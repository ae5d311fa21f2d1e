import type { JsonObject } from "../json";

// These records go back to the server as they came, so they keep whatever else it sends.

/** How a restaurant takes orders. */
export type MerchantProfile = JsonObject & {
  tenantId?: string;
  businessName?: string;
  hotline?: string;
  storeOpen?: boolean;
  autoAcceptOrders?: boolean;
  hoursJson?: JsonObject | string;
  coverUrl?: string;
  logoUrl?: string;
};

export type RestaurantBrand = JsonObject & {
  name?: string;
  brandName?: string;
  displayName?: string;
  description?: string;
  coverUrl?: string;
  logoUrl?: string;
  logo?: string;
  cuisineTags?: string[] | string;
  halal?: boolean;
  reviewCount?: number | string;
  contractAcceptedAt?: string;
  onboardingCompletedAt?: string;
};

/** Why a branch is paused: "capacity" when its kitchen has more orders than it can cook. */
export const PAUSE_KINDS = ["manual", "capacity"] as const;
export type PauseKind = (typeof PAUSE_KINDS)[number];

export type RestaurantBranch = JsonObject & {
  id?: number | string;
  name?: string;
  cityCode?: string;
  addressLine1?: string;
  addressLine2?: string;
  postcode?: string;
  lat?: number;
  lng?: number;
  hoursJson?: JsonObject | string;
  holidayOverridesJson?: JsonObject | string;
  deliveryRadiusKm?: number;
  minOrderPence?: number;
  deliveryFeeBasePence?: number;
  deliveryFeePerKmPence?: number;
  avgPrepMinutes?: number;
  storeOpen?: boolean;
  pausedUntil?: string;
  pauseKind?: string;
  currency?: string;
  active?: boolean;
  printerPrefs?: JsonObject;
  printerPrefsJson?: JsonObject | string;
};

/** One weekday's opening hours; a day's further ranges come under one of three names. */
export type StoreHours = JsonObject & {
  /** 0 is Sunday. */
  dayOfWeek?: number | string;
  openTime?: string;
  closeTime?: string;
  closed?: boolean;
  periods?: JsonObject[];
  extraRanges?: JsonObject[];
  extra?: JsonObject[];
};

export type StoreHoliday = JsonObject & {
  /** "YYYY-MM-DD" */
  date?: string;
  label?: string;
  closed?: boolean;
  openTime?: string;
  closeTime?: string;
};
