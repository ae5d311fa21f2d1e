/*
 * Checks how the client reads answers, including odd ones: bare lists, numbers as text, blank
 * names and absent fields. Each test builds a client whose server gives a fixed answer, calls one
 * or more methods and compares the result. What is sent is not looked at, except where the
 * settlement test answers by path.
 */
import { exampleClient, json } from "../../../test/example-client";
import type { JsonValue } from "../../json";

afterEach(() => jest.restoreAllMocks());

/**
 * Every request of the client gets the same answer, whatever its path.
 */
const answering = (answer: JsonValue) => exampleClient(() => json(answer)).client;

test("a page of brands keeps the server's numbers as they are", async () => {
  const api = answering({ items: [], total: "17" });
  // Page 0 and size 50 are fallbacks, since the answer holds neither.
  expect(await api.listPlatformBrandsPage()).toEqual({
    items: [],
    total: "17",
    page: 0,
    size: 50,
  });
});

test("tickets are at risk when their answer is due within half an hour", async () => {
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  // Two of these count: the lower-case "open" due in 10 minutes, and the pending one that is a day
  // late. The others fall out because 40 minutes is too far off, "soon" is no date, and a resolved
  // ticket no longer waits.
  const items = [
    { status: "open", slaDueAt: inMinutes(10) },
    { status: "PENDING_AGENT", slaDueAt: inMinutes(-1440) },
    { status: "OPEN", slaDueAt: inMinutes(40) },
    { status: "OPEN", slaDueAt: "soon" },
    { status: "RESOLVED", slaDueAt: inMinutes(-10) },
  ];
  expect(await answering(items).listSupportTicketQueuePage()).toMatchObject({ atRiskTotal: 2 });
  // A count sent by the server wins, even a 0 that the rows contradict.
  const counted = answering({ items, atRiskTotal: 0 });
  expect(await counted.listSupportTicketQueuePage()).toMatchObject({ atRiskTotal: 0 });
});

test("lists of the platform's own staff read their pages in ways of their own", async () => {
  const rows = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const bare = answering(rows);
  // The page and size asked for are not echoed; the numbers describe the bare list itself.
  expect(await bare.listAuditLog({ page: 4, size: 9 })).toEqual({
    items: rows,
    total: 3,
    page: 0,
    size: 3,
  });
  const empty = { items: [], total: 0, page: 0, size: 0 };
  expect(await bare.listExpansionInterest({ page: 4, size: 9 })).toEqual(empty);
  // Disputes find no rows in a bare list either, but do keep the page and size asked for.
  expect(await bare.listPaymentDisputesPage({ page: 4, size: 9 })).toMatchObject({
    items: [],
    page: 4,
    size: 9,
  });
  // The order number turns into text and the commission into a number, while the total stays as
  // sent.
  const settlements = answering({ items: [{ orderNumber: 7, commissionPct: "12" }], total: "17" });
  expect(await settlements.listPlatformSettlements()).toEqual({
    items: [{ orderNumber: "7", commissionPct: 12 }],
    total: "17",
  });
  await expect(answering({}).listPlatformSettlements()).rejects.toThrow();
  expect(await answering({ items: rows }).listSellerApplications()).toEqual(rows);
});

test("a listing without a seller belongs to the one that was asked for", async () => {
  const api = answering([{ listingId: "L1" }, { listingId: "L2", tenantId: "diner" }]);
  expect(await api.listListings("bistro")).toMatchObject([
    { tenantId: "bistro" },
    { tenantId: "diner" },
  ]);
  const one = answering({ listingId: "L1" });
  // With no seller asked for, the listing falls to the default tenant.
  expect(await one.findListingBySku("TEA")).toMatchObject({ tenantId: "default-tenant" });
  expect(one.isVerifiedSeller("tier_1")).toBe(true);
  expect(one.isVerifiedSeller("")).toBe(false);
});

test("cuisines without a name are no cuisines", async () => {
  const api = answering({ cuisines: [{ tag: " Thai " }, { tag: "  ", count: 4 }] });
  // The name is trimmed, an absent count becomes 0 and the blank tag is dropped.
  expect(await api.listSearchCuisines({ lat: 0, lng: 0 })).toEqual([{ tag: "Thai", count: 0 }]);
  expect(await answering({}).listSearchCuisines({ lat: 0, lng: 0 })).toEqual([]);
});

test("a cart with something in it needs a currency, and counts itself", async () => {
  const items = [
    { sku: "TEA", quantity: 2 },
    { sku: "PHO", quantity: 3 },
  ];
  // The count is 2 + 3 = 5, and an absent subtotal reads as 0.
  expect(await answering({ items, currency: " gbp " }).getEnrichedCart()).toMatchObject({
    itemCount: 5,
    subtotal: 0,
    currency: "GBP",
  });
  // An empty cart may lack a currency; the same gap with items in it is an error.
  expect(await answering({}).getEnrichedCart()).toMatchObject({ items: [], currency: "" });
  await expect(answering({ items }).getEnrichedCart()).rejects.toThrow("Cart currency is missing");
  // The plain cart returns just the items and asks for no currency.
  expect(await answering({ items }).getCart()).toHaveLength(2);
  expect(await answering("none").getCart()).toEqual([]);
});

test("a wallet is read in whole minor units, and only with what it needs", async () => {
  // 250.9 is cut to 250 rather than rounded up, "2000" becomes a number, and "XXX" reads as no
  // currency although GBP was asked for.
  const settings = { thresholdPence: 250.9, amountPence: "2000", currency: "XXX" };
  expect(await answering(settings).getWalletAutoTopUp("GBP")).toEqual({
    enabled: false,
    thresholdPence: 250,
    amountPence: 2000,
    currency: "",
    paymentMethodId: null,
  });
  await expect(answering({ thresholdPence: 1 }).getWalletAutoTopUp("GBP")).rejects.toThrow(
    "Wallet auto top-up amountPence is required",
  );
  // The buyer and currency asked for are not used to fill gaps in the answer.
  expect(await answering({}).getWalletBalance("buyer-1", "GBP")).toEqual({
    buyerTenantId: "",
    balancePence: 0,
    currency: "",
  });
  // The address with id 0 is left out.
  expect(await answering([{ id: 1 }, { id: 0 }]).listAddresses()).toHaveLength(1);
});

// In the first row the key outweighs a `liveMode` of false. In the last the key is not text and
// reads as empty, so the flag decides.
test.each([
  [
    { publishableKey: " pk_live_1 ", liveMode: false },
    { publishableKey: "pk_live_1", liveMode: true },
  ],
  [{ publishableKey: "pk_test_1" }, { publishableKey: "pk_test_1", liveMode: false }],
  [
    { publishableKey: 7, liveMode: 1 },
    { publishableKey: "", liveMode: true },
  ],
])("payments set up as %j", async (answer, config) => {
  expect(await answering(answer).getPaymentPublicConfig()).toEqual(config);
});

test("an order tells its settlement when the payments can't", async () => {
  // Payment paths answer 404, which makes the client turn to the order itself.
  const statusOf = (settlementStatus: JsonValue) =>
    exampleClient(({ path }) =>
      path.includes("/payments/") ? json({}, 404) : json({ orderNumber: "TZ-1", settlementStatus }),
    ).client.getSettlementStatus("TZ-1");
  expect(await statusOf({ status: "SETTLED" })).toEqual({ status: "SETTLED" });
  // A settlement that is plain text can't be used, so the first 404 comes through.
  await expect(statusOf("SETTLED")).rejects.toMatchObject({ status: 404 });
});

// The status goes before the message, and a null status gives way to the decision. An object with
// neither is shown as JSON, bare text keeps its quotes, and 0 or undefined becomes a dash.
test.each([
  [{ status: "HELD", message: "Wait" }, "HELD"],
  [{ status: null, decision: "REVIEW" }, "REVIEW"],
  [{ code: 7 }, '{"code":7}'],
  ["HELD", '"HELD"'],
  [0, "—"],
  [undefined, "—"],
])("%j reads %s in one line", (value, line) => {
  expect(answering({}).formatStatusBlock(value)).toBe(line);
});
