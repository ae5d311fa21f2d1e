/*
 * Shows NotificationsPrefsScreen; the notices themselves are at /notifications.
 */
import { NotificationsPrefsScreen } from "@/features/notifications/preferences/alert-preferences-screen";

export default function NotificationSettingsRoute() {
  return <NotificationsPrefsScreen />;
}
