import { useSuiteLaunchRouteReady } from "@tamzo/suite-ui";
import {
  unstable_useIsNavigating as useIsNavigating,
  useNavigationContainerRef,
  useRootNavigationState,
  useRouter,
  useSegments,
} from "expo-router";
import { type ReactNode, useEffect, useState } from "react";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { resolveStaffHref } from "./staff-href";
import { flushQueue } from "./telemetry";

/** A store that never answers must not hold the app. */
const FALLBACK_MS = 8000;

/** Leads each launch, sign-in and sign-out to the screen where it belongs. */
export function AuthGate({ children }: { children: ReactNode }) {
  const router = useRouter();
  const navigation = useNavigationContainerRef();
  const [root = "", screen = ""] = useSegments() as string[];
  const isNavigatorReady = Boolean(useRootNavigationState()?.key);
  // Whoever is on the way to another screen is judged by that one.
  const isNavigating = useIsNavigating();
  const onLaunchRouteReady = useSuiteLaunchRouteReady();
  const session = useSessionStore((store) => store.session);
  // Nothing but what decides: asked again before the router has moved, it would open a screen twice.
  const sessionState = useSessionStore(({ session, hydrated, gateReady }) =>
    [session !== null, hydrated, gateReady].join(),
  );
  const prefsState = usePrefsStore(({ owner, hydrated, isUnreadable, onboardingSeen }) =>
    [owner, hydrated, isUnreadable, onboardingSeen].join(),
  );
  const [isOverdue, setOverdue] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setOverdue(true), FALLBACK_MS);
    return () => clearTimeout(timer);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the two states asks anew.
  useEffect(() => {
    // Read afresh: since this was drawn, the preferences may have been bound to another account.
    const { session, hydrated, gateReady } = useSessionStore.getState();
    const prefs = usePrefsStore.getState();
    if (!isNavigatorReady || isNavigating || !((hydrated && prefs.hydrated) || isOverdue)) return;
    const href = resolveStaffHref({
      root,
      screen,
      session: session !== null,
      // A kitchen at work must not start over because its storage fails.
      onboardingSeen: prefs.onboardingSeen || prefs.isUnreadable,
      gateReady,
    });
    if (href) {
      // Drawn anew, the router knows where it was before its screens are there again.
      const stack = navigation.isReady() ? navigation.getRootState().routes[0]?.state : undefined;
      // Screens below would go on running, and "back" would lead into them.
      if (stack?.index) navigation.dispatch({ type: "POP_TO_TOP", target: stack.key });
      router.replace(href);
    } else {
      onLaunchRouteReady();
    }
  }, [
    router,
    navigation,
    root,
    screen,
    isNavigatorReady,
    isNavigating,
    isOverdue,
    sessionState,
    prefsState,
  ]);

  useEffect(() => {
    if (session) void flushQueue();
  }, [session]);

  return children;
}
