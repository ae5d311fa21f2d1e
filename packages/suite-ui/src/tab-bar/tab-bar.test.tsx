/*
 * Mounts the tab bar in a router with two tabs and drives it as a user would, finding tabs by role
 * and spoken name. Presses, the way back inside a tab and badges are checked through the whole
 * navigator, while the bar's measures are checked by calling their function directly. Time is
 * moved on by hand, which needs Jest's fake timers.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { router } from "expo-router";
import { Stack } from "expo-router/js-stack";
import { Tabs } from "expo-router/js-tabs";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { SuiteRouterTabBar } from "./suite-router-tab-bar";
import { suiteBottomTabBarMetrics } from "./tab-bar-metrics";

const page = (name: string) => () => <Text>{`${name} page`}</Text>;

/**
 * Only the orders tab gets the badge. The menu tab holds a stack with two pages, so that pressing
 * it again has somewhere to go back from.
 */
async function openApp(ordersBadge?: number | string) {
  await renderRouter({
    _layout: () => (
      <Tabs
        screenOptions={{ headerShown: false }}
        tabBar={(props) => <SuiteRouterTabBar {...props} accessibilityLabel="Sections" />}
      >
        <Tabs.Screen name="index" options={{ title: "Orders", tabBarBadge: ordersBadge }} />
        <Tabs.Screen name="menu" options={{ title: "Menu" }} />
      </Tabs>
    ),
    index: page("orders"),
    "menu/_layout": () => <Stack screenOptions={{ headerShown: false }} />,
    "menu/index": page("menu"),
    "menu/dish": page("dish"),
  });
}

test("a tab opens its page, and pressed again goes back to the first of its pages", async () => {
  await openApp();
  const user = userEvent.setup();
  expect(screen.getByRole("tab", { name: "Orders" })).toBeSelected();
  await user.press(screen.getByRole("tab", { name: "Menu" }));
  expect(screen).toHavePathname("/menu");

  await act(() => router.push("/menu/dish"));
  expect(screen).toHavePathname("/menu/dish");
  // Lets the tab's press cooldown of 180 ms run out, or the second press could fall within it.
  await act(() => jest.advanceTimersByTime(200));
  await user.press(screen.getByRole("tab", { name: "Menu", selected: true }));
  // The stack goes back on a later animation frame, not during the press itself.
  await act(() => jest.advanceTimersByTime(50));
  expect(screen).toHavePathname("/menu");
});

// Text that holds a number counts as one, fractions are rounded down, and zero or other text
// leaves the plain name.
test.each([
  { badge: 5, name: "Orders, 5", shown: "5" },
  { badge: "7", name: "Orders, 7", shown: "7" },
  { badge: 3.9, name: "Orders, 3", shown: "3" },
  { badge: 100, name: "Orders, 100", shown: "99+" },
  { badge: 0, name: "Orders" },
  { badge: "new", name: "Orders" },
])("the badge $badge is read out as “$name”", async ({ badge, name, shown }) => {
  await openApp(badge);
  expect(screen.getByRole("tab", { name })).toBeOnTheScreen();
  // The badge lies in a part hidden from screen readers, which queries skip by default.
  if (shown) expect(screen.getByText(shown, { includeHiddenElements: true })).toBeTruthy();
});

// The first row adds up as 4 + 24 + 44, since icon and label need only 26 + 14 = 40, less than the
// touch height. In the second the scale is capped, so the label takes 14 × 1.15 = 16.1 and the sum
// is 4 + 4 + 44.
test.each([
  { inset: 24, fontScale: 1, clearance: 72, labelMinHeight: 14 },
  { inset: 0, fontScale: 1.3, clearance: 52, labelMinHeight: 16.1 },
])("with text at $fontScale the bar takes $clearance", ({ inset, fontScale, ...metrics }) => {
  const bar = suiteBottomTabBarMetrics(375, fontScale, inset);
  expect(bar).toMatchObject({ compact: true, largeText: fontScale > 1.15 });
  expect(bar.clearance).toBe(metrics.clearance);
  expect(bar.labelMinHeight).toBeCloseTo(metrics.labelMinHeight);
});
