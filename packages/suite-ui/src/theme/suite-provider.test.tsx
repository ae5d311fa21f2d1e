/*
 * Checks what components below the provider receive: the theme, the settings, the words and the
 * font face. It also checks which scheme is handed to the system. Font loading is mocked and
 * reports success unless a test says otherwise.
 */
import { act, render, renderHook, screen } from "@testing-library/react-native";
import { useFonts } from "expo-font";
import { Appearance, Dimensions, StyleSheet, useColorScheme } from "react-native";
import { SuiteText } from "../text/suite-text";
import { SuiteProvider, type SuiteProviderProps } from "./suite-provider";
import { useSuiteStrings, useSuiteTheme, useSuiteThemeSettings } from "./theme-context";
import { suiteDarkTheme, suiteTheme } from "./tokens";

jest.mock("expo-font", () => ({ useFonts: jest.fn(() => [true, null]) }));

/**
 * Called without props it mounts no provider at all, so the hooks fall back on the defaults of
 * their contexts.
 */
const below = (props?: Partial<SuiteProviderProps>) =>
  renderHook(
    () => ({ theme: useSuiteTheme(), settings: useSuiteThemeSettings(), words: useSuiteStrings() }),
    props && { wrapper: ({ children }) => <SuiteProvider {...props}>{children}</SuiteProvider> },
  );

const window = Dimensions.get("window");
const resize = (width: number, height: number) =>
  Dimensions.set({ window: { ...window, width, height }, screen: window });

// The window's size is shared by the tests, so one that shrinks it would otherwise affect the
// next.
beforeEach(() => resize(411, 891));
afterEach(() => jest.restoreAllMocks());

// Each row gives the preference, the phone's scheme, the scheme expected and the value passed to
// the system. A phone that reports null counts as light.
test.each([
  ["system", "dark", "dark", "unspecified"],
  ["system", null, "light", "unspecified"],
  ["dark", "light", "dark", "dark"],
  ["light", "dark", "light", "light"],
] as const)("%s on a %s phone is %s", async (preference, system, colorScheme, locked) => {
  jest.mocked(useColorScheme).mockReturnValue(system);
  const lock = jest.spyOn(Appearance, "setColorScheme").mockReturnValue();
  const { result } = await below({ preference, backLabel: "Retour" });
  expect(result.current.theme).toBe(colorScheme === "dark" ? suiteDarkTheme : suiteTheme);
  expect(result.current.settings).toEqual({ preference, colorScheme });
  // Only the word for going back was given; the one for sending keeps its default.
  expect(result.current.words).toMatchObject({ back: "Retour", send: "Send" });
  expect(lock).toHaveBeenLastCalledWith(locked);
});

test("without a provider there is the light theme, and it follows the window", async () => {
  const { result, rerender } = await below();
  expect(result.current.theme).toBe(suiteTheme);
  await act(() => resize(360, 800));
  const small = result.current.theme;
  expect(small.density.compact).toBe(true);
  await rerender(undefined);
  // It must be the very same object after a rerender, since text styles are cached by theme
  // object.
  expect(result.current.theme).toBe(small);
});

test("text shows in the system's face until the faces are loaded, or can't be", async () => {
  jest.mocked(useFonts).mockReturnValue([false, null]);
  function Title() {
    "use no memo";
    return (
      <SuiteProvider>
        <SuiteText style={{ fontFamily: "PlusJakartaSans_700Bold" }}>Orders</SuiteText>
      </SuiteProvider>
    );
  }
  const face = () => StyleSheet.flatten(screen.getByText("Orders").props.style).fontFamily;
  const { rerender } = await render(<Title />);
  expect(face()).toBeUndefined();
  // A failed load ends the wait too: the style names its face again.
  jest.mocked(useFonts).mockReturnValue([false, new Error("no such file")]);
  await rerender(<Title />);
  expect(face()).toBe("PlusJakartaSans_700Bold");
});
