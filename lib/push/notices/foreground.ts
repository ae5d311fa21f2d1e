import type { SuiteToastMessage } from "@tamzo/suite-ui/signals";
import { i18n } from "@/lib/i18n";
import { pushDevice } from "@/lib/push/push-device";
import { ensureNotificationPresentation } from "./channels";
import { type Navigate, openAddress } from "./navigate";
import { notificationData, notificationOwnership } from "./notification-data";
import { routeNotification } from "./routing";

let isConfigured = false;

/** While the app is open, a notification is only listed; the app tells staff in its own way. */
export function configurePushNotifications(): void {
  if (isConfigured) return;
  isConfigured = true;
  // A registration sets the channels up again and meets the same failure.
  ensureNotificationPresentation().catch(() => {});
  pushDevice.setForegroundHandler({
    handleNotification: async (notification) => ({
      shouldShowBanner: false,
      shouldPlaySound: false,
      shouldSetBadge: false,
      shouldShowList: notificationOwnership(notificationData(notification)) === "match",
    }),
  });
}

/** Shows notifications that arrive while the app is open. Answers the function that ends this. */
export function attachForegroundPushNotices(
  showToast: (message: SuiteToastMessage) => void,
  navigate: Navigate = openAddress,
): () => void {
  const subscription = pushDevice.onReceived((notification) => {
    const data = notificationData(notification);
    if (notificationOwnership(data) !== "match") return;
    // The new-order alert rings for these.
    if (String(data.eventType).toUpperCase() === "RESTAURANT_ORDER_PLACED") return;

    const { title, body } = notification.request.content;
    const address = routeNotification(data);
    showToast({
      title: title?.trim() || i18n.t("suite.restaurant.notifications.title"),
      body: body?.trim() || undefined,
      durationMs: 8000,
      ...(address !== null && {
        actionLabel: i18n.t("suite.notificationChannels.openAction"),
        onAction: () => void navigate(address),
      }),
    });
  });
  return () => subscription.remove();
}
