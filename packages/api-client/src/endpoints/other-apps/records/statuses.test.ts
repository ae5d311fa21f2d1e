/*
 * Pins down the rules for delivery, order and ticket statuses, mostly at their edges: odd letter
 * case, missing values and exact time limits. The functions are called directly, without a client
 * or network.
 */
import {
  canDispatchTransition,
  courierFlowAction,
  courierFlowActionKey,
  courierPayoutId,
  isTerminalDispatchStatus,
  nextDispatchStatuses,
} from "./dispatch-status";
import {
  countOrdersByStatus,
  isSellerActionableStatus,
  nextSellerAction,
  orderStatusColor,
} from "./seller-queue";
import { parseSupportTicket, slaLabel, slaTone } from "./support-ticket";

const now = Date.parse("2026-05-08T20:00:00Z");

// At 20:00 exactly 0 ms are left, which isn't below zero, so the ticket only warns. At 20:30
// exactly 30 minutes are left, which is no longer below the limit. "soon" parses to NaN, which
// fails both comparisons and ends as ok.
test.each([
  ["2026-05-08T19:59:59Z", "breached"],
  ["2026-05-08T20:00:00Z", "warning"],
  ["2026-05-08T20:29:00Z", "warning"],
  ["2026-05-08T20:30:00Z", "ok"],
  ["soon", "ok"],
  [undefined, "ok"],
])("at eight, a ticket due at %s is %s", (dueAt, tone) => {
  expect(slaTone(dueAt, now)).toBe(tone);
});

test("a ticket's deadline is written out, and its agents' notes are marked", () => {
  expect(slaLabel("2026-05-08T20:00:00Z")).toContain("2026");
  expect(slaLabel("soon")).toBe("—");
  // Only the boolean true marks an internal note; the text "true" doesn't. toEqual ignores
  // undefined properties, so the other fields needn't be listed.
  expect(
    parseSupportTicket({ messages: [{ internalNote: "true" }, { internalNote: true }] }),
  ).toEqual({
    ticketNumber: "",
    messages: [{ internalNote: false }, { internalNote: true }],
  });
  expect(parseSupportTicket({ messages: "none" })).not.toHaveProperty("messages");
});

test("an order's status decides in any letter case", () => {
  expect(nextSellerAction("preparing")).toBe("ready");
  expect(nextSellerAction("READY_FOR_PICKUP")).toBeUndefined();
  expect(isSellerActionableStatus("ready_for_pickup")).toBe(true);
  expect(isSellerActionableStatus("")).toBe(false);
  expect(countOrdersByStatus([{ status: "placed" }, { status: "PLACED" }, {}])).toEqual({
    PLACED: 2,
    UNKNOWN: 1,
  });
});

test.each([
  ["cancelled", "red"],
  ["OUT_FOR_DELIVERY", "green"],
  ["CONFIRMED", "blue"],
  ["PENDING_RISK_REVIEW", "amber"],
  ["READY_FOR_PICKUP", "gray"],
  [undefined, "gray"],
])("%s is %s", (status, color) => {
  expect(orderStatusColor(status)).toBe(`bg-${color}-100 text-${color}-800`);
});

test("a delivery moves only along its road", () => {
  expect(canDispatchTransition("offered", "no_courier")).toBe(true);
  expect(canDispatchTransition("DELIVERED", "RETURNED")).toBe(false);
  // Plain objects inherit a toString member, so a bare lookup by name could take it for a known
  // status.
  expect(canDispatchTransition("toString", "CREATED")).toBe(false);
  expect(isTerminalDispatchStatus("no_courier")).toBe(true);
  expect(isTerminalDispatchStatus("AT_DROPOFF")).toBe(false);

  // Changing a returned list must not change what the next caller gets.
  nextDispatchStatuses("AT_DROPOFF").pop();
  expect(nextDispatchStatuses("AT_DROPOFF")).toEqual(["DELIVERED", "FAILED", "RETURNED"]);
});

test("a courier's button names what it does next", () => {
  expect(courierFlowAction("accepted")).toBe("AT_PICKUP");
  expect(courierFlowAction("DELIVERED")).toBeUndefined();
  expect(courierFlowActionKey("DELIVERED")).toBe("courier.deliver");
  expect(courierFlowActionKey("at_pickup")).toBeUndefined();
  expect(courierPayoutId({ periodStart: "2026-05-01", currency: "GBP" })).toBe("2026-05-01||GBP");
});
