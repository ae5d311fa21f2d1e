/*
 * Draws the tab bar and the five tabs from one table, with texts from the catalog and colours from
 * the theme. The suite decides where the bar stands, and each screen is wrapped in a ScreenClock.
 * The number of incoming orders comes from a store and ends up on the orders tab alone.
 */
import {
  isOldAndroid,
  SuiteRouterTabBar,
  useSuiteLayout,
  useSuiteTabScreenOptions,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { Tabs } from "expo-router/js-tabs";
import { View } from "react-native";
import { TabIcon } from "@/kit/icons/tab-icon";
import { ScreenClock } from "@/kit/screen-clock";
import { useTranslation } from "@/lib/i18n";
import { useIncomingBadgeStore } from "@/lib/kitchen";

/**
 * Their order is the order in the bar. Each `name` must be that of a file in this folder, and `as
 * const` keeps icons and titles as exact literals, so that a misspelt one fails the type check.
 */
const TABS = [
  { name: "index", icon: "dashboard", title: "suite.restaurant.tabs.dashboard" },
  { name: "orders", icon: "orders", title: "suite.restaurant.tabs.orders" },
  { name: "menu", icon: "menu", title: "suite.restaurant.tabs.menu" },
  { name: "analytics", icon: "analytics", title: "suite.restaurant.tabs.analytics" },
  { name: "settings", icon: "settings", title: "suite.restaurant.tabs.settings" },
] as const;

export default function RestaurantTabs() {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const { tabBarPosition } = useSuiteLayout();
  // Spread last into `screenOptions`, so where it sets a key that is also set there, this one
  // wins.
  const options = useSuiteTabScreenOptions();
  // Selects the bare number, so other changes in the store don't draw the tabs again.
  const incoming = useIncomingBadgeStore((store) => store.count);
  return (
    <View style={{ flex: 1, backgroundColor: colors.canvas }}>
      <Tabs
        detachInactiveScreens={!isOldAndroid}
        tabBar={(bar) => (
          <SuiteRouterTabBar {...bar} accessibilityLabel={t("suite.navigation.primary")} />
        )}
        screenLayout={({ children }) => <ScreenClock>{children}</ScreenClock>}
        screenOptions={{
          headerShown: false,
          tabBarActiveTintColor: colors.primary,
          tabBarInactiveTintColor: colors.inkSubtle,
          tabBarPosition,
          ...options,
        }}
      >
        {TABS.map(({ name, icon, title }) => (
          <Tabs.Screen
            key={name}
            name={name}
            options={{
              title: t(title),
              // Only the orders tab gets the extra options below, since spreading `false` adds
              // nothing. With 3 incoming the badge shows 3; with 0 it is undefined and disappears,
              // while the spoken label still gets the count.
              tabBarIcon: ({ color, size }) => (
                <TabIcon name={icon} size={size} color={String(color)} />
              ),
              ...(name === "orders" && {
                tabBarBadge: incoming > 0 ? incoming : undefined,
                tabBarAccessibilityLabel: t("suite.restaurant.tabs.ordersCount", {
                  count: incoming,
                }),
              }),
            }}
          />
        ))}
      </Tabs>
    </View>
  );
}
