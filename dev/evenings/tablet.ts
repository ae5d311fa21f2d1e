import type { RestaurantOrder } from "@tamzo/api-client";
import type { Chance } from "@/dev/platform/chance";
import { createDevice, type KitchenApp, startKitchenApp } from "@/dev/test/kitchen-under-test";
import type { OrderActionType } from "@/lib/offline-order-queue";
import { createRinger } from "./ringer";

/** A step that the app said it had taken or would take. */
export type Promised = { orderNumber: string; status: string };

export type Tablet = ReturnType<typeof createTablet>;

/** A tablet in the kitchen, with whoever works at it. */
export function createTablet(send: typeof fetch, name: "owner" | "staff") {
  /** The platform takes a refresh token once: without its answer, staff have to sign in again. */
  let hasLostTokens = false;
  const device = createDevice(async (input, init) => {
    if (!String(input).endsWith("/token/refresh")) return send(input, init);
    const run = app;
    const answer = await send(input, init).catch((error: unknown) => {
      hasLostTokens = true;
      throw error;
    });
    const isWhole = await answer
      .clone()
      .json()
      .then(Boolean, () => false);
    if (!isWhole || run !== app) hasLostTokens = true;
    return answer;
  });
  device.setPrinter("192.168.1.50");
  const promised: Promised[] = [];
  /** How many orders staff have accepted, or tried to. */
  let accepts = 0;
  /** Orders of which staff were told later that a step failed after all. */
  const takenBack = new Set<string>();
  let seen: ReadonlySet<string> = new Set();
  let app: KitchenApp;
  /** The run of the app in which staff are typing their password. */
  let signingIn: KitchenApp | undefined;
  let ringer: ReturnType<typeof createRinger>;
  let queue: typeof import("@/lib/offline-order-queue");

  async function start() {
    app = startKitchenApp(device);
    ringer = createRinger(seen);
    queue = require("@/lib/offline-order-queue");
    app.network.subscribe(({ lastQueueFlush }) => {
      for (const { orderNumber } of lastQueueFlush?.failed ?? []) takenBack.add(orderNumber);
    });
    await app.start();
  }

  function ring(): RestaurantOrder | null {
    const order = ringer.choose(app.kitchen());
    seen = ringer.seen();
    return order;
  }

  async function press(orderNumber: string, status: string, action: Promise<boolean>) {
    if (status === "ACCEPTED") accepts += 1;
    const ringing = ringer;
    if (!(await action)) return;
    promised.push({ orderNumber, status });
    if (status === "ACCEPTED" || status === "REJECTED") ringing.dismiss(orderNumber);
  }

  /** The order's own page sends its steps by itself, also while the queue is busy. */
  async function stepOnItsPage(type: OrderActionType, orderNumber: string) {
    const { runOrderAction, sendOrderAction, effectOf } = queue;
    const { noteOrder } = app.engine.operations;
    const action = { type, orderNumber, tenantId: app.sessions.getState().session?.tenantId };
    try {
      await runOrderAction(action, () => sendOrderAction(action));
      noteOrder(orderNumber, effectOf(action));
      return true;
    } catch {
      return false;
    }
  }

  /** Answers whether staff are signed in; whom a lost answer has signed out signs in again. */
  function isSignedIn(): boolean {
    if (app.sessions.getState().session) return true;
    if (hasLostTokens && signingIn !== app) {
      const finish = () => {
        signingIn = undefined;
      };
      signingIn = app;
      app.signIn(name).then(finish, finish);
    }
    return false;
  }

  return {
    name,
    device,
    promised,
    takenBack,
    start,
    isSignedIn,
    ring,
    app: () => app,
    accepts: () => accepts,

    /** Staff press a step of an order that they see, whether or not the last one is done. */
    work(chance: Chance) {
      if (!isSignedIn() || !app.isInFront()) return;
      const { acceptOrder, rejectOrder, startPreparing, markReady } = app.engine.operations;
      const { incoming, preparing } = app.kitchen();
      const seenNow = [...incoming, ...preparing];
      const order = ring() ?? (seenNow.length > 0 ? chance.oneOf(seenNow) : null);
      if (!order) return;
      const { orderNumber } = order;
      const isOnItsPage = chance.happens(0.2);
      if (order.status === "PLACED") {
        const isWanted = chance.happens(0.85);
        const answer = isWanted ? acceptOrder(orderNumber) : rejectOrder(orderNumber, "Too busy");
        void press(orderNumber, isWanted ? "ACCEPTED" : "REJECTED", answer);
      } else if (order.status === "ACCEPTED") {
        const step = isOnItsPage
          ? stepOnItsPage("preparing", orderNumber)
          : startPreparing(orderNumber);
        void press(orderNumber, "PREPARING", step);
      } else {
        const type = order.fulfillmentMode === "PICKUP" ? "ready-pickup" : "ready-dispatch";
        const step = isOnItsPage ? stepOnItsPage(type, orderNumber) : markReady(order);
        void press(orderNumber, "READY_FOR_PICKUP", step);
      }
    },
  };
}
