export { currencyFractionDigits } from "./currency";
export {
  createIdempotencyKey,
  isRetryableApiError,
  JSON_REQUEST_TIMEOUT_MS,
  StoreApiError,
  UPLOAD_TIMEOUT_MS,
} from "./errors";
export { asJsonObject, type JsonObject, type JsonValue } from "./json";
export { accessTokenNeedsRefresh, readJwtExpirySeconds, readJwtSubject } from "./jwt";
export { listingChannelPriceMajor, listingChannelPriceMinor } from "./listing-price";
export type { DeviceFile, StoreApiClientOptions } from "./options";
export {
  canDispatchTransition,
  courierFlowAction,
  courierFlowActionKey,
  courierPayoutId,
  DISPATCH_JOB_STATUS,
  type DispatchJob,
  type DispatchJobStatus,
  isTerminalDispatchStatus,
  nextDispatchStatuses,
} from "./records/dispatch-job";
export type { OrderLineModifier, RestaurantOrder, RestaurantOrderLine } from "./records/order";
export {
  countOrdersByStatus,
  isSellerActionableStatus,
  nextSellerAction,
  RESTAURANT_ORDER_STATUS,
  SELLER_QUEUE_STATUSES,
  type SellerAction,
} from "./records/order-status";
export {
  type StoreHoursProblem,
  type StoreHoursRow,
  validateStoreHours,
} from "./records/store-hours";
export { parseJson } from "./records/values";
export {
  type AuthSession,
  type AuthTokenResponse,
  authSessionPrincipal,
  sameAuthSession,
} from "./session";
