/*
 * Drives the settings store against a simulated platform and a printer on this machine.
 * `openSettings` prepares the branch, creates the store and loads it; the tests then type, leave
 * fields and press as staff would. They compare up to four places that must agree: the store, the
 * branch on the platform, the device's own copy and the toasts. Calls without `await` are
 * deliberate, as they let the next step fall into a running save or test.
 */
import { NativeModules } from "react-native";
import { startPrinter } from "@/dev/platform/printer";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import {
  DEFAULT_PRINTER_PREFS,
  readPrinterPrefs,
  UNTRIED,
  writePrinterPrefs,
} from "@/lib/printing/printer-prefs";
import { createPrinterSettings } from "./printer-settings";

jest.mock("react-native-tcp-socket", () => jest.requireActual("node:net"));

const branchOps = "/api/v1/restaurant/branches/12/ops";

/**
 * `branchSettings` are put on the platform's first branch before the store loads, so that `load`
 * finds them.
 */
async function openSettings(branchSettings = {}) {
  const app = await appOnPlatform();
  Object.assign(app.restaurant.branches[0] ?? {}, branchSettings);
  const toasts: string[] = [];
  const store = createPrinterSettings({ show: ({ title }) => toasts.push(title), hide: () => {} });
  await store.getState().load();
  // `settings` is a getter and has to be called again after each step, since a kept result would
  // show old state. `branch` is the platform's own object and shows what has been saved there.
  return { ...app, toasts, settings: store.getState, branch: app.restaurant.branches[0] };
}

beforeEach(async () => {
  NativeModules.TcpSockets = {};
  // The device's prefs outlast a test, so each starts from the defaults.
  await writePrinterPrefs(DEFAULT_PRINTER_PREFS);
});
afterEach(() => jest.restoreAllMocks());

test("changes made during a save go out as one", async () => {
  const { settings, branch } = await openSettings();
  const write = jest.spyOn(api, "patchRestaurantBranchOps");
  settings().typeHost(" 10.0.0.5 ");
  // Not awaited, so that the port and the second host below arrive while this save is still under
  // way.
  const first = settings().leaveHost();
  settings().typePort("0a9200");
  await settings().leavePort();
  await settings().change({ host: "10.0.0.6" });
  await first;

  // The first write still has port 9100, as the new one had not been left yet. The second carries
  // the port and the later host together. The typed spaces, the letter and the leading zero are
  // gone.
  expect(write.mock.calls.map(([, { printerPrefs }]) => printerPrefs)).toMatchObject([
    { host: "10.0.0.5", port: 9100 },
    { host: "10.0.0.6", port: 9200 },
  ]);
  expect(settings()).toMatchObject({ portText: "9200", task: null });
  expect(branch?.printerPrefs).toMatchObject({ host: "10.0.0.6", port: 9200 });
  expect(await readPrinterPrefs()).toMatchObject({ host: "10.0.0.6", port: 9200 });
});

test("a refused change is taken back, here and on the screen", async () => {
  const { settings, toasts, control } = await openSettings();
  // The platform refuses the save that follows, after the new port has already been typed into the
  // store.
  control.fail({ path: branchOps, status: 409, message: "The branch is closed for good." });
  settings().typePort("9200");
  await settings().leavePort();
  expect(toasts).toEqual(["The branch is closed for good."]);
  expect(settings()).toMatchObject({ portText: "9100", prefs: { port: 9100 } });
  // The device's copy must go back as well, or the refused port would return with the next load.
  expect(await readPrinterPrefs()).toMatchObject({ port: 9100 });
});

test("while the list lacks the selected branch, no other's printer is shown or changed", async () => {
  const { settings, branch } = await openSettings({ printerPrefs: { host: "10.0.0.9" } });
  // The platform's list has no branch 99, so loading falls back to the device's own prefs.
  usePrefsStore.setState({ selectedBranchId: 99 });
  await settings().load();
  expect(settings().prefs).toEqual(DEFAULT_PRINTER_PREFS);
  await settings().change({ host: "10.0.0.5" });
  // The change is dropped altogether. Even the device keeps its old host, as the save can't reach
  // the selected branch.
  expect(settings().prefs).toEqual(DEFAULT_PRINTER_PREFS);
  expect(branch?.printerPrefs).toEqual({ host: "10.0.0.9" });
});

// Nothing at all, and the numbers just outside the range of 1 to 65535.
test.each(["", "0", "65536"])("the port “%s” is refused and nothing is saved", async (text) => {
  const { settings, branch } = await openSettings();
  // A copy is needed: `branch` is live, and comparing it with itself would hide a save.
  const before = structuredClone(branch?.printerPrefs);
  settings().typePort(text);
  await settings().leavePort();
  expect(settings()).toMatchObject({ isPortInvalid: true, prefs: { port: 9100 } });
  expect(branch?.printerPrefs).toEqual(before);
});

test("a branch's settings count, also as a text; the device fills in the address", async () => {
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: "10.0.0.7", autoPrint: false });
  // The text wins over the object, so port 1 isn't taken. It names the paper alone: host and port
  // come from the device, but the device's `autoPrint: false` doesn't count.
  const { settings } = await openSettings({
    printerPrefsJson: '{"paperMm":58}',
    printerPrefs: { port: 1 },
  });
  expect(settings().prefs).toMatchObject({
    host: "10.0.0.7",
    port: 9100,
    paperMm: 58,
    autoPrint: true,
  });
});

test("the address on the screen is tried, before its field is left", async () => {
  const { settings, toasts, branch } = await openSettings();
  const { promise: ticket, resolve: onTicket } = Promise.withResolvers<string>();
  const { port, close } = await startPrinter({ port: 0, onTicket });
  settings().typeHost("127.0.0.1");
  settings().typePort(String(port));
  // Neither field has been left, so the test itself has to take over what was typed and save it
  // with the result.
  await settings().printTest();
  expect(await ticket).toContain("Kitchen printer test");
  expect(branch?.printerPrefs).toMatchObject({ port, lastProbeOk: true });

  // The same address now has nobody listening, which must turn the earlier success into a failure.
  await close();
  await settings().probe();
  expect(settings().prefs).toMatchObject({ lastProbeOk: false });
  expect(toasts).toEqual(["Test ticket marked as printed.", "Could not reach the printer."]);
});

test("another address is another printer, of which nothing is known", async () => {
  const tried = { host: "10.0.0.5", lastProbeOk: true, lastTestAt: "2026-05-08T19:00:00Z" };
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, ...tried });
  const { settings, branch } = await openSettings({ printerPrefs: { ...tried, port: 9100 } });
  // Leaving a field without a change keeps the results of earlier tests.
  await settings().leaveHost();
  expect(settings().prefs).toMatchObject(tried);
  settings().typeHost("10.0.0.6");
  await settings().leaveHost();
  expect(settings().prefs).toMatchObject(UNTRIED);
  // The old result must be gone from what is shared, too, or other devices would take it for the
  // new printer's.
  expect(branch?.printerPrefs).not.toHaveProperty("lastProbeOk");

  // A second device, which still knows the printer at the old address.
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, ...tried });
  await settings().load();
  expect(settings().prefs).toMatchObject({ host: "10.0.0.6", ...UNTRIED });
});

test("a test pressed straight from a field waits for that field's save, and only if it is kept", async () => {
  const { settings, toasts, control } = await openSettings();
  const { port, close } = await startPrinter({ port: 0, onTicket: () => {} });
  settings().typeHost("127.0.0.1");
  settings().typePort(String(port));
  // Not awaited, as with a press that takes the focus from the field: the save has begun when the
  // test is asked for.
  void settings().leavePort();
  await settings().probe();
  expect(settings().prefs).toMatchObject({ port, lastProbeOk: true });

  control.fail({ path: branchOps, status: 409, message: "The branch is closed for good." });
  settings().typeHost("10.0.0.5");
  void settings().leaveHost();
  await settings().probe();
  // The second test leaves no toast of its own. Its address was refused, so there was nothing to
  // try.
  expect(toasts).toEqual(["Printer is reachable.", "The branch is closed for good."]);
  await close();
});

test("a refused change leaves alone what a test of the printer has saved", async () => {
  const { settings, control } = await openSettings();
  const { port, close } = await startPrinter({ port: 0, onTicket: () => {} });
  settings().typeHost("127.0.0.1");
  settings().typePort(String(port));
  // Saves the typed address and the good result, which become the state that a later refusal has
  // to return to.
  await settings().probe();
  await close();
  control.fail({ path: branchOps, status: 409 });
  await settings().change({ autoPrint: false });
  // `autoPrint` alone goes back to its old value. Restoring everything from the time of loading
  // would lose the address and the result.
  expect(settings()).toMatchObject({
    portText: String(port),
    prefs: { host: "127.0.0.1", port, lastProbeOk: true, autoPrint: true },
  });
});

test("whoever signs in before the printer has answered keeps their own", async () => {
  const { settings, toasts, control } = await openSettings();
  const { port, close } = await startPrinter({ port: 0, onTicket: () => {} });
  settings().typeHost("127.0.0.1");
  settings().typePort(String(port));
  // Left running, so that the session changes between the start of the test and its answer.
  const probing = settings().probe();
  const { email: identifier, tenantId } = sampleAccounts.neighbour;
  const session = await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD });
  useSessionStore.setState({ session });
  await probing;
  await close();
  // The answer belongs to the account that asked. It must neither be saved to the neighbour's
  // branch nor be shown to them.
  expect(control.restaurant(tenantId).branches[0]).not.toHaveProperty("printerPrefs");
  expect(toasts).toEqual([]);
});

test("without an address or a way to print, staff are told so", async () => {
  const { settings, toasts } = await openSettings();
  settings().typeHost("  ");
  await settings().probe();
  // Without an address nothing was tried, so no failure may be noted either.
  expect(settings().prefs?.lastProbeOk).toBeUndefined();

  NativeModules.TcpSockets = undefined;
  // The host is still blank, yet the toast speaks of the native build: whether the device can
  // print is asked before the address.
  await settings().printTest();
  expect(settings().prefs?.lastProbeOk).toBeUndefined();
  await settings().probe();
  // Unlike the test print before it, the probe notes a failure when the device has no way to
  // print.
  expect(settings().prefs?.lastProbeOk).toBe(false);
  const unavailable = "TCP printing needs a native build on this device.";
  expect(toasts).toEqual(["Enter the printer IP address first.", unavailable, unavailable]);
});
