/*
 * Shows one of three development views at a time, with a bar below in which two segmented controls
 * pick the view and the colour scheme. Both choices live in Gallery's state: the scheme goes down
 * through the provider as its preference, and the view decides which branch is rendered. A view
 * that is left is unmounted and loses its own state, such as the app picked under Loading, while
 * the scheme stays.
 */
import {
  FoundationGallery,
  SuiteProvider,
  SuiteSegmented,
  SuiteStickyBar,
  suiteSafeAreaMetrics,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { LoadingLayouts } from "./loading-layouts";
import { MapView } from "./map-view";

/**
 * The constant assertion keeps each key a literal, so setScheme can take it. It also makes the
 * list readonly, which is why a spread copy goes to the control.
 */
const SCHEMES = [
  { key: "light", label: "Light" },
  { key: "dark", label: "Dark" },
] as const;

/**
 * The state's type is derived from these keys. A new entry compiles at once, but the area above
 * the bar stays empty until a branch below renders it.
 */
const VIEWS = [
  { key: "components", label: "Components" },
  { key: "layouts", label: "Loading" },
  { key: "map", label: "Map" },
] as const;

export function Gallery() {
  const [scheme, setScheme] = useState<"light" | "dark">("light");
  // The bar isn't the only writer: the component gallery's skeleton action sets "layouts" and the
  // back action there sets "components", so the segmented control follows both.
  const [view, setView] = useState<(typeof VIEWS)[number]["key"]>("components");
  return (
    <SafeAreaProvider initialMetrics={suiteSafeAreaMetrics()}>
      <SuiteProvider preference={scheme}>
        <View style={{ flex: 1 }}>
          {view === "components" && (
            <FoundationGallery
              title="Design system"
              subtitle="Every component with sample values"
              sampleCurrency="GBP"
              onBack={() => globalThis.history.back()}
              skeletonActionLabel="Open loading layouts"
              onOpenSkeletons={() => setView("layouts")}
            />
          )}
          {view === "layouts" && <LoadingLayouts onBack={() => setView("components")} />}
          {view === "map" && <MapView />}
        </View>
        <SuiteStickyBar>
          <View style={{ gap: 8 }}>
            <SuiteSegmented
              accessibilityLabel="What to look at"
              density="compact"
              items={[...VIEWS]}
              value={view}
              onChange={setView}
            />
            <SuiteSegmented
              accessibilityLabel="Colour scheme"
              density="compact"
              items={[...SCHEMES]}
              value={scheme}
              onChange={setScheme}
            />
          </View>
        </SuiteStickyBar>
      </SuiteProvider>
    </SafeAreaProvider>
  );
}
