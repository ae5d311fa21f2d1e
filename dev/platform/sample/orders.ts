/*
 * Fills a restaurant with orders of two kinds. fillHistory makes up finished orders from random
 * draws and appends them directly, while fillQueue runs a fixed list of recent ones through
 * receiveOrder and, where asked, moves a courier. Both build their orders with composeOrder. Their
 * times don't overlap: history stops 200 minutes ago and the queue starts at 190.
 */
import { moveCourier } from "../life/courier-life.ts";
import { composeOrder, type OrderWishes } from "../life/new-order.ts";
import { receiveOrder } from "../life/order-life.ts";
import type { JobStatus, Restaurant, World } from "../world.ts";
import { sampleBranches } from "./accounts.ts";
import { customers } from "./people.ts";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** One order in every situation that a kitchen meets, as of now. */
export function fillQueue(world: World, restaurant: Restaurant) {
  // Negative minutes lie ahead: ago(-95) is 95 minutes from now.
  const ago = (minutes: number) => world.time.iso(-minutes * MINUTE);
  // The due time is the start plus the preparation time. cooking(30, 12) started 12 minutes ago
  // and is due in 18; cooking(20, 42) was due 22 minutes ago.
  const cooking = (minutes: number, startedAgo: number) => ({
    updatedAt: ago(startedAgo),
    prepMinutes: minutes,
    prepStartsAt: ago(startedAgo),
    prepEtaAt: ago(startedAgo - minutes),
  });

  // Picks the customer whose name strains a layout; the last entry of the queue uses the name and
  // address.
  const longNamed = customers.find(({ name }) => name.length > 40);

  // Written oldest first. Entries without a status leave it to composeOrder.
  const queue: (OrderWishes & { courier?: JobStatus })[] = [
    {
      createdAt: ago(190),
      updatedAt: ago(148),
      status: "DELIVERED",
      settlementStatus: "SETTLED",
    },
    {
      createdAt: ago(150),
      updatedAt: ago(121),
      status: "COMPLETED",
      fulfillmentMode: "PICKUP",
      settlementStatus: "SETTLED",
    },
    {
      createdAt: ago(120),
      updatedAt: ago(77),
      status: "DELIVERED",
      settlementStatus: "REFUNDED",
    },
    {
      createdAt: ago(95),
      updatedAt: ago(93),
      status: "REJECTED",
      settlementStatus: "VOIDED",
      reason: "Item out of stock",
    },
    {
      createdAt: ago(80),
      updatedAt: ago(72),
      status: "CANCELLED",
      settlementStatus: "VOIDED",
      reason: "The customer changed their mind.",
    },
    { createdAt: ago(45), status: "READY_FOR_DISPATCH", courier: "IN_TRANSIT", ...cooking(20, 42) },
    { createdAt: ago(38), status: "READY_FOR_DISPATCH", courier: "NO_COURIER", ...cooking(25, 36) },
    {
      createdAt: ago(33),
      status: "READY_FOR_DISPATCH",
      courierChance: "later",
      ...cooking(20, 31),
    },
    {
      createdAt: ago(30),
      status: "READY_FOR_PICKUP",
      fulfillmentMode: "PICKUP",
      ...cooking(20, 28),
    },
    { createdAt: ago(27), status: "PREPARING", courier: "AT_PICKUP", ...cooking(20, 24) },
    {
      createdAt: ago(14),
      status: "PREPARING",
      courier: "ACCEPTED",
      dietaryNotes: "Severe sesame allergy",
      orderNotes: "Please call me if anything with sesame can't be left out – I'd rather swap it.",
      ...cooking(30, 12),
    },
    { createdAt: ago(6), status: "ACCEPTED", courier: "OFFERED", ...cooking(25, 4) },
    { createdAt: ago(5), status: "PENDING_RISK_REVIEW" },
    { createdAt: ago(3), status: "ACCEPTED", fulfillmentMode: "PICKUP", ...cooking(15, 2) },
    { createdAt: ago(2), fulfillmentMode: "PICKUP", requestedFor: ago(-95), utensils: false },
    { createdAt: ago(1), branchId: sampleBranches.millRoad },
    {
      createdAt: ago(0.5),
      buyerDisplayName: longNamed?.name,
      deliveryAddressLine: longNamed?.address,
      dropOff: "leave_door",
      contactless: true,
    },
  ];
  // The courier status is no wish for composeOrder, so it is split off. DELIVERY is only the
  // default, as an entry's own mode is spread after it.
  for (const { courier, ...wishes } of queue) {
    const order = composeOrder(world, restaurant, { fulfillmentMode: "DELIVERY", ...wishes });
    receiveOrder(world, restaurant, order);
    if (courier) moveCourier(world, restaurant, order, courier);
  }
}

/** Three weeks of finished orders, busier towards the weekend. */
export function fillHistory(world: World, restaurant: Restaurant, ordersADay: number) {
  const { chance, time } = world;
  // Midnight in UTC, which is why the weekday below is read in UTC too.
  const today = Math.floor(time.now() / DAY) * DAY;
  const times: number[] = [];
  for (let day = today - 21 * DAY; day <= today; day += DAY) {
    const weekend = [0, 5, 6].includes(new Date(day).getUTCDay());
    // With 6 orders a day, Friday to Sunday get 9 give or take 2, and other days 3 to 7.
    const count = Math.round(ordersADay * (weekend ? 1.5 : 0.9) + chance.between(-2, 2));
    for (let order = 0; order < count; order += 1) {
      // Repeated hours are drawn more often: 19 stands for 3 of the 15 places, 11 for one.
      const hour = chance.oneOf([11, 12, 12, 13, 14, 16, 17, 18, 18, 19, 19, 19, 20, 20, 21]);
      const at = day + hour * 60 * MINUTE + chance.between(0, 59) * MINUTE;
      // Drops what is still ahead today as well as anything that would run into the queue.
      if (at < time.now() - 200 * MINUTE) times.push(at);
    }
  }
  // Hours were drawn at random within a day, so sorting puts the orders in time order. Without the
  // compare function, numbers would sort as text.
  for (const at of times.sort((one, other) => one - other)) {
    // With a single branch, both choices give the same one.
    const branch = chance.happens(0.3) ? restaurant.branches.at(-1) : restaurant.branches[0];
    const createdAt = new Date(at).toISOString();
    const order = composeOrder(world, restaurant, { createdAt, branchId: branch?.id });
    // One draw settles both status and payment, so they agree: 0.02 is rejected and voided, 0.05
    // cancelled and voided, 0.07 delivered and refunded, 0.5 delivered and settled.
    const ending = chance.next();
    order.status = ending < 0.03 ? "REJECTED" : ending < 0.06 ? "CANCELLED" : "DELIVERED";
    // Comes after the draw, so a rejected or cancelled pickup keeps its status.
    if (order.status === "DELIVERED" && order.fulfillmentMode === "PICKUP") {
      order.status = "COMPLETED";
    }
    order.settlementStatus = ending < 0.06 ? "VOIDED" : ending < 0.08 ? "REFUNDED" : "SETTLED";
    // At most an hour later, so even the newest order here last changed over two hours ago.
    order.updatedAt = new Date(at + chance.between(25, 60) * MINUTE).toISOString();
    restaurant.orders.push(order);
  }
}
