import type { SuiteToastMessage } from "@tamzo/suite-ui";
import { ensureFreshAccessToken } from "@/lib/account/ensure-fresh-token";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { hydrateMarketMoney } from "@/lib/branch/market";
import { useNetworkStore } from "@/lib/network";
import {
  attachPushTokenRefreshHandler,
  reconcilePersistedPushToken,
  registerForPushNotifications,
} from "@/lib/push";
import {
  attachForegroundPushNotices,
  configurePushNotifications,
  reconcileRestaurantNotificationBoundary,
} from "@/lib/push/notices";

type StartUpHooks = { showToast: (message: SuiteToastMessage) => void; onHydrated: () => void };

/** Turns a cold process into a running app; answers what takes it down again. */
export function startUp({ showToast, onHydrated }: StartUpHooks): () => void {
  let cancelled = false;
  const detach: (() => void)[] = [];
  const hydrated = () => {
    if (!cancelled) onHydrated();
  };

  async function run() {
    const { hydrated: isRunning, hydrate } = useSessionStore.getState();
    // When the phone opens the window anew, storage doesn't know who chose not to be remembered.
    if (!isRunning) await hydrate();
    if (cancelled) return;
    await usePrefsStore.getState().hydrate();
    if (cancelled) return;
    hydrated();
    startBackgroundJobs();
    configurePushNotifications();
    detach.push(attachForegroundPushNotices(showToast));
    detach.push(attachPushTokenRefreshHandler());
    const { session } = useSessionStore.getState();
    if (!session) return;
    await reconcilePersistedPushToken(true, session).then(
      async () => {
        if (!cancelled) await registerForPushNotifications({ requestPermission: false });
      },
      // Whose token the device holds is unknown now; the next start tries again.
      () => {},
    );
  }

  void run().finally(hydrated);
  return () => {
    cancelled = true;
    for (const stop of detach) stop();
  };
}

/** None of these holds up the others or the first screen, and each mends its own failures. */
function startBackgroundJobs() {
  const jobs = [
    useNetworkStore.getState().hydrate(),
    hydrateMarketMoney(),
    reconcileRestaurantNotificationBoundary(),
    ensureFreshAccessToken(api, useSessionStore),
  ];
  for (const job of jobs) void job.catch(() => {});
}
