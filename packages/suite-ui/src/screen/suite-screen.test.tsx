/*
 * Draws a screen within fixed safe-area insets and reads the styles that come out, above all the
 * room beneath the content. `drawn` only builds the tree, so a test can render it or draw it anew
 * with other props; `setWindow` changes between phone and tablet, and `contentStyle` finds the
 * style to check. The last test needs no screen and calls the inset calculation directly.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Dimensions, Keyboard, StyleSheet, Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { suiteNavigationInsetCompensation } from "./screen-insets";
import { SuiteScreen, type SuiteScreenProps } from "./suite-screen";

const PHONE = { width: 412, height: 800 };
const TABLET = { width: 1280, height: 800 };

/**
 * The insets come from the context and not from the window, so they stay the same when its size
 * changes.
 */
const drawn = (props: SuiteScreenProps) => (
  <SafeAreaInsetsContext value={{ top: 24, left: 20, right: 0, bottom: 24 }}>
    <SuiteScreen testID="screen" {...props}>
      <Text>Orders</Text>
    </SuiteScreen>
  </SafeAreaInsetsContext>
);

/**
 * `act` lets a mounted screen redraw at the new size before the next check.
 */
const setWindow = (size: typeof PHONE) =>
  act(() => Dimensions.set({ window: { ...size, scale: 2, fontScale: 1 } }));

/** A scroll view holds its content's style itself. */
function contentStyle() {
  // On a plain screen the text's parent is the view with the style. On a scrolling one it is the
  // inner container, and the scroll view above it has `contentContainerStyle`; where that is
  // undefined, the parent's own style is taken.
  const content = screen.getByText("Orders").parent;
  const scrollView = content?.parent?.props.contentContainerStyle;
  return StyleSheet.flatten(scrollView ?? content?.props.style);
}

// Also takes back the tablet's size, which would otherwise stay for the tests that follow.
beforeEach(() => setWindow(PHONE));

// The system's navigation takes 24 here. Scrolling adds 32 to that, which makes 56; above the tab
// bar a plain 24 is left; a screen that keeps the bottom edge clear itself needs only the 32. Its
// own padding replaces the 24 of a plain screen, but when scrolling the greater of the two counts,
// so 40 gives way to 56.
test.each([
  { name: "a plain screen", props: {}, paddingBottom: 24 },
  { name: "a scrolling screen", props: { scroll: true }, paddingBottom: 56 },
  { name: "with its own room", props: { contentStyle: { paddingBottom: 70 } }, paddingBottom: 70 },
  {
    name: "scrolling, with too little room of its own",
    props: { scroll: true, contentStyle: { paddingBottom: 40 } },
    paddingBottom: 56,
  },
  {
    name: "scrolling above the tab bar",
    props: { scroll: true, tabInset: true },
    paddingBottom: 24,
  },
  {
    name: "keeping clear of the edge itself",
    props: { scroll: true, edges: ["bottom" as const] },
    paddingBottom: 32,
  },
])("$name leaves $paddingBottom free at the bottom", async ({ props, paddingBottom }) => {
  await render(drawn(props));
  expect(contentStyle()).toMatchObject({ paddingBottom });
});

test("a scrolling screen's parts stand apart only where its owner says so", async () => {
  await render(drawn({ scroll: true }));
  expect(contentStyle()).not.toHaveProperty("gap");
  await screen.rerender(drawn({ scroll: true, contentStyle: { gap: 8 } }));
  expect(contentStyle()).toMatchObject({ gap: 8 });
});

test("with the keyboard open the system's navigation takes no room", async () => {
  // Has to come before the drawing, or the listeners added on mount would be missed.
  const listen = jest.spyOn(Keyboard, "addListener");
  await render(drawn({ keyboard: true }));
  // More than one part of the screen may listen for the same event, so each listener with that
  // name is told in turn.
  const tell = async (name: string) => {
    for (const [event, listener] of listen.mock.calls) {
      if (event === name) await act(() => listener({ endCoordinates: { screenY: 500 } } as never));
    }
  };
  await tell("keyboardDidShow");
  expect(contentStyle()).toMatchObject({ paddingBottom: 0 });
  await tell("keyboardDidHide");
  expect(contentStyle()).toMatchObject({ paddingBottom: 24 });
});

test("beside a tablet's rail the left edge is the rail's, and the content has a widest", async () => {
  // On the phone `tabInset` means a bar at the bottom and the left inset of 20 stays. On the
  // tablet it means a rail at the left, and the inset drops to 0.
  await render(drawn({ tabInset: true }));
  expect(screen.getByTestId("screen")).toHaveStyle({ paddingTop: 24, paddingLeft: 20 });
  expect(contentStyle()).toMatchObject({ maxWidth: undefined, paddingHorizontal: 16 });
  await setWindow(TABLET);
  expect(screen.getByTestId("screen")).toHaveStyle({ paddingTop: 24, paddingLeft: 0 });
  expect(contentStyle()).toMatchObject({ maxWidth: 1200, paddingHorizontal: 48 });
  // `fullBleed` alone would leave the content without a widest; the explicit 640 wins.
  await screen.rerender(drawn({ fullBleed: true, contentMaxWidth: 640 }));
  expect(contentStyle()).toMatchObject({ maxWidth: 640 });
});

test("an old phone's navigation bar counts even where the system tells nothing of it", () => {
  // The safe area covers 0 of the bar's 48, so all 48 are left to keep clear of, although the
  // bottom edge is applied.
  const oldPhone = { safeAreaBottom: 0, navigationInset: 48, keyboardVisible: false };
  expect(
    suiteNavigationInsetCompensation({
      ...oldPhone,
      includeBottomInset: true,
      bottomEdgeApplied: true,
    }),
  ).toBe(48);
});
