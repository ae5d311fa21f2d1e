/*
 * Lists a restaurant's orders and courier jobs and moves an order through its stages. The stage
 * routes go through step, which finds the order, runs one change from order-life or courier-life,
 * and returns the order as it then stands. Orders in those answers and in the listings are shaped
 * by orderView, which removes internal fields and adds the courier job.
 */
import { asWritten } from "../json.ts";
import { findJob, offerAgain, startDelivery } from "../life/courier-life.ts";
import {
  acceptOrder,
  handToCustomer,
  markReady,
  rejectOrder,
  startPreparing,
} from "../life/order-life.ts";
import { type Call, pageOf, Refusal, type Routes } from "../routes.ts";
import { findOrder, type Order, type Restaurant } from "../world.ts";

export const orderRoutes: Routes = {
  "GET /api/v1/commerce/orders": ({ restaurant, query }) => {
    // Several statuses can be asked for at once: "ready_for_pickup,ready_for_dispatch" becomes two
    // upper-case entries. Without the parameter statuses is undefined and all of them match.
    const statuses = query.get("status")?.toUpperCase().split(",");
    const branchId = query.get("branchId");
    const found = restaurant.orders.filter(
      (order) =>
        (!statuses || statuses.includes(order.status)) &&
        (!branchId || order.branchId === Number(branchId)),
    );
    // found is already a copy, so reversing it leaves restaurant.orders alone. It has to happen
    // before paging for the first page to hold the last orders stored.
    const page = pageOf(found.reverse(), query);
    return { ...page, items: page.items.map((order) => orderView(restaurant, order)) };
  },

  "GET /api/v1/commerce/orders/{orderNumber}": (call) => {
    const order = orderOf(call);
    // metadata comes after the spread, so its asWritten form replaces the one in the view.
    return { ...orderView(call.restaurant, order), metadata: asWritten(order.metadata) };
  },

  "POST /api/v1/commerce/orders/{orderNumber}/accept": (call) =>
    step(call, (order) => {
      acceptOrder(call.world, call.restaurant, order, Number(call.body.prepEtaMinutes));
    }),

  "POST /api/v1/commerce/orders/{orderNumber}/reject": (call) =>
    step(call, (order) => {
      // Without the fallback, String would turn a missing reason into the word "undefined".
      rejectOrder(call.world, call.restaurant, order, String(call.body.reason ?? ""));
    }),

  "POST /api/v1/commerce/orders/{orderNumber}/preparing": (call) =>
    step(call, (order) => startPreparing(call.world, call.restaurant, order)),

  "POST /api/v1/commerce/orders/{orderNumber}/ready-for-dispatch": (call) =>
    step(call, (order) => markReady(call.world, call.restaurant, order, "READY_FOR_DISPATCH")),

  "POST /api/v1/commerce/orders/{orderNumber}/ready-for-pickup": (call) =>
    step(call, (order) => markReady(call.world, call.restaurant, order, "READY_FOR_PICKUP")),

  "POST /api/v1/commerce/orders/{orderNumber}/verify-pickup": (call) =>
    step(call, (order) => {
      handToCustomer(call.world, call.restaurant, order, String(call.body.pickupCode ?? ""));
    }),

  "POST /api/v1/commerce/orders/{orderNumber}/request-courier": (call) =>
    step(call, (order) => {
      const { world, restaurant } = call;
      // A courier can be requested just for an order that is not for pickup and is
      // READY_FOR_DISPATCH; anything else gets a 409.
      if (order.fulfillmentMode === "PICKUP" || order.status !== "READY_FOR_DISPATCH") {
        throw new Refusal(409, `Order ${order.orderNumber} does not wait for a courier.`);
      }
      // An order that already has a job gets that job offered again, so no second delivery is
      // started for it.
      const job = findJob(restaurant, order.orderNumber);
      if (job) offerAgain(world, restaurant, order, job);
      else startDelivery(world, restaurant, order);
    }),

  "GET /api/v1/commerce/orders/{orderNumber}/kitchen-ticket": (call) => {
    const order = orderOf(call);
    // The fields are picked one by one, so a field added to Order does not reach the kitchen until
    // it is named here.
    return {
      orderNumber: order.orderNumber,
      fulfillmentMode: order.fulfillmentMode,
      buyerDisplayName: order.buyerDisplayName,
      buyerPhone: order.buyerPhone,
      deliveryAddressLine: order.deliveryAddressLine,
      orderNotes: order.orderNotes,
      lines: order.lines.map(({ sku, title, quantity, notes, modifiers }) => ({
        sku,
        title,
        quantity,
        notes,
        modifiers: asWritten(modifiers),
      })),
    };
  },

  "GET /api/v1/dispatch/jobs": ({ restaurant, query }) => {
    const orderNumber = query.get("orderNumber");
    const status = query.get("status")?.toUpperCase();
    const found = restaurant.jobs.filter(
      (job) =>
        (!orderNumber || job.orderNumber === orderNumber) && (!status || job.status === status),
    );
    return pageOf(found.reverse(), query);
  },

  "POST /api/v1/dispatch/jobs/{jobNumber}/reoffer": ({ world, restaurant, params }) => {
    const job = restaurant.jobs.find(({ jobNumber }) => jobNumber === params.jobNumber);
    // A job holds just the number of its order, while offerAgain needs the order itself. If either
    // is missing, the answer is the same 404.
    const order = findOrder(restaurant, job?.orderNumber);
    if (!job || !order) throw new Refusal(404, "There is no such delivery.");
    offerAgain(world, restaurant, order, job);
    return job;
  },
};

/** Orders of other restaurants don't exist for this one. */
function orderOf({ restaurant, params }: Call) {
  const order = findOrder(restaurant, params.orderNumber);
  if (!order) throw new Refusal(404, `There is no order ${params.orderNumber}.`);
  return order;
}

/**
 * take changes the order in place or throws a Refusal. The view is made afterwards, so it shows
 * the new status and any job that take started.
 */
function step(call: Call, take: (order: Order) => void) {
  const order = orderOf(call);
  take(order);
  return orderView(call.restaurant, order);
}

/** An order as the restaurant may see it, its delivery included. */
function orderView(restaurant: Restaurant, order: Order) {
  // Taking pickupCode and courierChance out by name keeps them from the restaurant; staff have to
  // supply the code themselves at verify-pickup. Other fields pass through, so a new field on
  // Order that must stay internal has to be named here too.
  const { pickupCode, courierChance, ...view } = order;
  const job = findJob(restaurant, order.orderNumber);
  // An order without a courier job goes out with no deliveryTracking at all.
  if (!job) return view;
  // The job's status goes out under two names, status and jobStatus. The arrival time is given
  // just while the job is ACCEPTED.
  const { jobNumber, status, courierId, courierName, etaAt, updatedAt } = job;
  return {
    ...view,
    deliveryTracking: {
      jobNumber,
      status,
      jobStatus: status,
      courierId,
      courierName,
      etaAt: status === "ACCEPTED" ? etaAt : undefined,
      updatedAt,
    },
  };
}
