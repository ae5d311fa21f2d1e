/*
 * Turns an order number into paper: reads this device's printer settings, fetches the ticket
 * through the API, lays it out as text and sends it to the printer over TCP. An accepted order
 * enters at printAcceptedOrder and passes through printConfiguredKitchenTicket, which turns errors
 * into outcomes, to printKitchenTicket, which throws them. What the order list knows of the order
 * travels along as a TicketExtra. The test ticket takes a shorter way: it needs no order and
 * leaves the list of printed tickets alone.
 */
import { asJsonObject, type RestaurantOrder } from "@tamzo/api-client";
import type { SuiteToastMessage } from "@tamzo/suite-ui/signals";
import { api } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { readText } from "@/lib/json";
import {
  formatCustomerCopy,
  formatKitchenTicket,
  type KitchenTicket,
  type KitchenTicketLine,
} from "./kitchen-ticket";
import { isTcpPrinterAvailable, printEscPosText } from "./print-job";
import { notePrintedTicket } from "./printed-tickets";
import { type PrinterPrefs, readPrinterPrefs } from "./printer-prefs";
import { printerTicketExtra, type TicketExtra } from "./ticket-extra";

/** "skipped" when staff want no automatic print, "unavailable" when this build can't print. */
export type PrintOutcome = "printed" | "skipped" | "no-host" | "unavailable" | "failed";

/** Prints an order as this device is set up to, after an accept or at the press of a button. */
export async function printConfiguredKitchenTicket(
  orderNumber: string,
  options: { ignoreAutoPrint?: boolean; ticket?: TicketExtra } = {},
): Promise<PrintOutcome> {
  const prefs = await readPrinterPrefs();
  const { ignoreAutoPrint = false, ticket } = options;
  if (!ignoreAutoPrint && !prefs.autoPrint) return "skipped";
  // Without `ignoreAutoPrint` a missing host counts as "skipped", so printAcceptedOrder shows no
  // warning on a device that has no printer set up. Whoever asks for the print explicitly gets
  // "no-host" instead.
  if (!prefs.host) return ignoreAutoPrint ? "no-host" : "skipped";
  if (!isTcpPrinterAvailable()) return "unavailable";
  try {
    await printKitchenTicket(orderNumber, prefs, ticket);
    return "printed";
  } catch {
    // The fetch, an empty ticket and the printer all end up here alike; the cause is not passed
    // on.
    return "failed";
  }
}

/** Prints an order that was just accepted, and says so when that fails: nobody would miss the ticket. */
export async function printAcceptedOrder(
  orderNumber: string,
  order: RestaurantOrder | undefined,
  showToast: (message: SuiteToastMessage) => void,
): Promise<PrintOutcome> {
  const ticket = printerTicketExtra(order, i18n.t);
  const outcome = await printConfiguredKitchenTicket(orderNumber, { ticket });
  if (outcome === "failed" || outcome === "unavailable") {
    // By now the next order may be the one on screen.
    const title = i18n.t("suite.restaurant.edge.printerPrintFail");
    showToast({ tone: "warning", title, body: `#${orderNumber}` });
  }
  return outcome;
}

/** Prints the kitchen's ticket and then, if wanted, the customer's copy. */
export async function printKitchenTicket(
  orderNumber: string,
  prefs?: PrinterPrefs,
  extra?: TicketExtra,
): Promise<void> {
  const { host, port, paperMm, customerCopy } = prefs ?? (await readPrinterPrefs());
  // readTicket sets neither of the members of TicketExtra, so the spread adds to the fetched
  // ticket and replaces nothing in it.
  const ticket = { ...readTicket(await api.getKitchenTicket(orderNumber)), ...extra };
  // Refused only when number and lines are both missing; a ticket with a number and no lines still
  // prints. Thrown before the printer is reached and before the order is noted.
  if (!ticket.orderNumber && !ticket.lines?.length) throw new Error("EMPTY_TICKET");
  const labels = {
    kitchen: i18n.t("suite.restaurant.edge.ticketKitchen"),
    customer: i18n.t("suite.restaurant.edge.ticketCustomer"),
    collection: i18n.t("suite.restaurant.edge.ticketCollection"),
    delivery: i18n.t("suite.restaurant.edge.ticketDelivery"),
    thankYou: i18n.t("suite.restaurant.edge.ticketThankYou"),
    itemFallback: i18n.t("suite.restaurant.edge.ticketItemFallback"),
  };
  const texts = [formatKitchenTicket(ticket, paperMm, labels)];
  if (customerCopy) texts.push(formatCustomerCopy(ticket, paperMm, labels));
  await printEscPosText(host, port, ...texts);
  // Must follow the printer call: noted earlier, an order whose print failed would count as
  // printed for hasPrintedTicket.
  await notePrintedTicket(orderNumber);
}

export function printTestTicket({ host, port, paperMm }: PrinterPrefs): Promise<void> {
  const lines = [
    "Tamzo",
    i18n.t("suite.restaurant.edge.printTestBody"),
    `Host: ${host}`,
    `Port: ${port}`,
    `Paper: ${paperMm}mm`,
    new Date().toISOString(),
  ];
  return printEscPosText(host, port, lines.map((line) => `${line}\n`).join(""));
}

/**
 * Reads an answer of unknown shape member by member. Anything but an object is read as an empty
 * one, and `lines` that are no array become an empty list.
 */
function readTicket(value: unknown): KitchenTicket {
  const record = asJsonObject(value) ?? {};
  return {
    orderNumber: readText(record.orderNumber),
    fulfillmentMode: readText(record.fulfillmentMode),
    buyerDisplayName: readText(record.buyerDisplayName),
    buyerPhone: readText(record.buyerPhone),
    deliveryAddressLine: readText(record.deliveryAddressLine),
    orderNotes: readText(record.orderNotes),
    lines: Array.isArray(record.lines) ? record.lines.flatMap(readLine) : [],
  };
}

/**
 * Answers a list of one or none, so that flatMap drops entries that are no objects. A missing
 * quantity counts as 1, and a quantity of "2" becomes the number 2.
 */
function readLine(value: unknown): KitchenTicketLine[] {
  const line = asJsonObject(value);
  if (!line) return [];
  return [
    {
      quantity: Number(line.quantity ?? 1),
      title: readText(line.title),
      sku: readText(line.sku),
      notes: readText(line.notes),
      modifiers: line.modifiers,
    },
  ];
}
