/** Apart from the main entry: who only writes dates and amounts loads no component. */
export {
  suiteCalendarDayDelta,
  suiteCalendarDayIndex,
  suiteCalendarDayKey,
} from "./dates/calendar-day";
export { formatSuiteDateInput, isSuiteDateString, suiteDateInputToIso } from "./dates/date-input";
export type { SuiteDateValue } from "./dates/date-time-format";
export { formatSuiteDate, formatSuiteDateTime, formatSuiteTime } from "./dates/format-date";
export { configureSuiteMoney, type SuiteMoneyConfig } from "./money/market-money";
export {
  formatDualCurrency,
  formatMinorUnits,
  majorUnitStep,
  minorUnitDigits,
} from "./money/minor-units";
export { parseMajorUnitsInRange } from "./money/parse-major-units";
