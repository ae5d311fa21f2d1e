/*
 * Pins down what an order's delivery tracking says about its courier, and how a list of delivery
 * jobs is laid over the orders. Times are offsets from one fixed instant, so the results don't
 * depend on the day of the run. The staleness checks get that instant as an argument, while the
 * arrival check sets the clock to it.
 */
import type { JsonObject } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import {
  courierAssigned,
  courierProgressIsStale,
  courierProgressKey,
  courierSearchIsStale,
  etaMinutes,
} from "./courier";
import { applyDispatchJobs } from "./dispatch-jobs";

const HOUR = 3_600_000;
const now = Date.parse("2026-12-22T12:00:00Z");
const at = (milliseconds: number) => new Date(now + milliseconds).toISOString();
const tracked = (deliveryTracking: JsonObject) => exampleOrder({ deliveryTracking });

// 90,000 ms are 1.5 minutes, which round to 2; the same time in the past is held at 0. A count
// given as text is passed over for the arrival time, but an unreadable "soon" still hides the
// second time.
test.each<[JsonObject, number | undefined]>([
  [{ etaMinutes: 7.4 }, 7],
  [{ etaMins: -3 }, 0],
  [{ etaMinutes: "9", etaAt: at(90_000) }, 2],
  [{ dropoffEtaAt: at(-90_000) }, 0],
  [{ etaAt: "soon", dropoffEtaAt: at(90_000) }, undefined],
])("a courier with %j arrives in %s minutes", (tracking, minutes) => {
  jest.useFakeTimers({ now });
  expect(etaMinutes(tracked(tracking))).toBe(minutes);
  jest.useRealTimers();
});

// The second row shows that "status" is read before "jobStatus" here, the reverse of the progress
// caption.
test.each<[JsonObject, boolean]>([
  [{ status: "en_route_to_pickup" }, true],
  [{ status: "OFFERED", jobStatus: "ACCEPTED" }, false],
  [{ status: "OFFERED", courierUserId: 7 }, true],
  [{ courierName: "Bo" }, true],
  [{ courierName: "Uber Eats" }, false],
])("%j means that a courier is assigned: %s", (tracking, assigned) => {
  expect(courierAssigned(tracked(tracking))).toBe(assigned);
});

test("a courier's state is stale once it is more than six hours old, unless it is final", () => {
  // The unknown "X" has no say, since jobStatus comes first. Exactly six hours is still fresh; one
  // millisecond more is not.
  const onTheWay = tracked({ jobStatus: "in_transit", status: "X", updatedAt: at(-6 * HOUR) });
  expect(courierProgressKey(onTheWay)).toBe("suite.restaurant.ops.courierOnTheWay");
  expect(courierProgressIsStale(onTheWay, now)).toBe(false);
  expect(courierProgressIsStale(onTheWay, now + 1)).toBe(true);
  expect(courierSearchIsStale(onTheWay, now + 1)).toBe(false);
  expect(courierSearchIsStale(tracked({ status: "OFFERED", updatedAt: at(-7 * HOUR) }), now)).toBe(
    true,
  );
  expect(
    courierProgressIsStale(tracked({ status: "DELIVERED", updatedAt: at(-7 * HOUR) }), now),
  ).toBe(false);
  // Without a time of its last update, a state can't be called stale.
  expect(courierProgressIsStale(tracked({ status: "IN_TRANSIT" }), now)).toBe(false);
});

describe("delivery jobs over the order list", () => {
  const orders = [
    exampleOrder({ orderNumber: "TZ-1", deliveryTracking: { courierId: "7", etaMinutes: 4 } }),
    exampleOrder({ orderNumber: "TZ-2" }),
  ];
  // The later TZ-1 job replaces the earlier one whole, so courier "8" is gone and the order's own
  // "7" stays. A blank status makes no change for TZ-2.
  const jobs = [
    { orderNumber: "TZ-1", status: "OFFERED", courierId: "8" },
    { orderNumber: " TZ-1 ", status: "ACCEPTED", jobNumber: "J2", updatedAt: at(0) },
    { orderNumber: "TZ-2", status: " " },
  ];

  test("the last job of an order wins and keeps what it does not know", () => {
    const [first, second] = applyDispatchJobs(orders, jobs);
    expect(first?.deliveryTracking).toEqual({
      status: "ACCEPTED",
      jobStatus: "ACCEPTED",
      jobNumber: "J2",
      updatedAt: at(0),
      courierId: "7",
      etaMinutes: 4,
    });
    expect(second).toBe(orders[1]);
  });

  // Compared by identity, not by content: a copy with equal fields would fail here.
  test("a job that an order already shows changes no record", () => {
    const shown = applyDispatchJobs(orders, jobs);
    const [first] = applyDispatchJobs(shown, jobs);
    expect(first).toBe(shown[0]);
    expect(applyDispatchJobs(orders, [])).toBe(orders);
  });
});
