export {
  clearRestaurantDeliveredNotifications,
  reconcileRestaurantNotificationBoundary,
} from "./boundary";
export {
  type DeviceAlertState,
  ensureNotificationPresentation,
  getActiveOperationalNotificationChannelId,
  getDeviceNotificationState,
  type NotificationChannelSchema,
  openOperationalNotificationSettings,
} from "./channels";
export { attachForegroundPushNotices, configurePushNotifications } from "./foreground";
export { notificationBelongsToRestaurantSession } from "./notification-data";
export { routeNotification } from "./routing";
export { attachPushResponseHandler } from "./taps";
