export {
  isTcpPrinterAvailable,
  type PrinterProbeResult,
  printEscPosText,
  probeEscPosPrinter,
} from "./print-job";
export { printOnce } from "./print-once";
export {
  type PrintOutcome,
  printAcceptedOrder,
  printConfiguredKitchenTicket,
  printKitchenTicket,
  printTestTicket,
} from "./print-ticket";
export { hasPrintedTicket } from "./printed-tickets";
export { printerTicketExtra, type TicketExtra } from "./ticket-extra";
