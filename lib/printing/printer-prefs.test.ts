/*
 * Checks how stored printer settings are made usable, and that they come back from storage as
 * written, with the defaults in place of a record that can't be parsed.
 */
import { setItemAsync } from "expo-secure-store";
import {
  DEFAULT_PRINTER_PREFS,
  normalizePrinterPrefs,
  readPrinterPrefs,
  writePrinterPrefs,
} from "./printer-prefs";

test.each([
  [{ port: "9101" }, { port: 9101 }],
  [{ port: 9100.9 }, { port: 9100 }],
  [{ port: 70_000 }, { port: 9100 }],
  [{ port: "abc" }, { port: 9100 }],
  [{ paperMm: "58" }, { paperMm: 80 }],
  [
    { paperMm: 58, autoPrint: false, host: " 10.0.0.7 " },
    { paperMm: 58, autoPrint: false, host: "10.0.0.7" },
  ],
  [{}, { host: "192.168.1.50", port: 9105, lastProbeOk: true }],
])("settings of %j are read as %j", (raw, expected) => {
  // Host and port differ from the defaults, so the rows show where a value comes from: a missing
  // port is 9105 from this base, while an unusable one such as 70000 becomes the default 9100.
  const base = { ...DEFAULT_PRINTER_PREFS, host: "192.168.1.50", port: 9105, lastProbeOk: true };
  expect(normalizePrinterPrefs(raw, base)).toMatchObject(expected);
});

test("the settings survive a restart, and damaged ones are the defaults", async () => {
  // toEqual passes over members that are undefined, as lastProbeOk and lastTestAt are here.
  expect(await readPrinterPrefs()).toEqual(DEFAULT_PRINTER_PREFS);
  const prefs = { ...DEFAULT_PRINTER_PREFS, host: "10.0.0.7", customerCopy: false };
  await writePrinterPrefs(prefs);
  expect(await readPrinterPrefs()).toEqual(prefs);
  await setItemAsync("tamzo_suite_printer_prefs", '{"host":');
  expect(await readPrinterPrefs()).toEqual(DEFAULT_PRINTER_PREFS);
});
