import type { AuthSession, DispatchJob, RestaurantOrder } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { createKitchenCore } from "@/lib/kitchen/kitchen-core";
import { createOrderReads } from "@/lib/kitchen/order-reads";
import { millisecondsOf } from "../../figure";

type Reload = {
  /** The server's own text. */
  answer: string;
  /** The text of the records that the client makes of it. */
  records: string;
  jobs: DispatchJob[];
  session: AuthSession;
};

declare global {
  /** How many times as much as `JSON.parse` it costs to take in the orders. */
  var measureReload: (reload: Reload) => Promise<number>;
  /** How many orders get a new record when one of them has changed. */
  var countNewRecords: (reload: Reload) => Promise<number>;
}

/** The kitchen's reads with a client that already has the answer. */
async function readsOf({ jobs, session }: Reload) {
  let items: RestaurantOrder[] = [];
  Object.assign(api, {
    listOrdersPage: async () => ({ items, total: items.length }),
    listDispatchJobs: async () => jobs,
  });
  const core = createKitchenCore(() => {});
  core.inputs = { ...core.inputs, session };
  const reads = createOrderReads(core, () => true);
  await reads.readDispatch(() => true);
  return {
    core,
    takeIn(orders: RestaurantOrder[]) {
      items = orders;
      return reads.readOrders(
        () => true,
        () => {},
      );
    },
  };
}

function changeFirst(orders: RestaurantOrder[]) {
  const [first] = orders;
  if (first) first.updatedAt = new Date().toISOString();
  return orders;
}

globalThis.measureReload = async (reload) => {
  const { core, takeIn } = await readsOf(reload);
  const takeInAnew = () => {
    const orders = changeFirst(JSON.parse(reload.records));
    for (const { orderNumber } of orders.slice(0, 20)) {
      core.heldStatuses.set(orderNumber, { status: "READY_FOR_DISPATCH" });
    }
    return millisecondsOf(() => takeIn(orders));
  };
  const reloads: number[] = [];
  const parses: number[] = [];
  for (let round = 0; round < 400; round += 1) {
    reloads.push(await takeInAnew());
    parses.push(await millisecondsOf(() => JSON.parse(reload.answer)));
  }
  return quickestQuarter(reloads) / quickestQuarter(parses);
};

/** About half of the reloads also wait while the browser clears its memory: a median would swing. */
function quickestQuarter(times: number[]) {
  const quickest = times.sort((a, b) => a - b).slice(0, times.length / 4);
  return quickest.reduce((sum, time) => sum + time, 0);
}

globalThis.countNewRecords = async (reload) => {
  const { core, takeIn } = await readsOf(reload);
  await takeIn(JSON.parse(reload.records));
  const before = new Set(core.store.getState().orders);
  await takeIn(changeFirst(JSON.parse(reload.records)));
  return core.store.getState().orders.filter((order) => !before.has(order)).length;
};

export default function ReloadPage() {
  return null;
}
