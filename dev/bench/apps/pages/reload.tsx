import type { AuthSession, DispatchJob, RestaurantOrder } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { createKitchenCore } from "@/lib/kitchen/kitchen-core";
import { createOrderReads } from "@/lib/kitchen/order-reads";
import { medianRatio, millisecondsOf } from "../../figure";

type Reload = {
  /** The server's own text. */
  answer: string;
  /** The text of the records that the client makes of it. */
  records: string;
  jobs: DispatchJob[];
  session: AuthSession;
};

declare global {
  var measureReload: (reload: Reload) => Promise<number>;
}

/** The kitchen's reads with a client that already has the answer. */
globalThis.measureReload = async ({ answer, records, jobs, session }) => {
  let items: RestaurantOrder[] = [];
  Object.assign(api, {
    listOrdersPage: async () => ({ items, total: items.length }),
    listDispatchJobs: async () => jobs,
  });
  const core = createKitchenCore(() => {});
  core.inputs = { ...core.inputs, session };
  const reads = createOrderReads(core);
  await reads.readDispatch(() => true);

  const takeIn = () => {
    items = JSON.parse(records);
    const [first] = items;
    if (first) first.updatedAt = new Date().toISOString();
    for (const { orderNumber } of items.slice(0, 20)) {
      core.held.set(orderNumber, { status: "READY_FOR_DISPATCH" });
    }
    return millisecondsOf(() =>
      reads.readOrders(
        () => true,
        () => {},
      ),
    );
  };
  return medianRatio(100, takeIn, () => millisecondsOf(() => JSON.parse(answer)));
};

export default function ReloadPage() {
  return null;
}
