import type { PrintOutcome } from "./print-ticket";

const onTheirWay = new Map<string, Promise<PrintOutcome>>();

/**
 * Prints an order's ticket. Where one is on its way already, that is the answer: a dish with two of
 * them is cooked twice.
 */
export async function printOnce(
  orderNumber: string,
  print: () => Promise<PrintOutcome>,
): Promise<PrintOutcome> {
  const earlier = onTheirWay.get(orderNumber);
  if (earlier) {
    const outcome = await earlier;
    return outcome === "skipped" ? printOnce(orderNumber, print) : outcome;
  }
  const printing = print().finally(() => onTheirWay.delete(orderNumber));
  onTheirWay.set(orderNumber, printing);
  return printing;
}
