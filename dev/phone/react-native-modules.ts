/*
 * Builds the table of native modules that the app's script finds on the phone. One `Device` is
 * handed in, and the modules that need state or send events work on it or on its storage; the
 * others give constants or do nothing. Answers go back in three ways: as a return value or
 * promise, through a callback, or as an event sent with `tell`. Names given to `unset` are in the
 * table with the value undefined, so that `standIn` finds the name and doesn't report it.
 */
import type { Device } from "./device.ts";
import { ignored, type Modules, unset } from "./stand-in.ts";
import { tcpSockets } from "./tcp-sockets.ts";
import { webSockets } from "./web-sockets.ts";

/**
 * The numbers have to agree with each other: 420 / 160 is the scale of 2.625, and 1080 / 2.625
 * gives the app a width of about 411 units.
 */
const display = { width: 1080, height: 2340, scale: 2.625, fontScale: 1, densityDpi: 420 };
const Dimensions = { windowPhysicalPixels: display, screenPhysicalPixels: display };

const constants = (values: object) => ({ getConstants: () => values });
/**
 * Nobody counts listeners here: the modules below send their events without regard to these calls.
 */
const events = ignored("addListener", "removeListeners");
const no = (answer: (value: boolean) => void) => answer(false);

/** The native modules of the toolkit and of the libraries made for it. */
export const reactNativeModules = (device: Device): Modules => ({
  AccessibilityInfo: {
    isReduceMotionEnabled: no,
    isTouchExplorationEnabled: no,
    ...ignored("announceForAccessibility"),
  },
  AppState: {
    // The script starts before its window is in front, and hears of that.
    ...constants({ initialAppState: "background" }),
    // The answer is given before the timer is set, so the script first sees the background and
    // comes to the front 20 ms later. Each call sets a timer of its own.
    getCurrentAppState(answer: (state: object) => void) {
      answer({ app_state: "background" });
      setTimeout(() => device.bringToFront(true), 20);
    },
    ...events,
  },
  Appearance: { getColorScheme: () => "light", ...ignored("setColorScheme"), ...events },
  BlobModule: {
    ...constants({ BLOB_URI_SCHEME: "content", BLOB_URI_HOST: "blobs" }),
    ...ignored("createFromParts"),
  },
  DeviceEventManager: ignored("invokeDefaultBackPressHandler"),
  DeviceInfo: constants({ Dimensions, isEdgeToEdge: true }),
  I18nManager: {
    ...constants({ isRTL: false, localeIdentifier: "en_GB" }),
    ...ignored("allowRTL"),
  },
  ImageLoader: {},
  IntentAndroid: { getInitialURL: async () => device.link, openURL: openPage(device) },
  KeyboardObserver: events,
  NativeAnimatedModule: ignored("queueAndExecuteBatchedOperations"),
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: {
    // The arrow function keeps `performance` as the receiver, which the method needs.
    now: () => performance.now(),
    ...ignored("reportMark", "reportMeasure", "getMarkTime", "clearMarks", "clearMeasures"),
  },
  // Every flag as the toolkit's own script has it.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true }),
  PermissionsAndroid: { shouldShowRequestPermissionRationale: async () => false },
  PlatformConstants: constants({
    reactNativeVersion: { major: 0, minor: 88, patch: 2 },
    Version: 36,
  }),
  RNCAsyncStorage: plainStorage(device.storage.plain),
  RNCNetInfo: networkState(device),
  RNCSafeAreaContext: constants({}),
  RNCWebViewModule: {},
  RNEdgeToEdge: {},
  // Rows can be seen and pressed here; nobody swipes them.
  RNGestureHandlerModule: {
    ...ignored(
      "createGestureHandler",
      "setGestureHandlerConfig",
      "updateGestureHandlerConfig",
      "configureRelations",
      "dropGestureHandler",
      "flushOperations",
    ),
    installUIRuntimeBindings: () => true,
  },
  RNSModule: {},
  SoundManager: ignored("playTouchSound"),
  SourceCode: constants({ scriptURL: "file:///index.android.bundle" }),
  StatusBarManager: { ...constants({ HEIGHT: 24 }), ...ignored("setHidden", "setStyle") },
  TcpSockets: tcpSockets(device),
  Vibration: ignored("vibrateByPattern", "cancel"),
  WebSocketModule: webSockets(device),
  ...unset(
    "AccessibilityManager",
    "AsyncLocalStorage",
    "AsyncSQLiteDBStorage",
    "EXDevLauncher",
    "ExpoGo",
    "ExpoObserve",
    "ExpoUpdates",
    "ExponentConstants",
    "FrameRateLogger",
    "LinkingManager",
    "NativeUnimoduleProxy",
    "PlatformLocalStorage",
    "RNC_AsyncSQLiteDBStorage",
    "ReanimatedModule",
  ),
});

/** The phone looks for its network only when the app first asks, and answers before it has looked. */
function networkState({ tell }: Device) {
  // `look` replaces this object as a whole, so an answer given earlier still says "unknown".
  let state = { type: "unknown", isConnected: false, isInternetReachable: false, details: {} };
  const look = () => {
    state = { type: "wifi", isConnected: true, isInternetReachable: true, details: {} };
    tell("netInfo.networkStatusDidChange", state);
  };
  return {
    async getCurrentState() {
      // Each ask before the first look sets its own timer: asks at 0 and 30 ms give events at 50
      // and 80 ms. Once the type is "wifi", no more are set.
      if (state.type === "unknown") setTimeout(look, 50);
      return state;
    },
    ...ignored("configure"),
    ...events,
  };
}

/** Leaves the app for a page of the browser, and comes back by the link that the page leads to. */
const openPage =
  ({ tell, bringToFront }: Device) =>
  async (url: string) => {
    bringToFront(false);
    // The redirect isn't followed, because the link back to the app stands in its location header.
    const { headers } = await fetch(url, { redirect: "manual" });
    bringToFront(true);
    // Comes after the return to the front; without a location header the url is null.
    tell("url", { url: headers.get("location") });
  };

type Done<Result> = (error: null, result?: Result) => void;

/**
 * Works on the very map that is passed in, and calls `done` before the method returns.
 */
const plainStorage = (stored: Map<string, string>) => ({
  multiGet(keys: string[], done: Done<(string | null)[][]>) {
    // Keeps the order of the keys: with only a = "1" stored, asking for b and a gives [["b",
    // null], ["a", "1"]]. A stored empty text stays a text.
    done(
      null,
      keys.map((key) => [key, stored.get(key) ?? null]),
    );
  },
  multiSet(entries: [string, string][], done: Done<void>) {
    // For a key that comes twice, the last text stays.
    for (const [key, text] of entries) stored.set(key, text);
    done(null);
  },
  getAllKeys(done: Done<string[]>) {
    done(null, [...stored.keys()]);
  },
  multiRemove(keys: string[], done: Done<void>) {
    for (const key of keys) stored.delete(key);
    done(null);
  },
});
