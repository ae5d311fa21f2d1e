/*
 * Drives the queue through its public functions against a mocked api, with the session store and
 * the device's storage as the state that both sides share. Actions enter storage through
 * runOrderAction or enqueueOrderAction, flushOrderQueue sends them, and the checks then compare
 * its counts with what is left under the tenant's key. The session has to name that tenant before
 * a flush, or nothing is sent. An action that is in neither "flushed" nor "failed" must still be
 * stored.
 */
import { type RestaurantOrder, StoreApiError } from "@tamzo/api-client";
import * as secureStore from "expo-secure-store";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import {
  enqueueOrderAction,
  flushOrderQueue,
  type OrderActionType,
  type QueuedOrderAction,
  runOrderAction,
  setFlushWishHandler,
} from "./";

// The two "ready" calls are absent, so an action of those types can't be sent here.
jest.mock("@/lib/api", () => ({
  api: {
    getOrder: jest.fn(),
    acceptRestaurantOrder: jest.fn(),
    rejectRestaurantOrder: jest.fn(),
    startRestaurantPreparing: jest.fn(),
  },
}));

/**
 * The key ends in the tenant's id, so it fits only actions stored for "bistro".
 */
const KEY = "tamzo_restaurant_order_queue_bistro";
const accept = jest.mocked(api.acceptRestaurantOrder);
const reject = jest.mocked(api.rejectRestaurantOrder);
const prepare = jest.mocked(api.startRestaurantPreparing);
const read = jest.mocked(api.getOrder);

/**
 * The tenant is filled in from the start because storing adds it, and the checks compare whole
 * actions.
 */
const action = (
  type: OrderActionType,
  orderNumber: string,
  more: Partial<QueuedOrderAction> = {},
): QueuedOrderAction => ({ type, orderNumber, tenantId: "bistro", ...more });

const signIn = (tenantId: string) =>
  useSessionStore.setState({
    session: { accessToken: "token", role: "RESTAURANT_STAFF", tenantId },
  });

/**
 * Gives null for a missing entry. A list that was emptied has to read as null too, not as [].
 */
const stored = async () => JSON.parse((await secureStore.getItemAsync(KEY)) ?? "null");

beforeEach(async () => {
  // The reset also drops "once" answers that an earlier test left unused. By default each call
  // then succeeds.
  for (const call of [accept, reject, prepare]) call.mockReset().mockResolvedValue(null);
  // With a 404 for the order, a refused action ends up in "failed" unless a test supplies an order
  // that shows it done.
  read.mockReset().mockRejectedValue(new StoreApiError("No such order.", 404));
  // The handler is module state and would otherwise still be the one of the test before.
  setFlushWishHandler(() => {});
  await secureStore.deleteItemAsync(KEY);
  signIn("bistro");
});

describe("an order action", () => {
  const a = action("accept", "A", { prepMinutes: 20 });

  test("is stored when the platform can't be reached, and only then", async () => {
    // Without a status code this counts as unanswered, so the action is stored; the 409 below is
    // no passing fault and is thrown on.
    const timeOut = new StoreApiError("Request timed out. Please try again.");
    const refusal = new StoreApiError("Already taken.", 409);
    await expect(runOrderAction(a, () => Promise.reject(refusal))).rejects.toBe(refusal);
    await expect(runOrderAction(a, () => Promise.resolve())).resolves.toBe("synced");
    expect(await stored()).toBeNull();
    await expect(runOrderAction(a, () => Promise.reject(timeOut))).resolves.toBe("queued");
    expect(await stored()).toEqual([a]);
  });

  test("is stored when its token can't be renewed now, but not once staff are signed out", async () => {
    const expired = new StoreApiError("Token expired.", 401);
    await expect(runOrderAction(a, () => Promise.reject(expired))).resolves.toBe("queued");
    expect(await stored()).toEqual([a]);
    const signOut = async () => {
      useSessionStore.setState({ session: null });
      throw expired;
    };
    // Order B, since an action for A would be queued behind the stored one before signOut was ever
    // called.
    await expect(runOrderAction(action("accept", "B"), signOut)).rejects.toBe(expired);
    expect(await stored()).toEqual([a]);
  });

  test("fails with its own error when the device can't store it either", async () => {
    await enqueueOrderAction(action("reject", "B"));
    const offline = new TypeError("Network request failed");
    jest.mocked(secureStore.getItemAsync).mockRejectedValueOnce(new Error("locked"));
    // One failure for each access: the look for an earlier action, which is swallowed so that the
    // call is still made, and then the storing, which brings back the call's own error.
    jest.mocked(secureStore.getItemAsync).mockRejectedValueOnce(new Error("locked"));
    await expect(runOrderAction(a, () => Promise.reject(offline))).rejects.toBe(offline);
    // A failed read must not pass for an empty list, or storing would overwrite what was there.
    expect(await stored()).toEqual([action("reject", "B")]);
  });

  test("waits behind an earlier one of its order, and asks for both to be sent", async () => {
    const wishes: string[] = [];
    await enqueueOrderAction(a);
    // Set only after the first action is stored, so that its "soon" isn't recorded.
    setFlushWishHandler((wish) => wishes.push(wish));
    const call = jest.fn();
    const next = action("preparing", "A");
    await expect(runOrderAction(next, call)).resolves.toBe("queued");
    expect(call).not.toHaveBeenCalled();
    expect(await stored()).toEqual([a, next]);
    expect(wishes).toEqual(["now"]);
  });

  test("takes the place of an earlier one of its kind, at the end", async () => {
    // The second accept removes the first and goes to the end: accept 20, preparing, accept 30
    // becomes preparing, accept 30.
    for (const next of [a, action("preparing", "A"), { ...a, prepMinutes: 30 }]) {
      await enqueueOrderAction(next);
    }
    expect(await stored()).toEqual([action("preparing", "A"), { ...a, prepMinutes: 30 }]);
  });
});

describe("a stored action that the platform refuses", () => {
  const refusal = new StoreApiError("Already taken.", 409);
  const accepted = action("accept", "A", { prepMinutes: 20 });

  // At the same status the minutes must match, so 45 against 20 is not done; once the order is
  // further on they no longer count. A reject, or an order that was cancelled or rejected, needs
  // exactly the action's own status.
  test.each<[boolean, QueuedOrderAction, Partial<RestaurantOrder>]>([
    [true, accepted, { status: "ACCEPTED", prepMinutes: 20 }],
    [true, accepted, { status: "OUT_FOR_DELIVERY", prepMinutes: 45 }],
    [false, accepted, { status: "ACCEPTED", prepMinutes: 45 }],
    [false, accepted, { status: "CANCELLED", prepMinutes: 20 }],
    [true, action("preparing", "A"), { status: "READY_FOR_PICKUP", prepMinutes: 20 }],
    [false, action("preparing", "A"), { status: "REJECTED" }],
    [true, action("reject", "A"), { status: "REJECTED" }],
    [false, action("reject", "A"), { status: "DELIVERED" }],
  ])("counts as done: %s, for %j on %j", async (isDone, given, order) => {
    read.mockResolvedValue({ orderNumber: "A", ...order } as RestaurantOrder);
    for (const call of [accept, reject, prepare]) call.mockRejectedValue(refusal);
    // At the press it is a refusal, which staff read.
    await expect(runOrderAction(given, () => Promise.reject(refusal))).rejects.toBe(refusal);
    // Stored directly, because the refused press above has stored nothing.
    await enqueueOrderAction(given);
    expect(await flushOrderQueue()).toEqual(
      isDone ? { flushed: 1, failed: [] } : { flushed: 0, failed: [given] },
    );
  });

  test("stays stored while nobody can tell whether its order is done", async () => {
    accept.mockRejectedValue(refusal);
    // After the 409 the order is looked up, and this 503 leaves the question open, so the action
    // is kept for a later flush.
    read.mockRejectedValue(new StoreApiError("Down.", 503));
    await enqueueOrderAction(accepted);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    expect(await stored()).toEqual([accepted]);
  });
});

describe("an action that the platform keeps failing over", () => {
  const failure = new StoreApiError("Our mistake.", 500);
  const placed = { orderNumber: "A", status: "PLACED" } as RestaurantOrder;
  // The limit is a difference between two readings of serverNow, not a timer, so advancing has to
  // move that clock as well.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    { given: action("accept", "A", { prepMinutes: 20 }), call: accept, minutes: 2 },
    { given: action("reject", "A"), call: reject, minutes: 2 },
    { given: action("preparing", "A"), call: prepare, minutes: 10 },
  ])("is given up after $minutes minutes: $given.type", async ({ given, call, minutes }) => {
    call.mockRejectedValue(failure);
    read.mockResolvedValue(placed);
    // The time starts here, with the first answered fault, and not with the first flush.
    await runOrderAction(given, () => Promise.reject(failure));
    jest.advanceTimersByTime(minutes * 60_000 - 1000);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    jest.advanceTimersByTime(1000);
    // The limit is reached, but the lookup fails once. Only the next flush learns that the order
    // is still PLACED and gives up.
    read.mockRejectedValueOnce(failure);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    expect(await stored()).toEqual([given]);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [given] });
    expect(await stored()).toBeNull();
  });

  test("is given up, too, when a gateway finds neither the way to it nor to its order", async () => {
    const given = action("accept", "A", { prepMinutes: 20 });
    // Unlike the plain 404 in beforeEach this one counts as passing, so the action is stored. Once
    // the time is up, a 404 from the lookup settles it as refused.
    const noWay = new StoreApiError("404 page not found", 404, "404 page not found", "words");
    for (const call of [accept, read]) call.mockRejectedValue(noWay);
    await runOrderAction(given, () => Promise.reject(noWay));
    jest.advanceTimersByTime(119_000);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    jest.advanceTimersByTime(1000);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [given] });
    expect(await stored()).toBeNull();
  });

  test("gets its whole time again after a call that got no answer", async () => {
    const given = action("accept", "A", { prepMinutes: 20 });
    read.mockResolvedValue(placed);
    await runOrderAction(given, () => Promise.reject(failure));
    jest.advanceTimersByTime(119_000);
    // Getting no answer clears the noted time at 119 seconds. The failure at 120 seconds starts it
    // anew, so 0 minutes have passed instead of 2.
    accept.mockRejectedValueOnce(new TypeError("Network request failed"));
    await flushOrderQueue();
    jest.advanceTimersByTime(1000);
    accept.mockRejectedValue(failure);
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    expect(await stored()).toEqual([given]);
  });
});

describe("sending what is stored", () => {
  const list = [
    action("accept", "A", { prepMinutes: 20 }),
    action("reject", "B", { reason: "Too busy" }),
    action("preparing", "C"),
  ];
  beforeEach(async () => {
    for (const each of list) await enqueueOrderAction(each);
  });

  test("drops what is refused, keeps what can't be sent yet, and goes on from there", async () => {
    reject.mockRejectedValue(new StoreApiError("No such order.", 404));
    prepare.mockRejectedValueOnce(new StoreApiError("Down.", 503));
    // A is sent, B is refused and its lookup gives 404, and C meets a 503 and stays.
    expect(await flushOrderQueue()).toEqual({ flushed: 1, failed: [list[1]] });
    expect(await stored()).toEqual([list[2]]);
    expect(await flushOrderQueue()).toEqual({ flushed: 1, failed: [] });
    expect(await stored()).toBeNull();
    expect(accept.mock.calls).toEqual([["A", 20, "bistro"]]);
    expect(reject.mock.calls).toEqual([["B", "Too busy", "bistro"]]);
  });

  test("goes on with other orders when the platform fails over one", async () => {
    await enqueueOrderAction(action("preparing", "A"));
    accept.mockRejectedValueOnce(new StoreApiError("Our mistake.", 500));
    // A's accept fails, so its later "preparing" is skipped in this flush while B and C go out.
    // The next flush starts without that mark and sends both of A's.
    expect(await flushOrderQueue()).toEqual({ flushed: 2, failed: [] });
    expect(await stored()).toEqual([list[0], action("preparing", "A")]);
    expect(await flushOrderQueue()).toEqual({ flushed: 2, failed: [] });
  });

  test("tries the other orders first after a call that got no answer", async () => {
    accept.mockRejectedValueOnce(new TypeError("Network request failed"));
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    expect(reject).not.toHaveBeenCalled();
    // The flush ends at once, and A moves behind the others so that it can't block them next time.
    expect(await stored()).toEqual([list[1], list[2], list[0]]);
  });

  test("takes each action out before the next, so that a restart sends none twice", async () => {
    let left: unknown;
    reject.mockImplementation(async () => {
      // Read while B is being sent: A must be gone from storage by then.
      left = await stored();
    });
    await flushOrderQueue();
    expect(left).toEqual(list.slice(1));
  });

  test("sends what staff changed or added meanwhile, and nothing twice at once", async () => {
    accept.mockImplementationOnce(async () => {
      // Replaces the stored accept while the one with 20 minutes is under way. Removal compares
      // whole actions, so the one with 45 stays and is sent last, which makes four.
      await enqueueOrderAction(action("accept", "A", { prepMinutes: 45 }));
      // A flush within a flush returns empty counts at once.
      expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    });
    expect(await flushOrderQueue()).toEqual({ flushed: 4, failed: [] });
    expect(accept.mock.calls.map(([, minutes]) => minutes)).toEqual([20, 45]);
    expect(await stored()).toBeNull();
  });

  test.each<[string, () => void]>([
    ["the session has expired", () => accept.mockRejectedValue(new StoreApiError("Expired.", 401))],
    ["nobody is signed in", () => useSessionStore.setState({ session: null })],
    ["another restaurant is signed in", () => signIn("trattoria")],
  ])("loses nothing when %s", async (_case, arrange) => {
    arrange();
    expect(await flushOrderQueue()).toEqual({ flushed: 0, failed: [] });
    // The order is unchanged as well: an expired session, unlike a missing answer, doesn't move
    // the action to the end.
    expect(await stored()).toEqual(list);
  });

  test("stops when staff sign out half-way", async () => {
    // A's call succeeded, so it is counted and taken out under the tenant noted at the start; the
    // session is checked again before B.
    accept.mockImplementation(async () => useSessionStore.setState({ session: null }));
    expect(await flushOrderQueue()).toEqual({ flushed: 1, failed: [] });
    expect(await stored()).toEqual(list.slice(1));
  });
});
