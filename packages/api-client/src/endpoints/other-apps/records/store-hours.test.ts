/*
 * Runs validateStoreHours over small weeks, each built to meet one rule, with undefined for a week
 * without a problem. The helper puts a range on Monday unless a day is given.
 */
import { type StoreHoursRow, validateStoreHours } from "./store-hours";

const open = (openTime: string, closeTime: string, dayOfWeek = 1): StoreHoursRow => ({
  dayOfWeek,
  openTime,
  closeTime,
});

// The touching and the overlapping ranges are listed latest first, so they also show that the
// order of rows doesn't matter.
test.each<[string, StoreHoursRow[], string | undefined]>([
  ["no rows at all", [], undefined],
  ["ranges that touch", [open("12:00", "15:00"), open("09:00", "12:00")], undefined],
  ["the same times on two days", [open("09:00", "12:00"), open("09:00", "12:00", 2)], undefined],
  ["a closed day without times", [{ dayOfWeek: 0, closed: true }], undefined],
  ["ranges that overlap", [open("11:30", "14:00"), open("09:00", "12:00")], "overlap"],
  ["a night past midnight", [open("22:00", "02:00")], "openAfterClose"],
  ["a range of no length", [open("09:00", "09:00")], "openAfterClose"],
  ["an eighth day", [{ dayOfWeek: 7, closed: true }], "invalidDay"],
  ["a time left out", [open("09:00", "")], "missingTimes"],
  ["a time without a colon", [open("9h00", "12:00")], "invalidTimes"],
])("%s", (_, rows, problem) => {
  expect(validateStoreHours(rows)).toBe(problem);
});
