import NetInfo from "@react-native-community/netinfo";
import { AppState } from "react-native";
import { create } from "zustand";
import { createQueueSender, type QueueNews } from "./queue-sender";
import { apiReachable, hasNetwork, isDeviceConnected } from "./reachability";
import { createTimer } from "./timer";

export type NetworkPhase = "online" | "reconnecting" | "offline";
/** Why the app is offline: the device has no network, or the platform does not answer. */
export type OfflineReason = "device" | "service";

export type NetworkStoreState = {
  phase: NetworkPhase;
  offlineReason: OfflineReason | null;
  checking: boolean;
  /** Staff chose to look at the saved queue while the app is offline. */
  bypassQueue: boolean;
  /** What became of the stored order actions, until someone has told staff. */
  lastQueueFlush: QueueNews | null;
  hydrate: () => Promise<void>;
  /** Answers whether the platform can be reached. */
  retry: () => Promise<boolean>;
  /** To be called when a call of the platform failed; the phase follows from a check. */
  markServiceDown: () => void;
  viewSavedQueue: () => void;
  clearLastQueueFlush: () => void;
};

const CONFIRM_AFTER_MS = 750;
const RECONNECTING_MS = 800;
const OUTAGE_CHECK_MS = 15_000;

export const useNetworkStore = create<NetworkStoreState>()((set, get) => {
  /** Only the newest check may change anything. */
  let newestCheck = 0;
  let failedProbes = 0;
  let reachedOnce = false;
  let hydration: Promise<void> | undefined;
  let isCheckingService = false;
  const confirmation = createTimer();
  const reconnecting = createTimer();
  const outageCheck = createTimer();
  const queue = createQueueSender(
    () => get().phase === "online",
    (lastQueueFlush) => set({ lastQueueFlush }),
  );

  async function refreshConnectivity(announceRecovery: boolean): Promise<boolean> {
    newestCheck += 1;
    const thisCheck = newestCheck;
    const isOvertaken = () => thisCheck !== newestCheck;
    set({ checking: true });

    const connected = await isDeviceConnected();
    if (isOvertaken()) return get().phase !== "offline";
    if (!connected) {
      goOffline("device");
      return false;
    }
    const reachable = await apiReachable();
    if (isOvertaken()) return get().phase !== "offline";
    set({ checking: false });
    if (reachable) {
      if (announceRecovery && get().phase === "offline") reconnect();
      else goOnline();
      return true;
    }
    failedProbes += 1;
    // One lost request must not send the kitchen offline.
    if (failedProbes === 1) {
      confirmation.start(CONFIRM_AFTER_MS, () => void refreshConnectivity(false));
    } else {
      goOffline("service");
    }
    return false;
  }

  function reconnect() {
    failedProbes = 0;
    stopWaiting();
    set({ phase: "reconnecting", offlineReason: null });
    // A probe that fails meanwhile still has to be confirmed.
    reconnecting.start(RECONNECTING_MS, showOnline);
  }

  function goOnline() {
    failedProbes = 0;
    stopWaiting();
    showOnline();
  }

  function showOnline() {
    const isNews = !reachedOnce || get().phase !== "online";
    reachedOnce = true;
    set({ phase: "online", offlineReason: null, bypassQueue: false });
    // Not after every check: a flush that fails starts one itself.
    if (isNews) void queue.send();
  }

  function goOffline(offlineReason: OfflineReason) {
    if (offlineReason === "device") failedProbes = 0;
    stopWaiting();
    set({ phase: "offline", offlineReason, checking: false });
    watchOutage();
  }

  /** An unattended tablet has nobody who presses "Try again". */
  function watchOutage() {
    outageCheck.start(OUTAGE_CHECK_MS, () => {
      watchOutage();
      if (AppState.currentState === "active") void refreshConnectivity(true);
    });
  }

  function stopWaiting() {
    for (const waiting of [confirmation, reconnecting, outageCheck]) waiting.stop();
  }

  async function start() {
    queue.start();
    await refreshConnectivity(false);
    AppState.addEventListener("change", (state) => {
      if (state === "active") void refreshConnectivity(true);
    });
    let isSubscribed = false;
    NetInfo.addEventListener((network) => {
      // Subscribing reports the state that the check above has just read.
      if (!isSubscribed) return;
      if (hasNetwork(network)) {
        void refreshConnectivity(true);
      } else {
        newestCheck += 1;
        goOffline("device");
      }
    });
    isSubscribed = true;
  }

  return {
    phase: "online",
    offlineReason: null,
    checking: false,
    bypassQueue: false,
    lastQueueFlush: null,
    hydrate: () => {
      hydration ??= start();
      return hydration;
    },
    retry: () => refreshConnectivity(true),
    markServiceDown: () => {
      if (isCheckingService) return;
      isCheckingService = true;
      void refreshConnectivity(false).finally(() => {
        isCheckingService = false;
      });
    },
    viewSavedQueue: () => set({ bypassQueue: true }),
    clearLastQueueFlush: () => set({ lastQueueFlush: null }),
  };
});
