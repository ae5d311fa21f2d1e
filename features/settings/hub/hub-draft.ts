import { readText } from "@/lib/json";
import { majorFromMinor, type SettingsHub } from "../model";

/** What one sheet edits. */
export type EditTarget = TextTarget | "delivery";
export type TextTarget = "name" | "bio" | "phone" | "address" | "cuisine";

export type TextDraft = { target: TextTarget; text: string; halal: boolean };
export type DeliveryDraft = { target: "delivery"; radius: string; minOrder: string; prep: string };
export type HubDraft = TextDraft | DeliveryDraft;

const TEXTS: Record<TextTarget, (hub: SettingsHub) => string> = {
  name: ({ name }) => name,
  bio: ({ description }) => description,
  // Without a hotline the hub shows the signed-in person's own number: saving must not publish it.
  phone: ({ profile }) => readText(profile.hotline),
  address: ({ branch }) => String(branch?.addressLine1 ?? "").trim(),
  cuisine: ({ cuisineTags }) => cuisineTags.join(", "),
};

/** What a sheet shows when it opens. */
export function draftOf(hub: SettingsHub, target: EditTarget): HubDraft {
  if (target !== "delivery") return { target, text: TEXTS[target](hub), halal: hub.halal };
  return {
    target,
    // Six miles are 9.656064 km.
    radius: hub.radiusKm === undefined ? "" : String(Math.round(hub.radiusKm * 100) / 100),
    minOrder: majorFromMinor(hub.minOrderPence, hub.currency),
    prep: String(hub.avgPrepMinutes ?? ""),
  };
}
