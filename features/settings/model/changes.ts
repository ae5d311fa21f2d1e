import type { MerchantProfile, RestaurantBranch } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { branchRecord } from "@/lib/branch/branch-record";
import { type HourRow, hoursRowsToHoursJson } from "@/lib/branch/opening-hours";
import { setRestaurantOpen } from "@/lib/branch/store-open";
import type { HolidayRecord } from "./holidays";
import { isPaused, type SettingsHub } from "./hub";

type BrandChange = Partial<
  Pick<SettingsHub, "name" | "description" | "logoUrl" | "coverUrl" | "cuisineTags" | "halal">
>;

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

export async function patchBrand(hub: SettingsHub, change: BrandChange): Promise<void> {
  if (hub.brandError) throw hub.brandError;
  const name = (change.name ?? hub.name).trim();
  if (!name) throw new Error("MISSING_RESTAURANT_NAME");
  await api.updateRestaurantBrand({
    name,
    description: change.description ?? hub.description,
    logoUrl: change.logoUrl ?? hub.logoUrl,
    coverUrl: change.coverUrl ?? hub.coverUrl,
    cuisineTags: change.cuisineTags ?? hub.cuisineTags,
    halal: change.halal ?? hub.halal,
  });
}

export async function patchBranch(hub: SettingsHub, change: BranchChange): Promise<void> {
  if (hub.branchesError) throw hub.branchesError;
  const { branch } = hub;
  if (branch?.id == null) return;
  const record = branchRecord(
    {
      ...branch,
      addressLine1: change.addressLine1 ?? branch.addressLine1,
      postcode: change.postcode ?? branch.postcode,
      hoursJson: change.hours ? hoursRowsToHoursJson(change.hours) : branch.hoursJson,
      deliveryRadiusKm: change.deliveryRadiusKm ?? branch.deliveryRadiusKm,
      minOrderPence: change.minOrderPence ?? branch.minOrderPence,
      avgPrepMinutes: change.avgPrepMinutes ?? branch.avgPrepMinutes,
      storeOpen: change.storeOpen ?? openState(hub, branch.storeOpen),
    },
    hub.name,
  );
  if (change.hours && !hub.hoursReady) return;
  await api.updateRestaurantBranch(Number(branch.id), record);
}

export async function saveContact(
  hub: SettingsHub,
  { phone, address }: { phone?: string; address?: string },
): Promise<void> {
  if (address && hub.branchesError) throw hub.branchesError;
  await saveProfile(hub, phone === undefined ? {} : { hotline: phone });
  if (address) await patchBranch(hub, { addressLine1: address });
}

export function saveAutoAccept(hub: SettingsHub, autoAcceptOrders: boolean): Promise<void> {
  return saveProfile(hub, { autoAcceptOrders });
}

/** Saves the week, and its copy on the branch. */
export async function saveHours(hub: SettingsHub, rows: HourRow[]): Promise<void> {
  if (!hub.hoursReady) return;
  if (hub.branchesError) throw hub.branchesError;
  const week = rows.map(({ dayOfWeek, openTime, closeTime, closed, extraRanges }) => ({
    dayOfWeek,
    openTime,
    closeTime,
    closed: closed || openTime.trim().length < 5 || closeTime.trim().length < 5,
    extraRanges,
  }));
  await api.replaceStoreHours(week, hub.profile.tenantId);
  await patchBranch(hub, { hours: rows });
}

export async function saveHolidays(hub: SettingsHub, holidays: HolidayRecord[]): Promise<void> {
  if (!hub.holidaysReady) return;
  await api.replaceStoreHourHolidays(holidays, hub.profile.tenantId);
}

export function toggleStoreOpen(hub: SettingsHub, storeOpen: boolean): Promise<void> {
  return setRestaurantOpen(storeOpen, hub.profile);
}

/** The hub to go on with after an emergency close: the next edit would otherwise reopen. */
export function closedHub(hub: SettingsHub): SettingsHub {
  return {
    ...hub,
    storeOpen: false,
    profile: { ...hub.profile, storeOpen: false },
    branch: hub.branch && { ...hub.branch, storeOpen: false, pausedUntil: undefined },
  };
}

/** Sends the profile's own hotline along, never the phone that the hub shows in its place. */
async function saveProfile(hub: SettingsHub, change: Partial<MerchantProfile>): Promise<void> {
  const { profile } = hub;
  const businessName = hub.name.trim() || String(profile.businessName ?? "").trim();
  if (!businessName) throw new Error("MISSING_RESTAURANT_NAME");
  await api.updateMerchantProfile({
    businessName,
    hotline: profile.hotline || undefined,
    storeOpen: openState(hub, profile.storeOpen),
    autoAcceptOrders: Boolean(profile.autoAcceptOrders),
    tenantId: profile.tenantId,
    ...change,
  });
}

/**
 * What an edit of something else sends along: the record's own flag, for the hub's mixes branch,
 * profile and pause. A pause closes both records until it ends, which it may have done by now.
 */
function openState({ branch, storeOpen }: SettingsHub, own: boolean | undefined): boolean {
  const hasReopened = branch?.pausedUntil !== undefined && !isPaused(branch);
  return hasReopened || (own ?? storeOpen);
}
