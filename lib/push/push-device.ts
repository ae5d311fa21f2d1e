import { startActivityAsync } from "expo-intent-launcher";
import * as Notifications from "expo-notifications";
import { Linking, NativeModules } from "react-native";

/** The phone's notification service. A browser has none, so everything that decides lies above. */
export const pushDevice = {
  getChannel: Notifications.getNotificationChannelAsync,
  setChannel: Notifications.setNotificationChannelAsync,
  setCategory: Notifications.setNotificationCategoryAsync,
  setForegroundHandler: Notifications.setNotificationHandler,
  onReceived: Notifications.addNotificationReceivedListener,
  onTap: Notifications.addNotificationResponseReceivedListener,
  getLastTap: Notifications.getLastNotificationResponse,
  forgetLastTap: Notifications.clearLastNotificationResponse,
  dismissAll: Notifications.dismissAllNotificationsAsync,
  permission,
  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
  askToAllow: async () => (await Notifications.requestPermissionsAsync()).granted,
  /** Posts a notification of the app's own, as insistent as the channel allows. */
  notify: (title: string, body: string, channelId: string) =>
    Notifications.scheduleNotificationAsync({
      content: {
        title,
        body,
        sound: true,
        priority: Notifications.AndroidNotificationPriority.MAX,
      },
      trigger: { channelId },
    }),
  getDeviceToken: Notifications.getDevicePushTokenAsync,
  getRelayToken: Notifications.getExpoPushTokenAsync,
  onDeviceToken: Notifications.addPushTokenListener,
  openSystemScreen: startActivityAsync,
  openAppSettings: () => Linking.openSettings(),
};

/** The service says "denied" also while staff have never been asked, as on every new phone. */
async function permission() {
  const { status, canAskAgain } = await Notifications.getPermissionsAsync();
  if (status !== "denied" || !canAskAgain) return `${status}` as const;
  // The system wants a reason given only to those who have refused before.
  const wasRefused = await NativeModules.PermissionsAndroid.shouldShowRequestPermissionRationale(
    "android.permission.POST_NOTIFICATIONS",
  );
  return wasRefused ? "denied" : "undetermined";
}
