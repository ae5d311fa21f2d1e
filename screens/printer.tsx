import { PrinterSetup } from "@/features/ops/printer/printer-setup";

export default function PrinterScreen() {
  return <PrinterSetup />;
}
