/*
 * Checks that reloading orders keeps the identity of those whose content is the same, down to the
 * list itself when nothing changed. Each call of load builds fresh records, so toBe can pass for
 * an old record only if keepUnchangedOrders handed it back.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { keepUnchangedOrders } from "./unchanged-orders";

const createdAt = "2026-12-22T12:00:00Z";
/** A list as a new answer brings it: equal in every value, with no record in common. */
const load = () =>
  ["TZ-1", "TZ-2", "TZ-3"].map((orderNumber) => exampleOrder({ orderNumber, createdAt }));

test("of a new list only the order that changed is a new record", () => {
  const last = load();
  const next = load();
  // The change sits three levels deep, in a modifier of a dish, so comparing only an order's own
  // fields by reference or number would not do.
  next[1]?.lines?.[0]?.modifiers?.push({ name: "Extra sauce" });
  const kept = keepUnchangedOrders(last, next);
  expect(kept[0]).toBe(last[0]);
  expect(kept[1]).toBe(next[1]);
  expect(kept[2]).toBe(last[2]);
});

test("a list without news is the last list, whatever field is there without a value", () => {
  const last = load();
  const next = load().map((order) => ({ ...order, prepMinutes: undefined }));
  expect(keepUnchangedOrders(last, next)).toBe(last);
  expect(keepUnchangedOrders(last, next.slice(1))).toEqual(last.slice(1));
  expect(keepUnchangedOrders(last, next.toReversed())).toEqual(last.toReversed());
});

test.each([
  ["a field that is gone", { deliveryAddressLine: undefined }],
  ["a field that is new", { pickupCode: "42" }],
  ["a list that is shorter", { lines: [] }],
])("%s is news", (_what, change) => {
  const last = load();
  const next = load().map((order) => ({ ...order, ...change }));
  expect(keepUnchangedOrders(last, next)[0]).toBe(next[0]);
});
