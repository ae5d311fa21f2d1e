/*
 * Checks the courier line for pairs of order status and tracking data, each against the English
 * text that staff read. The same job status appears with a recent and an old update, to show that
 * age alone can change the line.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { i18n } from "@/lib/i18n";
import { courierLine } from "./courier-line";

const now = Date.parse("2026-03-04T20:00:00Z");
/**
 * These lie 10 minutes and 7 hours before now, on either side of the limit for both job states
 * tested.
 */
const [recent, longAgo] = ["2026-03-04T19:50:00Z", "2026-03-04T13:00:00Z"];

test.each([
  { status: "PREPARING", tracking: undefined, line: "Courier: Pending" },
  { status: "READY_FOR_DISPATCH", tracking: undefined, line: "No courier requested" },
  { status: "PREPARING", tracking: { courierId: "7" }, line: "Courier: Assigned" },
  {
    status: "PREPARING",
    tracking: { courierName: "Noor" },
    line: "Courier: Noor (Assigned)",
  },
  {
    status: "READY_FOR_DISPATCH",
    tracking: { jobStatus: "AT_PICKUP", updatedAt: recent },
    line: "Courier at the restaurant",
  },
  {
    status: "READY_FOR_DISPATCH",
    tracking: { jobStatus: "AT_PICKUP", updatedAt: longAgo },
    line: "Delivery not confirmed",
  },
  {
    status: "READY_FOR_DISPATCH",
    tracking: { jobStatus: "OFFERED", updatedAt: recent },
    line: "Looking for a courier",
  },
  {
    status: "READY_FOR_DISPATCH",
    tracking: { jobStatus: "OFFERED", updatedAt: longAgo },
    line: "No courier available",
  },
])("$status with $tracking reads $line", ({ status, tracking, line }) => {
  // Passing now in keeps these ages the same whenever the test runs.
  expect(courierLine(exampleOrder({ status, deliveryTracking: tracking }), i18n.t, now)).toBe(line);
});
