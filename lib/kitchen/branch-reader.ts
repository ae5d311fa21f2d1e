import type { RestaurantBranch } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/prefs";
import { loadRestaurantBranches } from "@/lib/restaurant-branches";
import { pickSelectedBranch } from "@/lib/selected-branch";
import { clearSourceError, type KitchenCore, setSourceError } from "./kitchen-core";
import type { PauseRecord } from "./pause-record";

export type BranchReader = ReturnType<typeof createBranchReader>;

/** Reads the branches, keeps one of them selected and takes over what the server says of it. */
export function createBranchReader(core: KitchenCore, onResolved: () => void) {
  let newestRead = 0;
  let resolved = false;
  /** A read ended while an open or pause call was under way, so its word on the pause was not taken. */
  let pauseSkipped = false;

  async function read() {
    newestRead += 1;
    const thisRead = newestRead;
    const isCancelled = () => thisRead !== newestRead;
    const { openCalls } = core;
    const wasBusy = core.store.getState().openBusy;
    try {
      const branches = await loadRestaurantBranches();
      // At a start the stored choice may come later than this answer, which must not replace it.
      if (!usePrefsStore.getState().hydrated) await usePrefsStore.getState().hydrate();
      if (isCancelled()) return;
      pauseSkipped = wasBusy || core.openCalls !== openCalls;
      await apply(branches, !pauseSkipped);
      if (isCancelled()) return;
      clearSourceError(core, "branches");
      if (!core.store.getState().openBusy) makeUpForSkipped();
    } catch (error) {
      if (isCancelled()) return;
      setSourceError(core, "branches", error);
    }
    if (resolved) return;
    resolved = true;
    // A branch that is selected has started its own load.
    if (usePrefsStore.getState().selectedBranchId === null) onResolved();
  }

  function makeUpForSkipped() {
    if (!pauseSkipped) return;
    pauseSkipped = false;
    void read();
  }

  async function apply(branches: RestaurantBranch[], withPause: boolean) {
    const { selectedBranchId, setSelectedBranchId } = usePrefsStore.getState();
    const branch = pickSelectedBranch(branches, selectedBranchId);
    const id = Number(branch?.id);
    const selection =
      Number.isFinite(id) && id > 0 && id !== selectedBranchId
        ? setSelectedBranchId(id)
        : undefined;
    const average = Number(branch?.avgPrepMinutes ?? Number.NaN);
    core.store.setState({
      avgPrepMinutes: Number.isFinite(average) ? average : null,
      branchName: String(branch?.name ?? "").trim() || null,
      ...(withPause && { pauseRecord: pauseOf(branch) }),
    });
    await selection;
  }

  return {
    read,
    cancel: () => {
      newestRead += 1;
    },
    isKnown: () => resolved || core.inputs.branchId !== null,
    forget: () => {
      resolved = false;
    },
    /** After an open or pause call: what a read had to skip is read again. */
    makeUpForSkipped,
  };
}

function pauseOf(branch: RestaurantBranch | undefined): PauseRecord | null {
  const resumeAt = Date.parse(String(branch?.pausedUntil));
  if (!(resumeAt > Date.now())) return null;
  const isCapacity = String(branch?.pauseKind).toLowerCase() === "capacity";
  return { resumeAt, kind: isCapacity ? "capacity" : "manual" };
}
