import vm from "node:vm";

/** Node has these; the phone's engine doesn't, or not for certain. */
const missingBuiltIns = [
  "Intl.PluralRules",
  "Intl.Locale",
  "Intl.DisplayNames",
  "Intl.RelativeTimeFormat",
  "Intl.ListFormat",
  "Intl.Segmenter",
  "Intl.DurationFormat",
  "Intl.supportedValuesOf",
  "Intl.DateTimeFormat.prototype.formatRange",
  "Intl.NumberFormat.prototype.formatRange",
  "Array.prototype.toSorted",
  "Array.fromAsync",
  "Promise.try",
  "RegExp.escape",
  "Error.isError",
  "Uint8Array.fromBase64",
  "globalThis.FinalizationRegistry",
  "globalThis.Temporal",
  "globalThis.Atomics",
  "globalThis.SharedArrayBuffer",
  "globalThis.WebAssembly",
];

/** A script engine with the phone's built-ins and timers, and nothing else of Node's. */
export function startEngine(end: AbortSignal) {
  const context = vm.createContext({});
  vm.runInContext(missingBuiltIns.map((name) => `delete ${name};`).join("\n"), context);

  const timers = new Set<number>();
  /** The app knows a timer by its number. */
  function keep(timer: NodeJS.Timeout) {
    const id = Number(timer);
    timers.add(id);
    if (end.aborted) clearTimeout(id);
    return id;
  }
  end.addEventListener("abort", () => timers.forEach(clearTimeout));

  const globals: typeof globalThis = vm.runInContext("globalThis", context);
  Object.assign(globals, {
    // Without it the toolkit brings promises of its own.
    HermesInternal: { hasPromise: () => true },
    global: globals,
    window: globals,
    setTimeout: (...timer: Parameters<typeof setTimeout>) => keep(setTimeout(...timer)),
    setInterval: (...timer: Parameters<typeof setInterval>) => keep(setInterval(...timer)),
    requestAnimationFrame: (draw: (now: number) => void) =>
      keep(setTimeout(() => draw(performance.now()), 16)),
    clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    queueMicrotask,
    nativePerformanceNow: () => performance.now(),
    TextEncoder,
    btoa,
    atob,
  });
  return { globals, run: (script: vm.Script) => script.runInContext(context) };
}
