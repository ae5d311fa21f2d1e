/*
 * Pins down what the client sends for each call in two tables: the method, the address and, where
 * a row says so, the body and the tenant. A row holds the expected request, a function that makes
 * the call and, if needed, further details such as the answer to give. The helpers run one table
 * as whoever is signed in and the other as nobody. Two tests at the end cover what doesn't fit a
 * row: a call that is refused before it is sent, and a header that must be absent.
 */
import { former, sendCall, testAnonymousCalls, testSignedInCalls } from "../../test/call-table";
import { exampleClient, json } from "../../test/example-client";

// Puts back whatever a test has spied on, so that a replaced function can't carry over into the
// next one.
afterEach(() => jest.restoreAllMocks());

// These calls run under a session. A row names a `tenant` where the call is told one: by an
// argument, as in `getOrder`, by a filter, as in `listDispatchJobs`, or by the record itself, as
// in `createPromotion`. Passing `former` makes a call run as someone else, so the rows for devices
// and for signing out with it expect the tenant "former". An `answer` is given where the shape
// matters to the reader: a list of reviews fails unless a list comes back, so its rows supply an
// empty one.
describe("as whoever is signed in", () => {
  // Passed in and expected as the same object, so the profile has to go out whole, with its nested
  // hours. Other bodies are reshaped on the way, as their rows show: a section's name "Soups"
  // becomes { en: "Soups" } and its null `sortOrder` 0, and a modifier group without limits gets
  // `minSelect` 0 and `maxSelect` 1. A null stock count stays null, while an undefined `lat` or
  // `description` is gone, since JSON has no undefined. The pickup code "0042" stays a text, which
  // keeps its zeros.
  const PROFILE = {
    tenantId: "bistro",
    businessName: "Bistro",
    hoursJson: { mon: { closed: true } },
  };
  // The fields that creating and updating a promotion have in common. Creating adds `active: true`
  // when the caller doesn't say, and `tenantId` moves out of the body to become the tenant of the
  // call. The rows spread this object into what they pass as well as into what they expect, so
  // only the differences are spelled out there.
  const ROLL = { code: "LUNCH", discountType: "PERCENT", discountValue: 10 };

  // The addresses show the rules for their parts. An inserted value is escaped, so the thread
  // "a/b" becomes a%2Fb and stays one part of the path. In a query, empty texts, null and
  // undefined drop out but 0 stays: branch 0 gives `branchId=0`, a null branch gives nothing.
  // Several statuses are joined by commas into one parameter. Limits lose their fraction, 12.9
  // becoming 12, and the review filter "all" is sent as no filter. Without paging from the caller,
  // promotions still ask for page 0 and size 200, whereas orders and dispatch jobs send none.
  testSignedInCalls([
    // Orders and the kitchen
    [
      "GET /api/v1/commerce/orders?scope=seller&page=0&size=50&branchId=12&status=PLACED%2CACCEPTED",
      (api) =>
        api.listOrdersPage("seller", "bistro", {
          status: ["PLACED", "ACCEPTED"],
          buyerTenantId: "",
          branchId: 12,
          size: 50,
          page: 0,
        }),
      { tenant: "bistro" },
    ],
    ["GET /api/v1/commerce/orders?scope=buyer", (api) => api.listOrders("buyer")],
    [
      "GET /api/v1/commerce/orders/A%2F1%3F%202",
      (api) => api.getOrder("A/1? 2", "bistro"),
      { tenant: "bistro" },
    ],
    ["GET /api/v1/commerce/orders/TZ-1/kitchen-ticket", (api) => api.getKitchenTicket("TZ-1")],
    [
      "POST /api/v1/commerce/orders/TZ-1/accept",
      (api) => api.acceptRestaurantOrder("TZ-1", 20, "bistro"),
      { body: { prepEtaMinutes: 20 }, tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/reject",
      (api) => api.rejectRestaurantOrder("TZ-1", "Too busy", "bistro"),
      { body: { reason: "Too busy" }, tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/preparing",
      (api) => api.startRestaurantPreparing("TZ-1", "bistro"),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/ready-for-dispatch",
      (api) => api.markRestaurantReadyForDispatch("TZ-1", "bistro"),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/ready-for-pickup",
      (api) => api.markRestaurantReadyForPickup("TZ-1", "bistro"),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/request-courier",
      (api) => api.requestRestaurantCourier("TZ-1", "bistro"),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/commerce/orders/TZ-1/verify-pickup",
      (api) => api.verifyRestaurantPickup("TZ-1", "0042", "bistro"),
      { body: { pickupCode: "0042" }, tenant: "bistro" },
    ],
    [
      "GET /api/v1/merchant/profile",
      (api) => api.getMerchantProfile("bistro"),
      { tenant: "bistro" },
    ],
    [
      "PUT /api/v1/merchant/profile",
      (api) => api.updateMerchantProfile(PROFILE),
      { body: PROFILE, tenant: "bistro" },
    ],

    // Delivery
    [
      "GET /api/v1/dispatch/jobs?scope=seller&page=0&size=50",
      (api) =>
        api.listDispatchJobs({
          scope: "seller",
          tenantId: "bistro",
          orderNumber: "",
          page: 0,
          size: 50,
        }),
      { tenant: "bistro" },
    ],
    ["GET /api/v1/dispatch/jobs", (api) => api.listDispatchJobsPage()],
    [
      "POST /api/v1/dispatch/jobs/J%201/reoffer",
      (api) => api.reofferDispatchJob("J 1", "bistro"),
      { tenant: "bistro" },
    ],

    // The restaurant
    ["GET /api/v1/restaurant/brand", (api) => api.getRestaurantBrand()],
    [
      "PUT /api/v1/restaurant/brand",
      (api) => api.updateRestaurantBrand({ name: "Bistro", halal: false }),
      { body: { name: "Bistro", halal: false } },
    ],
    [
      "PATCH /api/v1/restaurant/brand/ops",
      (api) => api.patchRestaurantBrandOps({ contractAccepted: true }),
      { body: { contractAccepted: true } },
    ],
    ["GET /api/v1/restaurant/branches", (api) => api.listRestaurantBranches()],
    [
      "PUT /api/v1/restaurant/branches/12",
      (api) => api.updateRestaurantBranch(12, { name: "Main", lat: undefined }),
      { body: { name: "Main" } },
    ],
    [
      "PATCH /api/v1/restaurant/branches/12/service-state",
      (api) => api.patchRestaurantBranchServiceState(12, { storeOpen: false, pauseMinutes: 20 }),
      { body: { storeOpen: false, pauseMinutes: 20 } },
    ],
    [
      "PATCH /api/v1/restaurant/branches/12/ops",
      (api) => api.patchRestaurantBranchOps(12, { autoPauseKitchen: false }),
      { body: { autoPauseKitchen: false } },
    ],

    // The menu and its hours
    ["GET /api/v1/catalog/menu/sections", (api) => api.listMenuSections()],
    [
      "GET /api/v1/catalog/menu/sections/full?branchId=0",
      (api) => api.listMenuSectionsFull(undefined, 0),
    ],
    ["GET /api/v1/catalog/menu/sections/full", (api) => api.listMenuSectionsFull(undefined, null)],
    [
      "POST /api/v1/catalog/menu/sections",
      (api) => api.createMenuSection({ name: "Soups", sortOrder: null }),
      { body: { name: { en: "Soups" }, sortOrder: 0, active: true } },
    ],
    [
      "PUT /api/v1/catalog/menu/sections/3",
      (api) => api.updateMenuSection(3, { name: "Soups", sortOrder: 2, active: false }),
      { body: { name: { en: "Soups" }, sortOrder: 2, active: false } },
    ],
    ["DELETE /api/v1/catalog/menu/sections/3", (api) => api.deleteMenuSection(3)],
    ["GET /api/v1/catalog/menu/items", (api) => api.listMenuItems("bistro"), { tenant: "bistro" }],
    ["GET /api/v1/catalog/menu/items/7", (api) => api.getMenuItem(7)],
    [
      "POST /api/v1/catalog/menu/items",
      (api) => api.createMenuItem({ name: "Pho", stockCount: null, description: undefined }),
      { body: { name: "Pho", stockCount: null } },
    ],
    [
      "PUT /api/v1/catalog/menu/items/7",
      (api) => api.updateMenuItem(7, { name: "Pho" }),
      { body: { name: "Pho" } },
    ],
    ["DELETE /api/v1/catalog/menu/items/7", (api) => api.deleteMenuItem(7)],
    [
      "PUT /api/v1/catalog/menu/items/7/availability",
      (api) => api.setMenuItemAvailability({ itemId: 7, available: false }),
      { body: { available: false } },
    ],
    [
      "PUT /api/v1/catalog/menu/items/7/stock",
      (api) => api.setMenuItemStock({ itemId: 7, stockCount: null }),
      { body: { stockCount: null } },
    ],
    [
      "PUT /api/v1/catalog/menu/branches/12/items/7",
      (api) => api.upsertMenuBranchOverride({ branchId: 12, itemId: 7, availableOverride: null }),
      { body: { availableOverride: null } },
    ],
    ["GET /api/v1/catalog/menu/items/7/modifier-groups", (api) => api.listMenuModifierGroups(7)],
    [
      "POST /api/v1/catalog/menu/items/7/modifier-groups",
      (api) => api.createMenuModifierGroup(7, { name: "Size" }),
      { body: { name: "Size", minSelect: 0, maxSelect: 1, sortOrder: 0 } },
    ],
    [
      "PUT /api/v1/catalog/menu/items/modifier-groups/4?itemId=7",
      (api) => api.updateMenuModifierGroup(4, { itemId: 7, name: "Size", minSelect: 1 }),
      { body: { name: "Size", minSelect: 1, maxSelect: 1, sortOrder: 0 } },
    ],
    [
      "DELETE /api/v1/catalog/menu/items/modifier-groups/4",
      (api) => api.deleteMenuModifierGroup(4),
    ],
    [
      "POST /api/v1/catalog/menu/items/modifier-groups/4/modifiers",
      (api) => api.createMenuModifier(4, { name: "Large", priceDeltaPence: 150 }),
      { body: { name: "Large", priceDeltaPence: 150, sortOrder: 0, active: true } },
    ],
    [
      "PUT /api/v1/catalog/menu/items/modifiers/9?groupId=4",
      (api) => api.updateMenuModifier(9, { groupId: 4, name: "Large" }),
      { body: { name: "Large", priceDeltaPence: 0, sortOrder: 0, active: true } },
    ],
    ["DELETE /api/v1/catalog/menu/items/modifiers/9", (api) => api.deleteMenuModifier(9)],
    ["GET /api/v1/catalog/menu/hours", (api) => api.listStoreHours("bistro"), { tenant: "bistro" }],
    [
      "PUT /api/v1/catalog/menu/hours",
      (api) => api.replaceStoreHours([{ dayOfWeek: 1, closed: true }], "bistro"),
      { body: [{ dayOfWeek: 1, closed: true }], tenant: "bistro" },
    ],
    [
      "GET /api/v1/catalog/menu/hours/holidays",
      (api) => api.listStoreHourHolidays("bistro"),
      { tenant: "bistro" },
    ],
    [
      "PUT /api/v1/catalog/menu/hours/holidays",
      (api) => api.replaceStoreHourHolidays([], "bistro"),
      { body: [], tenant: "bistro" },
    ],

    // Figures and reports
    [
      "GET /api/v1/analytics/seller/dashboard",
      (api) => api.getSellerDashboard("bistro"),
      { tenant: "bistro" },
    ],
    [
      "GET /api/v1/analytics/seller/dashboard?from=2026-05-01&to=2026-05-07&branchId=0",
      (api) =>
        api.getSellerDashboard("bistro", { branchId: 0, to: "2026-05-07", from: "2026-05-01" }),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/analytics/client/errors",
      (api) => api.reportClientError({ app: "restaurant", severity: "UI", message: "Oh" }),
      { body: { app: "restaurant", severity: "UI", message: "Oh" } },
    ],
    [
      "POST /api/v1/analytics/client/heartbeat",
      (api) =>
        api.reportClientHeartbeat({ app: "restaurant", appVersion: "1.0.0", platform: "android" }),
      { body: { app: "restaurant", appVersion: "1.0.0", platform: "android" } },
    ],

    // Listings, reviews and promotions
    [
      "GET /api/v1/trust/restaurant/reviews",
      (api) => api.listRestaurantReviews("all"),
      { answer: [] },
    ],
    [
      "GET /api/v1/trust/restaurant/reviews?filter=needs_reply&limit=12",
      (api) => api.listRestaurantReviews("needs_reply", { limit: 12.9 }),
      { answer: [] },
    ],
    ["GET /api/v1/trust/restaurant/reviews/summary", (api) => api.getRestaurantReviewSummary()],
    [
      "POST /api/v1/trust/restaurant/reviews/7/reply",
      (api) => api.replyToRestaurantReview(7, "Thank you"),
      { body: { reply: "Thank you" } },
    ],
    [
      "GET /api/v1/promotions?page=0&size=200",
      (api) => api.listPromotionsPage("bistro"),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/promotions",
      (api) => api.createPromotion({ ...ROLL, tenantId: "bistro" }),
      { body: { ...ROLL, active: true }, tenant: "bistro" },
    ],
    [
      "PUT /api/v1/promotions/5",
      (api) => {
        // Shaped like a promotion that was read before, with its id and its number of redemptions.
        // Neither belongs in the expected body: the id goes into the path, and the count is
        // dropped. `active: false` has to survive, so an update mustn't fill in the true that
        // creating uses; otherwise editing a paused promotion would switch it on.
        const stored = { ...ROLL, id: 5, redemptionCount: 3, active: false };
        return api.updatePromotion(5, stored);
      },
      { body: { ...ROLL, active: false } },
    ],
    [
      "DELETE /api/v1/promotions/5",
      (api) => api.deletePromotion(5, "bistro"),
      { tenant: "bistro" },
    ],

    // Support
    [
      "POST /api/v1/support/tickets",
      (api) =>
        api.createSupportTicket({ subject: "Printer", category: "OTHER", body: "It stopped" }),
      { body: { subject: "Printer", category: "OTHER", body: "It stopped" } },
    ],
    [
      "POST /api/v1/support/chat/threads",
      (api) =>
        api.createChatThread({ threadType: "SUPPORT", tenantId: "bistro", orderNumber: undefined }),
      { body: { threadType: "SUPPORT", tenantId: "bistro" } },
    ],
    ["GET /api/v1/support/chat/threads/a%2Fb", (api) => api.getChatThread("a/b")],
    [
      "GET /api/v1/support/chat/threads/a%2Fb/messages?limit=50",
      (api) => api.listChatMessages("a/b"),
    ],
    [
      "POST /api/v1/support/chat/threads/a/messages",
      (api) => api.sendChatMessage("a", "Hello"),
      { body: { body: "Hello" } },
    ],

    // Money
    [
      "GET /api/v1/commerce/settlements?scope=seller&page=0&size=50",
      (api) => api.listSellerSettlementsPage("bistro"),
      { tenant: "bistro" },
    ],
    [
      "GET /api/v1/restaurant/payouts/statements?page=0&size=100",
      (api) => api.listPayoutStatementsPage({ page: 0, size: 100 }),
    ],
    ["GET /api/v1/restaurant/payouts/connect/status", (api) => api.getStripeConnectStatus()],
    [
      "POST /api/v1/restaurant/payouts/request",
      (api) => api.requestRestaurantPayout(),
      { body: {} },
    ],
    [
      "POST /api/v1/restaurant/payouts/connect/onboarding-link",
      (api) => api.createStripeConnectOnboardingLink({ returnUrl: "tamzo://earnings" }),
      { body: { returnUrl: "tamzo://earnings" } },
    ],
    [
      "POST /api/v1/restaurant/payouts/connect/onboarding-link",
      (api) => api.createStripeConnectOnboardingLink(),
      { body: {} },
    ],
    [
      "POST /api/v1/restaurant/payouts/connect/disconnect",
      (api) => api.disconnectStripeConnect(),
      { body: {} },
    ],

    // Notifications
    ["GET /api/v1/notifications", (api) => api.listNotifications(), { answer: [] }],
    [
      "GET /api/v1/notifications?unreadOnly=true&limit=20",
      (api) => api.listNotifications(true, { limit: 20.7, ...former }),
      { tenant: "former" },
    ],
    ["POST /api/v1/notifications/42/read", (api) => api.markNotificationRead(42)],
    ["POST /api/v1/notifications/read-all", (api) => api.markAllNotificationsRead()],
    [
      "POST /api/v1/notifications/devices",
      (api) => api.registerDevice({ platform: "FCM", token: "t" }, former),
      { body: { platform: "FCM", token: "t" }, tenant: "former" },
    ],
    [
      "DELETE /api/v1/notifications/devices",
      (api) => api.unregisterDevice({ platform: "FCM", token: "t" }, former),
      { body: { platform: "FCM", token: "t" }, tenant: "former" },
    ],
    ["GET /api/v1/notifications/preferences", (api) => api.getNotificationPreferences()],
    [
      "PUT /api/v1/notifications/preferences",
      (api) => api.updateNotificationPreferences({ payouts: false }),
      { body: { payouts: false } },
    ],

    // Accounts and staff
    [
      "POST /api/v1/iam/logout",
      (api) => api.logout("refresh-1", former),
      { body: { refreshToken: "refresh-1" }, tenant: "former" },
    ],
    ["POST /api/v1/iam/logout", (api) => api.logout(), { body: {} }],
    [
      "GET /api/v1/iam/users?page=0&size=200&search=ana",
      (api) =>
        api.listUsersPage(undefined, "bistro", {
          includeDeleted: false,
          page: 0,
          size: 200,
          status: "  ",
          search: " ana ",
        }),
      { tenant: "bistro" },
    ],
    [
      "POST /api/v1/iam/restaurant/staff/invite",
      (api) => api.inviteRestaurantStaff({ phone: "+44", tenantId: "bistro" }),
      { body: { phone: "+44", tenantId: "bistro", role: "RESTAURANT_STAFF" } },
    ],
    ["POST /api/v1/iam/restaurant/staff/8/suspend", (api) => api.suspendRestaurantStaff(8)],
    ["POST /api/v1/iam/restaurant/staff/8/unsuspend", (api) => api.unsuspendRestaurantStaff(8)],
    ["DELETE /api/v1/iam/restaurant/staff/8", (api) => api.removeRestaurantStaff(8)],
    ["GET /api/v1/iam/restaurant/staff/me/data-export", (api) => api.exportStaffAccountData()],
    ["DELETE /api/v1/iam/restaurant/staff/me/data", (api) => api.deleteStaffAccountData()],
  ]);
});

// These calls have to work before anybody is signed in, so they must not lean on a session. The
// account endpoints get this by passing their `anonymous` option with each such request; a new
// call of this kind needs the same option there and a row here, because a row in the table above
// would expect a session. The rows have the same shape as those above.
describe("as nobody", () => {
  // The city code is trimmed before it is sent. A code of one space is therefore empty and leaves
  // no query at all, while " New York " loses its outer spaces, keeps the inner one and is
  // expected as New%20York. For a password reset the body holds just the contact that was given:
  // with an email alone, no empty phone goes along.
  testAnonymousCalls([
    ["POST /api/v1/iam/otp/request", (api) => api.requestOtp("+44"), { body: { phone: "+44" } }],
    [
      "POST /api/v1/iam/login",
      (api) => api.loginWithPassword({ identifier: "ana", password: "secret" }),
      { body: { identifier: "ana", password: "secret" } },
    ],
    [
      "POST /api/v1/iam/oauth/google",
      (api) => api.loginWithGoogle({ idToken: "g" }),
      { body: { idToken: "g" } },
    ],
    [
      "POST /api/v1/iam/oauth/apple",
      (api) => api.loginWithApple({ identityToken: "a" }),
      { body: { identityToken: "a" } },
    ],
    [
      "POST /api/v1/iam/password/request-reset",
      (api) => api.requestPasswordReset({ email: "ana@example.com" }),
      { body: { email: "ana@example.com" } },
    ],
    [
      "POST /api/v1/iam/password/reset-with-otp",
      (api) => api.resetPasswordWithOtp({ phone: "+44", otp: "123456", password: "secret" }),
      { body: { phone: "+44", otp: "123456", password: "secret" } },
    ],
    ["GET /api/v1/platform/maps", (api) => api.getPlatformMaps()],
    ["GET /api/v1/platform/public-config", (api) => api.getPlatformPublicConfig({ cityCode: " " })],
    [
      "GET /api/v1/platform/public-config?cityCode=New%20York",
      (api) => api.getPlatformPublicConfig({ cityCode: " New York " }),
    ],
  ]);
});

// Escaping can't help with this value, because `encodeURIComponent` leaves dots as they are, and a
// URL takes ".." as one step up. The address /api/v1/commerce/orders/../preparing would become
// /api/v1/commerce/preparing, which is another endpoint. So the value is refused, unlike "A/1? 2"
// in the table above, whose slash and question mark can be escaped and which is sent.
test("an order number that would lead elsewhere is refused before anything is sent", async () => {
  const { client, sent } = exampleClient(() => json({}));
  // The refusal has to arrive as a rejected promise. If the call threw at once, `expect` would
  // never get a promise and the test would fail, as would callers that handle failures only with
  // `catch` on the result. The 422 is set by the client itself, not taken from an answer.
  await expect(client.startRestaurantPreparing("..")).rejects.toMatchObject({
    message: "Invalid path value.",
    status: 422,
  });
  // `sent` collects the requests that reach the fake server. Without this check, a client that
  // sent the request first and failed afterwards would pass too.
  expect(sent).toEqual([]);
});

// This request has no body, so there is no content whose type could be named. That doesn't hold
// for every DELETE: the one that unregisters a device, in the table above, carries a body.
test("a promotion is deleted without a content type", async () => {
  const { headers } = await sendCall((api) => api.deletePromotion(5));
  // Finding `Accept` first shows that headers were recorded; with an empty record the absence
  // checked next would prove nothing.
  expect(headers).toMatchObject({ Accept: "application/json" });
  expect(headers).not.toHaveProperty("Content-Type");
});
