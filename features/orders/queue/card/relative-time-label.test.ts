/*
 * Checks the label on both sides of the hour and day limits, for a time ahead of the clock and for
 * no time at all.
 */
import { i18n } from "@/lib/i18n";
import { relativeTimeLabel } from "./relative-time-label";

test.each([
  { minutes: -5, label: "Just now" },
  { minutes: 0.9, label: "Just now" },
  { minutes: 59, label: "59 min ago" },
  { minutes: 60, label: "1h ago" },
  { minutes: 1439, label: "23h ago" },
  { minutes: 1440, label: "1d ago" },
])("$minutes minutes ago reads $label", ({ minutes, label }) => {
  // A negative count gives an instant in the future: -5 lies five minutes ahead.
  const instant = new Date(Date.now() - minutes * 60_000).toISOString();
  expect(relativeTimeLabel(instant, i18n.t)).toBe(label);
});

test("an unknown time reads as now", () => {
  expect(relativeTimeLabel(undefined, i18n.t)).toBe("Just now");
});
