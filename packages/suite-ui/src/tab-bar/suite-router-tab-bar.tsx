import type { BottomTabBarProps } from "expo-router/js-tabs";
import { SuiteTabBar } from "./suite-tab-bar";
import type { SuiteTabItem } from "./tab-bar-item";

export type SuiteRouterTabBarProps = Pick<
  BottomTabBarProps,
  "state" | "descriptors" | "emitter" | "navigateToTab"
> & { accessibilityLabel?: string };

/** Draws the router's tabs: give it to the navigator as its `tabBar`. */
export function SuiteRouterTabBar({
  state,
  descriptors,
  emitter,
  navigateToTab,
  accessibilityLabel,
}: SuiteRouterTabBarProps) {
  const press = (index: number) => {
    const route = state.routes[index];
    if (!route) return;
    // The stack inside the tab in front listens too, and goes back to its first screen.
    const event = emitter.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (!event.defaultPrevented && index !== state.index) navigateToTab(route.key);
  };
  const longPress = (index: number) => {
    const route = state.routes[index];
    if (route) emitter.emit({ type: "tabLongPress", target: route.key });
  };
  return (
    <SuiteTabBar
      items={state.routes.map(({ key, name }) => tabItem(name, descriptors[key]?.options))}
      activeIndex={state.index}
      onPress={press}
      onLongPress={longPress}
      accessibilityLabel={accessibilityLabel}
    />
  );
}

type TabOptions = BottomTabBarProps["descriptors"][string]["options"] & {
  tabBarAccessibilityHint?: string;
};

function tabItem(name: string, options: TabOptions = {}): SuiteTabItem {
  const { tabBarIcon, tabBarLabel, title } = options;
  return {
    name,
    label: typeof tabBarLabel === "string" ? tabBarLabel : (title ?? name),
    accessibilityLabel: options.tabBarAccessibilityLabel,
    accessibilityHint: options.tabBarAccessibilityHint,
    testID: options.tabBarButtonTestID,
    icon: (look) => tabBarIcon?.(look),
    badge: badgeCount(options.tabBarBadge),
  };
}

/** A navigator's badge may be any text; only a count can be shown. */
function badgeCount(badge: number | string | undefined): number | undefined {
  const count = Math.floor(Number(badge || 0));
  return Number.isFinite(count) && count > 0 ? count : undefined;
}
