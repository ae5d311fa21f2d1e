/*
 * Checks what the buyer's calls send: method, path, query, tenant and body. Most calls are rows of
 * a table that `testSignedInCalls` or `testAnonymousCalls` runs, where a row holds the expected
 * request line, the call and, where needed, the tenant, the body and the answer to give. Cases
 * that depend on headers or caching options use `sendCall` and look at the request directly. The
 * lines are compared as text, so the order of query fields and the way they are encoded are part
 * of what is fixed here.
 */
import {
  SIGNED_IN_TENANT,
  sendCall,
  testAnonymousCalls,
  testSignedInCalls,
} from "../../../test/call-table";

afterEach(() => jest.restoreAllMocks());

/**
 * Shared by the rows in which buyer-1 is named as the tenant; they spread it to add a body or an
 * answer.
 */
const ana = { tenant: "buyer-1" };

// Signed-in calls cover listings, stock and product search, while the anonymous table below covers
// what a visitor can look up before signing in. Rows whose call reads a list give `answer: []`, so
// that the reader has a list to work on.
describe("catalogue and discovery", () => {
  // Prices are given in minor units and sent in the currency's main unit: 1299 in GBP goes out as
  // 12.99, but 1250 in JPY stays 1250, as the yen has no smaller unit. Both currencies are trimmed
  // and put in capitals. Creating a listing fills in the channel and a published status, updating
  // fills in only the channel. A stock of 0 and a search size of 0 are real values and are sent,
  // while an empty search channel is left out. A space becomes %20 in the by-sku query but + in
  // the variants query. Without a seller, by-sku acts for the default tenant.
  testSignedInCalls([
    [
      "GET /api/v1/catalog/listings",
      (api) => api.listListings("bistro"),
      { tenant: "bistro", answer: [] },
    ],
    [
      "GET /api/v1/catalog/listings/search?q=&channel=STORE",
      (api) => api.searchListings("", "STORE", "bistro"),
      { tenant: "bistro", answer: [] },
    ],
    [
      "GET /api/v1/catalog/listings/by-sku?sku=A%20B",
      (api) => api.findListingBySku("A B"),
      { tenant: "default-tenant" },
    ],
    [
      "GET /api/v1/catalog/listings/variants?productGroupId=g+1",
      (api) => api.listListingVariants("g 1", "bistro"),
      { tenant: "bistro", answer: [] },
    ],
    [
      "GET /api/v1/catalog/listings?scope=all",
      (api) => api.listAllListings("bistro"),
      { tenant: "bistro", answer: [] },
    ],
    [
      "POST /api/v1/catalog/listings",
      (api) =>
        api.createListing({
          listingId: "L1",
          title: "Tea",
          channelPrice: 1250,
          currency: " jpy ",
          tenantId: "bistro",
        }),
      {
        tenant: "bistro",
        body: {
          listingId: "L1",
          title: "Tea",
          channelPrice: 1250,
          currency: "JPY",
          channel: "STORE",
          publishStatus: "PUBLISHED",
        },
      },
    ],
    ["GET /api/v1/catalog/categories", (api) => api.listCategories(), { answer: [] }],
    [
      "POST /api/v1/catalog/categories",
      (api) => api.upsertCategory({ slug: "tea", any: 1 }),
      { body: { slug: "tea", any: 1 } },
    ],
    ["DELETE /api/v1/catalog/categories/4", (api) => api.deleteCategory(4)],
    ["GET /api/v1/media/a%2F1", (api) => api.getMediaAsset("a/1")],
    [
      "GET /api/v1/catalog/inventory",
      (api) => api.listSellerInventory("bistro"),
      { tenant: "bistro" },
    ],
    [
      "PUT /api/v1/catalog/inventory/TEA",
      (api) => api.setSellerInventory("TEA", 0, "bistro"),
      { tenant: "bistro", body: { availableQty: 0 } },
    ],
    [
      "POST /api/v1/catalog/inventory/TEA/receive",
      (api) => api.receiveSellerStock("TEA", 12, "bistro"),
      { tenant: "bistro", body: { quantity: 12 } },
    ],
    [
      "PUT /api/v1/catalog/listings/L1",
      (api) =>
        api.updateListing({
          listingId: "L1",
          channelPrice: 1299,
          currency: " gbp ",
          tenantId: "shop",
        }),
      {
        body: { listingId: "L1", channelPrice: 12.99, currency: "GBP", channel: "STORE" },
        tenant: "shop",
      },
    ],
    [
      "GET /api/v1/catalog/shop/shop/listings",
      (api) => api.listShopListings("shop"),
      { tenant: "shop", answer: [] },
    ],
    [
      "GET /api/v1/search/search?q=hot+soup&size=0",
      (api) => api.searchProducts("hot soup", { channel: "", size: 0 }),
    ],
    ["GET /api/v1/search/autocomplete?q=soup", (api) => api.searchAutocomplete(" soup ")],
    [
      "GET /api/v1/analytics/trending/products?size=8&tenantId=shop",
      (api) => api.getTrendingProducts("shop"),
      { tenant: "shop", answer: [] },
    ],
  ]);

  // Spread into the rows that need a full position; the home row with a lone latitude avoids it on
  // purpose.
  const here = { lat: 51.5, lng: -0.1 };
  // The query follows an order of its own, not that of the arguments, and `halal=false` and
  // `minRating=0` are sent, not taken for absent. The home page needs both coordinates: a latitude
  // alone is dropped, and with both they follow the limits. Its limits default to 12, 12 and 8,
  // each replaceable alone, as the 3 shows. A dish search without words still sends `q=`.
  // Geocoding trims " E1 " and leaves out an empty locale, and the reverse call accepts 90 and
  // -180, the edges of the valid range. A review limit of 5.5 is not rounded.
  testAnonymousCalls([
    [
      "GET /api/v1/search/nearby?lat=51.5&lng=-0.1&limit=40&halal=false&cuisine=thai&q=pho&minRating=0",
      (api) =>
        api.searchNearbyBranches({
          minRating: 0,
          query: "pho",
          cuisine: "thai",
          halal: false,
          ...here,
        }),
    ],
    ["GET /api/v1/search/cuisines?lat=51.5&lng=-0.1", (api) => api.listSearchCuisines(here)],
    [
      "GET /api/v1/search/home?restaurantsLimit=12&dishesLimit=12&spotlightsLimit=8&sort=rating",
      (api) => api.getHomeDiscovery({ lat: 51.5, sort: "rating" }),
    ],
    [
      "GET /api/v1/search/home?restaurantsLimit=3&dishesLimit=12&spotlightsLimit=8&lat=51.5&lng=-0.1",
      (api) => api.getHomeDiscovery({ restaurantsLimit: 3, ...here }),
    ],
    [
      "GET /api/v1/search/availability?tenantId=bistro&lat=51.5&lng=-0.1",
      (api) => api.resolveRestaurantAvailability({ tenantId: "bistro", ...here }),
    ],
    [
      "GET /api/v1/search/dishes?q=&limit=20&cityCode=LDN&lat=51.5&lng=-0.1",
      (api) => api.searchDishes({ cityCode: "LDN", ...here }),
    ],
    [
      "GET /api/v1/restaurant/discovery/brands/my%20bistro",
      (api) => api.getRestaurantBySlug("my bistro"),
    ],
    [
      "GET /api/v1/restaurant/discovery/brands/by-tenant/bistro",
      (api) => api.getRestaurantByTenant("bistro"),
    ],
    ["GET /api/v1/restaurant/discovery/cities", (api) => api.listActiveCities()],
    [
      "GET /api/v1/restaurant/discovery/serviceability?lat=51.5&lng=-0.1",
      (api) => api.getDiscoveryServiceability(here),
    ],
    [
      "GET /api/v1/restaurant/discovery/geocode?query=E1&countryCode=GB",
      (api) => api.geocodeDiscoveryLocation({ query: " E1 ", countryCode: "GB", locale: "" }),
    ],
    [
      "GET /api/v1/restaurant/discovery/reverse-geocode?lat=90&lng=-180&locale=en",
      (api) => api.reverseGeocodeDiscoveryLocation({ lat: 90, lng: -180, locale: "en" }),
    ],
    [
      "POST /api/v1/restaurant/discovery/expansion-interest",
      (api) => api.submitExpansionInterest({ email: "ana@example.com", source: "app" }),
      { body: { email: "ana@example.com", source: "app" } },
    ],
    [
      "GET /api/v1/trust/discovery/reviews?tenantId=bistro&limit=5.5",
      (api) => api.listDiscoveryReviews({ tenantId: "bistro", limit: 5.5 }),
      { answer: [] },
    ],
    [
      "GET /api/v1/promotions/active?currency=GBP",
      (api) => api.listActivePromotions("GBP"),
      { answer: [] },
    ],
  ]);
});

// The zone is trimmed before it is encoded, so the slash becomes %2F and no spaces are sent.
// Without a zone the menu is asked for in UTC, so the `timezone` field is there in both cases.
test.each([
  [" Europe/Rome ", "Europe%2FRome"],
  [undefined, "UTC"],
])("the public menu in the zone %p", async (timezone, sent) => {
  // Called through `sendCall` because the table rows don't show headers, and this call mixes a
  // tenant with no sign-in.
  const request = await sendCall((api) => api.getPublicMenu("bistro", timezone));
  expect(request.line).toBe(`GET /api/v1/catalog/menu/bistro?timezone=${sent}`);
  expect(request.headers).toMatchObject({ "X-Tenant-Id": "bistro" });
  // The menu is public: the shop is named in a header, but the user's sign-in must not travel with
  // it.
  expect(request.headers).not.toHaveProperty("Authorization");
});

// These calls act for a buyer whose `tenantId` is often given among the other fields. The rows
// check that it is taken out of the body, while the seller's `sellerTenantId` stays where the
// server needs it: in the body when adding an item, in the query when changing or removing one.
describe("cart and wallet", () => {
  // `getCart` and `getEnrichedCart` send the same request and differ only in how they read it. A
  // cart line is found by its sku in the path plus seller and modifiers in the query, so an
  // update's body holds just the quantity. An empty seller is still sent, an absent
  // `modifiersHash` is not. A tip of 0 is kept, a null payment mode becomes INTERNATIONAL_CARD,
  // and empty coupon categories become `["food"]`. The ledger asks for 20 entries by default. Both
  // auto top-up rows answer with the two amounts, because reading the settings needs them.
  testSignedInCalls([
    ["GET /api/v1/commerce/cart/enriched", (api) => api.getEnrichedCart("buyer-1"), ana],
    ["GET /api/v1/commerce/cart/enriched", (api) => api.getCart("buyer-1"), ana],
    [
      "POST /api/v1/commerce/cart/items",
      (api) =>
        api.addToCart({ sellerTenantId: "bistro", sku: "TEA", quantity: 2, tenantId: "buyer-1" }),
      { ...ana, body: { sellerTenantId: "bistro", sku: "TEA", quantity: 2 } },
    ],
    [
      "PUT /api/v1/commerce/cart/items/A%2F1?sellerTenantId=bistro&modifiersHash=h1",
      (api) =>
        api.updateCartItem({
          sku: "A/1",
          sellerTenantId: "bistro",
          modifiersHash: "h1",
          quantity: 3,
          tenantId: "buyer-1",
        }),
      { ...ana, body: { quantity: 3 } },
    ],
    [
      "DELETE /api/v1/commerce/cart/items/TEA?sellerTenantId=",
      (api) => api.removeFromCart({ sku: "TEA", sellerTenantId: "" }),
    ],
    ["DELETE /api/v1/commerce/cart", (api) => api.clearCart("buyer-1"), ana],
    [
      "POST /api/v1/commerce/cart/merge",
      (api) => api.mergeCart("guest-9", "buyer-1"),
      { ...ana, body: { guestTenantId: "guest-9" } },
    ],
    [
      "POST /api/v1/commerce/cart/quote",
      (api) => api.quoteCart({ tenantId: "buyer-1", tipPence: 0, addressId: 4 }),
      { ...ana, body: { tipPence: 0, addressId: 4 } },
    ],
    [
      "POST /api/v1/commerce/checkout/cart",
      (api) => api.checkoutCart({ tenantId: "buyer-1", paymentMode: null, branchId: 12 }),
      { ...ana, body: { paymentMode: "INTERNATIONAL_CARD", branchId: 12 } },
    ],
    [
      "GET /api/v1/commerce/wallet?currency=GBP",
      (api) => api.getWalletBalance("buyer-1", "GBP"),
      ana,
    ],
    [
      "GET /api/v1/commerce/wallet/ledger?limit=20&currency=GBP",
      (api) => api.listWalletLedger({ tenantId: "buyer-1", currency: "GBP" }),
      ana,
    ],
    [
      "POST /api/v1/commerce/wallet/top-up",
      (api) => api.startWalletTopUp(2000, "buyer-1", "GBP"),
      { ...ana, body: { amountPence: 2000, currency: "GBP" } },
    ],
    [
      "POST /api/v1/commerce/wallet/top-up/t%201/confirm",
      (api) => api.confirmWalletTopUp("t 1", "buyer-1"),
      ana,
    ],
    [
      "GET /api/v1/commerce/wallet/auto-top-up?currency=GBP",
      (api) => api.getWalletAutoTopUp("GBP", "buyer-1"),
      { ...ana, answer: { thresholdPence: 500, amountPence: 2000 } },
    ],
    [
      "PUT /api/v1/commerce/wallet/auto-top-up",
      (api) => api.updateWalletAutoTopUp({ enabled: false, currency: "GBP", tenantId: "buyer-1" }),
      {
        ...ana,
        body: { currency: "GBP", enabled: false },
        answer: { thresholdPence: 500, amountPence: 2000 },
      },
    ],
    [
      "POST /api/v1/commerce/payments/setup-intent",
      (api) => api.createPaymentSetupIntent("buyer-1"),
      { ...ana, body: {} },
    ],
    [
      "GET /api/v1/commerce/payments/methods",
      (api) => api.listPaymentMethods("buyer-1"),
      { ...ana, answer: null },
    ],
    [
      "DELETE /api/v1/commerce/payments/methods/pm%2F1",
      (api) => api.deletePaymentMethod("pm/1", "buyer-1"),
      ana,
    ],
    [
      "POST /api/v1/promotions/validate",
      (api) =>
        api.validateCoupon({ code: "LUNCH", orderAmount: 20, currency: "GBP", categories: [] }),
      { body: { code: "LUNCH", orderAmount: 20, currency: "GBP", categories: ["food"] } },
    ],
  ]);
});

// Covers the buyer's profile, addresses, returns, orders and payments. Null is the value to watch
// in these rows, since it is dropped, sent or turned into an empty text depending on the field.
// Rows without a tenant in their expectation are calls that were not given one to act for, such as
// the profile lookup, where buyer/2 is part of the path.
describe("the buyer", () => {
  // In the profile a null photo is sent as an empty text, yet a null lifestyle stays null. A
  // refund of 0 is sent as an amount, while null leaves the body empty, as a null member does on
  // joining a group order. Group items arrive as a list and are wrapped in `{ items }`. Loyalty
  // currencies are put in capitals before sending. `trackEvent` is unusual in keeping the tenant
  // in the body as well as acting for it. The last two rows show both sides of the buyer data
  // rule: the signed-in tenant uses the plain path, another one is encoded into it.
  testSignedInCalls([
    ["GET /api/v1/commerce/referral", (api) => api.getReferralStatus("buyer-1"), ana],
    [
      "POST /api/v1/commerce/referral/apply",
      (api) => api.applyReferralCode("ANA10", "buyer-1"),
      { ...ana, body: { code: "ANA10" } },
    ],
    [
      "GET /api/v1/commerce/addresses",
      (api) => api.listAddresses("buyer-1"),
      { ...ana, answer: [] },
    ],
    [
      "POST /api/v1/commerce/addresses",
      (api) => api.saveAddress({ line1: "1 High St", isDefault: true, tenantId: "buyer-1" }),
      { ...ana, body: { line1: "1 High St", isDefault: true } },
    ],
    ["DELETE /api/v1/commerce/addresses/4", (api) => api.deleteAddress(4, "buyer-1"), ana],
    ["GET /api/v1/commerce/buyer/state", (api) => api.getBuyerPersonalizationState("buyer-1"), ana],
    [
      "PUT /api/v1/commerce/buyer/state",
      (api) =>
        api.updateBuyerPersonalizationState({ recentKeywords: ["pho"], tenantId: "buyer-1" }),
      { ...ana, body: { recentKeywords: ["pho"] } },
    ],
    ["GET /api/v1/iam/buyer/profile", (api) => api.getBuyerProfile("buyer-1"), ana],
    ["GET /api/v1/iam/buyer/profile/buyer%2F2", (api) => api.getBuyerProfileAdmin("buyer/2")],
    [
      "PUT /api/v1/iam/buyer/profile",
      (api) =>
        api.updateBuyerProfile({
          displayName: "Ana",
          photoUrl: null,
          dietaryLifestyle: null,
          tenantId: "buyer-1",
        }),
      { ...ana, body: { displayName: "Ana", photoUrl: "", dietaryLifestyle: null } },
    ],
    [
      "POST /api/v1/commerce/returns",
      (api) => api.createReturn({ orderNumber: "TZ-1", reason: "Cold", tenantId: "buyer-1" }),
      { ...ana, body: { orderNumber: "TZ-1", reason: "Cold" } },
    ],
    [
      "GET /api/v1/commerce/returns?scope=buyer&page=0",
      (api) => api.listReturns("buyer", "buyer-1", { page: 0 }),
      ana,
    ],
    [
      "PUT /api/v1/commerce/returns/7/approve",
      (api) => api.approveReturn(7, "bistro"),
      { tenant: "bistro" },
    ],
    ["PUT /api/v1/commerce/returns/7/deny", (api) => api.denyReturn(7)],
    [
      "PUT /api/v1/commerce/returns/7/refunded",
      (api) => api.markReturnRefunded(7, 0),
      { body: { refundAmount: 0 } },
    ],
    [
      "PUT /api/v1/commerce/returns/7/refunded",
      (api) => api.markReturnRefunded(7, null),
      { body: {} },
    ],

    [
      "POST /api/v1/commerce/orders/TZ-1/cancel",
      (api) => api.cancelBuyerOrder("TZ-1", "buyer-1"),
      ana,
    ],
    [
      "GET /api/v1/commerce/orders/TZ-1/cancellation-preview",
      (api) => api.previewOrderCancellation("TZ-1", "buyer-1"),
      ana,
    ],
    [
      "GET /api/v1/commerce/loyalty/me?currency=GBP",
      (api) => api.getLoyaltyMe(" gbp ", "buyer-1"),
      ana,
    ],
    [
      "POST /api/v1/commerce/loyalty/redeem",
      (api) => api.redeemLoyalty({ rewardId: "r1", currency: "gbp" }, "buyer-1"),
      { ...ana, body: { rewardId: "r1", currency: "GBP" } },
    ],
    [
      "POST /api/v1/commerce/group-orders",
      (api) => api.createGroupOrder({ name: "Lunch" }, "buyer-1"),
      { ...ana, body: { name: "Lunch" } },
    ],
    ["GET /api/v1/commerce/group-orders/g%2F1", (api) => api.getGroupOrder("g/1", "buyer-1"), ana],
    [
      "POST /api/v1/commerce/group-orders/g1/join",
      (api) => api.joinGroupOrder("g1", null, "buyer-1"),
      { ...ana, body: {} },
    ],
    [
      "PUT /api/v1/commerce/group-orders/g1",
      (api) => api.updateGroupOrder("g1", { closed: true }, "buyer-1"),
      { ...ana, body: { closed: true } },
    ],
    [
      "PUT /api/v1/commerce/group-orders/g1/items",
      (api) => api.updateGroupOrderItems("g1", [{ sku: "TEA" }], "buyer-1"),
      { ...ana, body: { items: [{ sku: "TEA" }] } },
    ],

    [
      "POST /api/v1/commerce/payments/intent",
      (api) => api.createPaymentIntent({ tenantId: "buyer-1", orderNumber: "TZ-1" }),
      { ...ana, body: { orderNumber: "TZ-1" } },
    ],
    [
      "GET /api/v1/commerce/payments/intent/pi%2F1",
      (api) => api.getPaymentIntent("pi/1", "buyer-1"),
      ana,
    ],
    [
      "GET /api/v1/commerce/payments/settlement/TZ-1",
      (api) => api.getSettlementStatus("TZ-1", "buyer-1"),
      ana,
    ],
    [
      "POST /api/v1/ai/chat",
      (api) => api.aiChat({ message: "Hi", context: { page: "home" }, tenantId: "buyer-1" }),
      { ...ana, body: { message: "Hi", context: { page: "home" } } },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/tip/confirm",
      (api) => api.confirmOrderTip("TZ-1"),
      { body: {} },
    ],
    [
      "POST /api/v1/analytics/events",
      (api) => api.trackEvent({ eventType: "OPEN", tenantId: "buyer-1" }),
      { body: { eventType: "OPEN", tenantId: "buyer-1" }, tenant: "buyer-1" },
    ],
    ["GET /api/v1/iam/buyer/data-export", (api) => api.exportBuyerData(SIGNED_IN_TENANT)],
    ["DELETE /api/v1/iam/buyer/data/buyer%2F2", (api) => api.deleteBuyerData("buyer/2")],
  ]);
  // The public payment settings must be readable without a session, so this row is kept apart from
  // the signed-in payment calls above.
  testAnonymousCalls([
    ["GET /api/v1/commerce/payments/public-config", (api) => api.getPaymentPublicConfig()],
  ]);
});

// The same key lets a server recognise a repeated checkout, so it has to arrive exactly as the
// caller holds it, apart from spaces around it.
test("an order that is tried again carries its key, unless that is blank", async () => {
  // Makes a fresh checkout for each key and returns only the header, which is undefined when none
  // was sent.
  const keyOf = async (idempotencyKey: string) =>
    (await sendCall((api) => api.checkoutCart({ idempotencyKey }))).headers["Idempotency-Key"];
  expect(await keyOf(" try-1 ")).toBe("try-1");
  // Two spaces trim to nothing, so the header is left out altogether, not sent empty.
  expect(await keyOf("  ")).toBeUndefined();
});

// `next.revalidate` is the fetch option by which Next.js learns how many seconds it may reuse an
// answer. The three cases differ: a set time, no reuse at all, and no option given.
test("servers that draw pages are told how long an answer stays fresh", async () => {
  // The empty list is the answer to give, as `listCategories` reads one.
  const { next } = await sendCall((api) => api.listCategories(), []);
  // Categories may be served again for 300 seconds, which is five minutes.
  expect(next).toEqual({ revalidate: 300 });
  // 0 is not the same as leaving the option out: it asks for a fresh answer each time.
  expect((await sendCall((api) => api.searchAutocomplete("tea"))).next).toEqual({ revalidate: 0 });
  // The cart belongs to one buyer, and its request carries no such option.
  expect((await sendCall((api) => api.getCart())).next).toBeUndefined();
});
