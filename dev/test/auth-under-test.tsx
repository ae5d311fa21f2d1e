import AsyncStorage from "@react-native-async-storage/async-storage";
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, screen, userEvent } from "@testing-library/react-native";
import { Stack } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import RestaurantAuthLayout from "@/screens/(auth)/_layout";
import ForgotRoute from "@/screens/(auth)/forgot";
import RestaurantLoginRoute from "@/screens/(auth)/login";
import RestaurantOnboardingRoute from "@/screens/(auth)/onboarding";
import SupportRoute from "@/screens/(auth)/support";
import { AuthGate } from "@/shell/auth-gate";

// There is no push service here, just as in a browser.
jest.mock("@/lib/push/push-device", () => jest.requireActual("@/lib/push/push-device.web"));

const platform = createPlatform({ newOrderEverySeconds: 0, sampleOrders: false });
export const { control } = platform;

/** A device on which nobody has signed in, and a platform with its sample accounts. */
export async function startAfresh() {
  jest.useFakeTimers({ advanceTimers: true });
  control.reset();
  globalThis.fetch = jest.fn(platformFetch(platform));
  await AsyncStorage.clear();
  await useSessionStore.getState().clearSession();
  useSessionStore.setState({ hydrated: true, gateReady: true });
  await usePrefsStore.getState().hydrate();
}

/** What was sent to the platform with each call of an address. */
export const sentTo = (path: string) =>
  jest
    .mocked(fetch)
    .mock.calls.filter(([address]) => String(address).endsWith(path))
    .map(([, init]) => JSON.parse(String(init?.body)) as unknown);

/** The screens around the sign-in as the app has them, with the gate that leads between them. */
export async function openApp(address: string) {
  await renderRouter(
    {
      _layout: () => (
        <SuiteToastProvider dismissLabel="Dismiss">
          <AuthGate>
            <Stack screenOptions={{ headerShown: false }} />
          </AuthGate>
        </SuiteToastProvider>
      ),
      "(auth)/_layout": RestaurantAuthLayout,
      "(auth)/login": RestaurantLoginRoute,
      "(auth)/forgot": ForgotRoute,
      "(auth)/onboarding": RestaurantOnboardingRoute,
      "(auth)/support": SupportRoute,
      "(tabs)/index": () => <Text>The tabs</Text>,
      offline: () => <Text>No connection</Text>,
      "help/chat": () => <Text>The support chat</Text>,
    },
    { initialUrl: address },
  );
  const user = userEvent.setup();
  /** A field is named like the tab that chose it, and comes after it. */
  const field = async (label: string) => (await screen.findAllByLabelText(label)).at(-1) as never;
  return {
    user,
    field,
    press: async (name: string) => {
      // A button takes no second press at once, since it might be a slip.
      jest.setSystemTime(Date.now() + 1000);
      await user.press(await screen.findByRole("button", { name }));
    },
    fill: async (label: string, text: string) => {
      await user.clear(await field(label));
      await user.type(await field(label), text);
    },
    /** As a phone's password manager does it: all fields, before anything is drawn anew. */
    autofill: (texts: Record<string, string>) =>
      act(() => {
        for (const [label, text] of Object.entries(texts)) {
          screen.getByLabelText(label).props.onChangeText(text);
        }
      }),
  };
}
