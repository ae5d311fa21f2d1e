import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { isLiveStaffSession } from "@/lib/live";
import { flattenItems, type MenuItem } from "../model";
import { type MenuCatalog, readMenuSections } from "../use-menu-catalog";
import { countOf, holdsChanges, type StockDrafts, stillChanged, withCount } from "./stock-drafts";

/** Counts of many dishes, set at leisure and saved together. */
export function useStockCount({ items, error, mayBeOutdated, patchItems, load }: MenuCatalog) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run, complain } = useOneAtATime();
  const [held, setDrafts] = useState<StockDrafts>(new Map());
  // While the menu can't be read, a save that failed may have stored another count than it shows.
  const drafts = error ? held : stillChanged(items, held);
  if (drafts !== held) setDrafts(drafts);
  const changed = items.filter(({ id }) => drafts.has(id));

  async function saveAll() {
    const branchId = usePrefsStore.getState().selectedBranchId;
    // Orders may have taken portions since: a change goes on top of what is left by now. While that
    // can't be read, nothing is written.
    const newest = holdsChanges(drafts) ? flattenItems(await readMenuSections()) : items;
    const counts = newest
      .filter(({ id }) => drafts.has(id))
      .map((item) => ({ id: item.id, stockCount: countOf(item, drafts) }));
    const writes = await Promise.allSettled(
      counts.map(({ id, stockCount }) => writeCount(id, stockCount, branchId)),
    );
    const saved = counts.filter((_, at) => writes[at]?.status === "fulfilled");
    patchItems(saved.map(({ id, stockCount }) => ({ id, patch: { stockCount } })));
    // What the menu no longer lists was never sent, and stays as staff left it.
    const unsaved = new Map(drafts);
    for (const { id, stockCount } of counts) unsaved.set(id, stockCount);
    for (const { id } of saved) unsaved.delete(id);
    setDrafts(unsaved);
    const failed = changed.filter(({ id }) => unsaved.has(id));
    if (failed.length > 0) {
      const title = t("suite.restaurant.menu.stockPartial", { count: failed.length });
      complain({ tone: "warning", title });
    } else toast.show({ tone: "success", title: t("suite.restaurant.menu.stockUpdated") });
    await load("refresh");
  }

  return {
    drafts,
    hasChanges: changed.length > 0,
    isSaving: isBusy,
    setCount: (item: MenuItem, count: number) =>
      setDrafts((before) => withCount(before, item, count, mayBeOutdated)),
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
