/*
 * Drives the printing functions over real TCP connections to a test printer on this machine, which
 * collects each finished ticket in jobs. A fresh printer starts before each test, and setUp then
 * saves preferences that point to its port, so it has to run inside a test. Cases about refusals,
 * time limits and late connections replace createConnection or the clock instead, and must restore
 * both for the tests after them.
 */
import { once } from "node:events";
import net, { type AddressInfo, createServer } from "node:net";
import { waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { startPrinter } from "@/dev/platform/printer";
import { api } from "@/lib/api";
import { delay } from "@/lib/delay";
import { printConfiguredKitchenTicket, printEscPosText, probeEscPosPrinter } from "./";
import { DEFAULT_PRINTER_PREFS, type PrinterPrefs, writePrinterPrefs } from "./printer-prefs";

// The phone's socket library becomes Node's own, which is also why a spy on net.createConnection
// sees the connections that the printing code opens.
jest.mock("react-native-tcp-socket", () => jest.requireActual("node:net"));
jest.mock("@/lib/api", () => ({ api: { getKitchenTicket: jest.fn() } }));
// Nobody has to wait here for a printer that is busy: half a second is over at once.
jest.mock("@/lib/delay", () => ({
  delay: jest.fn(() => new Promise((resolve) => setTimeout(resolve, 10))),
}));

const HOST = "127.0.0.1";
const order = { orderNumber: 1042, lines: [{ title: "Soup", quantity: "2" }, null] };

let printer: Awaited<ReturnType<typeof startPrinter>>;
type Job = { text: string; bytes: number[] };
let jobs: Job[];

beforeEach(async () => {
  NativeModules.TcpSockets = {};
  jest.mocked(api.getKitchenTicket).mockReset().mockResolvedValue(order);
  // A ticket may still come out when the next test has begun.
  const ownJobs: Job[] = [];
  // The printer's callback holds ownJobs, not the shared variable, so a late ticket lands in the
  // list of the test that sent it.
  jobs = ownJobs;
  // Port 0 lets the system pick a free port; tests read the real one from printer.port.
  printer = await startPrinter({
    port: 0,
    onTicket: (text, bytes) => ownJobs.push({ text: text.trim(), bytes: [...bytes] }),
  });
});
afterEach(() => printer.close());

const setUp = (prefs: Partial<PrinterPrefs>) =>
  writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: HOST, port: printer.port, ...prefs });

test("a job is the text between start and cut, byte for byte", async () => {
  await printEscPosText(` ${HOST} `, printer.port, "A\r\n");
  await waitFor(() => expect(jobs).toHaveLength(1));
  // In order: initialise (1b 40), justify left (1b 61 00), the letter A (41), one line feed (0a)
  // made from the CR LF pair, feed four lines (1b 64 04) and cut (1d 56 00). The blanks around the
  // host are trimmed before connecting.
  expect(jobs[0]?.bytes).toEqual([
    0x1b, 0x40, 0x1b, 0x61, 0x00, 0x41, 0x0a, 0x1b, 0x64, 0x04, 0x1d, 0x56, 0x00,
  ]);
});

test("an accepted order prints for the kitchen and then for the customer, in one go", async () => {
  const connect = jest.spyOn(net, "createConnection");
  await setUp({ paperMm: 58 });
  const ticket = { handoff: ["No utensils"] };
  expect(await printConfiguredKitchenTicket("TZ-1042", { ticket })).toBe("printed");
  await waitFor(() => expect(jobs).toHaveLength(2));
  expect(jobs.map(({ text }) => text)).toEqual([
    "KITCHEN\n1042\nDELIVERY\nNo utensils\n---\n2x Soup",
    "CUSTOMER\n1042\nDELIVERY\n---\n2x Soup\n---\nThank you",
  ]);
  // Many printers would refuse another connection so soon.
  expect(connect).toHaveBeenCalledTimes(1);
  connect.mockRestore();
});

test("a dish in any language reaches the printer in bytes that it can't misread", async () => {
  await setUp({ customerCopy: false });
  const lines = [
    { title: "Café crème", quantity: 2 },
    { title: "شاورما دجاج", sku: "SHW-1" },
  ];
  jest.mocked(api.getKitchenTicket).mockResolvedValue({ orderNumber: "TZ-1", lines });
  expect(await printConfiguredKitchenTicket("TZ-1")).toBe("printed");
  await waitFor(() => expect(jobs).toHaveLength(1));
  // The Arabic title leaves only the mark for unprintable text, so the SKU follows to tell the
  // dish from others. Its missing quantity counts as 1.
  expect(jobs[0]?.text).toMatch(/2x Cafe creme\n1x \[\?\] \(SHW-1\)$/);
  expect(Math.max(...(jobs[0]?.bytes ?? []))).toBeLessThan(0x7f);
});

// Without a host, an automatic print is skipped quietly, while a print by hand says what is
// missing. The row with port 1 expects a refused connection, which ends as a failure both ways.
test.each([
  { prefs: { autoPrint: false }, automatic: "skipped", byHand: "printed" },
  { prefs: { host: " " }, automatic: "skipped", byHand: "no-host" },
  { prefs: { port: 1 }, automatic: "failed", byHand: "failed" },
])("with $prefs an accept is $automatic and the button $byHand", async (row) => {
  await setUp({ customerCopy: false, ...row.prefs });
  expect(await printConfiguredKitchenTicket("TZ-1")).toBe(row.automatic);
  expect(await printConfiguredKitchenTicket("TZ-1", { ignoreAutoPrint: true })).toBe(row.byHand);
});

test("a build without sockets, an empty ticket and a failed read all end in an answer", async () => {
  await setUp({});
  jest.mocked(api.getKitchenTicket).mockResolvedValueOnce({ lines: [] });
  expect(await printConfiguredKitchenTicket("TZ-1")).toBe("failed");
  jest.mocked(api.getKitchenTicket).mockRejectedValueOnce(new Error("Down."));
  expect(await printConfiguredKitchenTicket("TZ-1")).toBe("failed");
  // Taken away last, as the two cases before it need sockets to get as far as the ticket. The next
  // beforeEach puts the module back.
  NativeModules.TcpSockets = undefined;
  expect(await printConfiguredKitchenTicket("TZ-1")).toBe("unavailable");
  expect(await probeEscPosPrinter(HOST, printer.port)).toEqual({
    ok: false,
    error: "TCP_SOCKET_UNAVAILABLE",
  });
  expect(jobs).toEqual([]);
});

test("a probe finds the printer and prints nothing", async () => {
  // A probe sends the initialise code alone, with no text and no cut, so no job comes of it.
  expect(await probeEscPosPrinter(HOST, printer.port)).toEqual({ ok: true });
  await printer.close();
  expect(jobs).toEqual([]);
  expect(await probeEscPosPrinter(HOST, printer.port)).toMatchObject({
    ok: false,
    error: expect.stringContaining("ECONNREFUSED"),
  });
  expect(await probeEscPosPrinter(" ", 9100)).toEqual({ ok: false, error: "HOST_REQUIRED" });
});

test("a printer that is busy with another device's ticket gets this one, too", async () => {
  await printer.close();
  // Not awaited yet: with nothing listening, the first attempt is refused, and the job can only
  // succeed once a printer opens on the same port.
  const print = printEscPosText(HOST, printer.port, "A");
  await waitFor(() => expect(delay).toHaveBeenCalledWith(500));
  const tickets: string[] = [];
  printer = await startPrinter({
    port: printer.port,
    onTicket: (text) => tickets.push(text.trim()),
  });
  await print;
  expect(tickets).toEqual(["A"]);
});

// Only a refusal within a second and before connecting is tried again. The wait is counted in
// steps of 500 ms from 0 up to and including 6000, which makes 13 tries. A failure after 3000 ms
// is too slow for a busy printer, and one after connecting may have printed something, so a second
// try could print the ticket twice.
test.each([
  { what: "refuses each connection at once", failsAfterMs: 5, tries: 13 },
  { what: "is switched off", failsAfterMs: 3000, tries: 1 },
  { what: "breaks off with a ticket half done", connects: true, failsAfterMs: 5, tries: 1 },
])("a printer that $what is tried $tries times", async ({ connects, failsAfterMs, tries }) => {
  jest.useFakeTimers();
  const connect = jest.spyOn(net, "createConnection").mockImplementation(((
    _address: object,
    onConnect: () => void,
  ) => {
    if (connects) setTimeout(onConnect, 1);
    return {
      // The failure's time runs from the moment the error handler is registered, which happens as
      // soon as the connection is created. As write never reports back, no job here can end well.
      on: (_event: string, fail: (error: string) => void) =>
        setTimeout(() => fail("The printer is gone."), failsAfterMs),
      write: () => {},
      destroy: () => {},
    };
  }) as never);
  // The catch is attached before the clock moves, so the rejection is handled whenever it comes.
  const print = printEscPosText(HOST, 9100, "A").catch(String);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await print).toBe("Error: The printer is gone.");
  expect(connect).toHaveBeenCalledTimes(tries);
  connect.mockRestore();
  jest.useRealTimers();
});

test("a printer that is off keeps no thread of the phone waiting beyond the limit", async () => {
  const connect = jest.spyOn(net, "createConnection");
  await probeEscPosPrinter(HOST, printer.port);
  await printEscPosText(HOST, printer.port, "A");
  const limits = connect.mock.calls.map(([options]) => options);
  // The probe comes first with its shorter limit, then the print.
  expect(limits).toMatchObject([{ connectTimeout: 2500 }, { connectTimeout: 4000 }]);
  connect.mockRestore();
});

test("a printer that stops taking data half-way is given up after four seconds", async () => {
  // Only timers and the date are faked. The socket's events need the real nextTick, queueMicrotask
  // and setImmediate, or the connection would never be made.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const hanging = createServer({ pauseOnConnect: true }).listen(0, HOST);
  await once(hanging, "listening");
  const { port } = hanging.address() as AddressInfo;
  // The server accepts but never reads, so a job of 20 million characters can't fit into the
  // buffers and its write stays unfinished.
  const print = printEscPosText(HOST, port, "A".repeat(20_000_000)).catch(String);
  const [socket] = await once(hanging, "connection");
  jest.advanceTimersByTime(3999);
  // A plain string settles at once, so the race shows whether the print is over without waiting
  // for it.
  expect(await Promise.race([print, "still waiting"])).toBe("still waiting");
  jest.advanceTimersByTime(1);
  expect(await print).toBe("Error: TCP_TIMEOUT");
  // The server can close fully only when its last connection is gone.
  socket.destroy();
  hanging.close();
  jest.useRealTimers();
});

test("a connection that has yet to begin is closed only once it has", async () => {
  jest.useFakeTimers();
  const socket = { on: jest.fn(), write: jest.fn(), end: jest.fn(), destroy: jest.fn() };
  const connect = jest.spyOn(net, "createConnection").mockReturnValue(socket as never);
  const probe = probeEscPosPrinter(HOST, 9100);
  // The limit passes before the connection callback has run, so the probe fails while the socket
  // is left alone.
  jest.advanceTimersByTime(2500);
  expect(await probe).toEqual({ ok: false, error: "TCP_TIMEOUT" });
  expect(socket.destroy).not.toHaveBeenCalled();

  const onConnect = connect.mock.calls[0]?.[1] as unknown as () => void;
  // The connection begins after the probe has given its answer: it must be closed then, without
  // sending the job.
  onConnect();
  expect(socket.destroy).toHaveBeenCalled();
  expect(socket.write).not.toHaveBeenCalled();
  connect.mockRestore();
  jest.useRealTimers();
});
