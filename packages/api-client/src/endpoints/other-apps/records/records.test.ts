import type { JsonObject } from "../../../json";
import { mapAddress, mapBuyerPersonalizationState, mapBuyerProfile, mapCartItem } from "./buyer";
import { mapListing, mapProductHighlight, mapSearchHit, mapSearchResult } from "./listing";
import { requireAutoTopUpMinor, walletResponseCurrency } from "./wallet";

type Case = [subject: string, read: (row: JsonObject) => unknown, row: JsonObject, record: unknown];

test.each<Case>([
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
