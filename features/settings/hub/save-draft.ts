import type { RestaurantBranch } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { parseBranch } from "@/lib/branch/delivery-branch";
import { derivedZones, zonesPayload } from "@/lib/branch/delivery-zones";
import type { Translate } from "@/lib/i18n";
import { branchDetails, patchBranch, patchBrand, type SettingsHub, saveContact } from "../model";
import { changedValues, type DraftValues, valuesOf } from "./draft-values";
import type { HubDraft } from "./hub-draft";

/** Fails, with a text for staff, where a draft can't be saved as it is. */
export function checkDraft(hub: SettingsHub, draft: HubDraft, t: Translate): void {
  const { name, address, ...figures } = valuesOf(draft, hub.currency);
  if (name === "") throw new Error(t("suite.restaurant.settings.needName"));
  // Without a branch there is no place for an address.
  if (address && !hub.branch && !hub.branchesError) throw new Error(t("portal.saveError"));
  if (draft.target !== "delivery") return;
  // The currency, too, is the branch's.
  if (hub.branchesError) throw hub.branchesError;
  if (!isValid(figures)) throw new Error(t("suite.restaurant.settings.deliveryInvalid"));
}

const isValid = ({ deliveryRadiusKm = 0, minOrderPence, avgPrepMinutes = 0 }: DraftValues) =>
  Number.isFinite(deliveryRadiusKm) &&
  deliveryRadiusKm > 0 &&
  minOrderPence !== undefined &&
  Number.isInteger(avgPrepMinutes) &&
  avgPrepMinutes > 0;

/** Saves what staff changed since the earlier drafts, and gives what the hub shows from then on. */
export async function saveDraft(
  hub: SettingsHub,
  draft: HubDraft,
  earlier: HubDraft[],
): Promise<Partial<SettingsHub>> {
  const read = (one: HubDraft) => valuesOf(one, hub.currency);
  const change = changedValues(read(draft), earlier.map(read));
  switch (draft.target) {
    case "delivery":
      return saveDelivery(hub, change);
    case "phone":
    case "address":
      return saveContact(hub, change);
    default:
      return patchBrand(hub, change);
  }
}

async function saveDelivery(hub: SettingsHub, change: DraftValues) {
  const written = await patchBranch(hub, change);
  if (!written) return {};
  const { deliveryRadiusKm, avgPrepMinutes } = change;
  if (deliveryRadiusKm !== undefined || avgPrepMinutes !== undefined) await renewZones(written);
  return branchDetails(written);
}

/** Zones that the platform keeps would go on with the former radius and preparation time. */
async function renewZones(record: RestaurantBranch) {
  const branch = parseBranch(record);
  if (!branch?.deliveryZones) return;
  const deliveryZones = zonesPayload(derivedZones(branch));
  await api.patchRestaurantBranchOps(branch.id, { deliveryZones });
}
