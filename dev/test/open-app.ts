import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, configure, screen, userEvent } from "@testing-library/react-native";
import { renderRouter } from "expo-router/testing-library";
import { AppState } from "react-native";
import { createPlatform, type PlatformOptions } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { platformSocket } from "@/dev/platform/platform-socket";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { persistStaffSession } from "@/lib/account/auth";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";

// There is no push service here, just as in a browser, no speaker and no splash screen.
jest.mock("@/lib/push/push-device", () => jest.requireActual("@/lib/push/push-device.web"));
// Opens every screen, also one that no link from outside leads to.
jest.mock("@/shell/redirect-system-path", () => ({
  redirectSystemPath: ({ path }: { path: string }) => path,
}));
jest.mock("expo-splash-screen", () => ({
  setOptions: () => {},
  preventAutoHideAsync: async () => true,
  hideAsync: async () => {},
}));
jest.mock("@react-native-community/netinfo", () => ({
  __esModule: true,
  default: { fetch: async () => ({ isConnected: true }), addEventListener: () => () => {} },
}));
jest.mock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({
    play: () => {},
    pause: () => {},
    release: () => {},
    addListener: () => ({ remove: () => {} }),
  }),
}));

// The router's test kit would put it in the library's place. It lacks what rows to be swiped need.
jest.mock("react-native-reanimated/mock", () => jest.requireActual("react-native-reanimated"));

// A loaded machine gets its time.
configure({ asyncUtilTimeout: 10_000 });

// The clock of the test before ran ahead: what the next one prepares must not go by it.
beforeEach(() => {
  jest.useRealTimers();
});

// Streams keep the queueMicrotask that they find when they first need one. That of a test's clock
// stops with it, and the apps of later tests would hear nothing.
beforeAll(() => new ReadableStream({ start: (stream) => stream.enqueue("") }).values().next());

export type OpenAppOptions = PlatformOptions & {
  /** What happened on the platform before the app starts. */
  before?: (control: ReturnType<typeof createPlatform>["control"]) => unknown;
};

/**
 * The whole app with all its layers, opened at an address by somebody who is signed in, on a
 * platform of its own. Nobody is signed in where `account` is null.
 */
export async function openApp(
  address: string,
  account: keyof typeof sampleAccounts | null = "owner",
  { before, ...options }: OpenAppOptions = {},
) {
  jest.useFakeTimers({ advanceTimers: true });
  const platform = createPlatform({ sampleOrders: false, accessTokenSeconds: 7200, ...options });
  const send = jest.fn(platformFetch(platform));
  globalThis.fetch = send;
  globalThis.WebSocket = platformSocket(platform) as unknown as typeof WebSocket;
  await useSessionStore.getState().clearSession();
  await AsyncStorage.clear();
  if (account) {
    const identifier = sampleAccounts[account].email;
    await persistStaffSession(
      await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD }),
    );
    await usePrefsStore.getState().markOnboardingSeen();
  }
  await before?.(platform.control);
  // Everything is read from the device again, as at a real start.
  useSessionStore.setState(useSessionStore.getInitialState(), true);
  usePrefsStore.setState(usePrefsStore.getInitialState(), true);
  send.mockClear();

  const app = await renderRouter("./screens", { initialUrl: address });
  const user = userEvent.setup();
  return {
    control: platform.control,
    /** The platform's own records, to compare with and to change behind the app's back. */
    restaurant: platform.control.restaurant(account ? sampleAccounts[account].tenantId : undefined),
    user,
    address: () => app.getPathnameWithParams(),
    /** The screens that lie one above the other, the lowest first. */
    stack: () => stackOf(app.getRouterState()),

    press: async (name: string | RegExp, role = "button") => {
      // A button takes no second press at once, since it might be a slip.
      await act(async () => jest.advanceTimersByTime(1000));
      await user.press(await screen.findByRole(role, { name }));
    },

    /** A question's own button has the name of the one that led to it, and comes after it. */
    confirm: async (name: string) => {
      await act(async () => jest.advanceTimersByTime(1000));
      const button = (await screen.findAllByRole("button", { name })).at(-1);
      if (button) await user.press(button);
    },

    fill: async (label: string, text: string) => {
      const field = await screen.findByLabelText(label);
      await user.clear(field);
      await user.type(field, text);
    },

    /** Lets time pass, for the app and for the platform. */
    wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),

    /** Staff look at another app, and come back. */
    comeBack: async () => {
      for (const state of ["background", "active"] as const) {
        const listeners = jest.mocked(AppState.addEventListener).mock.calls;
        await act(async () => {
          for (const [, listener] of listeners) listener(state);
        });
      }
    },

    /** What was sent to the platform by such a call, the oldest first. */
    sent: (method: string, path: string) =>
      send.mock.calls.flatMap(([input, init]) => {
        const isSuch =
          (init?.method ?? "GET") === method && String(input).split("?")[0]?.endsWith(path);
        return isSuch ? [init?.body ? (JSON.parse(String(init.body)) as unknown) : undefined] : [];
      }),
  };
}

type Routes = { routes: { name: string; state?: unknown }[] };

const stackOf = (state: unknown): string[] => {
  const { routes } = state as Routes;
  const [first] = routes;
  return first?.name === "__root" && routes.length === 1 && first.state
    ? stackOf(first.state)
    : routes.map(({ name }) => name);
};
