import type { RestaurantBranch } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import {
  loadRestaurantBranches,
  resetRestaurantBranchesReadCache,
} from "@/lib/branch/restaurant-branches";
import { findSelectedBranch, pickSelectedBranch } from "@/lib/branch/selected-branch";
import { delay } from "@/lib/delay";
import { i18n } from "@/lib/i18n";
import { readText } from "@/lib/json";
import { serverNow } from "@/lib/server-clock";
import { waitAtMost } from "@/lib/wait-at-most";
import { createSuccessorSearch } from "./branch-successor";
import { clearSourceError, type KitchenCore, setSourceError, showNews } from "./kitchen-core";
import { FRESH_ANSWER_MS } from "./order-reads";
import { type PauseRecord, readPauseKind } from "./pause-record";

export type BranchReader = ReturnType<typeof createBranchReader>;

/** How long a list waits for the stored choice of branch: a storage that hangs silences no order. */
const PREFERENCES_MS = 3000;

/** Reads the branches, keeps one of them selected and takes over what the server says of it. */
export function createBranchReader(core: KitchenCore, onResolved: () => void) {
  let newestRead = 0;
  let branchesResolved = false;
  /**
   * A list has come since the start, or since the kitchen came back. From then on the selected
   * branch stays until a new one has replaced it: one odd list would lead a kitchen at work to the
   * orders of another.
   */
  let isSettled = false;
  const findSuccessor = createSuccessorSearch();
  /** No answer since the last read began has told of the pause. */
  let isPauseUnread = false;

  async function read() {
    newestRead += 1;
    const thisRead = newestRead;
    const isCancelled = () => thisRead !== newestRead;
    isPauseUnread = true;
    try {
      let branches = await loadRestaurantBranches();
      // At a start the stored choice may come later than this answer, which must not replace it.
      if (!isChoiceKnown()) await waitAtMost(usePrefsStore.getState().hydrate(), PREFERENCES_MS);
      if (isCancelled()) return;
      if (!isSettled && lacksSelected(branches)) {
        await delay(FRESH_ANSWER_MS);
        if (isCancelled()) return;
        resetRestaurantBranchesReadCache();
        branches = await loadRestaurantBranches();
        if (isCancelled()) return;
      }
      // While staff open or pause, the answer can't know how that ends.
      isPauseUnread = core.store.getState().openBusy;
      await applySelectedBranch(branches, !isPauseUnread);
      if (isCancelled()) return;
      clearSourceError(core, "branches");
    } catch (error) {
      if (isCancelled()) return;
      setSourceError(core, "branches", error);
    }
    if (branchesResolved) return;
    branchesResolved = true;
    // A branch that is selected has started its own load.
    if (usePrefsStore.getState().selectedBranchId === null) onResolved();
  }

  async function applySelectedBranch(branches: RestaurantBranch[], withPause: boolean) {
    const { selectedBranchId, setSelectedBranchId } = usePrefsStore.getState();
    const mayChoose = isChoiceKnown() && (selectedBranchId === null || !isSettled);
    const pick = mayChoose ? pickSelectedBranch : findSelectedBranch;
    const branch =
      findSuccessor(branches, selectedBranchId, mayChoose) ?? pick(branches, selectedBranchId);
    isSettled ||= isChoiceKnown();
    // What is shown of the selected branch outlasts a list without it.
    if (!branch && Number(core.store.getState().branch?.id) === selectedBranchId) return;
    const id = Number(branch?.id);
    const isTurning = Number.isFinite(id) && id > 0 && id !== selectedBranchId;
    const selection = isTurning ? setSelectedBranchId(id) : undefined;
    const average = Number(branch?.avgPrepMinutes ?? Number.NaN);
    showNews(core, {
      avgPrepMinutes: Number.isFinite(average) ? average : null,
      branchName: readText(branch?.name) || null,
      ...(withPause && { pauseRecord: pauseOf(branch), branch: branch ?? null }),
    });
    await selection;
    // The orders that staff now see may be another kitchen's.
    if (isTurning && (selectedBranchId !== null || branches.length > 1)) {
      const name = readText(branch?.name) || i18n.t("suite.restaurant.branch.fallbackName", { id });
      core.showToast({
        tone: "warning",
        title: i18n.t("suite.restaurant.branch.selected", { name }),
      });
    }
  }

  return {
    read,
    cancel: () => {
      newestRead += 1;
      isPauseUnread = false;
    },
    isKnown: () => branchesResolved || core.inputs.branchId !== null,
    forget: () => {
      branchesResolved = false;
    },
    /** To be called at a start and on coming back: the selected branch may be gone by now. */
    unsettle: () => {
      isSettled = false;
    },
    /** To be called when staff have opened or paused: a read from before can't know of it. */
    readPauseAnew: () => {
      if (isPauseUnread) void read();
    },
  };
}

/** Whether no branch selected means that none was chosen. */
function isChoiceKnown(): boolean {
  const { selectedBranchId, hydrated, isUnreadable } = usePrefsStore.getState();
  return selectedBranchId !== null || (hydrated && !isUnreadable);
}

function lacksSelected(branches: RestaurantBranch[]): boolean {
  const { selectedBranchId } = usePrefsStore.getState();
  return selectedBranchId !== null && !findSelectedBranch(branches, selectedBranchId);
}

function pauseOf(branch: RestaurantBranch | undefined): PauseRecord | null {
  const resumeAt = Date.parse(String(branch?.pausedUntil));
  if (!(resumeAt > serverNow())) return null;
  return { resumeAt, kind: readPauseKind(branch?.pauseKind) ?? "manual" };
}
