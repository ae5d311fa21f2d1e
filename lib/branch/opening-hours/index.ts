export {
  formatClock,
  formatHm,
  formatHourRange,
  formatWeekday,
  isSameCalendarDay,
  isValidHm,
  weekdayLabel,
} from "./hour-labels";
export {
  type BranchHoursJson,
  DISPLAY_DAYS,
  defaultHours,
  extraDisplayRanges,
  extrasForDay,
  type HourRange,
  type HourRow,
  hoursRowsToHoursJson,
  isReadableDay,
  listsExtraRanges,
  mapHourRows,
  mergeHourRows,
  mergeWeekHours,
  WEEK_ORDER,
} from "./hour-rows";
export { isWithinHours, nextOpenAt } from "./open-times";
export { dayOfWeekInTimeZone } from "./zoned-clock";
