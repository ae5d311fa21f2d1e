/*
 * Builds the whole state of the development platform in memory and sets its recurring events
 * going. The world object comes first, with clock, chance, streams and empty collections;
 * restaurants and accounts are then filled in through that same object, so both draw on one clock
 * and one number counter. Heartbeats and, when asked for, customer orders then keep themselves
 * running on the world's agenda, each run booking the next.
 */
import { createAgenda } from "./agenda.ts";
import { createChance } from "./chance.ts";
import { createChatLinks } from "./chat-links.ts";
import { composeOrder } from "./life/new-order.ts";
import { receiveOrder } from "./life/order-life.ts";
import { SAMPLE_PASSWORD, sampleAccounts, sampleTeam, sampleTenants } from "./sample/accounts.ts";
import { sampleRestaurants } from "./sample/restaurants.ts";
import { createStreams, HEARTBEAT_MS } from "./streams.ts";
import { createTokens } from "./tokens.ts";
import type { World } from "./world.ts";

export type PlatformOptions = {
  /** The clock, in milliseconds; the real one when left out. */
  now?: () => number;
  /** About how often a customer orders by themselves; never when left out. */
  newOrderEverySeconds?: number;
  accessTokenSeconds?: number;
  log?: (line: string) => void;
  seed?: number;
  /** False for restaurants whose kitchens and books are still empty. */
  sampleOrders?: boolean;
};

export function createWorld({
  // Looked up at each call: a test may put its own Date in place later.
  now = () => Date.now(),
  newOrderEverySeconds = 0,
  accessTokenSeconds = 900,
  log = () => {},
  seed = 1,
  sampleOrders = true,
}: PlatformOptions): World {
  // One counter serves accounts, orders, jobs, notices and reviews alike, so a number is not given
  // out twice within a world. The first one handed out is 10001.
  let lastNumber = 10_000;
  const time = createAgenda(now);
  const world: World = {
    time,
    chance: createChance(seed),
    log,
    streams: createStreams(),
    chatLinks: createChatLinks(),
    tokens: createTokens(time.now, accessTokenSeconds),
    accounts: [],
    restaurants: new Map(),
    codes: new Map(),
    clientErrors: [],
    heartbeats: [],
    media: [],
    nextNumber: () => {
      lastNumber += 1;
      return lastNumber;
    },
  };
  // This needs the finished world object, because the sample restaurants are built from it.
  for (const restaurant of sampleRestaurants(world, sampleOrders)) {
    world.restaurants.set(restaurant.tenantId, restaurant);
  }
  addAccounts(world);
  keepStreamsAlive(world);
  if (newOrderEverySeconds > 0) letCustomersOrder(world, newOrderEverySeconds);
  return world;
}

function addAccounts(world: World) {
  const createdAt = world.time.iso(-90 * 86_400_000);
  for (const account of Object.values(sampleAccounts)) {
    const password = SAMPLE_PASSWORD;
    const id = world.nextNumber();
    // The account is spread last, so a status or password of its own replaces the default given
    // here.
    world.accounts.push({ id, status: "ACTIVE", password, createdAt, ...account });
  }
  for (const [place, colleague] of sampleTeam.entries()) {
    world.accounts.push({
      id: world.nextNumber(),
      tenantId: sampleTenants.restaurant,
      phone: `+44 7700 90021${place}`,
      statusReason: colleague.status === "SUSPENDED" ? "restaurant_admin" : undefined,
      createdAt: world.time.iso(-(place + 1) * 86_400_000),
      ...colleague,
    });
  }
}

function keepStreamsAlive(world: World) {
  // The callback books its own successor, so the heartbeat goes on for as long as the agenda runs.
  world.time.after(HEARTBEAT_MS, () => {
    world.streams.heartbeat(world.time.iso());
    keepStreamsAlive(world);
  });
}

/** Customers see opening hours elsewhere: here they order whenever a branch takes orders. */
function letCustomersOrder(world: World, everySeconds: number) {
  const { chance, restaurants, time } = world;
  // The wait varies around the wanted pace: with 60 seconds and a draw of 0.25 it is 60 × 0.75 =
  // 45 seconds.
  time.after(everySeconds * 1000 * (0.5 + chance.next()), () => {
    for (const restaurant of restaurants.values()) {
      // One time in five the last branch is picked, otherwise the first. A restaurant without
      // branches yields undefined and is skipped below.
      const branch = chance.happens(0.2) ? restaurant.branches.at(-1) : restaurant.branches[0];
      // The branch must say that it is open, while the restaurant counts as open unless its flag
      // is exactly false.
      const isOpen = branch?.storeOpen && restaurant.profile.storeOpen !== false;
      if (!isOpen || restaurant.menu.items.length === 0) continue;
      receiveOrder(world, restaurant, composeOrder(world, restaurant, { branchId: branch.id }));
    }
    letCustomersOrder(world, everySeconds);
  });
}
