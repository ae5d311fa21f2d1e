import { startActivityAsync } from "expo-intent-launcher";
import * as Notifications from "expo-notifications";
import { Linking } from "react-native";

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
  permission: async () => `${(await Notifications.getPermissionsAsync()).status}` as const,
  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,
  askToAllow: async () => (await Notifications.requestPermissionsAsync()).granted,
  wasNeverAsked: async () => (await Notifications.getPermissionsAsync()).status === "undetermined",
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
