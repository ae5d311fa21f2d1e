/*
 * Checks how answers of differing shape are read, by giving a client one fixed answer and calling
 * its members as an app would. The cases separate answers that count as empty from those that must
 * make the call fail.
 */
import { exampleClient, json } from "../../test/example-client";
import type { JsonValue } from "../json";

afterEach(() => jest.restoreAllMocks());

const answering = (answer: JsonValue) => exampleClient(() => json(answer)).client;

describe("a page", () => {
  test("comes with the server's own numbers", async () => {
    // The text "17" becomes a number, the server's page 2 wins over the 1 asked for, and the null
    // size falls back to 5.
    const api = answering({ items: [{ orderId: 7 }], total: "17", page: 2, size: null });
    expect(await api.listOrdersPage("seller", "bistro", { page: 1, size: 5 })).toEqual({
      items: [{ orderNumber: "7" }],
      total: 17,
      page: 2,
      size: 5,
    });
  });

  test("may come as a bare list, which is then the whole of it", async () => {
    const api = answering([{ code: "A" }, { code: "B" }]);
    // Promotions ask for 200 by themselves, so that is the size. The orders below ask for no size
    // and get the length of the list.
    expect(await api.listPromotionsPage("bistro")).toMatchObject({ total: 2, page: 0, size: 200 });
    expect(await api.listOrdersPage("seller", "bistro", { page: 2 })).toMatchObject({
      total: 2,
      page: 2,
      size: 2,
    });
  });

  test("without a list of items is empty", async () => {
    expect(await answering({ items: "none" }).listOrders("seller")).toEqual([]);
  });
});

test("users are counted by status, by the server or from the whole list", async () => {
  const rows = [{ status: "active" }, { status: "ACTIVE" }, { status: "" }];
  const counts = async (answer: JsonValue) =>
    (await answering(answer).listUsersPage()).countsByStatus;
  // Both spellings count as ACTIVE and the empty status is skipped, so three rows give 2.
  expect(await counts(rows)).toEqual({ ACTIVE: 2 });
  expect(await counts({ items: rows, countsByStatus: { ACTIVE: "40" } })).toEqual({ ACTIVE: 40 });
  expect(await counts({ items: rows })).toEqual({});
});

test.each([
  ["a queue that is a text", "none", "listOrdersPage"],
  ["reviews that are an object", { items: [] }, "listRestaurantReviews"],
  ["a summary that is a list", [], "getRestaurantReviewSummary"],
  ["preferences that are null", null, "getNotificationPreferences"],
] as const)("%s make the call fail instead of showing nothing", async (_, answer, member) => {
  // The member's name comes from the table, which the client's own type wouldn't accept as a key.
  const api = answering(answer as JsonValue) as unknown as Record<string, () => Promise<unknown>>;
  await expect(api[member]?.()).rejects.toMatchObject({ name: "StoreApiError", status: 502 });
});

test("notifications that are no list are none", async () => {
  // Even a page with items counts as none here, because notifications are read only as a bare
  // list.
  expect(await answering({ items: [{ id: 1 }] }).listNotifications()).toEqual([]);
});
