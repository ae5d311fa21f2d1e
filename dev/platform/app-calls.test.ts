/*
 * Runs the app's API client against the platform through a real server, so each call tests the
 * request, the route and the reading of the answer together. All tests share one platform and one
 * server, and the platform is reset before each test. The client keeps its sign-in in the variable
 * `session`, which `signIn` fills before the calls that need it. Where a test needs something that
 * the client isn't given, such as a texted code, it takes it from `platform.control`.
 */
import { type AuthSession, createStoreApiClient } from "@tamzo/api-client";
import { createPlatform } from "./platform.ts";
import { SAMPLE_PASSWORD, sampleAccounts, sampleBranches } from "./sample/accounts.ts";
import { startPlatformServer } from "./server.ts";

/** The app's own client talks to the platform over HTTP: each call it makes is one that is understood. */
const platform = createPlatform();
let server: Awaited<ReturnType<typeof startPlatformServer>>;
/**
 * The reset of the platform doesn't touch this, so a session stays from one test to the next until
 * it is replaced or cleared.
 */
let session: AuthSession | undefined;

const api = createStoreApiClient({
  // A function, because the client is made before the server has started and has an address.
  getApiBase: () => server.url,
  getDefaultTenantId: () => "tamzo-default",
  getSession: () => session,
  setSession: (next) => {
    session = next;
    return true;
  },
  clearSession: async () => {
    session = undefined;
  },
  formatDualCurrency: () => "",
  isBrowser: () => true,
});

/**
 * Signs in for the calls that follow, and returns the tenant that many of them take.
 */
const signIn = async ({ email }: { email: string }) => {
  session = await api.loginWithPassword({ identifier: email, password: SAMPLE_PASSWORD });
  return session.tenantId;
};

beforeAll(async () => {
  // Port 0 lets the system choose a free port; the tests take the address from `server.url`.
  server = await startPlatformServer({ platform, port: 0 });
});
// The tests delete and change sample data, so each has to start from a fresh set.
beforeEach(() => platform.control.reset());
afterAll(() => server.close());

test("orders and their deliveries", async () => {
  const tenant = await signIn(sampleAccounts.staff);
  const branchId = sampleBranches.canalStreet;
  const queue = await api.listOrdersPage("seller", tenant, { page: 0, size: 200, branchId });
  // Searches the queue as it was fetched above: an order that has moved on since is still found
  // under its old status.
  const inStatus = (status: string, mode?: string) =>
    queue.items.find(
      (order) => order.status === status && (!mode || order.fulfillmentMode === mode),
    )?.orderNumber ?? "";

  const [delivery, pickup] = [inStatus("PLACED", "DELIVERY"), inStatus("PLACED", "PICKUP")];
  await api.acceptRestaurantOrder(delivery, 20, tenant);
  await api.startRestaurantPreparing(delivery, tenant);
  await api.markRestaurantReadyForDispatch(delivery, tenant);
  // Marking the order as ready is enough to create its delivery job; no courier was asked for in
  // this test.
  expect(await api.getOrder(delivery, tenant)).toMatchObject({
    status: "READY_FOR_DISPATCH",
    deliveryTracking: { jobStatus: "CREATED" },
  });
  expect(await api.getKitchenTicket(delivery)).toMatchObject({ orderNumber: delivery });
  await api.rejectRestaurantOrder(pickup, "Too busy", tenant);

  const cooking = inStatus("ACCEPTED", "PICKUP");
  await api.startRestaurantPreparing(cooking, tenant);
  await api.markRestaurantReadyForPickup(cooking, tenant);
  // Read from the platform itself, because the restaurant has to enter a code that it is told.
  const { pickupCode = "" } = platform.control.order(cooking);
  await api.verifyRestaurantPickup(cooking, pickupCode, tenant);

  // An order that is ready but has no delivery job yet, so a courier has to be requested. The one
  // from above can't turn up here, as the fetched queue still has it as placed.
  const unasked = queue.items.find(
    ({ status, deliveryTracking }) => status === "READY_FOR_DISPATCH" && !deliveryTracking,
  );
  await api.requestRestaurantCourier(unasked?.orderNumber ?? "", tenant);
  const jobs = await api.listDispatchJobs({ scope: "seller", tenantId: tenant, page: 0, size: 50 });
  const untaken = jobs.find(({ status }) => status === "NO_COURIER");
  await api.reofferDispatchJob(untaken?.jobNumber ?? "", tenant);

  const closed = await api.listOrdersPage("seller", tenant, { status: ["COMPLETED", "REJECTED"] });
  // The rejected order stands first although it was closed before the other, so the list isn't
  // sorted by the time of closing.
  expect(closed.items.slice(0, 2).map(({ orderNumber }) => orderNumber)).toEqual([pickup, cooking]);
});

test("the menu", async () => {
  await signIn(sampleAccounts.owner);
  await api.createMenuSection({ name: "Breakfast", sortOrder: 9 });
  // The new section is expected at the end of the list, which is how the test learns its id.
  const section = (await api.listMenuSections()).at(-1) as { id: number };
  await api.updateMenuSection(section.id, { name: "Brunch", sortOrder: 9 });

  const dish = { sectionId: section.id, name: "Baked eggs", pricePence: 950, currency: "GBP" };
  const { id } = (await api.createMenuItem(dish)) as { id: number };
  // The update sends the whole dish again, with just the price changed.
  await api.updateMenuItem(id, { ...dish, pricePence: 990 });
  await api.setMenuItemStock({ itemId: id, stockCount: 4 });
  await api.setMenuItemAvailability({ itemId: id, available: false });
  // Branch 12 gets a stock of its own. The dish itself keeps its 4, as the next check shows, while
  // the full menu of the branch gives 2 further down.
  await api.upsertMenuBranchOverride({ branchId: 12, itemId: id, stockCountOverride: 2 });
  expect(await api.getMenuItem(id)).toMatchObject({ pricePence: 990, stockCount: 4 });

  const group = (await api.createMenuModifierGroup(id, { name: "Bread" })) as { id: number };
  await api.updateMenuModifierGroup(group.id, { itemId: id, name: "Toast", maxSelect: 2 });
  await api.createMenuModifier(group.id, { name: "Rye" });
  // Fetched anew, because the id of the option is needed for its update.
  const [toast] = (await api.listMenuModifierGroups(id)) as { modifiers: { id: number }[] }[];
  const option = toast?.modifiers[0]?.id ?? 0;
  await api.updateMenuModifier(option, {
    groupId: group.id,
    name: "Dark rye",
    priceDeltaPence: 50,
  });
  expect(await api.listMenuModifierGroups(id)).toMatchObject([
    { name: "Toast", maxSelect: 2, modifiers: [{ name: "Dark rye", priceDeltaPence: 50 }] },
  ]);
  await api.deleteMenuModifier(option);
  await api.deleteMenuModifierGroup(group.id);

  const full = (await api.listMenuSectionsFull(undefined, 12)).at(-1);
  // The name was sent as plain text and comes back by language. The dish is still listed, although
  // it was made unavailable.
  expect(full).toMatchObject({ name: { en: "Brunch" }, items: [{ id, stockCount: 2 }] });
  // Counted while the dish is still there, so that its removal leaves one less.
  const before = (await api.listMenuItems()).length;
  await api.deleteMenuItem(id);
  await api.deleteMenuSection(section.id);
  expect(await api.listMenuItems()).toHaveLength(before - 1);
});

test("the restaurant, its branches and hours", async () => {
  const tenant = await signIn(sampleAccounts.owner);
  const { businessName, autoAcceptOrders } = await api.getMerchantProfile(tenant);
  // Sends back what was just read: the call is tested, and the profile keeps its values.
  await api.updateMerchantProfile({ tenantId: tenant, businessName, autoAcceptOrders });
  await api.updateRestaurantBrand({ ...(await api.getRestaurantBrand()), halal: false });
  await api.patchRestaurantBrandOps({ onboardingCompleted: true });

  const [branch] = await api.listRestaurantBranches();
  const id = Number(branch?.id);
  await api.updateRestaurantBranch(id, { ...branch, avgPrepMinutes: 35 });
  await api.patchRestaurantBranchServiceState(id, { storeOpen: false, pauseMinutes: 30 });
  await api.patchRestaurantBranchOps(id, { autoPauseKitchen: false });
  // Three calls made these changes, one each; seeing all three shows that none of them undid
  // another.
  expect((await api.listRestaurantBranches())[0]).toMatchObject({
    avgPrepMinutes: 35,
    storeOpen: false,
    autoPauseKitchen: false,
  });

  await api.replaceStoreHours(await api.listStoreHours(tenant), tenant);
  // Replaces the whole list, so exactly one holiday is left.
  await api.replaceStoreHourHolidays([{ date: "2026-12-25", closed: true }], tenant);
  expect(await api.listStoreHourHolidays(tenant)).toHaveLength(1);
});

test("the team and one's own account", async () => {
  const tenant = await signIn(sampleAccounts.owner);
  const phone = "07700 900300";
  await api.inviteRestaurantStaff({ phone, tenantId: tenant, role: "RESTAURANT_STAFF" });
  // Asking for a code doesn't accept the invitation: the user is still pending below.
  await api.requestOtp(phone);
  const { items } = await api.listUsersPage(undefined, tenant, { page: 0, size: 200 });
  const invited = items.find((user) => user.phone === phone);
  expect(invited?.invitationPending).toBe(true);
  await api.suspendRestaurantStaff(Number(invited?.id));
  await api.unsuspendRestaurantStaff(Number(invited?.id));
  await api.removeRestaurantStaff(Number(invited?.id));
  expect(await api.exportStaffAccountData()).toHaveProperty("account");
  // The refusal leaves the owner's account in place, and the steps after it need that account.
  await expect(api.deleteStaffAccountData()).rejects.toThrow("last restaurant admin");

  await api.requestPasswordReset({ phone: sampleAccounts.owner.phone });
  // The code exists only after the request above; it is read where the platform keeps its texts.
  const otp = platform.control.textedCode(sampleAccounts.owner.phone) ?? "";
  const reset = { phone: sampleAccounts.owner.phone, otp, password: "another-1" };
  await api.resetPasswordWithOtp(reset);
  await api.logout(session?.refreshToken);

  const claims = Buffer.from(JSON.stringify({ email: sampleAccounts.staff.email }));
  // Has the three parts of a JWT, with the claims as base64url in the middle. Their email is that
  // of the staff account, hence the role that is expected next.
  const idToken = `head.${claims.toString("base64url")}.signature`;
  expect(await api.loginWithGoogle({ idToken })).toMatchObject({ role: "RESTAURANT_STAFF" });
  expect(await api.loginWithApple({ identityToken: idToken })).toHaveProperty("accessToken");
});

test("figures, money and guests", async () => {
  const tenant = await signIn(sampleAccounts.owner);
  expect(await api.getSellerDashboard(tenant)).toMatchObject({ currency: "GBP" });
  expect(await api.exportSellerReportCsv(tenant, {})).toMatch(/^Order,Placed,/);
  expect((await api.listSellerSettlementsPage(tenant)).items[0]?.netAmount).toBeGreaterThan(0);

  // Fetches at each call, so it can be compared before and after the payout: one pending
  // statement, then none.
  const open = async () =>
    (await api.listPayoutStatementsPage()).items.filter(({ status }) => status === "PENDING");
  expect(await open()).toHaveLength(1);
  expect(await api.requestRestaurantPayout()).toMatchObject({ transferred: 1 });
  expect(await open()).toHaveLength(0);
  await api.disconnectStripeConnect();
  expect(await api.getStripeConnectStatus()).toEqual({ onboardingRequired: true });
  // Any address that answers would do to come back to; this one is on the same server.
  const returnUrl = `${server.url}/api/v1/iam/health`;
  const { url = "" } = await api.createStripeConnectOnboardingLink({ returnUrl });
  // `fetch` follows redirects, so the final url shows where the link leads in the end. Afterwards
  // the account counts as connected again.
  expect((await fetch(url)).url).toBe(returnUrl);
  expect(await api.getStripeConnectStatus()).toMatchObject({ payoutsEnabled: true });

  const { needsReplyCount } = await api.getRestaurantReviewSummary();
  const [review] = await api.listRestaurantReviews("needs_reply", { limit: 20 });
  await api.replyToRestaurantReview(review?.id ?? 0, "Thank you!");
  // The count from before the reply has to fall by one, whatever the sample data holds.
  expect((await api.getRestaurantReviewSummary()).needsReplyCount).toBe(needsReplyCount - 1);

  await api.createPromotion({ code: "TEA", discountType: "PERCENT", discountValue: 5 });
  const { items } = await api.listPromotionsPage(tenant);
  await api.deletePromotion(items.at(-1)?.id ?? 0, tenant);
  // A deleted promotion stays in the list and is only no longer active, so it is still found at
  // the end.
  expect((await api.listPromotionsPage(tenant)).items.at(-1)?.active).toBe(false);
});

test("notices, devices and help", async () => {
  await signIn(sampleAccounts.owner);
  const [notice] = await api.listNotifications(false, { limit: 20 });
  await api.markNotificationRead(notice?.id as number);
  await api.markAllNotificationsRead();
  // With true, the list holds just the unread notices, and none are left.
  expect(await api.listNotifications(true)).toEqual([]);
  await api.updateNotificationPreferences({ payouts: false });
  // Only `payouts` was sent; `orders` keeps its value, so the update is merged into the
  // preferences.
  expect(await api.getNotificationPreferences()).toMatchObject({ orders: true, payouts: false });

  const device = { platform: "FCM", token: "device-1" } as const;
  const more = { applicationId: "app", notificationChannelSchema: "semantic-v1" } as const;
  await api.registerDevice({ ...device, ...more }, { sessionOverride: session });
  // Compares just the fields of `device`, so further ones may be stored with it; the number of
  // devices has to be one.
  expect(platform.control.restaurant().devices).toMatchObject([device]);
  await api.unregisterDevice(device, { sessionOverride: session });
  expect(platform.control.restaurant().devices).toEqual([]);

  await api.createSupportTicket({ subject: "Printer", body: "It is silent.", category: "OTHER" });
  const { threadKey } = (await api.createChatThread({ threadType: "SUPPORT" })) as {
    threadKey: string;
  };
  await api.sendChatMessage(threadKey, "Hello?");
  expect(await api.listChatMessages(threadKey)).toMatchObject([{ body: "Hello?" }]);
  expect(await api.getChatThread(threadKey)).toMatchObject({ threadKey });

  const photo = { uri: "data:image/svg+xml,<svg/>", name: "dish.svg" };
  const { url = "" } = await api.uploadNativeFile(photo);
  // A plain fetch without a token, so the url has to work by itself, as it would for an image on a
  // page.
  const stored = await fetch(url);
  expect([stored.headers.get("content-type"), await stored.text()]).toEqual([
    "image/svg+xml",
    "<svg/>",
  ]);
});

test("a session that ran out is renewed by the calls that meet it", async () => {
  const tenant = await signIn(sampleAccounts.staff);
  // Kept for comparison, since the renewal puts a new object into `session`.
  const ended = session;
  platform.control.expireTokens();
  // Both calls start at once with the same expired token, and both have to succeed after the
  // renewal.
  const [orders, branches] = await Promise.all([
    api.listOrders("seller", tenant),
    api.listRestaurantBranches(),
  ]);
  expect([orders.length, branches.length]).not.toContain(0);
  // A different refresh token shows that the session was renewed and not just used again.
  expect(session?.refreshToken).not.toBe(ended?.refreshToken);
});

test("what an app asks before anybody signed in", async () => {
  // Clears what an earlier test may have left, so that these calls go out without a sign-in.
  session = undefined;
  expect(await api.getPlatformPublicConfig({ cityCode: "LON" })).toMatchObject({
    market: { currency: "GBP", timezone: "Europe/London" },
  });
  expect(await api.getPlatformMaps()).toHaveProperty("provider");
  await api.reportClientHeartbeat({ app: "restaurant", appVersion: "1.0.0", platform: "android" });
  await api.reportClientError({ app: "restaurant", message: "It broke.", severity: "UI" });
  // Exactly one entry: the heartbeat before it doesn't count as an error.
  expect(platform.control.clientErrors()).toMatchObject([{ message: "It broke." }]);
});
