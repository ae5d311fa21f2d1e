/*
 * Gives a browser the phone's interface: listeners stay silent, lookups come back empty and other
 * calls reject. The type-only import keeps the native modules from being loaded.
 */
import type { pushDevice as phone } from "./push-device";

const missing = () => Promise.reject(new Error("A browser has no push service."));
const silent = () => ({ remove: () => {} });

export const pushDevice: typeof phone = {
  getChannel: async () => null,
  setChannel: async () => null,
  setCategory: async (identifier, actions) => ({ identifier, actions }),
  setForegroundHandler: () => {},
  onReceived: silent,
  onTap: silent,
  getLastTap: () => null,
  forgetLastTap: () => {},
  dismissAll: async () => {},
  permission: missing,
  // False instead of a rejection, so isPermitted answers no and doesn't throw.
  isAllowed: async () => false,
  askToAllow: async () => false,
  notify: missing,
  getDeviceToken: missing,
  getRelayToken: missing,
  onDeviceToken: silent,
  openSystemScreen: missing,
  openAppSettings: missing,
};
