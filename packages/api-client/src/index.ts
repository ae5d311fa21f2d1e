export {
  CHAT_THREAD_TYPES,
  type ChatMessage,
  type ChatParticipant,
  type ChatThread,
  parseChatMessage,
  parseChatThread,
} from "./chat/chat-records";
export { createStoreApiClient, type StoreApiClient } from "./client";
export type { StaffInvitation, UserFilter } from "./endpoints/account";
export type { ClientErrorReport, ClientHeartbeat, ReportPeriod } from "./endpoints/analytics";
export type { DispatchJobFilter } from "./endpoints/dispatch";
export type {
  MenuItemBody,
  MenuSectionBody,
  ModifierBody,
  ModifierGroupBody,
} from "./endpoints/menu";
export type { OrderFilter } from "./endpoints/orders";
export { currencyFractionDigits } from "./endpoints/other-apps/currency";
export {
  groupOrderAppPath,
  groupOrderJoinUrl,
  groupOrderSharePath,
  isLiveGroupCode,
  LIVE_GROUP_ORDER_CODE,
} from "./endpoints/other-apps/group-order/join-address";
export {
  createGroupOrderShare,
  type GroupOrderLine,
  type GroupOrderShare,
  type GroupOrderShareItem,
  getGroupOrderShare,
} from "./endpoints/other-apps/group-order/share-code";
export {
  listingChannelPriceMajor,
  listingChannelPriceMinor,
} from "./endpoints/other-apps/listing-price";
export type { PaymentPublicConfig } from "./endpoints/other-apps/payments";
export type {
  Address,
  BuyerPersonalizationState,
  BuyerProfile,
  CartItem,
  EnrichedCart,
  FavoriteRestaurant,
  OrderReturn,
  ReferralStatus,
} from "./endpoints/other-apps/records/buyer";
export {
  canDispatchTransition,
  courierFlowAction,
  courierFlowActionKey,
  courierPayoutId,
  DISPATCH_JOB_STATUS,
  type DispatchJobStatus,
  isTerminalDispatchStatus,
  nextDispatchStatuses,
} from "./endpoints/other-apps/records/dispatch-status";
export type {
  CatalogCategory,
  CuisineCount,
  Listing,
  ProductHighlight,
  ProductSearchResult,
  SearchFacet,
  SearchHit,
  SearchSuggestion,
} from "./endpoints/other-apps/records/listing";
export {
  countOrdersByStatus,
  isSellerActionableStatus,
  nextSellerAction,
  SELLER_QUEUE_STATUSES,
  type SellerAction,
} from "./endpoints/other-apps/records/seller-queue";
export {
  type StoreHoursProblem,
  type StoreHoursRow,
  validateStoreHours,
} from "./endpoints/other-apps/records/store-hours";
export {
  parseSupportTicket,
  type SlaTone,
  SUPPORT_TICKET_STATUS,
  type SupportTicket,
  type SupportTicketMessage,
  slaLabel,
  slaTone,
} from "./endpoints/other-apps/records/support-ticket";
export {
  parseViolationReport,
  type ViolationReport,
} from "./endpoints/other-apps/records/violation-report";
export type {
  PaymentSetupIntent,
  SavedPaymentMethod,
  WalletAutoTopUp,
  WalletBalance,
} from "./endpoints/other-apps/records/wallet";
export type { PageResult, Paging } from "./endpoints/pages";
export type {
  DeviceRegistration,
  NotificationPreferenceChanges,
  PushDevice,
} from "./endpoints/platform";
export type { PromotionDraft } from "./endpoints/promotions";
export type { BranchOps, BranchServiceState, BrandOps } from "./endpoints/restaurant";
export type { RestaurantReviewFilter } from "./endpoints/reviews";
export type { NewChatThread, NewSupportTicket } from "./endpoints/support";
export {
  createIdempotencyKey,
  isMissingError,
  isRetryableApiError,
  JSON_REQUEST_TIMEOUT_MS,
  StoreApiError,
  UPLOAD_TIMEOUT_MS,
} from "./errors";
export type { UploadFile } from "./files/file-form";
export type { MediaUploadResult, UploadOptions } from "./files/uploads";
export { asJsonObject, type JsonObject, type JsonValue } from "./json";
export { accessTokenNeedsRefresh, readJwtExpirySeconds, readJwtSubject } from "./jwt";
export {
  DARK_MAPBOX_STYLE_ID,
  DEFAULT_MAPBOX_STYLE_ID,
  isUsableMapboxToken,
  type MapboxRasterStyle,
  mapboxRasterStyle,
  mapConfigForColorScheme,
  normalizeMapboxStyleId,
  OPENFREEMAP_STYLE,
  type PlatformMapsConfig,
  resolveMapStyle,
  usableMapboxToken,
} from "./maps/map-config";
export { MAPBOX_API } from "./maps/map-services";
export {
  mapboxStaticImageUrl,
  type StaticMapOptions,
  type StaticMapPoint,
} from "./maps/static-map";
export type { DeviceFile, StoreApiClientOptions } from "./options";
export type { DispatchJob } from "./records/dispatch-job";
export type { NotificationItem, NotificationPreferences } from "./records/notification";
export {
  mapOrder,
  type OrderLineModifier,
  type RestaurantOrder,
  type RestaurantOrderLine,
} from "./records/order";
export { RESTAURANT_ORDER_STATUS } from "./records/order-status";
export type {
  PayoutAccountStatus,
  PayoutRequestResult,
  PlatformSettlement,
  SellerSettlement,
} from "./records/payout";
export type { PlatformPublicConfig } from "./records/platform-config";
export type { Promotion } from "./records/promotion";
export {
  type MerchantProfile,
  PAUSE_KINDS,
  type PauseKind,
  type RestaurantBranch,
  type RestaurantBrand,
  type StoreHoliday,
  type StoreHours,
} from "./records/restaurant";
export type { Question, RestaurantReview, RestaurantReviewSummary, Review } from "./records/review";
export type {
  CurrencyTotals,
  CustomerCohort,
  DailySales,
  PeakHours,
  SellerDashboard,
  TopProduct,
} from "./records/seller-dashboard";
export type { IamRole, IamUser, TenantUser } from "./records/user";
export { parseJson } from "./records/values";
export {
  type AuthSession,
  type AuthTokenResponse,
  authSessionPrincipal,
  renewedSession,
  sameAuthSession,
} from "./session";
