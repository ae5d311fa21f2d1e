/*
 * Loads dashboard, brand, opening hours and profile side by side for the signed-in tenant, and
 * writes to the kitchen's store what differs from it. Without a tenant, or when the run is no
 * longer current, nothing is requested. Each read deals with its own failure, so the others still
 * deliver; an answer is checked for validity before it reaches the store.
 */
import { mapHourRows } from "@/lib/branch/opening-hours";
import { isSameValue } from "@/lib/same-value";
import { clearSourceError, type KitchenCore, setSourceError } from "./kitchen-core";
import {
  loadKitchenBrand,
  loadKitchenDashboard,
  loadKitchenHours,
  loadKitchenProfile,
} from "./kitchen-widget-reads";
import type { KitchenData, KitchenSource } from "./state";

const text = (value: unknown) => String(value ?? "").trim();

/** Reads what stands around the queue: sales, brand, opening hours and the open state. */
export async function readWidgets(core: KitchenCore, isCurrent: () => boolean, fresh: boolean) {
  const tenantId = core.inputs.session?.tenantId;
  if (tenantId === undefined || !isCurrent()) return;
  // Taken before the requests start: a profile answer counts only if this number is still the same
  // when it arrives. The other reads do not depend on it.
  const { openChanges } = core;

  async function read<Answer>(
    source: KitchenSource,
    load: (tenantId: string, force: boolean) => Promise<Answer>,
    take: (answer: Answer) => Partial<KitchenData>,
    isValid = isCurrent,
  ) {
    try {
      const answer = await load(tenantId as string, fresh);
      if (!isValid()) return;
      showNews(core, take(answer));
      clearSourceError(core, source);
    } catch (error) {
      if (isCurrent()) setSourceError(core, source, error);
    }
  }

  async function readBrand() {
    try {
      const brand = await loadKitchenBrand(tenantId as string, fresh);
      if (!isCurrent()) return;
      const brandName = text(brand?.name ?? brand?.brandName ?? brand?.displayName);
      const brandLogoUrl = text(brand?.logoUrl ?? brand?.logo);
      showNews(core, { ...(brandName && { brandName }), ...(brandLogoUrl && { brandLogoUrl }) });
    } catch {
      // The kitchen works without its own name and logo.
    }
  }

  await Promise.all([
    read("dashboard", loadKitchenDashboard, (dashboard) => ({ dashboard })),
    readBrand(),
    read("hours", loadKitchenHours, (rows) => {
      const hours = mapHourRows(rows);
      return { hours, hoursKnown: hours.length > 0 };
    }),
    read(
      "profile",
      loadKitchenProfile,
      (profile) => ({ profile }),
      () => isCurrent() && core.openChanges === openChanges,
    ),
  ]);
}

/** Screens are drawn again for what differs from the last answer, and for nothing else. */
function showNews({ store }: KitchenCore, answered: Partial<KitchenData>) {
  // Only the answered fields are compared. If hours and hoursKnown both match, the store is left
  // untouched and its subscribers are not called; if one differs, both are written.
  const shown = store.getState();
  const isKnown = Object.entries(answered).every(([field, value]) =>
    isSameValue(shown[field as keyof KitchenData], value),
  );
  if (!isKnown) store.setState(answered);
}
