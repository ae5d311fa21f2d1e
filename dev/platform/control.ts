import type { createFaults, Fault } from "./faults.ts";
import { moveCourier } from "./life/courier-life.ts";
import { dishAt } from "./life/dish.ts";
import { composeOrder, type OrderWishes } from "./life/new-order.ts";
import * as life from "./life/order-life.ts";
import { tellOrder } from "./life/order-status.ts";
import { writeAsSupport } from "./life/support-chat.ts";
import { Refusal } from "./routes.ts";
import { sampleTenants } from "./sample/accounts.ts";
import { findOrder, type JobStatus, type Order, type Restaurant, type World } from "./world.ts";

export type Control = ReturnType<typeof createControl>;

type Step = (world: World, restaurant: Restaurant, order: Order, detail?: string | number) => void;

/** What others can do to an order: a colleague on another device, or the customer. */
const steps = {
  accept: (world, restaurant, order, minutes = 20) =>
    life.acceptOrder(world, restaurant, order, Number(minutes)),
  reject: (world, restaurant, order, reason = "Too busy") =>
    life.rejectOrder(world, restaurant, order, String(reason)),
  preparing: life.startPreparing,
  ready: (world, restaurant, order) => {
    const isPickup = order.fulfillmentMode === "PICKUP";
    life.markReady(world, restaurant, order, isPickup ? "READY_FOR_PICKUP" : "READY_FOR_DISPATCH");
  },
  collect: (world, restaurant, order) =>
    life.handToCustomer(world, restaurant, order, order.pickupCode ?? ""),
  cancel: (world, restaurant, order, reason = "The customer changed their mind.") =>
    life.cancelOrder(world, restaurant, order, String(reason)),
  note: (world, restaurant, order, note = "Please ring twice.") => {
    Object.assign(order, { orderNotes: String(note), updatedAt: world.time.iso() });
    tellOrder(world, restaurant, order);
  },
} satisfies Record<string, Step>;

export type OrderStep = keyof typeof steps;

export const orderSteps = Object.keys(steps) as OrderStep[];

/** The strings behind the scene, for tests and for people at a terminal. */
export function createControl(
  state: { world: World; isUp: boolean },
  faults: ReturnType<typeof createFaults>,
  freshWorld: () => World,
) {
  function restaurant(tenantId = sampleTenants.restaurant) {
    const found = state.world.restaurants.get(tenantId);
    if (!found) throw new Refusal(404, `There is no restaurant ${tenantId}.`);
    return found;
  }

  function locate(orderNumber: string) {
    state.world.time.playDue();
    for (const owner of state.world.restaurants.values()) {
      const order = findOrder(owner, orderNumber);
      if (order) return { owner, order };
    }
    throw new Refusal(404, `There is no order ${orderNumber}.`);
  }

  return {
    /** Places an order now, or `ageSeconds` ago; every field of an order can be given. */
    placeOrder(wishes: OrderWishes = {}) {
      state.world.time.playDue();
      const owner = restaurant(wishes.sellerTenantId);
      const order = composeOrder(state.world, owner, wishes);
      life.receiveOrder(state.world, owner, order);
      return order;
    },

    /** An order as the platform has it, the customer's pickup code included. */
    order: (orderNumber: string) => locate(orderNumber).order,

    /** Everything the platform keeps for a restaurant, to look at. */
    restaurant,

    /** The restaurant's dishes as one of its branches sells them now. */
    dishesAt(branchId: number) {
      const { world } = state;
      const owner = [...world.restaurants.values()].find(({ branches }) =>
        branches.some(({ id }) => id === branchId),
      );
      return owner?.menu.items.map((item) => dishAt(world, owner, item, branchId)) ?? [];
    },

    /** The detail is the minutes of an accept, the reason of a reject or cancel, or the note. */
    act(orderNumber: string, step: OrderStep, detail?: string | number) {
      const { owner, order } = locate(orderNumber);
      const take: Step = steps[step];
      take(state.world, owner, order, detail);
      return order;
    },

    /** Gives a restaurant so many more colleagues. */
    hire(count: number, tenantId = sampleTenants.restaurant) {
      const { accounts, nextNumber, time } = state.world;
      for (let place = 1; place <= count; place += 1) {
        accounts.push({
          id: nextNumber(),
          tenantId,
          role: "RESTAURANT_STAFF",
          status: "ACTIVE",
          displayName: `Colleague ${place}`,
          phone: `+44 7700 91${String(place).padStart(4, "0")}`,
          createdAt: time.iso(),
        });
      }
      return { hired: count };
    },

    moveCourier(orderNumber: string, status: JobStatus) {
      const { owner, order } = locate(orderNumber);
      moveCourier(state.world, owner, order, status);
      return order;
    },

    fail: (fault: Fault) => faults.add(fault),
    clearFaults: () => faults.clear(),

    /** Gone means that every connection breaks, streams included. */
    setService(isUp: boolean) {
      state.isUp = isUp;
      if (isUp) return;
      state.world.streams.drop(true);
      state.world.chatLinks.drop();
    },

    /** Ends all open streams, properly or, when broken, in the middle. */
    dropStreams: (broken = false) => state.world.streams.drop(broken),
    silenceStreams: (silent = true) => state.world.streams.setSilent(silent),
    openStreams: () => state.world.streams.count(),

    /** Breaks the sockets of the support chat; the apps may open them again. */
    dropChats: () => state.world.chatLinks.drop(),

    /** Support writes into the newest conversation of a restaurant. */
    writeAsSupport(body: string, tenantId?: string) {
      const owner = restaurant(tenantId);
      const thread = owner.chats.at(-1);
      if (!thread) throw new Refusal(404, "There is no conversation yet.");
      return writeAsSupport(state.world, owner, thread, body);
    },

    expireTokens: () => state.world.tokens.expireAccess(),

    /** The last code that was texted to a phone. */
    textedCode: (phone: string) => state.world.codes.get(phone.replace(/\D/g, "")),
    clientErrors: () => state.world.clientErrors,

    /** Back to the first moment: sample data, no faults, nobody signed in. */
    reset() {
      state.world.streams.drop(true);
      state.world.chatLinks.drop();
      faults.clear();
      state.isUp = true;
      state.world = freshWorld();
    },
  };
}
