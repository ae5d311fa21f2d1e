export {
  patchBranch,
  patchBrand,
  saveAutoAccept,
  saveContact,
  saveHolidays,
  saveHours,
  toggleStoreOpen,
} from "./changes";
export { type HolidayRecord, type HolidayRow, parseHolidays } from "./holidays";
export { branchDetails, loadHub, loadHubUncached, type SettingsHub } from "./hub";
export {
  formatCuisineTag,
  majorFromMinor,
  minorFromMajorInput,
  moneyLabel,
  statementAmount,
  statementDate,
  statementStatus,
} from "./labels";
