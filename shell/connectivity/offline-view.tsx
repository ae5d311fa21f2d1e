/*
 * Shows the connection state as a full screen, from the same network store and texts as the
 * overlay. While reconnecting there is nothing to press; otherwise staff can retry, and with a
 * session they can open the saved queue as well.
 */
import { SuiteConnectivityScreen } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { useNetworkStore } from "@/lib/network";
import { routes } from "@/navigation/routes";
import { useConnectivityTexts } from "./connectivity-texts";

/** Tells why nothing comes in, and leads to the orders that the device has kept. */
export function OfflineView() {
  const { t } = useTranslation();
  const router = useRouter();
  const { phase, offlineReason, checking, retry, viewSavedQueue } = useNetworkStore();
  const isSignedIn = useSessionStore((store) => store.session !== null);
  const texts = useConnectivityTexts();

  const screen = { testID: "restaurant-connectivity-state" };
  // Goes first, because the offline reason below is read without a look at the phase.
  if (phase === "reconnecting") {
    return <SuiteConnectivityScreen {...screen} {...texts.reconnecting} state="reconnecting" />;
  }
  const state = offlineReason === "service" ? "service" : "offline";
  return (
    <SuiteConnectivityScreen
      {...screen}
      {...texts[state]}
      state={state}
      primaryActionLabel={t("suite.restaurant.edge.tryAgain")}
      primaryLoading={checking}
      onPrimaryAction={() => void retry()}
      secondaryAction={
        isSignedIn
          ? {
              label: t("suite.restaurant.edge.viewSavedQueue"),
              onPress: () => {
                // Allows the queue to be seen before the route changes, so that the overlay
                // doesn't cover it on arrival.
                viewSavedQueue();
                router.push(routes.orders);
              },
            }
          : undefined
      }
    />
  );
}
