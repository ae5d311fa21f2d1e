import type { RestaurantOrder, RestaurantOrderLine } from "@tamzo/api-client";
import { i18n } from "@/lib/i18n";

/** One row of an order's list of dishes. */
export type FormattedOrderLine = {
  key: string;
  quantity: number;
  title: string;
  modifiers: string;
  note: string;
  /** Minor units. */
  amount?: number;
  currency?: string;
};

export function itemCount(order: RestaurantOrder): number {
  const lines = order.lines?.length ? order.lines : [order];
  return lines.reduce((count, line) => count + Math.max(1, line.quantity || 1), 0);
}

/** The dishes by name alone, such as "Falafel wrap, Fries". */
export function compactItemSummary(order: RestaurantOrder): string {
  if (!order.lines?.length) return order.sku?.trim() ?? "";
  return order.lines.map(lineName).filter(Boolean).join(", ");
}

/** The dishes with their quantities, such as "2× Falafel wrap, 1× Fries". */
export function queueItemSummary(order: RestaurantOrder, fallback = itemFallback()): string {
  if (order.lines?.length) {
    return order.lines
      .map((line) => `${quantityOf(line)}× ${endLeftToRight(lineName(line) || fallback)}`)
      .join(", ");
  }
  return order.sku ? `${quantityOf(order)}× ${order.sku}` : "";
}

/** Each chosen option of the order, once. */
export function modifierSummary(order: RestaurantOrder): string {
  return [...new Set(order.lines?.flatMap(modifierNames))].join(", ");
}

export function formattedLines(
  order: RestaurantOrder,
  fallback = itemFallback(),
): FormattedOrderLine[] {
  if (order.lines?.length) {
    return order.lines.map((line, index) => ({
      key: `${line.sku || "line"}-${index}`,
      quantity: quantityOf(line),
      title: lineName(line) || fallback,
      modifiers: modifierNames(line).join(", "),
      note: line.notes?.trim() ?? "",
      amount: line.lineTotal ?? line.unitPrice,
      currency: line.currency?.trim() || undefined,
    }));
  }
  if (!order.sku) return [];
  return [
    {
      key: order.sku,
      quantity: quantityOf(order),
      title: order.sku,
      modifiers: "",
      note: "",
      amount: order.amount,
      currency: order.currency?.trim() || undefined,
    },
  ];
}

/** No screen calls this. */
export function orderHasCustomerNote(order: RestaurantOrder): boolean {
  return [order.orderNotes, ...(order.lines ?? []).map((line) => line.notes)].some((note) =>
    note?.trim(),
  );
}

export function modifierNames(line: RestaurantOrderLine): string[] {
  return (line.modifiers ?? []).map((modifier) => modifier.name?.trim() ?? "").filter(Boolean);
}

const quantityOf = ({ quantity = 1 }: { quantity?: number }) =>
  Number.isNaN(quantity) ? 1 : quantity;

const lineName = (line: RestaurantOrderLine) => line.title?.trim() || line.sku || "";

const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;

/** After an Arabic or Hebrew name, the next dish's quantity would be drawn before that name. */
const endLeftToRight = (name: string) => (RIGHT_TO_LEFT.test(name) ? `${name}\u200e` : name);

const itemFallback = () => i18n.t("suite.restaurant.ops.itemFallback");
