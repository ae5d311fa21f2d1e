/*
 * Translates the texts for the overlay and the offline screen in one place, so that both say the
 * same.
 */
import { useTranslation } from "@/lib/i18n";

/** What the connectivity notice and the offline screen say in each state. */
export function useConnectivityTexts() {
  const { t } = useTranslation();
  const illustrationLabel = t("suite.restaurant.edge.offlineIllustration");
  // The keys have to match the states of connectivityNotice, because callers look the texts up by
  // state and spread them into the component as props.
  return {
    reconnecting: {
      illustrationLabel,
      statusLabel: t("suite.restaurant.edge.reconnectingStatus"),
      title: t("suite.restaurant.edge.reconnectingTitle"),
      body: t("suite.restaurant.edge.reconnectingBody"),
    },
    service: {
      illustrationLabel,
      statusLabel: t("suite.restaurant.edge.serviceDownStatus"),
      title: t("suite.restaurant.edge.serviceDownTitle"),
      body: t("suite.restaurant.edge.serviceDownBody"),
    },
    offline: {
      illustrationLabel,
      statusLabel: t("suite.restaurant.edge.offlineStatus"),
      title: t("suite.restaurant.edge.offlineTitle"),
      body: t("suite.restaurant.edge.offlineBody"),
    },
  };
}
