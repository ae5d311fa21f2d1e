/*
 * Answers the app's framework with native modules that live in memory. Many calls simply resolve
 * to nothing, while those that a test cares about write to the shared device: playing sounds,
 * reasons to keep the screen on, stored secrets. The test's phone looks at the same device, which
 * is how it can wait for an alarm or for a screen that may go dark.
 */
import { readFileSync } from "node:fs";
import { appFiles, fileSystem, photoLibrary, sharing } from "./app-files.ts";
import type { Device } from "./device.ts";
import { NativeModule, SharedObject, SharedRef } from "./expo-objects.ts";
import { alike, ignored, type Modules, unset } from "./stand-in.ts";
import { webRequests } from "./web-requests.ts";

/**
 * Makes a new emitter for each module, so that an event of one module never reaches the listeners
 * of another.
 */
const withEvents = (members: object = {}) => Object.assign(new NativeModule(), members);
const done = async () => {};
/**
 * Read once, as this module loads, and relative to the working directory. The framework gets the
 * inner part as text, not as an object.
 */
const manifest = JSON.stringify(JSON.parse(readFileSync("app.json", "utf8")).expo);

/** The native modules of the app's framework. */
export const expoModules = (device: Device): Modules => ({
  ExpoApplication: unset(
    "applicationId",
    "applicationName",
    "nativeApplicationVersion",
    "nativeBuildVersion",
  ),
  ExpoAsset: appFiles,
  ExpoAudio: audio(device.sounds),
  ExpoFetchModule: webRequests(device),
  ExpoFontLoader: { getLoadedFonts: () => [], ...alike(done, "loadAsync") },
  ExpoFontUtils: {},
  ExpoHaptics: alike(done, "impactAsync", "notificationAsync", "selectionAsync"),
  ExpoImage: { Image: SharedRef, ViewPrototypes: {} },
  ExpoIntentLauncher: {},
  ExpoKeepAwake: {
    // A tag is held once however often it is activated, so a single deactivation lets it go. The
    // void keeps the set itself from becoming the promise's result.
    activate: async (tag: string) => void device.screenHolds.add(tag),
    deactivate: async (tag: string) => void device.screenHolds.delete(tag),
  },
  ExpoLinking: withEvents(),
  ExpoNotificationCategoriesModule: alike(done, "setNotificationCategoryAsync"),
  ExpoNotificationChannelManager: alike(
    done,
    "getNotificationChannelAsync",
    "setNotificationChannelAsync",
  ),
  ExpoNotificationPermissionsModule: {
    // The answer stays the same for the whole run: not granted, but the app may still ask.
    getPermissionsAsync: async () => ({ granted: false, status: "denied", canAskAgain: true }),
  },
  ExpoNotificationPresenter: alike(done, "dismissAllNotificationsAsync"),
  ExpoNotificationScheduler: alike(done, "scheduleNotificationAsync"),
  ExpoNotificationsEmitter: withEvents({
    // No touched notification has started the app.
    getLastNotificationResponse: () => null,
    ...ignored("clearLastNotificationResponse"),
  }),
  ExpoNotificationsHandlerModule: withEvents(),
  ExpoPushTokenManager: withEvents(),
  ExpoSecureStore: secureStorage(device.storage.secure),
  ExpoSharing: sharing(device),
  ExpoSplashScreen: alike(
    done,
    "internalPreventAutoHideAsync",
    "internalMaybeHideAsync",
    "preventAutoHideAsync",
    "hide",
    "setOptions",
  ),
  ExpoStatusBar: withEvents(ignored("getVerticalBarEdge")),
  ExpoSystemUI: alike(done, "setBackgroundColorAsync"),
  ExpoUpdates: withEvents({
    isEnabled: false,
    ...unset(
      "channel",
      "checkAutomatically",
      "commitTime",
      "emergencyLaunchReason",
      "initialContext",
      "isEmbeddedLaunch",
      "isEmergencyLaunch",
      "isUsingEmbeddedAssets",
      "launchDuration",
      "localAssets",
      "manifest",
      "manifestString",
      "runtimeVersion",
      "updateId",
      "shouldDeferToNativeForAPIMethodAvailabilityInDevelopment",
    ),
  }),
  ExponentConstants: { manifest, executionEnvironment: "bare", ...unset("appOwnership", "name") },
  ExponentImagePicker: photoLibrary,
  FileSystem: fileSystem(device),
  NotificationsServerRegistrationModule: {},
  ...unset(
    "ExpoDomWebViewModule",
    "ExpoGo",
    "ExpoObserve",
    "ExpoRouterNativeLinkPreview",
    "NativeModulesProxy",
  ),
});

const secureStorage = (stored: Map<string, string>) => ({
  // A key that was never stored gives null, not undefined.
  getValueWithKeyAsync: async (key: string) => stored.get(key) ?? null,
  // The text comes before the key, the other way round than in the map.
  setValueWithKeyAsync: async (text: string, key: string) => void stored.set(key, text),
  deleteValueWithKeyAsync: async (key: string) => void stored.delete(key),
  ...unset(
    "AFTER_FIRST_UNLOCK",
    "AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY",
    "ALWAYS",
    "ALWAYS_THIS_DEVICE_ONLY",
    "WHEN_PASSCODE_SET_THIS_DEVICE_ONLY",
    "WHEN_UNLOCKED",
    "WHEN_UNLOCKED_THIS_DEVICE_ONLY",
  ),
});

/**
 * The class is made for each device, so that its players share that device's set of sounds. A
 * player is in the set from play until pause or release, and an alarm counts as silent only when
 * the set is empty.
 */
function audio(sounds: Device["sounds"]) {
  class AudioPlayer extends SharedObject {
    /**
     * The player itself lies in the set, so a later change here is seen there at once.
     */
    hasService = false;
    loop = false;
    play() {
      sounds.add(this);
      const tellEnd = () => this.emit("playbackStatusUpdate", { didJustFinish: true });
      // Looping is looked at only when play is called. A sound that doesn't loop reports its end
      // after 1000 ms but stays in the set until the app pauses or releases it. This is Node's
      // timer, not the engine's, so it doesn't rest while the app is behind others.
      if (!this.loop) setTimeout(tellEnd, 1000);
    }
    pause() {
      sounds.delete(this);
    }
    override release() {
      sounds.delete(this);
    }
    setActiveForLockScreen(isActive: boolean) {
      this.hasService = isActive;
    }
    clearLockScreenControls() {
      this.hasService = false;
    }
  }
  // The framework's script extends them all as it loads.
  const others = {
    AudioPlaylist: SharedObject,
    AudioRecorder: SharedObject,
    AudioStream: SharedObject,
  };
  return { AudioPlayer, ...others, ...alike(done, "setAudioModeAsync") };
}
