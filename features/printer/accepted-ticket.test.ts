/*
 * Accepts orders through the kitchen engine and reads what arrives at a printer that listens on
 * this machine. `kitchenWithPrinter` stores the printer's settings, places an order and starts the
 * engine, and `accept` then takes the order and stops the engine. Acceptance and printing end at
 * different times, so the tests await the paper or the toast apart from the result of `accept`.
 */
import { waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { startPrinter } from "@/dev/platform/printer";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import { createKitchenEngine } from "@/lib/kitchen/kitchen-engine";
import {
  DEFAULT_PRINTER_PREFS,
  type PrinterPrefs,
  writePrinterPrefs,
} from "@/lib/printing/printer-prefs";

// Node's own sockets stand in for the native module, so tickets travel over a real connection.
jest.mock("react-native-tcp-socket", () => jest.requireActual("node:net"));

beforeEach(() => {
  // Without this entry the app holds that the device can't print over TCP.
  NativeModules.TcpSockets = {};
  // As fast as the real ones; what the kitchen still waits for at the end goes with them.
  jest.useFakeTimers({ advanceTimers: true });
});
afterEach(async () => {
  // The connection to the printer closes a moment after the ticket has come out.
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
});

/** A restaurant that has a new order, and a printer set up as the test wants it. */
async function kitchenWithPrinter(prefs: Partial<PrinterPrefs>, branchId = 12) {
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: "127.0.0.1", ...prefs });
  const { control, session } = await appOnPlatform();
  await usePrefsStore.getState().setSelectedBranchId(branchId);
  const { orderNumber } = control.placeOrder({
    fulfillmentMode: "DELIVERY",
    orderNotes: "Ring twice, the bell at the garden gate is broken.",
    contactless: true,
    branchId: 12,
  });
  const toasts: string[] = [];
  const engine = createKitchenEngine(({ title, body = "" }) =>
    toasts.push(`${title} ${body}`.trim()),
  );
  // The engine gets its session and branch here, before the refresh that lets it learn of the
  // order.
  engine.follow({ active: true, path: "/orders", session, branchId, online: true });
  await engine.operations.refresh();
  return {
    orderNumber,
    toasts,
    accept: async () => {
      const isAccepted = await engine.operations.acceptOrder(orderNumber, 25);
      // Stopping doesn't wait for the printer, and a ticket may still come out afterwards.
      engine.stop();
      return { isAccepted, status: control.order(orderNumber).status };
    },
  };
}

// The widest line must lie within the last 12 columns: 21 to 32 on the narrow paper and 37 to 48
// on the wide one. A ticket laid out for 32 columns would therefore fail on 80 mm.
test.each([
  { paperMm: 58, columns: 32 },
  { paperMm: 80, columns: 48 },
] as const)("an accepted order comes out on $paperMm mm paper", async ({ paperMm, columns }) => {
  const { promise: paper, resolve } = Promise.withResolvers<string[]>();
  const tickets: string[] = [];
  const onTicket = (text: string) => {
    // `push` returns the new length, so the promise resolves with the second ticket, the
    // customer's copy.
    if (tickets.push(text) === 2) resolve(tickets);
  };
  // Port 0 leaves the choice of a free port to the system, which is why `port` is read back.
  const { port, close } = await startPrinter({ port: 0, onTicket });
  const { orderNumber, accept, toasts } = await kitchenWithPrinter({ port, paperMm });
  expect(await accept()).toEqual({ isAccepted: true, status: "ACCEPTED" });
  expect(toasts).toEqual([]);
  const [kitchen = "", customer = ""] = await paper;
  await close();

  expect(kitchen).toMatch(new RegExp(`^KITCHEN\n${orderNumber}\nDELIVERY\n`));
  expect(kitchen).toContain("Contactless delivery");
  expect(customer).toMatch(new RegExp(`^CUSTOMER\n${orderNumber}\n`));
  const widest = Math.max(...kitchen.split("\n").map((line) => line.length));
  expect(widest).toBeLessThanOrEqual(columns);
  expect(widest).toBeGreaterThan(columns - 12);
});

test("the ticket of another branch's order has its customer's wishes, too", async () => {
  const { promise: paper, resolve } = Promise.withResolvers<string>();
  const { port, close } = await startPrinter({ port: 0, onTicket: resolve });
  // Without the customer's copy a single ticket is due, so the first one can resolve `paper`.
  const { accept } = await kitchenWithPrinter({ port, customerCopy: false }, 13);
  await accept();
  expect(await paper).toContain("Contactless delivery");
  await close();
});

test("a printer that is switched off costs nobody an order", async () => {
  // Opening and closing a printer yields a port on which nothing listens any more.
  const { port, close } = await startPrinter({ port: 0, onTicket: () => {} });
  await close();
  const { orderNumber, accept, toasts } = await kitchenWithPrinter({ port });
  expect(await accept()).toEqual({ isAccepted: true, status: "ACCEPTED" });
  // The order is accepted before the print has failed; the message about it follows later.
  expect(toasts).toEqual([]);
  await waitFor(
    () => expect(toasts).toEqual([`Print failed. Check host, port, and network. #${orderNumber}`]),
    { timeout: 10_000 },
  );
});
