import { mapHourRows } from "@/features/settings/opening-hours";
import {
  loadKitchenBrand,
  loadKitchenDashboard,
  loadKitchenHours,
  loadKitchenProfile,
} from "@/lib/kitchen-widget-reads";
import { clearSourceError, type KitchenCore, setSourceError } from "./kitchen-core";
import type { KitchenData, KitchenSource } from "./state";

const text = (value: unknown) => String(value ?? "").trim();

/** Reads what stands around the queue: sales, brand, opening hours and the open state. */
export async function readWidgets(core: KitchenCore, isCurrent: () => boolean, fresh: boolean) {
  const tenantId = core.inputs.session?.tenantId;
  if (tenantId === undefined || !isCurrent()) return;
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
      core.store.setState(take(answer));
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
      if (brandName) core.store.setState({ brandName });
      if (brandLogoUrl) core.store.setState({ brandLogoUrl });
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
