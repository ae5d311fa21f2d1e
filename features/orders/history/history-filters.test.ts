/*
 * Runs findOrders over four finished orders, one for each way to end, and checks which numbers are
 * left and in what order.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { findOrders, type HistoryFilter } from "./history-filters";

/**
 * The lower-case status of the last order must still count as REJECTED, and the refunded one must
 * stay out of the completed, though its status is COMPLETED.
 */
const orders = [
  exampleOrder({ orderNumber: "sold", status: "DELIVERED" }),
  exampleOrder({ orderNumber: "refunded", status: "COMPLETED", settlementStatus: "REFUNDED" }),
  exampleOrder({ orderNumber: "cancelled", status: "CANCELLED", buyerDisplayName: "Ben Ito" }),
  exampleOrder({ orderNumber: "rejected", status: "rejected" }),
];

test.each<{ filter: HistoryFilter; search: string; found: string[] }>([
  { filter: "all", search: " ", found: ["sold", "refunded", "cancelled", "rejected"] },
  { filter: "completed", search: "", found: ["sold"] },
  { filter: "cancelled", search: "", found: ["cancelled", "rejected"] },
  { filter: "refunded", search: "", found: ["refunded"] },
  { filter: "cancelled", search: " BEN ", found: ["cancelled"] },
])("$filter with “$search” finds $found", ({ filter, search, found }) => {
  expect(findOrders(orders, filter, search).map(({ orderNumber }) => orderNumber)).toEqual(found);
});
