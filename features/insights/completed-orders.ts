import type { RestaurantOrder } from "@tamzo/api-client";
import { api } from "@/lib/api";

const PAGE_SIZE = 200;
/** Beyond that the sum of a part would pass for the whole. */
const MOST_PAGES = 100;
const COMPLETED = ["DELIVERED", "COMPLETED", "FULFILLED"];

/** A branch's completed orders, the newest first, back to a day at least, while they are wanted. */
export async function completedOrdersThrough(
  tenantId: string,
  branchId: number | undefined,
  firstDay: string,
  isWanted = () => true,
): Promise<RestaurantOrder[]> {
  // One that completes between two reads moves the rest down: the last of a page comes again.
  const orders = new Map<string, RestaurantOrder>();
  let read = 0;
  for (let page = 0; page < MOST_PAGES; page += 1) {
    const options = { page, size: PAGE_SIZE, branchId, status: COMPLETED };
    const { items, total } = await api.listOrdersPage("seller", tenantId, options);
    for (const order of items) orders.set(order.orderNumber, order);
    read += items.length;
    if (items.length === 0 || read >= total || items.some(isBefore(firstDay))) {
      return [...orders.values()];
    }
    if (!isWanted()) throw new Error("Nobody waits for these orders any more.");
  }
  throw new Error("There are too many completed orders.");
}

const isBefore =
  (firstDay: string) =>
  ({ createdAt }: RestaurantOrder) =>
    !!createdAt && createdAt.slice(0, 10) < firstDay;
