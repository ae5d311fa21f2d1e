export { reconcilePersistedPushToken, registerOnceAllowed } from "./reconciliation";
export {
  attachPushTokenRefreshHandler,
  type PushRegistrationOptions,
  registerForPushNotifications,
} from "./registration";
export { unregisterPushNotifications } from "./unregistration";
