import type { MerchantProfile, RestaurantBranch } from "@tamzo/api-client";
import { goOnWith } from "@/lib/account/session-end";
import { api } from "@/lib/api";
import { branchRecord } from "@/lib/branch/branch-record";
import { type HourRow, hoursRowsToHoursJson } from "@/lib/branch/opening-hours";
import { readBranchAnew, readBranchRecord } from "@/lib/branch/read-branch-anew";
import { setRestaurantOpen } from "@/lib/branch/store-open";
import { readFlag, readJsonObject, readText } from "@/lib/json";
import { type HolidayRecord, readHolidayRecord } from "./holidays";
import {
  type BrandDetails,
  branchDetails,
  brandDetails,
  profileDetails,
  type SettingsHub,
} from "./hub";
import { mergeLists } from "./merge-lists";
import { readBrand } from "./read-brand";
import { mergeWeeks } from "./week";

type BranchChange = { hours?: HourRow[] } & Partial<
  Pick<
    RestaurantBranch,
    | "deliveryRadiusKm"
    | "minOrderPence"
    | "avgPrepMinutes"
    | "storeOpen"
    | "addressLine1"
    | "postcode"
  >
>;

// The platform takes its records and lists only whole. So each is read again just before, and only
// the change is laid over it: a colleague may have paused or edited meanwhile. A switch that this
// answer leaves out stands as the screen read it.

/** Gives the brand as it was written. */
export async function patchBrand(
  hub: SettingsHub,
  change: Partial<BrandDetails>,
): Promise<BrandDetails> {
  if (hub.brandError) throw hub.brandError;
  const brand = { ...brandDetails(await readBrand(), hub.profile), ...change };
  const name = brand.name.trim();
  if (!name) throw new Error("MISSING_RESTAURANT_NAME");
  const written = { ...brand, name };
  await api.updateRestaurantBrand(written);
  // Home and the account show the name that the profile has.
  if (change.name !== undefined) await saveProfile(hub, { businessName: name });
  return written;
}

/** Gives the branch as it was written, if there is one. */
export async function patchBranch(
  hub: SettingsHub,
  { hours, ...change }: BranchChange,
): Promise<RestaurantBranch | undefined> {
  if (hub.branchesError) throw hub.branchesError;
  if (hub.branch?.id == null || (hours && !hub.hoursReady)) return undefined;
  const branchId = Number(hub.branch.id);
  const branch = await readBranchAnew(branchId, hub.profile.tenantId);
  const changed = {
    ...branch,
    storeOpen: readFlag(branch.storeOpen) ?? readFlag(hub.branch.storeOpen) ?? true,
    ...(hours && {
      hoursJson: { ...readJsonObject(branch.hoursJson), ...hoursRowsToHoursJson(hours) },
    }),
    ...change,
  };
  await api.updateRestaurantBranch(branchId, branchRecord(changed, hub.name));
  return changed;
}

/** Gives what the hub shows of the profile, and of the branch where its address has changed. */
export async function saveContact(
  hub: SettingsHub,
  { phone, address }: { phone?: string; address?: string },
): Promise<Partial<SettingsHub>> {
  if (address && hub.branchesError) throw hub.branchesError;
  const profile = await saveProfile(hub, phone === undefined ? {} : { hotline: phone });
  const branch = address ? await patchBranch(hub, { addressLine1: address }) : undefined;
  return { ...profileDetails(profile), ...(branch && branchDetails(branch)) };
}

export async function saveAutoAccept(hub: SettingsHub, autoAcceptOrders: boolean): Promise<void> {
  await saveProfile(hub, { autoAcceptOrders });
}

/** Saves the week, and its copy on the branch. Gives the week as it now stands. */
export async function saveHours(hub: SettingsHub, rows: HourRow[]): Promise<HourRow[]> {
  if (!hub.hoursReady) return hub.hours;
  if (hub.branchesError) throw hub.branchesError;
  const { tenantId } = hub.profile;
  const [answer, branch] = await Promise.all([
    api.listStoreHours(tenantId),
    hub.branch?.id == null ? undefined : readBranchRecord(Number(hub.branch.id)),
  ]);
  // Fails for want of an address, while nothing has been written yet.
  if (branch) branchRecord(branch, hub.name);

  const days = mergeWeeks({ before: hub.hours, after: rows }, answer, branch);
  await api.replaceStoreHours(
    days.map(({ row, asSent }) => asSent ?? dayRecord(row)),
    tenantId,
  );
  await patchBranch(hub, { hours: days.flatMap(({ row, asSent }) => (asSent ? [] : row)) });
  return days.map(({ row }) => row);
}

const dayRecord = ({ dayOfWeek, openTime, closeTime, closed, extraRanges = [] }: HourRow) => ({
  dayOfWeek,
  openTime,
  closeTime,
  closed: closed || openTime.trim().length < 5 || closeTime.trim().length < 5,
  extraRanges,
});

export async function saveHolidays(hub: SettingsHub, holidays: HolidayRecord[]): Promise<void> {
  if (!hub.holidaysReady) return;
  const { tenantId } = hub.profile;
  const stored = (await api.listStoreHourHolidays(tenantId)).filter(Boolean);
  const change = { before: hub.holidayRecords, after: holidays };
  await api.replaceStoreHourHolidays(mergeLists(stored, change, readHolidayRecord), tenantId);
}

export function toggleStoreOpen(hub: SettingsHub, storeOpen: boolean): Promise<void> {
  return setRestaurantOpen(storeOpen, hub.profile);
}

/**
 * The profile takes over the brand's name, as staff know it. Its own hotline goes along, never the
 * phone that the hub shows in its place.
 */
async function saveProfile(
  hub: SettingsHub,
  change: Partial<MerchantProfile>,
): Promise<MerchantProfile> {
  const [profile, brand] = await Promise.all([
    api.getMerchantProfile(hub.profile.tenantId),
    readBrand().catch(goOnWith(hub.brand)),
  ]);
  const businessName = brandDetails(brand, profile).name || readText(profile.businessName);
  if (!businessName) throw new Error("MISSING_RESTAURANT_NAME");
  const written = {
    businessName,
    hotline: profile.hotline || undefined,
    storeOpen: readFlag(profile.storeOpen) ?? readFlag(hub.profile.storeOpen) ?? true,
    autoAcceptOrders:
      readFlag(profile.autoAcceptOrders) ?? readFlag(hub.profile.autoAcceptOrders) ?? false,
    tenantId: profile.tenantId,
    ...change,
  };
  await api.updateMerchantProfile(written);
  return { ...profile, ...written };
}
