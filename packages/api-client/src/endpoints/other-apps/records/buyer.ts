import { asJsonObject, type JsonObject, type JsonValue } from "../../../json";
import { readModifiers } from "../../../records/order";
import { recordReader } from "../../../records/record-reader";
import {
  asFilledText,
  asFiniteNumber,
  asListOf,
  asNumber,
  asText,
  asTextOrEmpty,
  asTexts,
  isTrueOrOne,
} from "../../../records/values";
import { mapListing } from "./listing";

/** One line of a buyer's cart. Amounts are in minor units. */
export type CartItem = ReturnType<typeof mapCartItem>;
export const mapCartItem = recordReader({
  sellerTenantId: asTextOrEmpty,
  sku: asTextOrEmpty,
  quantity: (value) => asNumber(value) ?? 1,
  updatedAt: asText,
  title: asText,
  unitPrice: asNumber,
  lineTotal: asNumber,
  currency: asText,
  imageUrl: asText,
  /** Null says that nobody counts it. */
  stock: (value) => (value === null ? null : asNumber(value)),
  branchId: asNumber,
  notes: asText,
  available: isTrueOrOne,
  ageRestricted: isTrueOrOne,
  allergens: asTexts,
  modifiers: readModifiers,
  modifiersHash: asText,
  modifierDelta: asNumber,
});

export type EnrichedCart = ReturnType<typeof readEnrichedCart>;
export function readEnrichedCart(row: JsonObject) {
  const items = asListOf(row.items, mapCartItem) ?? [];
  const currency = asText(row.currency)?.trim().toUpperCase() ?? "";
  if (!currency && items.length > 0) throw new Error("Cart currency is missing");
  return {
    items,
    itemCount: asNumber(row.itemCount) ?? items.reduce((sum, item) => sum + item.quantity, 0),
    /** In minor units. */
    subtotal: asNumber(row.subtotal) ?? 0,
    /** Empty for an empty cart. */
    currency,
  };
}

export type Address = ReturnType<typeof readAddress>;
const readAddress = recordReader({
  id: Number,
  label: asText,
  recipientName: asTextOrEmpty,
  phone: asTextOrEmpty,
  countryCode: asText,
  province: asText,
  district: asText,
  village: asText,
  addressLine: asText,
  line1: asText,
  line2: asText,
  city: asText,
  postcode: asText,
  lat: asNumber,
  lng: asNumber,
  deliveryNotes: asText,
  isDefault: (value) => isTrueOrOne(value) || value === "1" || value === "true",
});

/** Undefined when the row has no usable id: such an address could be neither chosen nor removed. */
export function mapAddress(row: JsonObject): Address | undefined {
  const id = asFiniteNumber(row.id);
  return id !== undefined && id > 0 ? readAddress(row) : undefined;
}

export type ReferralStatus = ReturnType<typeof mapReferralStatus>;
export const mapReferralStatus = recordReader({
  code: (value, row) => asText(value ?? row.referralCode),
  referralCode: asText,
  referredCount: asNumber,
  deliveredOrderCount: asNumber,
  refereeTenantId: asText,
  referrerTenantId: asText,
});

export type BuyerProfile = ReturnType<typeof mapBuyerProfile>;
export const mapBuyerProfile = recordReader({
  buyerTenantId: asText,
  displayName: asText,
  email: asText,
  phone: asText,
  preferredCurrency: asText,
  preferredLocale: asText,
  allergenPreferences: (value) => (asTexts(value) ?? []).map((allergen) => allergen.toUpperCase()),
  photoUrl: asText,
  dateOfBirth: asText,
  dietaryLifestyle: asJsonObject,
});

export type FavoriteRestaurant = ReturnType<typeof mapFavoriteRestaurant>;
const mapFavoriteRestaurant = recordReader({
  tenantId: (value) => asTextOrEmpty(value).trim(),
  branchId: asNumber,
  brandName: asText,
  slug: asText,
  coverUrl: asText,
  logoUrl: asText,
  rating: (value) => asNumber(value) ?? null,
  reviewCount: asNumber,
  halal: (value) => (value == null ? undefined : asText(value)?.toLowerCase() === "true"),
  cuisineTags: (value) => asTexts(value)?.filter(asFilledText),
});

/** A buyer's wishlist, recent items and favourite restaurants. */
export type BuyerPersonalizationState = ReturnType<typeof mapBuyerPersonalizationState>;
export const mapBuyerPersonalizationState = recordReader({
  buyerTenantId: asText,
  wishlist: readListings,
  wishlistUpdatedAtMs: readInstant,
  recentItems: readListings,
  recentKeywords: (value) => (asTexts(value) ?? []).filter(asFilledText),
  recentsUpdatedAtMs: readInstant,
  favoriteRestaurants: (value) =>
    rowsOf(value)
      .map(mapFavoriteRestaurant)
      .filter((restaurant) => restaurant.tenantId),
  favoriteRestaurantsUpdatedAtMs: readInstant,
});

function readListings(value: JsonValue | undefined) {
  return rowsOf(value)
    .map(mapListing)
    .filter((listing) => listing.sku);
}

function rowsOf(value: JsonValue | undefined): JsonObject[] {
  return Array.isArray(value) ? value.map((row) => asJsonObject(row) ?? {}) : [];
}

/** Whole milliseconds since the epoch; 0 stands for never. */
function readInstant(value: JsonValue | undefined): number {
  return Math.max(0, Math.trunc(asFiniteNumber(value) ?? 0));
}

/** What a buyer sends back. */
export type OrderReturn = ReturnType<typeof mapReturn>;
export const mapReturn = recordReader({
  returnId: (value, row) => asText(value ?? row.id),
  orderNumber: asText,
  reason: asText,
  status: asText,
  createdAt: asText,
  refundAmount: asNumber,
});
