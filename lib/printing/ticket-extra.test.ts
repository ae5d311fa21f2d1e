/*
 * Checks what an order adds to its printed ticket: the label of its wanted time, the handoff
 * lines, and English wording where the market's own has letters that receipt printers lack. Both
 * tests hold the clock at the day before the wanted time.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { useMarketSnapshot } from "@/lib/branch/market";
import { i18n } from "@/lib/i18n";
import { printerTicketExtra } from "./ticket-extra";

test("a ticket tells when a scheduled order is wanted", () => {
  jest.useFakeTimers({ now: new Date("2026-12-22T12:00:00Z") });
  // By the device's clock, wherever it is.
  const requestedFor = new Date(2026, 11, 23, 18, 30).toISOString();
  const order = exampleOrder({ requestedFor, utensils: true });
  const extra = printerTicketExtra(order, i18n.t);
  expect(extra.scheduledLabel).toMatch(/^Scheduled for Wed.*30/);
  expect(extra.handoff).toEqual(["Include utensils"]);
  expect(printerTicketExtra(exampleOrder(), i18n.t)).toEqual({});
  expect(printerTicketExtra(undefined, i18n.t)).toEqual({});
  jest.useRealTimers();
});

// 09:30 UTC is 10:30 in Berlin, 18:30 in Tokyo and 12:30 in Kuwait. Falling back to English
// changes the wording alone; the time stays that of the market's zone.
test.each([
  { locale: "de-DE", timezone: "Europe/Berlin", label: "Scheduled for Mi., 10:30" },
  { locale: "ja-JP", timezone: "Asia/Tokyo", label: "Scheduled for Wed 6:30 PM" },
  { locale: "ar-KW", timezone: "Asia/Kuwait", label: "Scheduled for Wed 12:30 PM" },
])("a ticket tells the day in letters that print: $locale", ({ label, ...market }) => {
  jest.useFakeTimers({ now: new Date("2026-12-22T12:00:00Z") });
  const before = useMarketSnapshot.getState();
  useMarketSnapshot.setState(market);
  const order = exampleOrder({ requestedFor: "2026-12-23T09:30:00Z" });
  const { scheduledLabel } = printerTicketExtra(order, i18n.t);
  // Date formatting may put a special narrow blank before "PM", so any blank is compared as a
  // plain one.
  expect(scheduledLabel?.replace(/\s/g, " ")).toBe(label);
  // `true` replaces the whole state instead of merging into it, so nothing of this row's market is
  // left for the next.
  useMarketSnapshot.setState(before, true);
  jest.useRealTimers();
});
