/*
 * Runs the kitchen engine without screens on a simulated device, so that a test can kill one run
 * and start the next on the same storage. The device object holds what outlives a run: both
 * storage maps, the network and storage switches and the printer. Each start clears the module
 * registry, registers mocks bound to that device and only then requires the app's modules. Storage
 * and platform calls pass through one guard per run, which stops answering after a kill. Store
 * changes, navigation and moves to the background lead to one function that hands the engine a
 * full snapshot; stores are followed only once `start` has run.
 */
import type { AuthSession } from "@tamzo/api-client";
import { SAMPLE_PASSWORD, sampleAccounts, sampleBranches } from "@/dev/platform/sample/accounts";

/**
 * A prefix, not a whole key: every secure entry whose key begins with it counts as queued actions.
 */
const QUEUE_KEY = "tamzo_restaurant_order_queue";

export type Device = ReturnType<typeof createDevice>;

/** A phone or tablet: what it keeps outlives each run of the app. */
export function createDevice(send: typeof fetch) {
  const secure = new Map<string, string>();
  return {
    send,
    hasNetwork: true,
    /** Whether it can store what staff decide, and read it. */
    hasStorage: true,
    printer: { hangs: false, isTaken: false, jobs: 0 },
    secure,
    plain: new Map<string, string>(),
    setPrinter: (host: string) =>
      secure.set("tamzo_suite_printer_prefs", JSON.stringify({ host, customerCopy: false })),
    // Reads the map directly, past the guard and `hasStorage`, so a test can look at the queue
    // while the storage is locked or after a kill.
    storedActions: () =>
      [...secure].flatMap(([key, text]) =>
        key.startsWith(QUEUE_KEY) ? (JSON.parse(text) as unknown[]) : [],
      ),
  };
}

type WhileAlive = <Answer>(work: () => Answer | Promise<Answer>) => Promise<Answer>;

const secureStore = (device: Device, alive: WhileAlive) => {
  const { secure } = device;
  // The lock is checked at each call, so a test can switch it in the middle of a run. It affects
  // queue keys only; other entries, such as the printer's, stay readable.
  const open = <Answer>(key: string, work: () => Answer) =>
    alive(() => {
      if (!device.hasStorage && key.startsWith(QUEUE_KEY))
        throw new Error("The storage is locked.");
      return work();
    });
  return {
    getItemAsync: (key: string) => open(key, () => secure.get(key) ?? null),
    setItemAsync: (key: string, value: string) => open(key, () => void secure.set(key, value)),
    deleteItemAsync: (key: string) => open(key, () => void secure.delete(key)),
  };
};

const asyncStorage = ({ plain }: Device, alive: WhileAlive) => ({
  getItem: (key: string) => alive(() => plain.get(key) ?? null),
  setItem: (key: string, value: string) => alive(() => void plain.set(key, value)),
  removeItem: (key: string) => alive(() => void plain.delete(key)),
  getAllKeys: () => alive(() => [...plain.keys()]),
  multiGet: (keys: string[]) => alive(() => keys.map((key) => [key, plain.get(key) ?? null])),
  multiSet: (pairs: [string, string][]) =>
    alive(() => {
      for (const [key, value] of pairs) plain.set(key, value);
    }),
  multiRemove: (keys: string[]) =>
    alive(() => {
      for (const key of keys) plain.delete(key);
    }),
});

/**
 * How each run of an app reaches the platform. Each has an address of its own: several devices may
 * be at work, and a killed run still tries.
 */
const roads: (typeof fetch)[] = [];

const fetchByAddress: typeof fetch = (input, init) => {
  const { port } = new URL(input instanceof Request ? input.url : input);
  // Ports count from 1 and the array from 0: port 1 leads to roads[0]. An address without a port
  // gives index -1, finds no road and throws.
  const road = roads[Number(port) - 1];
  if (!road) throw new Error(`Nobody answers at ${String(input)}.`);
  return road(input, init);
};

/**
 * A receipt printer that takes one connection at a time, and none for a moment after it. It may hang
 * with a job half done.
 */
const printerSocket = (printer: Device["printer"]) => ({
  createConnection: (_address: object, onConnect: () => void) => {
    if (printer.isTaken) {
      // A busy printer never calls `onConnect`. Whichever handler is registered gets the error 5
      // ms later, whatever event it was meant for.
      return { on: (_event: string, fail: (error: string) => void) => setTimeout(fail, 5, "Busy") };
    }
    printer.isTaken = true;
    setTimeout(onConnect, 20);
    // Closing frees the printer only after 700 ms, so a job that follows at once meets the busy
    // branch.
    const leave = () =>
      setTimeout(() => {
        printer.isTaken = false;
      }, 700);
    return {
      on: () => {},
      end: leave,
      destroy: leave,
      write: (_bytes: Uint8Array, _encoding: undefined, onWritten: () => void) => {
        // A hanging printer neither counts the job nor confirms it, and stays taken until the
        // connection is closed.
        if (printer.hangs) return;
        printer.jobs += 1;
        setTimeout(onWritten, 50);
      },
    };
  },
});

/**
 * A run of the app without its screens: every module is fresh, only the device's storages stay.
 * Once it is killed, nothing that it had begun goes on.
 */
export function startKitchenApp(device: Device) {
  let killed = false;
  // The connections of the last run ended with it.
  device.printer.isTaken = false;
  // Work of a killed run waits on this promise, which never settles, so neither its success nor
  // its error handling runs.
  const never = new Promise<never>(() => {});
  const alive: WhileAlive = async (work) => {
    if (killed) return never;
    try {
      const answer = await work();
      // Checked again because the kill may come while the work is under way: a request sent before
      // it can still take effect on the platform, but its answer never reaches the app.
      return killed ? await never : answer;
    } catch (error) {
      throw killed ? await never : error;
    }
  };
  const networkListeners = new Set<(state: { isConnected: boolean }) => void>();
  // `push` returns the new length, which is this run's port: the first run gets 1, the second 2.
  const port = roads.push((...call) =>
    alive(() => {
      // Checked as the call begins, so losing the network later doesn't break a request already
      // sent.
      if (!device.hasNetwork) throw new TypeError("Network request failed");
      return device.send(...call);
    }),
  );
  // The order matters: modules required before the reset or before the mocks would keep state or
  // storage of an earlier run. `doMock` isn't hoisted, so its factories can use `device` and
  // `alive`.
  jest.resetModules();
  jest.doMock("@/lib/env", () => ({
    ...jest.requireActual<object>("@/lib/env"),
    API_BASE: `https://platform.example:${port}`,
  }));
  jest.doMock("expo-secure-store", () => secureStore(device, alive));
  jest.doMock("@react-native-async-storage/async-storage", () => ({
    __esModule: true,
    default: asyncStorage(device, alive),
  }));
  jest.doMock("@react-native-community/netinfo", () => ({
    __esModule: true,
    default: {
      fetch: async () => ({ isConnected: device.hasNetwork }),
      addEventListener: (listener: (state: { isConnected: boolean }) => void) => {
        networkListeners.add(listener);
        // A new listener hears the current state at once, so a run that starts without network
        // learns of it before any change.
        listener({ isConnected: device.hasNetwork });
      },
    },
  }));
  jest.doMock("@/lib/printing/tcp-client", () => ({
    findTcpClient: () => printerSocket(device.printer),
  }));
  const { AppState } = require("react-native");
  AppState.currentState = "active";

  const { api, setApiTransportFailureHandler } = require("@/lib/api") as typeof import("@/lib/api");
  const { useSessionStore } =
    require("@/lib/account/session") as typeof import("@/lib/account/session");
  const { usePrefsStore } = require("@/lib/account/prefs") as typeof import("@/lib/account/prefs");
  const { useNetworkStore } = require("@/lib/network") as typeof import("@/lib/network");
  const { restaurantAccountOwner, restaurantAccountPreferenceKey } =
    require("@/lib/account/account-owner") as typeof import("@/lib/account/account-owner");
  const { createKitchenEngine } =
    require("@/lib/kitchen/kitchen-engine") as typeof import("@/lib/kitchen/kitchen-engine");

  // Last: the framework puts its own in place as it loads.
  globalThis.fetch = fetchByAddress;

  const toasts: string[] = [];
  const engine = createKitchenEngine(({ title }) => toasts.push(title));
  let path = "/orders";
  const isInFront = () => AppState.currentState === "active";

  // Passes the whole state each time rather than what changed. Any network phase other than
  // "offline" counts as online.
  function follow() {
    engine.follow({
      active: isInFront(),
      path,
      session: useSessionStore.getState().session,
      branchId: usePrefsStore.getState().selectedBranchId,
      online: useNetworkStore.getState().phase !== "offline",
    });
  }

  async function bindAccount(session: AuthSession | null) {
    usePrefsStore.getState().bindOwner(restaurantAccountOwner(session));
    await usePrefsStore.getState().hydrate();
  }

  return {
    api,
    engine,
    toasts,
    sessions: useSessionStore,
    prefs: usePrefsStore,
    network: useNetworkStore,
    kitchen: () => engine.store.getState(),

    async start() {
      setApiTransportFailureHandler(() => useNetworkStore.getState().markServiceDown());
      // The session comes first, since the preferences' owner is derived from it. Subscribing
      // after both are loaded keeps the engine from following half-loaded state; the call below
      // then gives it the first snapshot.
      await useSessionStore.getState().hydrate();
      await bindAccount(useSessionStore.getState().session);
      for (const store of [useSessionStore, usePrefsStore, useNetworkStore]) {
        store.subscribe(follow);
      }
      follow();
      engine.followQueueFlushes();
      await useNetworkStore.getState().hydrate();
    },

    /** Signs in somebody who has chosen the branch on this device before. */
    async signIn(account: "owner" | "staff" | "neighbour" = "owner") {
      const answer = await api.loginWithPassword({
        identifier: sampleAccounts[account].email,
        password: SAMPLE_PASSWORD,
      });
      const session = answer as AuthSession;
      const owner = restaurantAccountOwner(session);
      const choice = restaurantAccountPreferenceKey("tamzo_restaurant_branch_id", owner);
      // Written before the preferences are hydrated below, under a key made for this owner. A
      // choice already on the device is kept.
      if (!device.plain.has(choice)) device.plain.set(choice, String(sampleBranches.canalStreet));
      await useSessionStore.getState().setSession(session);
      await bindAccount(session);
    },

    go(screen: string) {
      path = screen;
      follow();
    },

    isInFront,
    /** Staff look at another app, or the screen goes dark. */
    setInFront(inFront: boolean) {
      AppState.currentState = inFront ? "active" : "background";
      // The mock's record holds every listener ever registered, also those removed since.
      for (const [, listener] of AppState.addEventListener.mock.calls) {
        listener(AppState.currentState);
      }
      follow();
    },

    setNetwork(hasNetwork: boolean) {
      device.hasNetwork = hasNetwork;
      for (const listener of networkListeners) listener({ isConnected: hasNetwork });
    },

    kill() {
      // Set before stopping, so that storage or platform calls made by `stop` get no answer
      // either.
      killed = true;
      engine.stop();
    },
  };
}

export type KitchenApp = ReturnType<typeof startKitchenApp>;
