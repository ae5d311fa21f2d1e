/*
 * Loads the network state once mounted, and then asks connectivityNotice on each render whether
 * the current route needs covering. The answer picks both the state of the overlay and its texts,
 * and no answer draws nothing. Retrying and opening the saved queue go through the network store,
 * whose next state decides whether the overlay stays.
 */
import { SuiteConnectivityOverlay } from "@tamzo/suite-ui";
import { useRouter, useSegments } from "expo-router";
import { useEffect } from "react";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { useNetworkStore } from "@/lib/network";
import { routes } from "@/navigation/routes";
import { connectivityNotice } from "./connectivity-notice";
import { useConnectivityTexts } from "./connectivity-texts";

/** Covers screens that are of no use without the platform, until it can be reached again. */
export function ConnectivityGate() {
  const { t } = useTranslation();
  const router = useRouter();
  const segments = useSegments() as string[];
  const hasSession = useSessionStore((store) => store.session !== null);
  const network = useNetworkStore();
  const texts = useConnectivityTexts();
  const { phase, offlineReason, bypassQueue } = network;

  useEffect(() => {
    void useNetworkStore.getState().hydrate();
  }, []);

  // Only the offline route itself is left when the connection returns; on other routes the overlay
  // just goes and staff stay where they were.
  const isOnOfflineScreen = segments[0] === "offline";
  useEffect(() => {
    if (phase === "online" && isOnOfflineScreen) router.replace(routes.dashboard);
  }, [phase, isOnOfflineScreen, router]);

  const state = connectivityNotice({ phase, offlineReason, bypassQueue, hasSession, segments });
  // Has to stay below the hooks, since React needs the same ones on each render.
  if (!state) return null;
  const canAct = state !== "reconnecting";
  return (
    <SuiteConnectivityOverlay
      state={state}
      {...texts[state]}
      primaryActionLabel={canAct ? t("suite.restaurant.edge.tryAgain") : undefined}
      onPrimaryAction={canAct ? () => void network.retry() : undefined}
      primaryLoading={network.checking}
      secondaryAction={
        canAct
          ? {
              label: t("suite.restaurant.edge.viewSavedQueue"),
              onPress: () => {
                // Sets bypassQueue, with which the notice spares routes that have an "orders"
                // segment.
                network.viewSavedQueue();
                router.push(routes.orders);
              },
            }
          : undefined
      }
    />
  );
}
