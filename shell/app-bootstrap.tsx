/*
 * Brings the app from launch to its first visible screen and keeps the work that spans all
 * screens. Stored state is read by `startUp`, while the first route is reported from below,
 * through the launch route provider. When both have happened and the navigator exists, the splash
 * screen gives way and notices may be answered. Preferences, market money and push registration
 * follow the session, the branch and the app's return to the front.
 */
import {
  SuiteLaunchRouteProvider,
  useSuiteAppActive,
  useSuiteNativeSplashHandoff,
  useSuiteToast,
} from "@tamzo/suite-ui";
import { useRootNavigationState } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
import { restaurantAccountOwner } from "@/lib/account/account-owner";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { setApiTransportFailureHandler } from "@/lib/api";
import { hydrateMarketMoney } from "@/lib/branch/market";
import { useNetworkStore } from "@/lib/network";
import { registerOnceAllowed } from "@/lib/push";
import { attachPushResponseHandler } from "@/lib/push/notices";
import { startUp } from "./start-up";
import { scheduleBackgroundUpdateCheck } from "./update-check";
import { useSessionExpiry } from "./use-session-expiry";

// Runs as the module loads, since after the first frame it would be too late to hold the splash. A
// refusal is swallowed: the app starts all the same.
void SplashScreen.preventAutoHideAsync().catch(() => {});
SplashScreen.setOptions({ fade: true, duration: 180 });

/** Holds the splash screen until the app knows who is there and where they belong. */
export function AppBootstrap({ children }: { children: ReactNode }) {
  const toast = useSuiteToast();
  const [hydrated, setHydrated] = useState(false);
  // Like `hydrated`, it only ever turns true, so a later sign-out doesn't undo it.
  const [isRouteReady, setRouteReady] = useState(false);
  // Undefined until the navigator is mounted.
  const navigatorKey = useRootNavigationState()?.key;
  const session = useSessionStore((store) => store.session);
  const branchId = usePrefsStore((store) => store.selectedBranchId);
  // "Reconnecting" counts as online too, so a fetch is tried as soon as the phase leaves
  // "offline".
  const online = useNetworkStore((store) => store.phase !== "offline");

  useSessionExpiry();

  // Before anything is painted: no frame shows one account's preferences with another's session.
  useLayoutEffect(() => {
    // The owner is bound first, because `hydrate` isn't told whose preferences to read. Signing
    // out passes here as well, with a null session.
    const prefs = usePrefsStore.getState();
    prefs.bindOwner(restaurantAccountOwner(session));
    void prefs.hydrate();
  }, [session]);

  useEffect(() => {
    // There is one handler for the whole app; it is cleared on unmount, so that none stays behind.
    setApiTransportFailureHandler(() => useNetworkStore.getState().markServiceDown());
    return () => setApiTransportFailureHandler(undefined);
  }, []);

  // What `startUp` returns is the effect's cleanup. A new `toast` object would start everything
  // again, so this counts on the provider keeping the same one.
  useEffect(() => startUp({ showToast: toast.show, onHydrated: () => setHydrated(true) }), [toast]);

  const isInFront = useSuiteAppActive();
  useEffect(() => {
    // Asked again at each return to the front, as permission may have been given in the system
    // settings meanwhile.
    if (isInFront) void registerOnceAllowed();
  }, [isInFront]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another branch may be another market.
  useEffect(() => {
    if (session && online) void hydrateMarketMoney();
  }, [session, branchId, online]);

  const ready = hydrated && isRouteReady && navigatorKey !== undefined;
  useSuiteNativeSplashHandoff({ ready, hide: SplashScreen.hideAsync });
  useEffect(() => {
    if (!ready) return;
    scheduleBackgroundUpdateCheck();
    // Listens only from here on, as a tapped notice leads to a screen and needs a navigator that
    // is ready. The returned function detaches it.
    return attachPushResponseHandler();
  }, [ready]);

  return (
    <SuiteLaunchRouteProvider onReady={() => setRouteReady(true)}>
      {children}
    </SuiteLaunchRouteProvider>
  );
}
