/*
 * Shows PrinterSetup at /printer, with no props to pass on.
 */
import { PrinterSetup } from "@/features/printer/printer-setup";

export default function PrinterScreen() {
  return <PrinterSetup />;
}
