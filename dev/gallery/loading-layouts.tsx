/*
 * Shows the skeleton screens of one app at a time, picked with a segmented control at the top. The
 * chosen key selects one of three gallery components, each of which gets the same general texts
 * and its own set of screen labels. The way back belongs to the caller and is only passed on.
 */
import {
  SuiteCourierSkeletonGallery,
  SuiteRestaurantSkeletonGallery,
  SuiteSegmented,
  SuiteSkeletonGallery,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";

const APPS = [
  { key: "restaurant", label: "Restaurant" },
  { key: "customer", label: "Customer" },
  { key: "courier", label: "Courier" },
] as const;

/**
 * The keys name the screens and the values are the words shown for them, which may differ: queue
 * is shown as "Orders".
 */
const RESTAURANT = {
  dashboard: "Dashboard",
  queue: "Orders",
  menu: "Menu",
  analytics: "Analytics",
  reviews: "Reviews",
};

const CUSTOMER = {
  home: "Home",
  restaurant: "Restaurant",
  search: "Search",
  cart: "Cart",
  checkout: "Checkout",
  tracking: "Tracking",
  profile: "Account",
  orders: "Orders",
};

/**
 * Each app has its own set because the same key can need another word: profile is "Profile" here
 * and "Account" for the customer.
 */
const COURIER = {
  home: "Home",
  orders: "Orders",
  earnings: "Earnings",
  orderDetail: "Job",
  profile: "Profile",
};

/** What the screens of each of the platform's apps show until their first data is there. */
export function LoadingLayouts({ onBack }: { onBack: () => void }) {
  // Switching unmounts the gallery of the app before, so whatever state it held starts afresh on
  // return.
  const [app, setApp] = useState<(typeof APPS)[number]["key"]>("restaurant");
  const { colors } = useSuiteTheme();
  // Builds the props that the three galleries share, so that only the name and the labels differ.
  // For "Courier" the subtitle begins "Courier skeleton screens".
  const texts = (name: string) => ({
    title: "Loading layouts",
    subtitle: `${name} skeleton screens from Figma. Real tab bars stay; these are content only.`,
    a11yLabel: "Loading",
    onBack,
  });
  return (
    <View style={{ flex: 1, backgroundColor: colors.canvas }}>
      <View style={{ padding: 16 }}>
        <SuiteSegmented
          accessibilityLabel="Which app"
          density="compact"
          items={[...APPS]}
          value={app}
          onChange={setApp}
        />
      </View>
      <View style={{ flex: 1 }}>
        {app === "restaurant" && (
          <SuiteRestaurantSkeletonGallery {...texts("Restaurant")} labels={RESTAURANT} />
        )}
        {app === "customer" && <SuiteSkeletonGallery {...texts("Customer")} labels={CUSTOMER} />}
        {app === "courier" && (
          <SuiteCourierSkeletonGallery {...texts("Courier")} labels={COURIER} />
        )}
      </View>
    </View>
  );
}
