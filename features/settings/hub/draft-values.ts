import { isSameValue } from "@/lib/same-value";
import { minorFromMajorInput } from "../model";
import type { HubDraft, TextTarget } from "./hub-draft";

/** What a draft says, as it is saved. */
export type DraftValues = {
  name?: string;
  description?: string;
  cuisineTags?: string[];
  halal?: boolean;
  phone?: string;
  address?: string;
  deliveryRadiusKm?: number;
  minOrderPence?: number;
  avgPrepMinutes?: number;
};

const TEXT_VALUES: Record<TextTarget, (text: string, halal: boolean) => DraftValues> = {
  name: (name) => ({ name }),
  bio: (description) => ({ description }),
  phone: (phone) => ({ phone }),
  address: (address) => ({ address }),
  cuisine: (text, halal) => ({
    cuisineTags: text
      .split(",")
      .map((tag) => tag.trim())
      .filter(Boolean),
    halal,
  }),
};

export function valuesOf(draft: HubDraft, currency: string | undefined): DraftValues {
  if (draft.target !== "delivery") {
    return TEXT_VALUES[draft.target](draft.text.trim(), draft.halal);
  }
  return {
    // Some phones' number pads have a comma in place of the point.
    deliveryRadiusKm: Number(draft.radius.trim().replace(",", ".")),
    minOrderPence: minorFromMajorInput(draft.minOrder, currency),
    avgPrepMinutes: Number(draft.prep.trim()),
  };
}

/** Only these are sent: a colleague may have changed the others since the sheet was opened. */
export function changedValues(values: DraftValues, earlier: DraftValues[]): DraftValues {
  const isChanged = ([name, value]: [string, unknown]) =>
    earlier.some((before) => !isSameValue(value, before[name as keyof DraftValues]));
  return Object.fromEntries(Object.entries(values).filter(isChanged));
}
