import { asJsonObject, parseJson } from "@tamzo/api-client";
import { readText } from "@/lib/json";
import { dropOffPaperLabel } from "@/lib/order-model";
import { losesLetters, printerText, wrapPrinterLine } from "./printer-text";

/** What is printed of an order: a ticket for the kitchen and a copy that goes with the bag. */
export type KitchenTicket = {
  orderNumber?: string;
  fulfillmentMode?: string;
  buyerDisplayName?: string;
  buyerPhone?: string;
  /** An address, or the code of a way to hand over. */
  deliveryAddressLine?: string;
  orderNotes?: string;
  lines?: KitchenTicketLine[];
  scheduledLabel?: string;
  handoff?: string[];
};

export type KitchenTicketLine = {
  quantity?: number;
  title?: string;
  sku?: string;
  notes?: string;
  /** A list of records with a `name`, or its JSON text. */
  modifiers?: unknown;
};

export type TicketLabels = {
  kitchen: string;
  customer: string;
  collection: string;
  delivery: string;
  thankYou: string;
  itemFallback: string;
};

const ENGLISH_LABELS: TicketLabels = {
  kitchen: "KITCHEN",
  customer: "CUSTOMER",
  collection: "COLLECTION",
  delivery: "DELIVERY",
  thankYou: "Thank you",
  itemFallback: "Item",
};

const RULE = "---";

export function formatKitchenTicket(
  ticket: KitchenTicket,
  paperMm: number | undefined,
  labels = ENGLISH_LABELS,
): string {
  const columns = paperColumns(paperMm);
  const isCollection = isCollectionTicket(ticket.fulfillmentMode);
  const dropOff = dropOffPaperLabel(ticket.deliveryAddressLine);
  const address = isCollection || dropOff ? "" : ticket.deliveryAddressLine;
  return printedText(columns, [
    labels.kitchen,
    printerText(ticket.orderNumber),
    isCollection ? labels.collection : labels.delivery,
    printerText(ticket.buyerDisplayName),
    printerText(isCollection ? ticket.buyerPhone : address),
    printerText(dropOff),
    printerText(ticket.orderNotes),
    printerText(ticket.scheduledLabel),
    ...(ticket.handoff ?? []).map(printerText),
    RULE,
    ...dishRows(ticket, labels),
  ]);
}

export function formatCustomerCopy(
  ticket: KitchenTicket,
  paperMm: number | undefined,
  labels = ENGLISH_LABELS,
): string {
  return printedText(paperColumns(paperMm), [
    labels.customer,
    printerText(ticket.orderNumber),
    isCollectionTicket(ticket.fulfillmentMode) ? labels.collection : labels.delivery,
    printerText(ticket.buyerDisplayName),
    printerText(ticket.scheduledLabel),
    RULE,
    ...dishRows(ticket, labels),
    RULE,
    labels.thankYou,
  ]);
}

/** Characters in a line of a 58 mm or an 80 mm roll. */
export function paperColumns(paperMm: number | undefined): number {
  return paperMm === 58 ? 32 : 48;
}

export function isCollectionTicket(fulfillmentMode: string | undefined): boolean {
  return /PICKUP|COLLECTION/i.test(fulfillmentMode ?? "");
}

/** Each entry on lines of its own; an empty one takes no paper. */
function printedText(columns: number, entries: string[]): string {
  const lines = entries.flatMap((entry) => wrapPrinterLine(entry, columns));
  return `${lines.join("\n")}\n`;
}

function dishRows(ticket: KitchenTicket, labels: TicketLabels): string[] {
  return (ticket.lines ?? []).flatMap((line) => [
    `${dishQuantity(line.quantity)}x ${dishName(line, labels.itemFallback)}`,
    ...modifierNames(line.modifiers).map((modifier) => `+ ${printerText(modifier)}`),
    printerText(line.notes),
  ]);
}

/** A name that can't be printed whole has the dish's SKU behind it, to tell it from others. */
function dishName({ title = "", sku = "" }: KitchenTicketLine, fallback: string): string {
  const [name, code] = [printerText(title), printerText(sku)];
  if (!name) return code || printerText(fallback);
  return code && losesLetters(title) && !losesLetters(sku) ? `${name} (${code})` : name;
}

function dishQuantity(value: unknown): number {
  return Math.max(1, Number(value) || 1);
}

function modifierNames(modifiers: unknown): string[] {
  const list = typeof modifiers === "string" ? parseJson(modifiers) : modifiers;
  if (!Array.isArray(list)) return [];
  const names = list.map((modifier) => readText(asJsonObject(modifier)?.name));
  // Told apart before they are folded: two that can't be printed are still two.
  return [...new Set(names.filter(printerText))];
}
