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

type Work = (...details: unknown[]) => void;

/** A script engine with the phone's built-ins and timers, and nothing else of Node's. */
export function startEngine(end: AbortSignal) {
  const context = vm.createContext({});
  vm.runInContext(missingBuiltIns.map((name) => `delete ${name};`).join("\n"), context);

  const timers = new Set<number>();
  /** Behind other apps, timers rest until the app is back. Those without a wait draw the screens. */
  let isInFront = false;
  const overdue = new Map<number, () => void>();

  /** The app knows a timer by its number. */
  function keep(start: typeof setTimeout | typeof setInterval, work: () => void, wait?: number) {
    const timer = start(() => (isInFront || !wait ? work() : overdue.set(id, work)), wait);
    const id = Number(timer);
    timers.add(id);
    if (end.aborted) clearTimeout(id);
    return id;
  }
  function clear(id: number) {
    overdue.delete(id);
    clearTimeout(id);
  }
  end.addEventListener("abort", () => timers.forEach(clear));

  function setInFront(next: boolean) {
    isInFront = next;
    for (const [id, work] of isInFront ? [...overdue] : []) {
      if (overdue.delete(id)) work();
    }
  }

  const globals: typeof globalThis = vm.runInContext("globalThis", context);
  Object.assign(globals, {
    // Without it the toolkit brings promises of its own.
    HermesInternal: { hasPromise: () => true },
    global: globals,
    window: globals,
    setTimeout: (work: Work, wait?: number, ...details: unknown[]) =>
      keep(setTimeout, () => work(...details), wait),
    setInterval: (work: Work, wait?: number, ...details: unknown[]) =>
      keep(setInterval, () => work(...details), wait),
    requestAnimationFrame: (draw: (now: number) => void) =>
      keep(setTimeout, () => draw(performance.now()), 16),
    clearTimeout: clear,
    clearInterval: clear,
    cancelAnimationFrame: clear,
    queueMicrotask,
    nativePerformanceNow: () => performance.now(),
    TextEncoder,
    btoa,
    atob,
  });
  return { globals, setInFront, run: (script: vm.Script) => script.runInContext(context) };
}
