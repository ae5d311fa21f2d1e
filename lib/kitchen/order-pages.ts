import type { PageResult, RestaurantOrder } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { LIVE_STATUSES } from "@/lib/order-model/kitchen-buckets";

export const ORDER_PAGE_SIZE = 200;

type Page = PageResult<RestaurantOrder>;

/** What is known of the queue that the kitchen works on now; another one starts anew. */
type Knowledge = {
  /** Whether the platform has more orders than the page holds. Until that is known, it may. */
  isCut: boolean;
  /** The last answer with the orders in work. */
  live: Page | null;
};

/**
 * Reads the newest orders. Where the platform has more, it also asks for those in work alone: an
 * order for tomorrow must not vanish behind today's.
 */
export function createOrderPages() {
  let pageSize = ORDER_PAGE_SIZE;
  let known: Knowledge = { isCut: true, live: null };

  async function read(tenantId: string, branchId: number | null) {
    const queue = known;
    const ask = (status?: string[]) =>
      api.listOrdersPage("seller", tenantId, {
        page: 0,
        size: pageSize,
        branchId: branchId ?? undefined,
        status,
      });
    async function askLive() {
      try {
        queue.live = await ask(LIVE_STATUSES);
      } catch {
        // The last answer stands.
      }
    }

    const beside = queue.isCut ? askLive() : undefined;
    const room = pageSize;
    const page = await ask();
    queue.isCut = page.total > page.items.length;
    if (queue.isCut) await (beside ?? askLive());
    const { isCut, live } = queue;
    return {
      orders: isCut && live ? joined(page.items, live.items) : page.items,
      total: page.total,
      /** How many of the newest orders it could hold. */
      room,
      lacksLiveOrders: isCut && !(live && live.items.length >= live.total),
    };
  }

  return {
    read,
    forget() {
      known = { isCut: true, live: null };
    },
    enlarge() {
      pageSize += ORDER_PAGE_SIZE;
    },
  };
}

/** The newest orders, then the older ones that are still in work. */
function joined(newest: RestaurantOrder[], live: RestaurantOrder[]): RestaurantOrder[] {
  const listed = new Set(newest.map(({ orderNumber }) => orderNumber));
  return [...newest, ...live.filter(({ orderNumber }) => !listed.has(orderNumber))];
}
