/*
 * Gathers what the settings screens need from six reads that run side by side, and settles them
 * into one SettingsHub. loadHub shares a load that is under way; loadHubUncached does the work,
 * throws without a session or a profile, and fills other gaps with fallbacks. What failed is kept
 * beside the data, in the ready flags and error fields, so that a save can refuse to write from
 * it. The details functions also serve the save code, which maps written records to the same
 * fields.
 */
import {
  type MerchantProfile,
  type RestaurantBranch,
  type RestaurantBrand,
  StoreApiError,
} from "@tamzo/api-client";
import { currentRestaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { branchAddress, optionalNumber } from "@/lib/branch/branch-record";
import { brandNameFrom } from "@/lib/branch/delivery-branch";
import { getMarketSnapshot } from "@/lib/branch/market";
import { dayOfWeekInTimeZone, type HourRow } from "@/lib/branch/opening-hours";
import { withHolidays } from "@/lib/branch/read-branch-anew";
import { readSelectedBranch } from "@/lib/branch/selected-branch";
import { takesOrders } from "@/lib/branch/takes-orders";
import { asStringArray, filledText, readFlag, readText } from "@/lib/json";
import { createReadCache } from "@/lib/read-cache";
import { mapStaff, type StaffMember } from "../staff-rows";
import { type HolidayRecord, readHolidayRecord } from "./holidays";
import { readBrand } from "./read-brand";
import { weekOf } from "./week";

/** All that the settings screens show. */
export type SettingsHub = BrandDetails & {
  profile: MerchantProfile;
  phone?: string;
  email?: string;
  address?: string;
  storeOpen: boolean;
  /** A full week, Monday first. */
  hours: HourRow[];
  /**
   * False means that `hours` was put together without the platform's list, so saveHours leaves the
   * platform alone.
   */
  hoursReady: boolean;
  holidaysReady: boolean;
  todayRow?: HourRow;
  radiusKm?: number;
  minOrderPence?: number;
  avgPrepMinutes?: number;
  currency?: string;
  staff: StaffMember[];
  /**
   * The total that the page reports, which may exceed the rows in `staff`.
   */
  staffTotal: number;
  branch?: RestaurantBranch;
  /**
   * The answer as read, or {} after a failure. saveProfile falls back on it for the name.
   */
  brand: RestaurantBrand;
  holidayRecords: HolidayRecord[];
  /** Why the brand could not be read: what it says is missing here, but not on the platform. */
  brandError?: unknown;
  /** Why the branches could not be read: there may well be one. */
  branchesError?: unknown;
};

/**
 * patchBrand writes these fields together, so one left empty here by mistake would be emptied on
 * the platform.
 */
export type BrandDetails = {
  name: string;
  description: string;
  coverUrl?: string;
  logoUrl?: string;
  cuisineTags: string[];
  halal: boolean;
};

type BranchDetails = Pick<
  SettingsHub,
  "branch" | "address" | "radiusKm" | "minOrderPence" | "avgPrepMinutes" | "currency"
>;

type HubOptions = { staffSize?: number };

const loads = createReadCache(0);

/** Screens that ask at the same moment share one load. */
export function loadHub({ staffSize = 200 }: HubOptions = {}): Promise<SettingsHub> {
  const { selectedBranchId } = usePrefsStore.getState();
  // The branch is part of the key because a hub decides which branch a save changes. The staff
  // size is, too: a page of 5 can't stand in for one of 200.
  const key = [currentRestaurantAccountOwner(), selectedBranchId, staffSize].join(":");
  return loads.read(key, () => loadHubUncached({ staffSize }));
}

/** Only the profile must be readable; whatever else fails is shown as missing. */
export async function loadHubUncached({ staffSize = 200 }: HubOptions = {}): Promise<SettingsHub> {
  const { session } = useSessionStore.getState();
  if (!session) throw new StoreApiError("Not signed in", 401);
  const { tenantId } = session;
  // Waits for the slowest read, and a failed one doesn't cut the others short.
  const [profileRead, brandRead, hoursRead, branchRead, staffRead, holidaysRead] =
    await Promise.allSettled([
      api.getMerchantProfile(tenantId),
      readBrand(),
      api.listStoreHours(tenantId),
      readSelectedBranch(),
      api.listUsersPage(undefined, tenantId, { page: 0, size: staffSize }),
      api.listStoreHourHolidays(tenantId),
    ]);
  if (profileRead.status === "rejected") throw profileRead.reason;
  const profile = profileRead.value;
  const brand = answerOf(brandRead) ?? {};
  const branch = answerOf(branchRead);
  // A list may have a null in it.
  const holidays = (answerOf(holidaysRead) ?? []).filter(Boolean);
  // Gives seven rows even when the hours could not be read.
  const hours = weekOf(answerOf(hoursRead), branch);
  // Today is the market's day, which may differ from the device's.
  const today = dayOfWeekInTimeZone(getMarketSnapshot().timezone);
  const staffPage = answerOf(staffRead);
  const staff = mapStaff(staffPage?.items ?? [], session.userId, session.phone, session.role);

  // The signed-in person's email comes first, then the first one found among the staff.
  return {
    ...profileDetails(profile),
    ...brandDetails(brand, profile),
    ...branchDetails(branch && withHolidays(branch, holidays)),
    email: staff.find(({ you }) => you)?.email || staff.find(({ email }) => email)?.email,
    storeOpen: takesOrders(profile, branch),
    hours,
    hoursReady: hoursRead.status === "fulfilled",
    holidaysReady: holidaysRead.status === "fulfilled",
    todayRow: hours.find(({ dayOfWeek }) => dayOfWeek === today),
    staff,
    staffTotal: staffPage?.total ?? 0,
    brand,
    holidayRecords: holidays.flatMap((holiday) => readHolidayRecord(holiday) ?? []),
    brandError: errorOf(brandRead),
    branchesError: errorOf(branchRead),
  };
}

/** What a brand lacks, the merchant profile may know. */
export function brandDetails(brand: RestaurantBrand, profile: MerchantProfile): BrandDetails {
  // An empty name falls back to the profile's. The pictures do so only when null or undefined: an
  // empty coverUrl on the brand hides the profile's.
  return {
    name: brandNameFrom(brand) || readText(profile.businessName),
    description: readText(brand.description),
    coverUrl: filledText(brand.coverUrl ?? profile.coverUrl),
    logoUrl: filledText(brand.logoUrl ?? profile.logoUrl),
    cuisineTags: asStringArray(brand.cuisineTags),
    halal: readFlag(brand.halal) ?? false,
  };
}

/** Without a hotline it's the signed-in person's own number that shows. */
export const profileDetails = (profile: MerchantProfile) => ({
  profile,
  phone: filledText(profile.hotline) ?? useSessionStore.getState().session?.phone,
});

/**
 * Without a branch the keys are still there, as undefined, so laying the result over a hub clears
 * the old values.
 */
export const branchDetails = (branch: RestaurantBranch | undefined): BranchDetails => ({
  branch,
  address: branchAddress(branch) || undefined,
  radiusKm: optionalNumber(branch?.deliveryRadiusKm),
  minOrderPence: optionalNumber(branch?.minOrderPence),
  avgPrepMinutes: optionalNumber(branch?.avgPrepMinutes),
  currency: filledText(branch?.currency)?.toUpperCase(),
});

const errorOf = (read: PromiseSettledResult<unknown>): unknown =>
  read.status === "rejected" ? read.reason : undefined;
