/*
 * Shows the tab bar and the connectivity screens, both with local state only. Pressing a tab
 * stores its index and hands it back as the active one. The connectivity states are drawn in boxes
 * of fixed height, and a button puts the overlay on top until its action is pressed.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import type { SuiteConnectivityState } from "../connectivity/connectivity-look";
import { SuiteConnectivityOverlay } from "../connectivity/suite-connectivity-overlay";
import { SuiteConnectivityScreen } from "../connectivity/suite-connectivity-screen";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuiteTabBar } from "../tab-bar/suite-tab-bar";
import type { SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";

/**
 * The badge may be left out: Menu has none, so undefined is passed on for it. Orders shows a small
 * count and Insights a three-digit one.
 */
const TABS: [name: string, icon: SuiteGlyphName, badge?: number][] = [
  ["Orders", "receipt", 5],
  ["Menu", "list"],
  ["Insights", "chart", 120],
  ["Settings", "shield"],
];
const STATES: SuiteConnectivityState[] = ["offline", "service", "reconnecting"];

export function Navigation() {
  // A bar on the left gets a box 300 high to stand in; in other positions the height is left to
  // the content.
  const { tabBarPosition } = useSuiteLayout();
  const [tab, setTab] = useState(0);
  // The overlay is mounted only while this is true, and its primary action sets it back to false.
  const [isCovered, setCovered] = useState(false);
  // Shared by the screens and the overlay. The samples differ in state and actions: reconnecting
  // gets no primary handler, and only service gets a secondary action.
  const words = {
    statusLabel: "Offline",
    title: "No connection",
    body: "Orders that came in before stay on this phone. New ones show once you are back online.",
    illustrationLabel: "No signal",
    primaryActionLabel: "Try again",
  };
  return (
    <>
      <View style={{ height: tabBarPosition === "left" ? 300 : undefined }}>
        <SuiteTabBar
          accessibilityLabel="Sections"
          activeIndex={tab}
          onPress={setTab}
          items={TABS.map(([name, icon, badge]) => ({
            name,
            label: name,
            badge,
            // A function rather than an element, because the tab bar supplies the colour and size
            // when it draws the icon.
            icon: ({ color, size }) => <SuiteGlyph name={icon} color={color} size={size} />,
          }))}
        />
      </View>
      <SuiteButton label="Cover everything" variant="secondary" onPress={() => setCovered(true)} />
      {STATES.map((state) => (
        <View key={state} style={{ height: 480 }}>
          <SuiteConnectivityScreen
            {...words}
            state={state}
            onPrimaryAction={state === "reconnecting" ? undefined : () => {}}
            secondaryAction={
              state === "service" ? { label: "See saved orders", onPress: () => {} } : undefined
            }
          />
        </View>
      ))}
      {isCovered && (
        <SuiteConnectivityOverlay
          {...words}
          state="offline"
          onPrimaryAction={() => setCovered(false)}
        />
      )}
    </>
  );
}
