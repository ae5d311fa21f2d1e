import type { RestaurantBranch } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { loadRestaurantBranches } from "@/lib/branch/restaurant-branches";
import { pickSelectedBranch } from "@/lib/branch/selected-branch";
import { readText } from "@/lib/json";
import { serverNow } from "@/lib/server-clock";
import { clearSourceError, type KitchenCore, setSourceError, showNews } from "./kitchen-core";
import type { PauseRecord } from "./pause-record";

export type BranchReader = ReturnType<typeof createBranchReader>;

/** Reads the branches, keeps one of them selected and takes over what the server says of it. */
export function createBranchReader(core: KitchenCore, onResolved: () => void) {
  let newestRead = 0;
  let branchesResolved = false;
  /** No answer since the last read began has told of the pause. */
  let isPauseUnread = false;

  async function read() {
    newestRead += 1;
    const thisRead = newestRead;
    const isCancelled = () => thisRead !== newestRead;
    isPauseUnread = true;
    try {
      const branches = await loadRestaurantBranches();
      // At a start the stored choice may come later than this answer, which must not replace it.
      if (!usePrefsStore.getState().hydrated) await usePrefsStore.getState().hydrate();
      if (isCancelled()) return;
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
    const branch = pickSelectedBranch(branches, selectedBranchId);
    const id = Number(branch?.id);
    const selection =
      Number.isFinite(id) && id > 0 && id !== selectedBranchId
        ? setSelectedBranchId(id)
        : undefined;
    const average = Number(branch?.avgPrepMinutes ?? Number.NaN);
    showNews(core, {
      avgPrepMinutes: Number.isFinite(average) ? average : null,
      branchName: readText(branch?.name) || null,
      ...(withPause && { pauseRecord: pauseOf(branch), branch: branch ?? null }),
    });
    await selection;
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
    /** To be called when staff have opened or paused: a read from before can't know of it. */
    readPauseAnew: () => {
      if (isPauseUnread) void read();
    },
  };
}

function pauseOf(branch: RestaurantBranch | undefined): PauseRecord | null {
  const resumeAt = Date.parse(String(branch?.pausedUntil));
  if (!(resumeAt > serverNow())) return null;
  const isCapacity = String(branch?.pauseKind).toLowerCase() === "capacity";
  return { resumeAt, kind: isCapacity ? "capacity" : "manual" };
}
