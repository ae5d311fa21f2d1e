import type { SuiteToast, SuiteToastTone } from "@tamzo/suite-ui";
import { createStore } from "zustand";
import { untilSessionEnds } from "@/lib/account/session-end";
import { messageFromApiError } from "@/lib/api";
import { i18n, type MessageKey } from "@/lib/i18n";
import { isTcpPrinterAvailable, printTestTicket, probeEscPosPrinter } from "@/lib/printing";
import {
  DEFAULT_PRINTER_PORT,
  type PrinterPrefs,
  UNTRIED,
  writePrinterPrefs,
} from "@/lib/printing/printer-prefs";
import { loadPrinterPrefs, sharePrinterPrefs } from "./branch-printer";

export type PrinterTask = "saving" | "checking" | "printing";

export type PrinterSettings = {
  /** As staff see and type them, saved or not; null until they are read. */
  prefs: PrinterPrefs | null;
  /** What stands in the port's field, which need not be a port. */
  portText: string;
  isPortInvalid: boolean;
  /** One at a time. Read here, it also stops a second press that comes before the next drawing. */
  task: PrinterTask | null;

  load: () => Promise<void>;
  change: (patch: Partial<PrinterPrefs>) => Promise<void>;
  typeHost: (host: string) => void;
  leaveHost: () => Promise<void>;
  typePort: (text: string) => void;
  leavePort: () => Promise<void>;
  /** Asks the printer for a sign of life. */
  probe: () => Promise<void>;
  printTest: () => Promise<void>;
  /** Saves an address that is still being typed when the screen closes. */
  leaveScreen: () => Promise<void>;
};

/** What a visit to the printer's screen works with. */
export const createPrinterSettings = (toast: SuiteToast) =>
  createStore<PrinterSettings>()((set, get) => {
    /** The newest change that waits while an earlier one is being saved. */
    let pending: PrinterPrefs | null = null;
    /** What a refused change goes back to. */
    let saved: PrinterPrefs | null = null;
    /** Whether the save that runs is accepted. */
    let saving = Promise.resolve(true);
    let isTrying = false;

    const say = (tone: SuiteToastTone, title: MessageKey) =>
      toast.show({ tone, title: i18n.t(title) });

    const show = (prefs: PrinterPrefs) =>
      set({ prefs, portText: String(prefs.port), isPortInvalid: false });

    /** The branch first: this device must not print by settings that the others can't have. */
    async function persistRemote(prefs: PrinterPrefs): Promise<boolean> {
      try {
        await sharePrinterPrefs(prefs);
      } catch (error) {
        toast.show({ tone: "warning", title: messageFromApiError(error, i18n.t) });
        return false;
      }
      await writePrinterPrefs(prefs);
      saved = prefs;
      return true;
    }

    /** Shows a change at once. Those made during a save go out as one, with the newest values. */
    async function save(prefs: PrinterPrefs) {
      set({ prefs });
      pending = prefs;
      if (get().task) return;
      saving = savePending();
      await saving;
    }

    async function savePending(): Promise<boolean> {
      set({ task: "saving" });
      let isSaved = true;
      while (pending) {
        const next: PrinterPrefs = pending;
        pending = null;
        isSaved = await persistRemote(next);
        if (!isSaved && !pending && saved) show(saved);
      }
      set({ task: null });
      return isSaved;
    }

    /** At another address is another printer: what is known of the last one says nothing of it. */
    const atAddress = (prefs: PrinterPrefs, host: string, port: number): PrinterPrefs =>
      host === saved?.host && port === saved.port
        ? { ...prefs, host, port }
        : { ...prefs, host, port, ...UNTRIED };

    /** The settings with the address as it is typed; null, and the field says so, without a port. */
    function withTypedAddress(): PrinterPrefs | null {
      const { prefs, portText } = get();
      const port = Number(portText);
      const isPort = port >= 1 && port <= 65_535;
      set(isPort ? { portText: String(port) } : { isPortInvalid: true });
      return prefs && isPort ? atAddress(prefs, prefs.host.trim(), port) : null;
    }

    /** Tries the printer at the address on the screen, and keeps whether it answered. */
    async function tryPrinter(task: "checking" | "printing") {
      if (isTrying) return;
      isTrying = true;
      // Where a press takes the focus from a field, that field's save has just begun.
      const isSaved = get().task !== "saving" || (await saving);
      if (isSaved) await tryTypedAddress(task);
      isTrying = false;
    }

    async function tryTypedAddress(task: "checking" | "printing") {
      // Elsewhere the field keeps the focus, and what is typed there isn't taken over yet.
      const prefs = withTypedAddress();
      if (!prefs) return;
      set({ prefs });
      if (!isTcpPrinterAvailable()) {
        say("warning", "suite.restaurant.edge.printerTcpUnavailable");
        if (task === "checking") await save({ ...prefs, lastProbeOk: false });
        return;
      }
      if (!prefs.host) {
        say("warning", "suite.restaurant.edge.printerHostRequired");
        return;
      }
      set({ task });
      const { run, done, failed } = TRIALS[task];
      // Whoever signs in before the printer answers may have another one.
      const news = await untilSessionEnds(run(prefs)).catch(() => undefined);
      if (!news) return;
      const tried = { ...prefs, ...news };
      set({ prefs: tried });
      if (!(await persistRemote(tried))) set({ prefs });
      if (news.lastProbeOk) say("success", done);
      else say("danger", failed);
      set({ task: null });
    }

    return {
      prefs: null,
      portText: String(DEFAULT_PRINTER_PORT),
      isPortInvalid: false,
      task: null,

      load: async () => {
        saved = await loadPrinterPrefs();
        show(saved);
      },

      change: async (patch) => {
        const { prefs } = get();
        if (prefs) await save({ ...prefs, ...patch });
      },

      typeHost: (host) => set(({ prefs }) => ({ prefs: prefs && { ...prefs, host } })),
      leaveHost: async () => {
        const { prefs } = get();
        if (prefs) await save(atAddress(prefs, prefs.host.trim(), prefs.port));
      },

      typePort: (text) => set({ portText: text.replace(/\D/g, ""), isPortInvalid: false }),
      leavePort: async () => {
        const prefs = withTypedAddress();
        if (prefs) await save(prefs);
      },

      probe: () => tryPrinter("checking"),
      printTest: () => tryPrinter("printing"),

      leaveScreen: async () => {
        const prefs = withTypedAddress();
        if (prefs && (prefs.host !== saved?.host || prefs.port !== saved.port)) await save(prefs);
      },
    };
  });

type Trial = {
  run: (prefs: PrinterPrefs) => Promise<Pick<PrinterPrefs, "lastProbeOk" | "lastTestAt">>;
  done: MessageKey;
  failed: MessageKey;
};

const TRIALS: Record<"checking" | "printing", Trial> = {
  checking: {
    run: async ({ host, port }) => ({ lastProbeOk: (await probeEscPosPrinter(host, port)).ok }),
    done: "suite.restaurant.edge.printerProbeOk",
    failed: "suite.restaurant.edge.printerProbeFail",
  },
  printing: {
    run: (prefs) =>
      printTestTicket(prefs).then(
        () => ({ lastProbeOk: true, lastTestAt: new Date().toISOString() }),
        () => ({ lastProbeOk: false }),
      ),
    done: "suite.restaurant.edge.printTestDone",
    failed: "suite.restaurant.edge.printerPrintFail",
  },
};
