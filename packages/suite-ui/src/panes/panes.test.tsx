/*
 * Checks for which windows the split pane sets list and detail side by side, and how the sticky
 * bar pads itself against the safe area.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Dimensions, Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { SuiteSplitPane, type SuiteSplitPaneProps } from "./suite-split-pane";
import { SuiteStickyBar } from "./suite-sticky-bar";

const setWindow = (width: number, height: number) =>
  act(() => Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } }));

const orders = (props: SuiteSplitPaneProps) => (
  <SuiteSplitPane
    master={<Text>Orders</Text>}
    emptyDetail={<Text>Choose an order</Text>}
    {...props}
  />
);

// The phone across is wider than the small tablet across and still stacks, so width alone doesn't
// decide. In the last two rows the split prop overrules the window, once in either direction.
test.each([
  { name: "a phone across", width: 891, height: 411, beside: false },
  { name: "a small tablet", width: 800, height: 1280, beside: false },
  { name: "a large tablet", width: 900, height: 1280, beside: true },
  { name: "a small tablet across", width: 820, height: 600, beside: true },
  { name: "a phone across that must", width: 891, height: 411, split: true, beside: true },
  { name: "a large tablet that must not", width: 900, height: 1280, split: false, beside: false },
])("$name keeps a place beside the list: $beside", async ({ width, height, split, beside }) => {
  await setWindow(width, height);
  await render(orders({ split }));
  // The placeholder shows when the panes are side by side and no detail is given, so its presence
  // tells the layout. A detail then replaces it, and shows in both layouts.
  expect(screen.queryByText("Choose an order") !== null).toBe(beside);
  await screen.rerender(orders({ split, detail: <Text>Order 1042</Text> }));
  expect(screen.getByText("Order 1042")).toBeOnTheScreen();
  expect(screen.queryByText("Choose an order")).toBeNull();
});

test("a sticky bar keeps clear of the system", async () => {
  await setWindow(412, 900);
  const bar = (bottom: number) => (
    <SafeAreaInsetsContext value={{ top: 0, left: 30, right: 0, bottom }}>
      <SuiteStickyBar>
        <Text>Save</Text>
      </SuiteStickyBar>
    </SafeAreaInsetsContext>
  );
  await render(bar(24));
  // The text's parent is the view that limits the width; the parent of that one is the bar with
  // the padding.
  const root = () => screen.getByText("Save").parent?.parent ?? null;
  // The left inset of 30 beats the gutter, while the right one of 0 gives way to the gutter of 16.
  expect(root()).toHaveStyle({ paddingBottom: 24, paddingLeft: 30, paddingRight: 16 });
  await screen.rerender(bar(0));
  expect(root()).toHaveStyle({ paddingBottom: 12 });
});
