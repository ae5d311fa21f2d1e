import type { AuthSession } from "@tamzo/api-client";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";

/** The device's storages, which outlive a run of the app. */
const secure = new Map<string, string>();
const plain = new Map<string, string>();

export const deviceStorage = {
  clear: () => {
    secure.clear();
    plain.clear();
  },
  setPrinter: (host: string) =>
    secure.set("tamzo_suite_printer_prefs", JSON.stringify({ host, customerCopy: false })),
  storedActions: () =>
    [...secure].flatMap(([key, text]) =>
      key.startsWith("tamzo_restaurant_order_queue") ? (JSON.parse(text) as unknown[]) : [],
    ),
};

const secureStore = {
  getItemAsync: async (key: string) => secure.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void secure.set(key, value),
  deleteItemAsync: async (key: string) => void secure.delete(key),
};

const asyncStorage = {
  getItem: async (key: string) => plain.get(key) ?? null,
  setItem: async (key: string, value: string) => void plain.set(key, value),
  removeItem: async (key: string) => void plain.delete(key),
  getAllKeys: async () => [...plain.keys()],
  multiGet: async (keys: string[]) => keys.map((key) => [key, plain.get(key) ?? null]),
  multiSet: async (pairs: [string, string][]) => {
    for (const [key, value] of pairs) plain.set(key, value);
  },
  multiRemove: async (keys: string[]) => {
    for (const key of keys) plain.delete(key);
  },
};

type Device = {
  hasNetwork: boolean;
  send: typeof fetch;
  printer: { hangs: boolean; jobs: number };
};

/** A receipt printer that takes every job, until it hangs with a job half done. */
const printerSocket = (printer: Device["printer"]) => ({
  createConnection: (_address: object, onConnect: () => void) => {
    setTimeout(onConnect, 20);
    return {
      on: () => {},
      end: () => {},
      destroy: () => {},
      write: (_bytes: Uint8Array, _encoding: undefined, onWritten: () => void) => {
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
  const never = new Promise<never>(() => {});
  const networkListeners = new Set<(state: { isConnected: boolean }) => void>();
  jest.resetModules();
  jest.doMock("expo-secure-store", () => secureStore);
  jest.doMock("@react-native-async-storage/async-storage", () => ({
    __esModule: true,
    default: asyncStorage,
  }));
  jest.doMock("@react-native-community/netinfo", () => ({
    __esModule: true,
    default: {
      fetch: async () => ({ isConnected: device.hasNetwork }),
      addEventListener: (listener: (state: { isConnected: boolean }) => void) => {
        networkListeners.add(listener);
        listener({ isConnected: device.hasNetwork });
      },
    },
  }));
  jest.doMock("@/lib/printing/tcp-client", () => ({
    findTcpClient: () => printerSocket(device.printer),
  }));
  require("react-native").AppState.currentState = "active";

  const { api, setApiTransportFailureHandler } = require("@/lib/api") as typeof import("@/lib/api");
  const { useSessionStore } =
    require("@/lib/account/session") as typeof import("@/lib/account/session");
  const { usePrefsStore } = require("@/lib/account/prefs") as typeof import("@/lib/account/prefs");
  const { useNetworkStore } = require("@/lib/network") as typeof import("@/lib/network");
  const { restaurantAccountOwner } =
    require("@/lib/account/account-owner") as typeof import("@/lib/account/account-owner");
  const { createKitchenEngine } =
    require("@/lib/kitchen/kitchen-engine") as typeof import("@/lib/kitchen/kitchen-engine");

  // Last: the framework puts its own in place as it loads.
  globalThis.fetch = async (...call) => {
    if (!device.hasNetwork) throw new TypeError("Network request failed");
    const answer = await device.send(...call).catch((error: unknown) => {
      if (killed) return never;
      throw error;
    });
    return killed ? never : answer;
  };

  const toasts: string[] = [];
  const engine = createKitchenEngine(({ title }) => toasts.push(title));
  let path = "/orders";

  function follow() {
    engine.follow({
      active: true,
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
    network: useNetworkStore,
    kitchen: () => engine.store.getState(),

    async start() {
      setApiTransportFailureHandler(() => useNetworkStore.getState().markServiceDown());
      await useSessionStore.getState().hydrate();
      await bindAccount(useSessionStore.getState().session);
      for (const store of [useSessionStore, usePrefsStore, useNetworkStore]) {
        store.subscribe(follow);
      }
      follow();
      engine.followQueueFlushes();
      await useNetworkStore.getState().hydrate();
    },

    async signIn(account: keyof typeof sampleAccounts = "owner") {
      const answer = await api.loginWithPassword({
        identifier: sampleAccounts[account].email,
        password: SAMPLE_PASSWORD,
      });
      const session = answer as AuthSession;
      await useSessionStore.getState().setSession(session);
      await bindAccount(session);
    },

    go(screen: string) {
      path = screen;
      follow();
    },

    setNetwork(hasNetwork: boolean) {
      device.hasNetwork = hasNetwork;
      for (const listener of networkListeners) listener({ isConnected: hasNetwork });
    },

    kill() {
      killed = true;
      engine.stop();
      const now = Date.now();
      jest.clearAllTimers();
      // Clearing them sets the clock back to its first moment.
      jest.setSystemTime(now);
    },
  };
}

export type KitchenApp = ReturnType<typeof startKitchenApp>;
