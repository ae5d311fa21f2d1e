/*
 * Checks the label against a fixed `now`, so that the results don't depend on the clock.
 */
import { i18n } from "@/lib/i18n";
import { lastPrintLabel } from "./last-print-label";

const now = Date.parse("2026-05-08T18:00:00Z");

// 17:00:20 is 59 minutes and 40 seconds ago, which rounds to 60 and so reads as an hour. 90
// minutes round up to 2 hours.
test.each([
  { at: undefined, label: "No test print yet" },
  { at: "last week", label: "No test print yet" },
  { at: "2026-05-08T18:05:00Z", label: "Last print: just now" },
  { at: "2026-05-08T17:59:00Z", label: "Last print: 1 minute ago" },
  { at: "2026-05-08T17:00:20Z", label: "Last print: 1 hour ago" },
  { at: "2026-05-08T16:30:00Z", label: "Last print: 2 hours ago" },
])("$at reads $label", ({ at, label }) => {
  expect(lastPrintLabel(at, i18n.t, now)).toBe(label);
});
