import { former, sendCall, testSignedInCalls } from "../../../test/call-table";

afterEach(() => jest.restoreAllMocks());

describe("administration", () => {
  testSignedInCalls([
    ["GET /api/v1/merchant/platform/sellers?page=0&size=50", (api) => api.listPlatformSellers()],
    [
      "PUT /api/v1/merchant/platform/sellers/s%2F1/verification",
      (api) => api.updateSellerVerification("s/1", "GOLD"),
      { body: { verificationTier: "GOLD" } },
    ],
    ["GET /api/v1/merchant/platform/summary", (api) => api.platformSummary()],
    ["GET /api/v1/merchant/platform/audit-log", (api) => api.listAuditLog()],
    [
      "GET /api/v1/merchant/platform/audit-log?actor=ana&q=a+b&page=0",
      (api) => api.listAuditLog({ page: 0, q: "a b", actor: "ana", target: "" }),
    ],
    [
      "GET /api/v1/restaurant/platform/expansion-interest?size=20",
      (api) => api.listExpansionInterest({ size: 20 }),
    ],
    [
      "POST /api/v1/restaurant/platform/expansion-interest/5/contacted",
      (api) => api.markExpansionInterestContacted(5),
      { body: { notes: null } },
    ],
    ["POST /api/v1/search/index/rebuild", (api) => api.rebuildSearchIndex(), { body: {} }],
    [
      "GET /api/v1/commerce/settlements?scope=platform&page=1",
      (api) => api.listPlatformSettlements({ page: 1 }),
      { answer: { items: [] } },
    ],
    [
      "GET /api/v1/commerce/admin/referral-fraud?threshold=3",
      (api) => api.listReferralFraudQueue(3),
    ],
    [
      "POST /api/v1/commerce/admin/referral-fraud/5/flag",
      (api) => api.flagReferralFraud(5),
      { body: { reason: "Velocity threshold exceeded" } },
    ],
    [
      "POST /api/v1/commerce/admin/referral-fraud/5/flag",
      (api) => api.flagReferralFraud(5, ""),
      { body: { reason: "" } },
    ],
    [
      "GET /api/v1/commerce/settlements?scope=seller&page=0&size=50",
      (api) => api.listSellerSettlements("bistro"),
      { tenant: "bistro" },
    ],
    ["GET /api/v1/commerce/risk/queue?page=2", (api) => api.listRiskQueue({ page: 2 })],
    ["POST /api/v1/commerce/risk/queue/TZ-1/approve", (api) => api.approveRiskOrder("TZ-1")],
    [
      "POST /api/v1/commerce/risk/queue/TZ-1/reject",
      (api) => api.rejectRiskOrder("TZ-1", "Stolen card"),
      { body: { reason: "Stolen card" } },
    ],
    [
      "GET /api/v1/commerce/risk/disputes?page=0",
      (api) => api.listPaymentDisputesPage({ page: 0 }),
    ],
    ["GET /api/v1/commerce/risk/disputes", (api) => api.listPaymentDisputesPage()],
    ["GET /api/v1/commerce/risk/queue", (api) => api.listRiskQueuePage()],
    [
      "GET /api/v1/restaurant/payouts/admin/statements?page=0",
      (api) => api.listAdminPayoutStatements({ page: 0 }),
    ],
    [
      "GET /api/v1/commerce/admin/referral-fraud?threshold=0",
      (api) => api.listReferralFraudQueuePage(0),
    ],
    [
      "GET /api/v1/restaurant/platform/brands?status=ACTIVE&page=0&size=200",
      (api) => api.listPlatformBrands("ACTIVE"),
    ],
    [
      "GET /api/v1/promotions?scope=platform&page=0&size=200",
      (api) => api.listPlatformPromotions(),
    ],
    [
      "PUT /api/v1/platform/settings/maps",
      (api) => api.updatePlatformSetting("maps", { provider: "open" }),
      { body: { type: "maps", value: { provider: "open" } } },
    ],
    ["GET /api/v1/iam/roles?page=0&size=200", (api) => api.listIamRoles()],
    [
      "POST /api/v1/iam/ops/register",
      (api) => api.registerOpsAgent({ phone: "+44", tenantId: "" }),
      { body: { phone: "+44", tenantId: "platform" } },
    ],
    [
      "POST /api/v1/restaurant/platform/cities/LDN/deactivate",
      (api) => api.setPlatformCityActive("LDN", false),
    ],
    ["GET /api/v1/restaurant/platform/markets?page=0&size=200", (api) => api.listPlatformMarkets()],
    ["GET /api/v1/analytics/client/errors", (api) => api.listClientErrors()],
    [
      "GET /api/v1/analytics/client/errors?appVersion=&page=0",
      (api) => api.listClientErrors({ app: "", appVersion: "", page: 0 }),
    ],
    ["GET /api/v1/analytics/platform/daily?days=30", (api) => api.getPlatformDaily()],
  ]);
});

describe("the support desk", () => {
  testSignedInCalls([
    [
      "POST /api/v1/commerce/orders/TZ-1/support-refund",
      (api) => api.supportRefundOrder("TZ-1", "Cold"),
      { body: { reason: "Cold", goodwillCredit: false } },
    ],
    [
      "POST /api/v1/support/canned-responses",
      (api) => api.createCannedResponse({ title: "Hi", body: "Hello" }),
      { body: { title: "Hi", body: { en: "Hello" } } },
    ],
    [
      "POST /api/v1/support/tickets/T1/messages",
      (api) => api.replySupportTicket("T1", "Hello"),
      { body: { body: "Hello", internalNote: false } },
    ],
    ["GET /api/v1/trust/violations?page=0&size=200", (api) => api.listViolationReports("")],
  ]);
});

describe("couriers", () => {
  testSignedInCalls([
    [
      "POST /api/v1/dispatch/jobs/J1/accept",
      (api) => api.acceptDispatchJob("J1", { offerId: 5, ...former }),
      { body: { offerId: 5 }, tenant: "former" },
    ],
    [
      "POST /api/v1/dispatch/me/verify-selfie",
      (api) => api.verifyCourierSelfie("photo-1"),
      { body: { selfieRef: "photo-1", biometricConsent: true } },
    ],
    ["GET /api/v1/dispatch/me/jobs?scope=active", (api) => api.listCourierJobs()],
    ["GET /api/v1/dispatch/me/earnings?period=week", (api) => api.getCourierEarnings()],
  ]);
});

describe("applications", () => {
  const person = { fullName: "Bo", phone: "+44" };
  testSignedInCalls([
    [
      "POST /api/v1/merchant/applications",
      (api) =>
        api.submitSellerApplication({ businessName: "Tea Co", phone: "+44", tenantId: "new-1" }),
      { tenant: "new-1", body: { businessName: "Tea Co", phone: "+44" } },
    ],
    [
      "POST /api/v1/restaurant/applications",
      (api) =>
        api.submitRestaurantApplication({ businessName: "Bistro", phone: "+44", halal: null }),
      {
        body: { businessName: "Bistro", phone: "+44", cuisineTags: [], halal: false, docs: [] },
      },
    ],
    [
      "POST /api/v1/restaurant/courier-applications",
      (api) => api.submitCourierApplication({ ...person, vehicleType: " BIKE " }, former),
      { tenant: "former", body: { ...person, vehicleType: "BIKE" } },
    ],
    [
      "GET /api/v1/restaurant/courier-applications/mine",
      (api) => api.getMyCourierApplication(former),
      { tenant: "former" },
    ],
    [
      "PUT /api/v1/restaurant/courier-applications/3",
      (api) => api.updateCourierApplication(3, { phone: "+49" }, former),
      { tenant: "former", body: { phone: "+49" } },
    ],
    [
      "POST /api/v1/restaurant/courier-applications/3/submit-review",
      (api) => api.submitCourierApplicationReview(3, former),
      { tenant: "former", body: {} },
    ],
    [
      "GET /api/v1/merchant/platform/applications?status=IN%20REVIEW",
      (api) => api.listSellerApplications("IN REVIEW"),
    ],
    ["GET /api/v1/merchant/platform/applications", (api) => api.listSellerApplications("")],
    [
      "GET /api/v1/restaurant/platform/applications?status=NEW&page=0&size=100",
      (api) => api.listRestaurantApplications("NEW"),
    ],
    [
      "GET /api/v1/restaurant/platform/courier-applications?page=0&size=100",
      (api) => api.listCourierApplications(),
    ],
    [
      "POST /api/v1/merchant/platform/applications/3/approve",
      (api) => api.approveSellerApplication(3, "Fine", 12),
      { body: { notes: "Fine", commissionPct: 12 } },
    ],
    [
      "POST /api/v1/merchant/platform/applications/3/reject",
      (api) => api.rejectSellerApplication(3, "No papers"),
      { body: { notes: "No papers" } },
    ],
    [
      "POST /api/v1/restaurant/platform/applications/3/approve",
      (api) => api.approveRestaurantApplication(3, undefined, 12),
      { body: { commissionPct: 12 } },
    ],
    [
      "POST /api/v1/restaurant/platform/applications/3/reject",
      (api) => api.rejectRestaurantApplication(3, "No papers"),
      { body: { notes: "No papers" } },
    ],
    [
      "POST /api/v1/restaurant/platform/courier-applications/3/approve",
      (api) => api.approveCourierApplication(3),
      { body: {} },
    ],
    [
      "POST /api/v1/restaurant/platform/courier-applications/3/reject",
      (api) => api.rejectCourierApplication(3, "No papers"),
      { body: { notes: "No papers" } },
    ],
  ]);
});

describe("the assistant", () => {
  testSignedInCalls([
    ["GET /api/v1/ai/capabilities", (api) => api.getAiCapabilities()],
    [
      "POST /api/v1/ai/seller/copilot",
      (api) => api.sellerCopilot({ message: "Sales?", tenantId: "bistro" }),
      { tenant: "bistro", body: { message: "Sales?" } },
    ],
    ["GET /api/v1/ai/admin/providers", (api) => api.listAiProviders()],
    ["PUT /api/v1/ai/admin/providers", (api) => api.updateAiProviders(["a"]), { body: ["a"] }],
    [
      "POST /api/v1/ai/admin/test-provider",
      (api) => api.testAiProvider({ id: "a" }),
      { body: { id: "a" } },
    ],
    ["GET /api/v1/ai/admin/features", (api) => api.listAiFeatures()],
    [
      "PUT /api/v1/ai/admin/features",
      (api) => api.updateAiFeatures({ chat: true }),
      { body: { chat: true } },
    ],
    ["GET /api/v1/ai/admin/budgets", (api) => api.listAiBudgets("")],
    ["GET /api/v1/ai/admin/budgets?tenantId=a%20b", (api) => api.listAiBudgets("a b")],
    [
      "PUT /api/v1/ai/admin/budgets",
      (api) => api.updateAiBudget({ limit: 5 }),
      { body: { limit: 5 } },
    ],
    [
      "GET /api/v1/ai/admin/prompts/menu%2Fhelp/versions?tenantId=bistro",
      (api) => api.listPromptVersions("menu/help", "bistro"),
    ],
    [
      "POST /api/v1/ai/admin/prompts/menu/versions",
      (api) => api.publishPromptVersion("menu", { text: "Be brief." }),
      { body: { text: "Be brief." } },
    ],
  ]);
});

test("an order is let through without a content type", async () => {
  const { headers } = await sendCall((api) => api.approveRiskOrder("TZ-1"));
  expect(headers).not.toHaveProperty("Content-Type");
});
