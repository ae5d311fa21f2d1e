/*
 * Checks an order's times: the countdown text, the deadline to accept, the preparation left and
 * when an order counts as scheduled, along with the bounds of a device's day and a restaurant's
 * initial. The order times are offsets from one fixed `now`, which is handed in as an argument, so
 * no timer has to be faked.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import { addDays, dayKey, isoDayEnd, isoDayStart } from "./device-days";
import { restaurantInitial } from "./greeting";
import {
  acceptDeadline,
  formatClock,
  isUrgentPlaced,
  prepRemainingMs,
  scheduledAt,
} from "./timing";

const MINUTE = 60_000;
const now = Date.parse("2026-12-22T12:00:00Z");
const at = (milliseconds: number) => new Date(now + milliseconds).toISOString();

// Fractions of a second are cut, not rounded, and a negative time reads as zero. Hours appear only
// once there is one: 3,909 seconds are 1 hour, 5 minutes and 9 seconds.
test.each([
  [-5, "00:00"],
  [59_999, "00:59"],
  [3_599_999, "59:59"],
  [3_909_000, "1:05:09"],
])("%i ms read %s", (milliseconds, clock) => {
  expect(formatClock(milliseconds)).toBe(clock);
});

test("a new order turns urgent when its five minutes to answer are over", () => {
  const order = exampleOrder({ status: "placed", createdAt: at(-5 * MINUTE) });
  expect(acceptDeadline(order)).toBe(now);
  // The deadline itself already counts as over; a second earlier the order isn't urgent.
  expect(isUrgentPlaced(order, now)).toBe(true);
  expect(isUrgentPlaced(order, now - 1000)).toBe(false);
  expect(isUrgentPlaced({ ...order, status: "ACCEPTED" }, now)).toBe(false);
  expect(isUrgentPlaced({ ...order, createdAt: undefined }, now)).toBe(false);
});

// An ETA beats the minutes: 30 minutes from creation would leave 20, yet the first row gives -2,
// and the overdue time stays negative. Without a start, the minutes run from creation, so 15 - 10
// leaves 5; with a start one minute ago, 14 are left. An unreadable start gives nothing instead of
// falling back to creation.
test.each<[Partial<RestaurantOrder>, number | undefined]>([
  [{ status: "ACCEPTED", prepEtaAt: at(-2 * MINUTE), prepMinutes: 30 }, -2 * MINUTE],
  [{ status: "PREPARING", prepMinutes: 15 }, 5 * MINUTE],
  [{ status: "PREPARING", prepMinutes: 15, prepStartsAt: at(-MINUTE) }, 14 * MINUTE],
  [{ status: "PREPARING", prepMinutes: 15, prepStartsAt: "soon" }, undefined],
  [{ status: "PREPARING", prepMinutes: 0 }, undefined],
  [{ status: "READY_FOR_PICKUP", prepMinutes: 15 }, undefined],
])("an order placed ten minutes ago with %j has %s ms of preparation left", (fields, left) => {
  expect(prepRemainingMs(exampleOrder({ createdAt: at(-10 * MINUTE), ...fields }), now)).toBe(left);
});

test("an order is a scheduled one from ten minutes ahead", () => {
  // The spaces around the time check that it is still read when padded.
  const wantedIn = (ms: number) => scheduledAt(exampleOrder({ requestedFor: ` ${at(ms)} ` }), now);
  expect(wantedIn(10 * MINUTE)).toBe(now + 10 * MINUTE);
  expect(wantedIn(10 * MINUTE - 1)).toBeUndefined();
});

test("a day of the device runs from its first to its last millisecond", () => {
  // Months count from zero, so 11 is December and the next day crosses into a new year. These
  // dates are built in local time, so the expectations don't depend on the device's zone.
  const day = addDays(new Date(2026, 11, 31, 15, 30), 1);
  expect(dayKey(day)).toBe("2027-01-01");
  expect(Date.parse(isoDayStart(day))).toBe(new Date(2027, 0, 1).getTime());
  expect(Date.parse(isoDayEnd(day))).toBe(new Date(2027, 0, 2).getTime() - 1);
});

// Leading spaces are skipped, and an empty or missing name gives R.
test.each([
  ["  bistro", "B"],
  ["", "R"],
  [undefined, "R"],
])("the restaurant %j has the initial %s", (name, initial) => {
  expect(restaurantInitial(name)).toBe(initial);
});
