import type { RestaurantBranch } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { branchAddress } from "@/lib/branch/branch-record";
import { parseBranch } from "@/lib/branch/delivery-branch";
import { derivedZones, zonesPayload } from "@/lib/branch/delivery-zones";
import type { Translate } from "@/lib/i18n";
import {
  minorFromMajorInput,
  patchBranch,
  patchBrand,
  type SettingsHub,
  saveContact,
} from "../model";
import type { DeliveryDraft, HubDraft, TextDraft, TextTarget } from "./hub-draft";

/** Saves what staff entered and gives the hub with it; fails with a text for staff. */
export function saveDraft(hub: SettingsHub, draft: HubDraft, t: Translate): Promise<SettingsHub> {
  return draft.target === "delivery"
    ? saveDelivery(hub, draft, t)
    : SAVERS[draft.target](hub, { ...draft, text: draft.text.trim() }, t);
}

type Saver = (hub: SettingsHub, draft: TextDraft, t: Translate) => Promise<SettingsHub>;

const SAVERS: Record<TextTarget, Saver> = {
  name: async (hub, { text: name }, t) => {
    if (!name) throw new Error(t("suite.restaurant.settings.needName"));
    await patchBrand(hub, { name });
    return { ...hub, name };
  },

  bio: async (hub, { text: description }) => {
    await patchBrand(hub, { description });
    return { ...hub, description };
  },

  phone: async (hub, { text: hotline }) => {
    await saveContact(hub, { phone: hotline });
    const phone = hotline || useSessionStore.getState().session?.phone;
    return { ...hub, profile: { ...hub.profile, hotline }, phone };
  },

  address: async (hub, { text: addressLine1 }, t) => {
    // Without a branch there is no place for an address.
    if (addressLine1 && !hub.branch && !hub.branchesError) {
      throw new Error(t("portal.saveError"));
    }
    await saveContact(hub, { address: addressLine1 });
    if (!addressLine1 || !hub.branch) return hub;
    const branch = { ...hub.branch, addressLine1 };
    return { ...hub, branch, address: branchAddress(branch) };
  },

  cuisine: async (hub, { text, halal }) => {
    const cuisineTags = text
      .split(",")
      .map((tag) => tag.trim())
      .filter(Boolean);
    await patchBrand(hub, { cuisineTags, halal });
    return { ...hub, cuisineTags, halal };
  },
};

async function saveDelivery(hub: SettingsHub, draft: DeliveryDraft, t: Translate) {
  // Some phones' number pads have a comma in place of the point.
  const radiusKm = Number(draft.radius.trim().replace(",", "."));
  const minOrderPence = minorFromMajorInput(draft.minOrder, hub.currency);
  const avgPrepMinutes = Number(draft.prep.trim());
  const isValid =
    Number.isFinite(radiusKm) &&
    radiusKm > 0 &&
    minOrderPence !== undefined &&
    Number.isInteger(avgPrepMinutes) &&
    avgPrepMinutes > 0;
  if (!isValid) throw new Error(t("suite.restaurant.settings.deliveryInvalid"));
  const change = { deliveryRadiusKm: radiusKm, minOrderPence, avgPrepMinutes };
  const written = await patchBranch(hub, change);
  const isOther = radiusKm !== hub.radiusKm || avgPrepMinutes !== hub.avgPrepMinutes;
  if (written && isOther) await renewZones(written);
  return {
    ...hub,
    radiusKm,
    minOrderPence,
    avgPrepMinutes,
    branch: hub.branch && { ...hub.branch, ...change },
  };
}

/** Zones that the platform keeps would go on with the former radius and preparation time. */
async function renewZones(record: RestaurantBranch) {
  const branch = parseBranch(record);
  if (!branch?.deliveryZones) return;
  const deliveryZones = zonesPayload(derivedZones(branch));
  await api.patchRestaurantBranchOps(branch.id, { deliveryZones });
}
