import type { JsonObject } from "../json";
import { mapAddress, mapBuyerPersonalizationState, mapBuyerProfile, mapCartItem } from "./buyer";
import { mapListing, mapProductHighlight, mapSearchHit, mapSearchResult } from "./listing";
import { mapNotification, mapNotificationPreferences } from "./notification";
import { mapPromotion } from "./promotion";
import { mapRestaurantReview, mapRestaurantReviewSummary } from "./review";
import { mapSellerDashboard } from "./seller-dashboard";
import { mapIamRole, mapIamUser } from "./user";
import { requireAutoTopUpMinor, walletResponseCurrency } from "./wallet";

type Case = [subject: string, read: (row: JsonObject) => unknown, row: JsonObject, record: unknown];

test.each<Case>([
  [
    "a restaurant's review",
    mapRestaurantReview,
    { id: "7", rating: 4, foodQuality: "", packaging: "4", deliverySpeed: "abc", sellerReply: " " },
    { id: 7, rating: 4, packaging: 4 },
  ],
  [
    "a rating summary",
    mapRestaurantReviewSummary,
    { averageRating: "", reviewCount: "12", ratingCounts: { 5: "12", 4: "many" } },
    {
      averageRating: 0,
      reviewCount: 12,
      needsReplyCount: 0,
      ratingCounts: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 12 },
    },
  ],
  [
    "a seller's sales",
    mapSellerDashboard,
    {
      currency: { code: "GBP" },
      calendar: "Europe/London",
      dailySalesSummary: [null, { day: 5, currency: [], totalSales: "12", orderCount: "many" }],
      totalsByCurrency: { GBP: { totalSales: "500", orderCount: {} }, EUR: null },
      topProducts: "none",
      peakHours: [{ slot: "12-14", intensity: "peak" }],
      customerCohort: { newBuyers: 2, repeatPercent: null },
    },
    {
      calendar: "Europe/London",
      dailySalesSummary: [{ day: "5", totalSales: 12 }],
      totalsByCurrency: { GBP: { totalSales: "500" } },
      peakHours: [{ slot: "12-14", intensity: "peak" }],
      customerCohort: { newBuyers: 2 },
    },
  ],
  ["a promotion that runs", mapPromotion, { id: "3", active: 1 }, { id: 3, active: true }],
  ["a promotion that may run", mapPromotion, { id: 3, active: "true" }, { id: 3, active: false }],
  [
    "a notification",
    mapNotification,
    { id: "n1", title: 5, read: null, readAt: "2026-05-01", category: "orders" },
    { id: "n1", title: "5", read: true, category: "orders", templateKey: "orders" },
  ],
  [
    "an unread notification",
    mapNotification,
    { id: 1, read: false, readAt: "x" },
    { id: 1, read: false },
  ],
  [
    "preferences that nobody changed",
    mapNotificationPreferences,
    { offers: false, payouts: null },
    { orders: true, offers: false, reminders: true, payouts: true, reviews: true },
  ],
  [
    "an invited person",
    mapIamUser,
    { id: "8", role: null, invitationPending: "1" },
    { id: 8, invitationPending: true },
  ],
  ["a person", mapIamUser, { id: 8, invitationPending: null }, { id: 8, invitationPending: false }],
  [
    "a role",
    mapIamRole,
    { id: 1, name: "Admin", isSystem: "1", permissions: [1, "read"] },
    { id: 1, name: "Admin", isSystem: true, permissions: ["1", "read"] },
  ],
  [
    "a listing",
    mapListing,
    { sku: "A", photoUrl: "photo", currency: " gbp ", channelPrice: 12.99, mediaAssetIds: [1, 2] },
    {
      listingId: "",
      sku: "A",
      title: "",
      channelPrice: 1299,
      currency: "GBP",
      mediaAssetIds: ["1", "2"],
      imageUrl: "photo",
    },
  ],
  [
    "a search hit",
    mapSearchHit,
    { sku: "A", title: "Soup", status: "LIVE", publishStatus: "DRAFT" },
    { listingId: "A", sku: "A", title: "Soup", publishStatus: "LIVE" },
  ],
  [
    "a search",
    (answer) => mapSearchResult(answer, "soup"),
    {
      results: [{ sku: "A" }],
      aggregations: {
        category: { buckets: [{ key: "food", doc_count: "3" }] },
        odd: { buckets: "none", values: [] },
      },
      openSearchHealthy: "true",
    },
    {
      query: "soup",
      count: 1,
      results: [{ listingId: "A", sku: "A", title: "" }],
      facets: [{ name: "category", values: [{ value: "food", count: 3 }] }],
      openSearchHealthy: false,
      degraded: false,
    },
  ],
  [
    "a highlight",
    (row) => mapProductHighlight(row, "shop"),
    { listingId: "L1", sku: "A", productName: "Soup" },
    { listingId: "A", sku: "A", title: "Soup", tenantId: "shop" },
  ],
  [
    "a cart line",
    mapCartItem,
    { sku: "A", stock: null, available: "true", modifiers: '[{"id":1}]' },
    {
      sellerTenantId: "",
      sku: "A",
      quantity: 1,
      stock: null,
      available: false,
      ageRestricted: false,
      modifiers: [{ id: 1 }],
    },
  ],
  [
    "an address",
    mapAddress,
    { id: "4", isDefault: "true" },
    { id: 4, recipientName: "", phone: "", isDefault: true },
  ],
  ["an address that can't be chosen", mapAddress, { id: "0", city: "Rome" }, undefined],
  [
    "a buyer",
    mapBuyerProfile,
    { allergenPreferences: ["nuts"] },
    { allergenPreferences: ["NUTS"] },
  ],
  [
    "what a buyer likes",
    mapBuyerPersonalizationState,
    {
      wishlist: [{ title: "No SKU" }, null],
      wishlistUpdatedAtMs: -5,
      recentKeywords: [" soup ", " "],
      recentsUpdatedAtMs: 250.9,
      favoriteRestaurants: [{ tenantId: " bistro ", halal: "TRUE" }, { tenantId: " " }],
    },
    {
      wishlist: [],
      wishlistUpdatedAtMs: 0,
      recentItems: [],
      recentKeywords: [" soup "],
      recentsUpdatedAtMs: 250,
      favoriteRestaurants: [{ tenantId: "bistro", rating: null, halal: true }],
      favoriteRestaurantsUpdatedAtMs: 0,
    },
  ],
])("%s", (_, read, row, record) => {
  expect(read(row)).toStrictEqual(record);
});

test("a wallet names its currency and its top-up amounts", () => {
  expect([" gbp ", "XXX", "EURO", 978].map(walletResponseCurrency)).toEqual(["GBP", "", "", ""]);
  expect(requireAutoTopUpMinor("-250.5", "amountPence")).toBe(-250);
  expect(() => requireAutoTopUpMinor("", "amountPence")).toThrow(
    "Wallet auto top-up amountPence is required",
  );
  expect(() => requireAutoTopUpMinor("abc", "thresholdPence")).toThrow(
    "Wallet auto top-up thresholdPence is invalid",
  );
});
