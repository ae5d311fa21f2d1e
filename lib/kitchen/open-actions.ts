/*
 * Opens or pauses the restaurant and extends a pause, showing the new pause record in the shared
 * store before the server has answered. Each action goes through one function that lets a single
 * change run at a time and puts the old record back if the call throws. Opening and pausing then
 * also patch the open flags and load the queue; extending does neither.
 */
import type { MerchantProfile } from "@tamzo/api-client";
import { whileSessionLasts } from "@/lib/account/session-end";
import { messageFromApiError } from "@/lib/api";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";
import { pauseRestaurant, resumeRestaurant } from "@/lib/branch/store-open";
import { takesOrders } from "@/lib/branch/takes-orders";
import { i18n } from "@/lib/i18n";
import { activeKitchenCount } from "@/lib/order-model/kitchen-buckets";
import { serverNow } from "@/lib/server-clock";
import type { BranchReader } from "./branch-reader";
import type { KitchenCore } from "./kitchen-core";
import { inferPauseKind, type PauseRecord, remainingPauseMinutes } from "./pause-record";
import type { QueueLoader } from "./queue-loader";
import { resetKitchenWidgetReadCache } from "./restaurant-reads";

const DEFAULT_PAUSE_MS = 30 * 60_000;

export function createOpenActions(core: KitchenCore, loader: QueueLoader, branches: BranchReader) {
  const { store } = core;

  /** Shows the new pause at once, and the old one again when the server refuses. */
  async function change(
    pauseRecord: PauseRecord | null,
    call: (profile: MerchantProfile) => Promise<unknown>,
  ): Promise<boolean> {
    const { profile, openBusy, pauseRecord: before } = store.getState();
    // A second tap during a call is dropped, not queued: it gets false like a refusal, but without
    // a toast.
    if (!profile || openBusy) return false;
    const tell = whileSessionLasts(core.showToast);
    store.setState({ openBusy: true, pauseRecord });
    try {
      await call(profile);
      resetKitchenWidgetReadCache();
      return true;
    } catch (error) {
      store.setState({ pauseRecord: before });
      tell({ tone: "danger", title: messageFromApiError(error, i18n.t) });
      return false;
    } finally {
      // Reached after success and refusal alike; until here any other change is turned away.
      store.setState({ openBusy: false });
      resetRestaurantBranchesReadCache();
      branches.readPauseAnew();
    }
  }

  const pause = (profile: MerchantProfile, { resumeAt, kind }: PauseRecord) =>
    pauseRestaurant(profile, remainingPauseMinutes(resumeAt) ?? 0, kind);

  async function persistOpen(open: boolean, options: Partial<PauseRecord> = {}) {
    const queueCount = options.queueCount ?? activeKitchenCount(store.getState().orders);
    const record: PauseRecord = {
      resumeAt: options.resumeAt ?? serverNow() + DEFAULT_PAUSE_MS,
      kind: options.kind ?? inferPauseKind(queueCount),
      queueCount,
    };
    const changed = await change(open ? null : record, async (profile) => {
      await (open ? resumeRestaurant(profile) : pause(profile, record));
      core.pauseChangeCount += 1;
      // Works on the state as it is after the call, since a load may have replaced both objects
      // meanwhile; one that is null stays null.
      store.setState(({ profile, branch }) => ({
        profile: profile && { ...profile, storeOpen: open },
        branch: branch && { ...branch, storeOpen: open, pausedUntil: undefined },
      }));
    });
    // A refused or dropped change gives false and loads nothing.
    if (changed) await loader.loadKitchenQueue({ silent: true, force: true });
  }

  return {
    persistOpen,

    async toggleOpen() {
      const { profile, branch } = store.getState();
      if (profile) await persistOpen(!takesOrders(profile, branch));
    },

    async extendPause(minutes: number) {
      const { pauseRecord, orders } = store.getState();
      const active = activeKitchenCount(orders);
      // Adds to the end of a running pause, or to now if that has passed or none is set: with 10
      // minutes left, 15 more end it in 25; once lapsed, in 15.
      const record: PauseRecord = {
        resumeAt: Math.max(pauseRecord?.resumeAt ?? 0, serverNow()) + minutes * 60_000,
        kind: pauseRecord?.kind ?? inferPauseKind(active),
        queueCount: pauseRecord?.queueCount ?? active,
      };
      await change(record, (profile) => pause(profile, record));
    },
  };
}
