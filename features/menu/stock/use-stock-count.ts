import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { isLiveStaffSession } from "@/lib/live";
import type { MenuItem } from "../model";
import type { MenuCatalog } from "../use-menu-catalog";
import { changedItems, countOf, type StockDrafts, stillChanged, withCount } from "./stock-drafts";

/** Counts of many dishes, set at leisure and saved together. */
export function useStockCount({ items, isBeingRead, patchItems, load }: MenuCatalog) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [held, setDrafts] = useState<StockDrafts>(new Map());
  const drafts = stillChanged(items, held);
  if (drafts !== held) setDrafts(drafts);
  const changed = changedItems(items, drafts);

  async function saveAll() {
    const branchId = usePrefsStore.getState().selectedBranchId;
    const counts = changed.map((item) => ({ id: item.id, stockCount: countOf(item, drafts) }));
    // What is written is what staff see now, whatever is sold meanwhile.
    setDrafts(new Map(counts.map(({ id, stockCount }) => [id, stockCount])));
    const writes = await Promise.allSettled(
      counts.map(({ id, stockCount }) => writeCount(id, stockCount, branchId)),
    );
    const saved = counts.filter((_, at) => writes[at]?.status === "fulfilled");
    // What is saved no longer differs, and so leaves the drafts.
    patchItems(saved.map(({ id, stockCount }) => ({ id, patch: { stockCount } })));
    const failed = counts.length - saved.length;
    toast.show(
      failed > 0
        ? { tone: "warning", title: t("suite.restaurant.menu.stockPartial", { count: failed }) }
        : { tone: "success", title: t("suite.restaurant.menu.stockUpdated") },
    );
    await load("refresh");
  }

  return {
    drafts,
    hasChanges: changed.length > 0,
    isSaving: isBusy,
    setCount: (item: MenuItem, count: number) =>
      setDrafts((before) => withCount(before, item, count, isBeingRead)),
    discard: () => setDrafts(new Map()),
    saveAll: () => {
      if (changed.length > 0) run(saveAll);
      else toast.show({ title: t("suite.restaurant.menu.stockUnchanged") });
    },
  };
}

/** The dish itself is written too, so that a branch without a count of its own follows. */
async function writeCount(itemId: number, stockCount: number | null, branchId: number | null) {
  await api.setMenuItemStock({ itemId, stockCount });
  if (!isLiveStaffSession() || branchId === null) return;
  await api.upsertMenuBranchOverride({ branchId, itemId, stockCountOverride: stockCount });
}
