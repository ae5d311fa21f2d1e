export {
  courierAssigned,
  courierName,
  courierProgressIsStale,
  courierProgressKey,
  courierProgressUpdatedAt,
  courierSearchIsStale,
  courierUnavailable,
  etaMinutes,
} from "./courier";
export { customerAddress, customerName, customerPhone } from "./customer";
export { addDays, dayKey, isoDayEnd, isoDayStart } from "./device-days";
export { applyDispatchJobs } from "./dispatch-jobs";
export { type DropOffCode, dropOffCode, dropOffPaperLabel, streetLine } from "./drop-off";
export { greetingName, greetingPeriod, restaurantInitial } from "./greeting";
export {
  fulfillmentLabel,
  handoffLines,
  kitchenCueLines,
} from "./handoff";
export {
  compactItemSummary,
  type FormattedOrderLine,
  formattedLines,
  itemCount,
  modifierSummary,
  orderHasCustomerNote,
  queueItemSummary,
} from "./lines";
export {
  formatMoney,
  formatOrderMoney,
  lineSubtotal,
  orderCurrency,
  orderDisplayAmount,
  payoutTotal,
} from "./money";
export { DEFAULT_PREP_MINUTES, defaultPrepChoice, PREP_OPTIONS, prepChoices } from "./prep-choices";
export { REJECT_REASONS, type RejectReason } from "./reject-reasons";
export { orderSearchText } from "./search-text";
export { isClosedSale, isPaymentReview, isPickup, isRefunded, orderStatus } from "./status";
export {
  ACCEPT_SLA_MS,
  acceptDeadline,
  formatClock,
  isUrgentPlaced,
  minutesSince,
  prepRemainingMs,
  remainingMs,
  scheduledAt,
} from "./timing";
export { keepUnchangedOrders } from "./unchanged-orders";
export { wantedLabel } from "./wanted-label";
