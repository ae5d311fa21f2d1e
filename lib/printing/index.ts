export {
  isTcpPrinterAvailable,
  type PrinterProbeResult,
  printEscPosText,
  probeEscPosPrinter,
} from "./print-job";
export {
  type PrintOutcome,
  printConfiguredKitchenTicket,
  printKitchenTicket,
  printTestTicket,
} from "./print-ticket";
