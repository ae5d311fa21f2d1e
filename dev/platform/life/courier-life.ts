/*
 * Moves a delivery along its road, from a job's creation to the customer's door. Every change of
 * status goes through enter, which updates the job, tells the seller board, carries the order
 * along and asks planNext to book the following step. So a delivery drives itself once started,
 * and moveCourier can still push it ahead by entering the steps in between at once. Bookings
 * overtaken by such a push lapse, because each one checks that the job is still where it was.
 */
import { Refusal } from "../routes.ts";
import { couriers } from "../sample/people.ts";
import type { DispatchJob, JobStatus, Order, Restaurant, World } from "../world.ts";
import { settle } from "./after-sale.ts";
import { notify } from "./notify.ts";
import { expectStatus, setStatus } from "./order-status.ts";

/** The way of a delivery: what comes next, and after how many seconds (from, to). */
const road: Partial<Record<JobStatus, { next: JobStatus; seconds: [number, number] }>> = {
  CREATED: { next: "OFFERED", seconds: [3, 8] },
  OFFERED: { next: "ACCEPTED", seconds: [15, 45] },
  ACCEPTED: { next: "AT_PICKUP", seconds: [120, 300] },
  AT_PICKUP: { next: "PICKED_UP", seconds: [15, 40] },
  PICKED_UP: { next: "IN_TRANSIT", seconds: [5, 15] },
  IN_TRANSIT: { next: "AT_DROPOFF", seconds: [180, 480] },
  AT_DROPOFF: { next: "DELIVERED", seconds: [20, 60] },
};

/**
 * The order of the keys in road is the order of the steps here, and moveCourier relies on it.
 * DELIVERED is added by hand because nothing follows it.
 */
const deliveryRoad = [...Object.keys(road), "DELIVERED"] as JobStatus[];
const roadToNobody: JobStatus[] = ["CREATED", "OFFERED", "NO_COURIER"];

export function findJob(restaurant: Restaurant, orderNumber: string) {
  // The latest job counts if an order has several.
  return restaurant.jobs.findLast((job) => job.orderNumber === orderNumber);
}

export function startDelivery(world: World, restaurant: Restaurant, order: Order) {
  const now = world.time.iso();
  const job: DispatchJob = {
    jobNumber: `DJ-${world.nextNumber()}`,
    orderNumber: order.orderNumber,
    status: "CREATED",
    createdAt: now,
    updatedAt: now,
  };
  restaurant.jobs.push(job);
  enter(world, restaurant, order, job, "CREATED");
  return job;
}

/** Asks couriers once more after nobody took the job. */
export function offerAgain(world: World, restaurant: Restaurant, order: Order, job: DispatchJob) {
  if (job.status !== "NO_COURIER") {
    throw new Refusal(409, `The delivery of ${order.orderNumber} is already taken care of.`);
  }
  // Without this the renewed offer would end in NO_COURIER again, since planNext reads the same
  // field.
  order.courierChance = "found";
  enter(world, restaurant, order, job, "OFFERED");
}

export function stopDelivery(world: World, restaurant: Restaurant, order: Order) {
  const job = findJob(restaurant, order.orderNumber);
  // CANCELLED has no entry in road, so nothing further is booked, and a step already booked finds
  // the status changed and does nothing.
  if (job) enter(world, restaurant, order, job, "CANCELLED");
}

/** A courier who already waits in the restaurant takes the order as soon as it is ready. */
export function tryHandOver(world: World, restaurant: Restaurant, order: Order) {
  const job = findJob(restaurant, order.orderNumber);
  // The road came to a halt at AT_PICKUP if the food wasn't ready, so it is taken up again here. A
  // courier still on the way needs no nudge: planNext looks at the order on arrival.
  if (job?.status === "AT_PICKUP") planNext(world, restaurant, order, job);
}

/** Takes the delivery on to a status, step by step, as if the time between had passed. */
export function moveCourier(world: World, restaurant: Restaurant, order: Order, to: JobStatus) {
  const way = to === "NO_COURIER" ? roadToNobody : deliveryRoad;
  if (!way.includes(to)) {
    throw new Refusal(400, `A delivery can be ${deliveryRoad.join(", ")} or NO_COURIER.`);
  }
  expectStatus(order, "ACCEPTED", "PREPARING", "READY_FOR_DISPATCH", "OUT_FOR_DELIVERY");
  if (order.fulfillmentMode === "PICKUP") {
    throw new Refusal(409, `Order ${order.orderNumber} is one that the customer collects.`);
  }
  // An order may have no job yet, as when its courierChance is "later". It gets one now, which
  // starts at CREATED.
  const job = findJob(restaurant, order.orderNumber) ?? startDelivery(world, restaurant, order);
  // A delivery that nobody took is offered again, not created again.
  const place = way.indexOf(job.status === "NO_COURIER" ? "CREATED" : job.status);
  // A status that isn't on the chosen way gives -1. That happens when nobody is to come but a
  // courier has already accepted.
  if (place < 0) throw new Refusal(409, `Order ${order.orderNumber} already has its courier.`);
  // From OFFERED (1) to PICKED_UP (4) this is slice(2, 5): ACCEPTED, AT_PICKUP, PICKED_UP. A
  // target at or behind the present place gives an empty slice, so nothing happens.
  for (const status of way.slice(place + 1, way.indexOf(to) + 1)) {
    // The steps before this one have already been entered, so after a refusal the courier stands
    // waiting at AT_PICKUP.
    if (status === "PICKED_UP" && order.status !== "READY_FOR_DISPATCH") {
      throw new Refusal(409, `Order ${order.orderNumber} is not ready for its courier yet.`);
    }
    enter(world, restaurant, order, job, status);
  }
}

function enter(
  world: World,
  restaurant: Restaurant,
  order: Order,
  job: DispatchJob,
  status: JobStatus,
) {
  job.status = status;
  job.updatedAt = world.time.iso();
  // The courier's details go onto the job before the event is put together, so that the event can
  // carry the courierId.
  if (status === "ACCEPTED") Object.assign(job, world.chance.oneOf(couriers));
  if (status === "ACCEPTED") job.etaAt = world.time.iso(world.chance.between(3, 8) * 60_000);
  const { jobNumber, orderNumber, courierId } = job;
  const event = { jobNumber, orderNumber, status, courierId };
  world.streams.tell(restaurant.tenantId, "seller-board", "job-updated", event);

  if (status === "PICKED_UP") setStatus(world, restaurant, order, "OUT_FOR_DELIVERY");
  if (status === "DELIVERED") {
    // Settling comes first, so whoever reads the order on hearing DELIVERED finds its money
    // settled.
    settle(world, restaurant, order);
    setStatus(world, restaurant, order, "DELIVERED");
  }
  if (status === "NO_COURIER") {
    notify(world, restaurant, {
      category: "ORDER",
      templateKey: "NO_COURIER_SELLER",
      title: "No courier available",
      body: `Nobody has taken order ${orderNumber} yet. You can offer it again.`,
      referenceId: orderNumber,
    });
  }
  planNext(world, restaurant, order, job);
}

function planNext(world: World, restaurant: Restaurant, order: Order, job: DispatchJob) {
  const step = road[job.status];
  if (!step) return;
  // A courier can't leave without the food. No timer is set, and tryHandOver resumes the road once
  // the order is ready.
  if (step.next === "PICKED_UP" && order.status !== "READY_FOR_DISPATCH") return;
  const next =
    job.status === "OFFERED" && order.courierChance === "nobody" ? "NO_COURIER" : step.next;
  const leaving = job.status;
  world.time.after(world.chance.between(...step.seconds) * 1000, () => {
    // If the job was moved on or cancelled during the wait, this step is out of date and must not
    // pull it back.
    if (job.status === leaving) enter(world, restaurant, order, job, next);
  });
}
