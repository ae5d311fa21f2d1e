import type { MerchantProfile, RestaurantBranch } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { readFlag, readJsonObject, readText } from "@/lib/json";
import { branchRecord } from "./branch-record";
import { readRestaurantBranches } from "./restaurant-branches";
import { pickSelectedBranch } from "./selected-branch";

export { BranchAddressIncompleteError } from "./branch-record";

/** "capacity" when the kitchen has more orders than it can cook. */
export type PauseKind = "manual" | "capacity";

/**
 * Opens or closes a branch; without an id, the one that staff selected. Fails where neither branch
 * nor profile can say so.
 */
export async function setRestaurantOpen(
  storeOpen: boolean,
  profile: MerchantProfile,
  branchId?: number | null,
): Promise<void> {
  const chosenId = branchId ?? selectedBranchId();
  const isTold = await tellProfile(await newestProfile(profile), storeOpen);
  const branch = await findBranch(chosenId);
  if (!branch && !isTold) throw new Error(i18n.t("suite.restaurant.settings.noBranch"));
  if (!branch) return;
  try {
    await api.patchRestaurantBranchServiceState(branch.id, { storeOpen, resume: storeOpen });
  } catch {
    const record = branchRecord({ ...branch, storeOpen }, profile.businessName);
    await api.updateRestaurantBranch(branch.id, record);
  }
}

/** Takes no new orders for some minutes. A restaurant without a branch is closed instead. */
export async function pauseRestaurant(
  profile: MerchantProfile,
  minutes: number,
  pauseKind: PauseKind = "manual",
  branchId?: number | null,
): Promise<void> {
  const [branch, newest] = await findBranchAndProfile(branchId, profile);
  if (!branch) return setRestaurantOpen(false, profile, branchId);
  await tellProfile(newest, false);
  await api.patchRestaurantBranchServiceState(branch.id, {
    storeOpen: false,
    pauseMinutes: Math.max(1, minutes),
    pauseKind,
  });
}

export async function resumeRestaurant(
  profile: MerchantProfile,
  branchId?: number | null,
): Promise<void> {
  const [branch, newest] = await findBranchAndProfile(branchId, profile);
  if (!branch) return setRestaurantOpen(true, profile, branchId);
  await tellProfile(newest, true);
  await api.patchRestaurantBranchServiceState(branch.id, { storeOpen: true, resume: true });
}

const selectedBranchId = () => usePrefsStore.getState().selectedBranchId;

/** Side by side: the kitchen waits for a pause. */
const findBranchAndProfile = (branchId: number | null | undefined, held: MerchantProfile) =>
  Promise.all([findBranch(branchId ?? selectedBranchId()), newestProfile(held)]);

/**
 * The profile is written whole, so what colleagues changed since the caller read it must go along.
 * Without an answer the held copy serves: opening and closing matter more.
 */
async function newestProfile(held: MerchantProfile): Promise<MerchantProfile> {
  const newest = await api.getMerchantProfile(held.tenantId).catch(() => held);
  const autoAcceptOrders =
    readFlag(newest.autoAcceptOrders) ?? readFlag(held.autoAcceptOrders) ?? false;
  return { ...newest, autoAcceptOrders };
}

async function findBranch(branchId: number | null) {
  const branch: RestaurantBranch | undefined = pickSelectedBranch(
    await readRestaurantBranches(),
    branchId,
  );
  return branch?.id == null ? undefined : { ...branch, id: Number(branch.id) };
}

/** The merchant profile follows the branch, unless it is too bare to be written whole: then false. */
async function tellProfile(profile: MerchantProfile, storeOpen: boolean): Promise<boolean> {
  const businessName = readText(profile.businessName);
  const hoursJson = readJsonObject(profile.hoursJson);
  if (!businessName || !hoursJson || Object.keys(hoursJson).length === 0) return false;
  await api.updateMerchantProfile({
    businessName,
    storeOpen,
    autoAcceptOrders: profile.autoAcceptOrders,
    tenantId: profile.tenantId,
    hoursJson,
  });
  return true;
}
