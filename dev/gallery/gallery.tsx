import {
  FoundationGallery,
  SuiteProvider,
  SuiteRestaurantSkeletonGallery,
  SuiteSegmented,
  SuiteStickyBar,
  suiteSafeAreaMetrics,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";

const SCHEMES = [
  { key: "light", label: "Light" },
  { key: "dark", label: "Dark" },
] as const;

const LAYOUTS = {
  dashboard: "Dashboard",
  queue: "Orders",
  menu: "Menu",
  analytics: "Analytics",
  reviews: "Reviews",
};

export function Gallery() {
  const [scheme, setScheme] = useState<"light" | "dark">("light");
  const [showsLayouts, setShowsLayouts] = useState(false);
  return (
    <SafeAreaProvider initialMetrics={suiteSafeAreaMetrics()}>
      <SuiteProvider preference={scheme}>
        <View style={{ flex: 1 }}>
          {showsLayouts ? (
            <SuiteRestaurantSkeletonGallery
              title="Loading layouts"
              subtitle="What each screen shows until its first data is there"
              labels={LAYOUTS}
              a11yLabel="Loading"
              onBack={() => setShowsLayouts(false)}
            />
          ) : (
            <FoundationGallery
              title="Design system"
              subtitle="Every component with sample values"
              sampleCurrency="GBP"
              onBack={() => globalThis.history.back()}
              skeletonActionLabel="Open loading layouts"
              onOpenSkeletons={() => setShowsLayouts(true)}
            />
          )}
        </View>
        <SuiteStickyBar>
          <SuiteSegmented
            accessibilityLabel="Colour scheme"
            density="compact"
            items={[...SCHEMES]}
            value={scheme}
            onChange={setScheme}
          />
        </SuiteStickyBar>
      </SuiteProvider>
    </SafeAreaProvider>
  );
}
