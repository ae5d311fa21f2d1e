/*
 * Connects the telemetry to the app's storage, API and runtime. Installing it flushes the queue
 * and sends a heartbeat, and does so again whenever the app becomes active; a timer adds further
 * heartbeats in between. Fatal errors and unhandled rejections are turned into reports from then
 * on. The function that installs all this returns the one that takes it down, and both share
 * removeInstalled.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import Constants from "expo-constants";
import { AppState, Platform } from "react-native";
import { api } from "@/lib/api";
import { createMobileClientTelemetry } from "./client-telemetry";

export type { ClientErrorReport } from "./error-record";

/**
 * Fifteen minutes, longer than the ten-minute minimum between beats, so one tick's beat doesn't
 * hold back the next tick's.
 */
const HEARTBEAT_CHECK_MS = 900_000;

export const { flushQueue, reportClientError, sendHeartbeat } = createMobileClientTelemetry({
  app: "restaurant",
  storage: AsyncStorage,
  reportError: (record) => api.reportClientError(record),
  reportHeartbeat: (beat) => api.reportClientHeartbeat(beat),
  getAppVersion: () => Constants.expoConfig?.version ?? "1.0.0",
  getPlatform: () => ({ os: "android", version: String(Platform.Version ?? "") }),
});

type GlobalHandler = (error: unknown, isFatal?: boolean) => void;
type Runtime = {
  /**
   * Optional like the listeners below, since a runtime may lack them; each use checks first.
   */
  ErrorUtils?: {
    getGlobalHandler: () => GlobalHandler | undefined;
    setGlobalHandler: (handler: GlobalHandler) => void;
  };
  addEventListener?: (type: string, listener: (event: { reason?: unknown }) => void) => void;
  removeEventListener?: (type: string, listener: (event: { reason?: unknown }) => void) => void;
};
const runtime = globalThis as unknown as Runtime;

let removeInstalled: (() => void) | null = null;

/** Hooks the reports to the runtime and the heartbeat to the clock; answers what undoes it. */
export function installClientTelemetry(): () => void {
  // A second call gets the same remover, so the hooks are never attached twice.
  if (removeInstalled) return removeInstalled;
  const greet = () => {
    void flushQueue();
    void sendHeartbeat();
  };
  greet();
  const timer = setInterval(() => {
    // Ticks outside the active state are skipped; the listener below greets as soon as the app
    // returns.
    if (AppState.currentState === "active") void sendHeartbeat();
  }, HEARTBEAT_CHECK_MS);
  const foreground = AppState.addEventListener("change", (state) => {
    if (state === "active") greet();
  });
  const restoreHandler = reportFatalErrors();
  runtime.addEventListener?.("unhandledrejection", reportUnhandled);

  removeInstalled = () => {
    clearInterval(timer);
    foreground.remove();
    runtime.removeEventListener?.("unhandledrejection", reportUnhandled);
    restoreHandler();
    // Cleared so that a later call installs everything anew.
    removeInstalled = null;
  };
  return removeInstalled;
}

/**
 * The earlier handler still runs: it shows the error. Told that it is fatal, it would also end the
 * script of a release build, and leave an empty window in which nothing rings.
 */
function reportFatalErrors(): () => void {
  const { ErrorUtils } = runtime;
  if (!ErrorUtils) return () => {};
  const earlier = ErrorUtils.getGlobalHandler();
  const handler: GlobalHandler = (error, isFatal) => {
    // A thrown undefined gives an empty object here, and the report then falls back to the message
    // "ErrorUtils".
    const { message, stack } = partsOf(error);
    void reportClientError({
      severity: "CRASH",
      message: message || "ErrorUtils",
      stack,
      diagnostics: { source: "ErrorUtils", isFatal: Boolean(isFatal) },
    });
    // Outside development this passes false even for a fatal error, while the report above keeps
    // the real value.
    earlier?.(error, __DEV__ && isFatal);
  };
  ErrorUtils.setGlobalHandler(handler);
  return () => {
    // Puts the earlier handler back only while ours is still the current one; a handler set after
    // it stays in place.
    if (earlier && ErrorUtils.getGlobalHandler() === handler) ErrorUtils.setGlobalHandler(earlier);
  };
}

/** Anything can be thrown: a text, or a record that only looks like an error. */
const partsOf = (thrown: unknown): { message?: unknown; stack?: string } =>
  typeof thrown === "string" ? { message: thrown } : Object(thrown);

/**
 * A reason that is neither an Error nor a text is reported under a fixed message and without a
 * stack.
 */
function reportUnhandled({ reason }: { reason?: unknown }) {
  const isError = reason instanceof Error;
  void reportClientError({
    severity: "UI",
    message: isError ? reason.message : typeof reason === "string" ? reason : "unhandledrejection",
    stack: isError ? reason.stack : undefined,
    diagnostics: { source: "unhandledrejection" },
  });
}
