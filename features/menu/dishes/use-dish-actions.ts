import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useEffectEvent, useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { deleted } from "@/lib/api/deleted";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { isLiveStaffSession } from "@/lib/live";
import { isItemAvailable, isSoldOut, type MenuItem } from "../model";
import type { MenuCatalog } from "../use-menu-catalog";

/** A question that staff have yet to answer. */
type Question = { kind: "howLongOff" | "delete"; item: MenuItem };

/** Selling a dish, stopping it and deleting it, one at a time. */
export function useDishActions({ items, patchItems, removeItems, load }: MenuCatalog) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  const [question, setQuestion] = useState<Question | null>(null);
  const [switchedOn, setSwitchedOn] = useState<{ id: number }>();

  // Only once the menu is drawn anew: until then a colleague may have restocked the dish.
  const tellWhatKeepsOff = useEffectEvent((id: number) => {
    const hint = whatKeepsOff(items.find((item) => item.id === id));
    if (hint) toast.show({ tone: "warning", title: t(hint) });
  });
  useEffect(() => {
    if (switchedOn) tellWhatKeepsOff(switchedOn.id);
  }, [switchedOn]);

  async function applyAvailability(item: MenuItem, available: boolean, until: string | null) {
    try {
      await writeAvailability(item.id, available, until);
    } catch (error) {
      // Customers may see a part of the change. Staff read the failure before this has ended.
      void load("silent");
      throw error;
    }
    const changed = { ...item, available, unavailableUntil: until };
    const patch = { available: isItemAvailable(changed), unavailableUntil: until };
    patchItems([{ id: item.id, patch }]);
    await load("refresh");
  }

  return {
    isBusy,
    question,

    toggleItem: (item: MenuItem, available: boolean) => {
      if (!available) {
        if (!isBusy) setQuestion({ kind: "howLongOff", item });
        return;
      }
      run(async () => {
        await applyAvailability(item, true, null);
        setSwitchedOn({ id: item.id });
      });
    },

    confirmEightySix: (until: string | null) => {
      if (question?.kind !== "howLongOff") return;
      run(async () => {
        await applyAvailability(question.item, false, until);
        setQuestion(null);
      });
    },

    askToDelete: (item: MenuItem) => setQuestion({ kind: "delete", item }),

    confirmDelete: () => {
      if (question?.kind !== "delete") return;
      const { id } = question.item;
      run(async () => {
        await deleted(api.deleteMenuItem(id));
        removeItems([id]);
        setQuestion(null);
        toast.show({ tone: "success", title: t("suite.restaurant.menu.deleted") });
        await load("refresh");
      });
    },

    dismiss: () => {
      if (!isBusy) setQuestion(null);
    },
  };
}

/** Why customers can't order a dish that is switched on. */
function whatKeepsOff(item: MenuItem | undefined): MessageKey | undefined {
  if (item?.active === false) return "suite.restaurant.menu.takenOffHint";
  return item && isSoldOut(item.stockCount)
    ? "suite.restaurant.menu.soldOutPublishedHint"
    : undefined;
}

/**
 * The dish itself is written too, so that a branch without a rule of its own follows. What ends by
 * itself is left to the dish alone: a branch's rule would outlast it.
 */
async function writeAvailability(itemId: number, available: boolean, until: string | null) {
  const branchId = usePrefsStore.getState().selectedBranchId;
  if (isLiveStaffSession() && branchId !== null && (available || until === null)) {
    const availableOverride = available ? null : false;
    await api.upsertMenuBranchOverride({ branchId, itemId, availableOverride });
  }
  await api.setMenuItemAvailability({ itemId, available, unavailableUntil: until ?? undefined });
}
