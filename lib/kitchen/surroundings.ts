/*
 * Loads the restaurant's profile, opening hours, dashboard and brand, and hands each answer to
 * showNews for the kitchen's store. The callers share one table of reads, which do nothing until
 * called: all of them run at once, or those for the current path in turn, or the profile alone. An
 * answer that arrives after isCurrent has turned false is dropped. Failures are noted per source,
 * except for the brand, whose failure is ignored.
 */
import { brandNameFrom } from "@/lib/branch/delivery-branch";
import { mapHourRows } from "@/lib/branch/opening-hours";
import { readText } from "@/lib/json";
import { clearSourceError, type KitchenCore, setSourceError, showNews } from "./kitchen-core";
import {
  loadKitchenBrand,
  loadKitchenDashboard,
  loadKitchenHours,
  loadKitchenProfile,
} from "./restaurant-reads";
import type { KitchenData, KitchenSource } from "./state";

type Surrounding = "profile" | "hours" | "dashboard" | "brand";

/** What the screens that stay open all day show of the restaurant. */
const SHOWN: Record<string, Surrounding[]> = {
  "/orders": ["profile", "hours"],
  "/": ["profile", "hours", "dashboard", "brand"],
};

/** Reads what stands around the queue: sales, brand, opening hours and the open state. */
export async function readSurroundings(
  core: KitchenCore,
  isCurrent: () => boolean,
  fresh: boolean,
) {
  const reads = surroundingReads(core, isCurrent, fresh);
  await Promise.all(Object.values(reads).map((read) => read()));
}

/** Reads what the screen in front shows, one after the other. */
export async function readDueSurroundings(
  core: KitchenCore,
  isCurrent: () => boolean,
  fresh: boolean,
) {
  const reads = surroundingReads(core, isCurrent, fresh);
  // The path is looked up once, so a change of screen during the loop does not alter the list; a
  // path without an entry reads nothing.
  for (const part of SHOWN[core.inputs.path] ?? []) await reads[part]();
}

export const readProfile = (core: KitchenCore, isCurrent: () => boolean) =>
  surroundingReads(core, isCurrent, true).profile();

function surroundingReads(
  core: KitchenCore,
  isCurrent: () => boolean,
  fresh: boolean,
): Record<Surrounding, () => Promise<void>> {
  // A failed load is noted here and not thrown, so one source cannot make the joint read reject
  // while others are still under way.
  async function read<Answer>(
    source: KitchenSource,
    load: (tenantId: string, force: boolean) => Promise<Answer>,
    take: (answer: Answer) => Partial<KitchenData>,
    isValid = isCurrent,
  ) {
    const tenantId = core.inputs.session?.tenantId;
    if (tenantId === undefined || !isCurrent()) return;
    try {
      const answer = await load(tenantId, fresh);
      if (!isValid()) return;
      showNews(core, take(answer));
      clearSourceError(core, source);
    } catch (error) {
      if (isCurrent()) setSourceError(core, source, error);
    }
  }

  return {
    dashboard: () => read("dashboard", loadKitchenDashboard, (dashboard) => ({ dashboard })),

    hours: () =>
      read("hours", loadKitchenHours, (rows) => {
        const hours = mapHourRows(rows);
        return { hours, hoursKnown: hours.length > 0 };
      }),

    profile: () => {
      // The count is taken before the request leaves. If it goes from 3 to 4 meanwhile, the answer
      // may describe the state before that change and is dropped.
      const { pauseChangeCount } = core;
      const isValid = () => isCurrent() && core.pauseChangeCount === pauseChangeCount;
      return read("profile", loadKitchenProfile, (profile) => ({ profile }), isValid);
    },

    async brand() {
      const tenantId = core.inputs.session?.tenantId;
      if (tenantId === undefined || !isCurrent()) return;
      try {
        const brand = await loadKitchenBrand(tenantId, fresh);
        if (!isCurrent()) return;
        const brandName = brandNameFrom(brand);
        const brandLogoUrl = readText(brand?.logoUrl ?? brand?.logo);
        // An empty name or logo adds no field, so the value shown before stays.
        showNews(core, { ...(brandName && { brandName }), ...(brandLogoUrl && { brandLogoUrl }) });
      } catch {
        // The kitchen works without its own name and logo.
      }
    },
  };
}
