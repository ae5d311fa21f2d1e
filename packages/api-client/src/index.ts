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
export { type AuthSession, type AuthTokenResponse, authSessionPrincipal } from "./session";
