import { globSync, readFileSync } from "node:fs";
import { setTimeout as sleep } from "node:timers/promises";
import vm from "node:vm";
import { transitions, worklets } from "./animation.ts";
import type { Device } from "./device.ts";
import { createDrawing } from "./drawing.ts";
import { startEngine } from "./engine.ts";
import { expoModules } from "./expo-modules.ts";
import { EventEmitter, NativeModule, SharedObject, SharedRef } from "./expo-objects.ts";
import { reactNativeModules } from "./react-native-modules.ts";
import { standIn, standInModules } from "./stand-in.ts";

const [file] = globSync("dist/android/_expo/static/js/android/*.js");
if (!file) throw new Error("There is no app for Android in dist/android; npm test builds it.");
const bundle = new vm.Script(readFileSync(file, "utf8"), { filename: file });

/** What the phone calls the app by. */
type Entries = {
  AppRegistry: { runApplication: (name: string, options: object) => void };
  RCTDeviceEventEmitter: { emit: (event: string, details?: object) => void };
};

export type Opening = Pick<Device, "storage" | "platformUrl" | "link" | "report">;

/** Starts the bundle as the phone does, in an engine of its own. */
export function startApp(opening: Opening) {
  const { report } = opening;
  const ending = new AbortController();
  const engine = startEngine(ending.signal);
  const drawing = createDrawing(report);
  const entries: { [Name in keyof Entries]?: () => Entries[Name] } = {};

  const device: Device = {
    ...opening,
    end: ending.signal,
    Bytes: engine.globals.Uint8Array,
    tell: (event, details) => entries.RCTDeviceEventEmitter?.().emit(event, details),
    bringToFront(isInFront) {
      engine.setInFront(isInFront);
      for (const sound of isInFront ? [] : device.sounds) {
        if (!sound.hasService) device.sounds.delete(sound);
      }
      device.tell("appStateDidChange", { app_state: isInFront ? "active" : "background" });
    },
    written: new Map(),
    shared: [],
    sounds: new Set(),
    screenHolds: new Set(),
  };
  const reportError = (error: unknown) => report((error as Error).stack ?? String(error));
  const toolkit = { ...reactNativeModules(device), NativeDOMCxx: drawing.tree };

  Object.assign(engine.globals, {
    RN$Bridgeless: true,
    RN$registerCallableModule(name: keyof Entries, entry: () => never) {
      entries[name] = entry;
    },
    /** Gets what nobody caught, and what the app writes to the console as an error. */
    RN$handleException(error: unknown, isFatal: boolean) {
      reportError(error);
      if (isFatal) ending.abort();
      return true;
    },
    nativeLoggingHook(message: string, level: number) {
      if (level === WARNING) report(message);
    },
    nativeFabricUIManager: standIn("drawing", drawing.manager, report),
    nativeModuleProxy: standInModules("React Native module", toolkit, report),
    expo: {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      /** What a view takes and tells: the drawing keeps whatever it is given. */
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: standInModules("Expo module", expoModules(device), report),
    },
    __workletsModuleProxy: standIn("worklets", worklets, report),
    __reanimatedModuleProxy: standIn("transitions", transitions, report),
  });
  let rootTag = 1;
  const openWindow = () =>
    entries.AppRegistry?.().runApplication("main", { rootTag, initialProps: {}, fabric: true });
  try {
    engine.run(bundle);
    openWindow();
  } catch (error) {
    reportError(error);
  }

  return {
    drawing,
    device,
    /** The script lives on. The framework closes the old window only when the new one is open. */
    async reopenWindow() {
      const closing = rootTag;
      device.bringToFront(false);
      rootTag += 10;
      openWindow();
      device.bringToFront(true);
      await sleep(100);
      Reflect.get(engine.globals, "RN$stopSurface")(closing);
    },
    /** What the toolkit does when a press or a timer throws something. */
    fail: (error: Error) => Reflect.get(engine.globals, "ErrorUtils").reportFatalError(error),
    end: () => ending.abort(),
  };
}

const WARNING = 2;
