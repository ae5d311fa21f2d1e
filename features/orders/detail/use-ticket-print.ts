/*
 * Gives a function that prints one kitchen ticket as the "print" task and tells staff how it went.
 * The outcome of the print picks the toast from a table.
 */
import { type SuiteToastTone, useSuiteToast } from "@tamzo/suite-ui";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import {
  type PrintOutcome,
  printConfiguredKitchenTicket,
  printerTicketExtra,
  printOnce,
} from "@/lib/printing";
import type { OpenOrder } from "./open-order";

/** Prints the order's ticket because staff ask for it, whether tickets print by themselves or not. */
export function useTicketPrint({ order, tasks }: Pick<OpenOrder, "order" | "tasks">) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { orderNumber } = order;
  return () =>
    tasks.run("print", orderNumber, async () => {
      // Accepting an order prints through printOnce under the same order number, so both kinds of
      // ticket pass through one gate.
      const outcome = await printOnce(orderNumber, () =>
        printConfiguredKitchenTicket(orderNumber, {
          ignoreAutoPrint: true,
          ticket: printerTicketExtra(order, t),
        }),
      );
      // Ends without a toast, and narrows the outcome to the keys that ANSWERS has.
      if (outcome === "skipped") return;
      const { tone, title } = ANSWERS[outcome];
      toast.show({ tone, title: t(title) });
    });
}

type Answer = { tone: SuiteToastTone; title: MessageKey };

/**
 * Declared below the hook, yet ready in time: it is read only when a print ends, long after the
 * module has loaded. A new outcome needs an entry here to compile.
 */
const ANSWERS: Record<Exclude<PrintOutcome, "skipped">, Answer> = {
  printed: { tone: "success", title: "suite.restaurant.ops.printTicketDone" },
  "no-host": { tone: "warning", title: "suite.restaurant.edge.printerHostRequired" },
  unavailable: { tone: "warning", title: "suite.restaurant.edge.printerTcpUnavailable" },
  failed: { tone: "danger", title: "suite.restaurant.edge.printerPrintFail" },
};
