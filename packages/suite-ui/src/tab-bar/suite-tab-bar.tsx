/*
 * Lays out the app's tabs in one frame, either a row along the bottom or a column at the left, as
 * the layout hook's position decides. The caller owns the list and the active index: a press only
 * reports an index upwards, and the new selection comes back as a prop. The outer view carries the
 * insets, the border and the height report, while the inner one groups the tabs as a tab list for
 * screen readers.
 */
import { View, type ViewStyle } from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { useSuiteTheme } from "../theme/theme-context";
import { useSuiteToastAvoidance } from "../toasts/use-suite-toast-avoidance";
import { type SuiteTabItem, TabBarItem } from "./tab-bar-item";
import { useSuiteBottomTabBarMetrics } from "./tab-bar-metrics";

export type SuiteTabBarProps = {
  items: SuiteTabItem[];
  /**
   * An index into items, compared with each tab's own place; a number outside the list leaves no
   * tab selected.
   */
  activeIndex: number;
  onPress: (index: number) => void;
  onLongPress?: (index: number) => void;
  accessibilityLabel?: string;
};

/** The app's main sections: a bar at the bottom, or a rail on the left of a tablet on its side. */
export function SuiteTabBar({
  items,
  activeIndex,
  onPress,
  onLongPress,
  accessibilityLabel,
}: SuiteTabBarProps) {
  const { colors, shadow, space } = useSuiteTheme();
  const { tabBarPosition, tabBarWidth } = useSuiteLayout();
  const insets = useSuiteInsets();
  const navigationInset = useSuiteNavigationInset();
  const { compact } = useSuiteBottomTabBarMetrics();
  const isRail = tabBarPosition === "left";
  // The hook is told whether the bar lies at the bottom, since a rail takes no height there.
  const reportHeight = useSuiteToastAvoidance("navigation", !isRail);

  const side = space[compact ? 4 : 16];
  // Padding takes the larger of inset and own spacing, not their sum, so a deep inset adds no
  // second gap. Only the rail's width adds the left inset, which keeps the tabs' room beside a
  // cutout.
  const frame: ViewStyle = isRail
    ? {
        width: tabBarWidth + insets.left,
        height: "100%",
        alignSelf: "stretch",
        paddingTop: Math.max(insets.top, space[12]),
        paddingBottom: Math.max(navigationInset, space[12]),
        paddingLeft: Math.max(insets.left, space[8]),
        paddingRight: space[8],
        borderRightWidth: 1,
      }
    : {
        paddingTop: space[4],
        paddingBottom: Math.max(navigationInset, space[4]),
        paddingLeft: Math.max(insets.left, side),
        paddingRight: Math.max(insets.right, side),
        borderTopWidth: 1,
      };

  return (
    <View
      onLayout={reportHeight}
      style={[{ backgroundColor: colors.card, borderColor: colors.border }, shadow.tabBar, frame]}
    >
      <View
        accessibilityRole="tablist"
        accessibilityLabel={accessibilityLabel}
        style={
          isRail
            ? { flex: 1, alignItems: "stretch", gap: space[12] }
            : { flexDirection: "row", alignItems: "flex-end" }
        }
      >
        {items.map((item, index) => (
          <TabBarItem
            key={item.name}
            item={item}
            focused={index === activeIndex}
            isRail={isRail}
            onPress={() => onPress(index)}
            onLongPress={onLongPress && (() => onLongPress(index))}
          />
        ))}
      </View>
    </View>
  );
}
