import { asJsonObject, parseJson } from "@tamzo/api-client";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";

/** The receipt printer of this device, whoever is signed in. */
export type PrinterPrefs = {
  /** Print the kitchen ticket as soon as an order is accepted. */
  autoPrint: boolean;
  /** Print a second ticket that goes with the bag. */
  customerCopy: boolean;
  paperMm: 58 | 80;
  host: string;
  port: number;
  lastProbeOk?: boolean;
  lastTestAt?: string;
};

export const DEFAULT_PRINTER_PORT = 9100;

export const DEFAULT_PRINTER_PREFS: Readonly<PrinterPrefs> = {
  autoPrint: true,
  customerCopy: true,
  paperMm: 80,
  host: "",
  port: DEFAULT_PRINTER_PORT,
};

/** What is known of a printer at an address where none was tried yet. */
export const UNTRIED = {
  lastProbeOk: undefined,
  lastTestAt: undefined,
} satisfies Partial<PrinterPrefs>;

const STORAGE_KEY = "tamzo_suite_printer_prefs";

export async function readPrinterPrefs(): Promise<PrinterPrefs> {
  return normalizePrinterPrefs(parseJson((await readPersisted(STORAGE_KEY)) ?? ""));
}

export function writePrinterPrefs(prefs: PrinterPrefs): Promise<void> {
  return writePersisted(STORAGE_KEY, JSON.stringify(prefs));
}

/** Usable settings from a stored record; the printer's address comes from `base` if it has none. */
export function normalizePrinterPrefs(
  raw: unknown,
  base: PrinterPrefs = DEFAULT_PRINTER_PREFS,
): PrinterPrefs {
  const { autoPrint, customerCopy, paperMm, host, port, lastProbeOk, lastTestAt } =
    asJsonObject(raw) ?? {};
  return {
    autoPrint: autoPrint !== false,
    customerCopy: customerCopy !== false,
    paperMm: paperMm === 58 ? 58 : 80,
    host: typeof host === "string" ? host.trim() : base.host,
    port: usablePort(port ?? base.port),
    lastProbeOk: typeof lastProbeOk === "boolean" ? lastProbeOk : base.lastProbeOk,
    lastTestAt: typeof lastTestAt === "string" ? lastTestAt : base.lastTestAt,
  };
}

function usablePort(value: unknown): number {
  const port = Number(value);
  return port >= 1 && port <= 65_535 ? Math.floor(port) : DEFAULT_PRINTER_PORT;
}
