import type { MerchantProfile, PauseKind } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { goOnWith, SessionEndedError } from "@/lib/account/session-end";
import { api } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { readFlag, readJsonObject, readText } from "@/lib/json";
import { branchRecord } from "./branch-record";
import { readBranchRecord } from "./read-branch-anew";
import { readRestaurantBranches } from "./restaurant-branches";

export { BranchAddressIncompleteError } from "./branch-record";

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
  const id = chosenId ?? (await findFirstBranchId());
  if (id === undefined && !isTold) throw new Error(i18n.t("suite.restaurant.settings.noBranch"));
  if (id === undefined) return;
  try {
    await api.patchRestaurantBranchServiceState(id, { storeOpen, resume: storeOpen });
  } catch (refusal) {
    if (refusal instanceof SessionEndedError) throw refusal;
    const branch = await readBranchRecord(id).catch(() => {
      throw refusal;
    });
    const record = branchRecord({ ...branch, storeOpen }, profile.businessName);
    await api.updateRestaurantBranch(id, record);
  }
}

/** Takes no new orders for some minutes. A restaurant without a branch is closed instead. */
export async function pauseRestaurant(
  profile: MerchantProfile,
  minutes: number,
  pauseKind: PauseKind = "manual",
  branchId?: number | null,
): Promise<void> {
  const [id, newest] = await findIdAndProfile(branchId, profile);
  if (id === undefined) return setRestaurantOpen(false, profile, branchId);
  await tellProfile(newest, false);
  await api.patchRestaurantBranchServiceState(id, {
    storeOpen: false,
    pauseMinutes: Math.max(1, minutes),
    pauseKind,
  });
}

export async function resumeRestaurant(
  profile: MerchantProfile,
  branchId?: number | null,
): Promise<void> {
  const [id, newest] = await findIdAndProfile(branchId, profile);
  if (id === undefined) return setRestaurantOpen(true, profile, branchId);
  await tellProfile(newest, true);
  await api.patchRestaurantBranchServiceState(id, { storeOpen: true, resume: true });
}

const selectedBranchId = () => usePrefsStore.getState().selectedBranchId;

/** Side by side: the kitchen waits for a pause. */
const findIdAndProfile = (branchId: number | null | undefined, held: MerchantProfile) =>
  Promise.all([branchId ?? selectedBranchId() ?? findFirstBranchId(), newestProfile(held)]);

/**
 * The profile is written whole, so what colleagues changed since the caller read it must go along.
 * Without an answer the held copy serves: opening and closing matter more.
 */
async function newestProfile(held: MerchantProfile): Promise<MerchantProfile> {
  const newest = await api.getMerchantProfile(held.tenantId).catch(goOnWith(held));
  const autoAcceptOrders =
    readFlag(newest.autoAcceptOrders) ?? readFlag(held.autoAcceptOrders) ?? false;
  return { ...newest, autoAcceptOrders };
}

/** Counts while staff have selected none. */
async function findFirstBranchId() {
  const [first] = await readRestaurantBranches();
  return first?.id == null ? undefined : Number(first.id);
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
