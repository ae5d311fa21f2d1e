import { api } from "@/lib/api";
import { readSelectedBranch } from "@/lib/branch/selected-branch";
import { readJsonObject } from "@/lib/json";
import { isLiveStaffSession } from "@/lib/live";
import {
  normalizePrinterPrefs,
  type PrinterPrefs,
  readPrinterPrefs,
  UNTRIED,
} from "@/lib/printing/printer-prefs";

/** The printer of the selected branch, or the one that this device knows when the branch has none. */
export async function loadPrinterPrefs(): Promise<PrinterPrefs> {
  const own = await readPrinterPrefs();
  if (!isLiveStaffSession()) return own;
  const branch = await readSelectedBranch().catch(() => undefined);
  const shared = readJsonObject(branch?.printerPrefsJson ?? branch?.printerPrefs);
  if (!shared) return own;
  const prefs = normalizePrinterPrefs(shared, own);
  const isOwnPrinter = prefs.host === own.host && prefs.port === own.port;
  return isOwnPrinter ? prefs : normalizePrinterPrefs(shared, { ...own, ...UNTRIED });
}

/** Lets the branch's other devices take the settings over. Without an account there are none. */
export async function sharePrinterPrefs(printerPrefs: PrinterPrefs): Promise<void> {
  if (!isLiveStaffSession()) return;
  const branch = await readSelectedBranch();
  if (branch?.id) await api.patchRestaurantBranchOps(Number(branch.id), { printerPrefs });
}
