/*
 * Checks how two copies of an order, or of its delivery record, are joined without losing
 * progress. The ranks come first because both order merges compare them: one lays staff's held
 * statuses over the server's list, the other joins a shown order with a freshly loaded one.
 * Courier records are joined by their time instead.
 */
import { exampleOrder } from "@/dev/test/example-order";
import {
  type HeldKitchenStatus,
  kitchenStatusRank,
  mergeDeliveryTracking,
  mergeHeldKitchenOrders,
  preferFurtherStatus,
} from "./kitchen-status";

// An ending is recognised by part of its name, so `CANCELLED_BY_BUYER` gets 6 without a table
// entry. The padded `delivered` gets 6 through the test for finished sales, which trims; the table
// lookup does not, so `PLACED ` gets 0.
test.each([
  ["placed", 1],
  ["CONFIRMED", 2],
  ["PREPARING", 3],
  ["READY_FOR_COLLECTION", 4],
  ["IN_TRANSIT", 5],
  ["CANCELLED_BY_BUYER", 6],
  ["PARTIALLY_REFUNDED", 6],
  [" delivered ", 6],
  ["PLACED ", 0],
  ["ON_THE_MOON", 0],
  [undefined, 0],
])("status %j has rank %i", (status, rank) => {
  expect(kitchenStatusRank(status)).toBe(rank);
});

describe("a status that staff set", () => {
  // The merge deletes a hold from the map it is given once the server has caught up, so the map's
  // size afterwards tells whether the hold survived.
  const show = (held: HeldKitchenStatus, server: string) => {
    const holds = new Map([["TZ-1", held]]);
    const order = exampleOrder({ orderNumber: "TZ-1", status: server, prepMinutes: 20 });
    const [shown] = mergeHeldKitchenOrders([order], holds);
    return { status: shown?.status, prepMinutes: shown?.prepMinutes, held: holds.size > 0 };
  };

  // A hold needs a strictly higher rank to stay. `ACCEPTED` and `CONFIRMED` both have 2, so on
  // that tie the server's status and its 20 minutes are shown.
  test.each([
    { held: "ACCEPTED", server: "PLACED", status: "ACCEPTED", isHeld: true },
    { held: "REJECTED", server: "PLACED", status: "REJECTED", isHeld: true },
    { held: "ACCEPTED", server: "CONFIRMED", status: "CONFIRMED", isHeld: false },
    { held: "READY_FOR_PICKUP", server: "CANCELLED", status: "CANCELLED", isHeld: false },
  ])("$held shows as $status while the server says $server", ({ held, server, status, isHeld }) => {
    expect(show({ status: held, prepMinutes: 45 }, server)).toEqual({
      status,
      prepMinutes: isHeld ? 45 : 20,
      held: isHeld,
    });
  });

  test("stays held for an order that this list lacks, and leaves other orders the same record", () => {
    const holds = new Map([["TZ-9", { status: "ACCEPTED" }]]);
    const order = exampleOrder();
    // Identity matters here, not just equal fields: an order without a hold is passed through
    // uncopied.
    expect(mergeHeldKitchenOrders([order], holds)[0]).toBe(order);
    expect(holds.size).toBe(1);
  });
});

// The three rows are a lead, a tie and a lag. 3 against 2 keeps the shown status and its minutes,
// 2 against 2 keeps only the minutes, and 3 against 4 keeps neither.
test.each([
  { shown: "PREPARING", fresh: "ACCEPTED", status: "PREPARING", prepMinutes: 45 },
  { shown: "ACCEPTED", fresh: "CONFIRMED", status: "CONFIRMED", prepMinutes: 45 },
  {
    shown: "PREPARING",
    fresh: "READY_FOR_DISPATCH",
    status: "READY_FOR_DISPATCH",
    prepMinutes: 20,
  },
])(
  "a screen that shows $shown goes to $status when $fresh is loaded",
  ({ shown, fresh, ...want }) => {
    const preferred = exampleOrder({ status: shown, prepMinutes: 45, orderNotes: "old" });
    const base = exampleOrder({ status: fresh, prepMinutes: 20, orderNotes: "new" });
    expect(preferFurtherStatus(preferred, base)).toMatchObject({ ...want, orderNotes: "new" });
  },
);

// A missing time parses to NaN, and no comparison with NaN is true, so the first record wins in
// the last row. Fields that just one record has survive whichever wins.
test.each([
  { first: "2026-12-22T12:00:00Z", second: "2026-12-22T12:00:01Z", status: "second" },
  { first: "2026-12-22T12:00:01Z", second: "2026-12-22T12:00:00Z", status: "first" },
  { first: undefined, second: "2026-12-22T12:00:00Z", status: "first" },
])("of couriers' records from $first and $second the $status wins", ({ first, second, status }) => {
  const merged = mergeDeliveryTracking(
    { status: "first", updatedAt: first, jobNumber: "J1" },
    { status: "second", updatedAt: second, courierName: "Bo" },
  );
  expect(merged).toMatchObject({ status, jobNumber: "J1", courierName: "Bo" });
});
