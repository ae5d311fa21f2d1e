export {
  CHAT_THREAD_TYPES,
  type ChatMessage,
  type ChatParticipant,
  type ChatThread,
  parseChatMessage,
  parseChatThread,
  parseViolationReport,
  type ViolationReport,
} from "./chat/chat-records";
export { createStoreApiClient, type StoreApiClient } from "./client";
export { currencyFractionDigits } from "./currency";
export {
  createIdempotencyKey,
  isRetryableApiError,
  JSON_REQUEST_TIMEOUT_MS,
  StoreApiError,
  UPLOAD_TIMEOUT_MS,
} from "./errors";
export type { UploadFile } from "./files/file-form";
export type { MediaUploadResult, UploadOptions } from "./files/uploads";
export { asJsonObject, type JsonObject, type JsonValue } from "./json";
export { accessTokenNeedsRefresh, readJwtExpirySeconds, readJwtSubject } from "./jwt";
export { listingChannelPriceMajor, listingChannelPriceMinor } from "./listing-price";
export {
  DARK_MAPBOX_STYLE_ID,
  DEFAULT_MAPBOX_STYLE_ID,
  isUsableMapboxToken,
  mapboxRasterStyle,
  mapConfigForColorScheme,
  normalizeMapboxStyleId,
  OPENFREEMAP_STYLE,
  type PlatformMapsConfig,
  resolveMapStyle,
} from "./maps/map-config";
export {
  mapboxStaticImageUrl,
  type StaticMapOptions,
  type StaticMapPoint,
} from "./maps/static-map";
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
