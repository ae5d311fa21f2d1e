/*
 * Draws one tab as a single pressable: an icon on a pill, a badge over its corner and a label
 * below. Focus comes in as a prop and changes the colours, the pill and the font face; no state is
 * kept here. The icon is a function, called with the colour and size worked out from the theme.
 * Icon and badge are hidden from screen readers, so the count is spoken only through the tab's own
 * name.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { useSuiteBottomTabBarMetrics } from "./tab-bar-metrics";

export type SuiteTabItem = {
  /** Unique in its bar. */
  name: string;
  label: string;
  /** Read out in place of the label and the badge. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  icon: (look: { color: string; focused: boolean; size: number }) => ReactNode;
  /**
   * Zero and undefined both draw no badge and add nothing to the spoken name.
   */
  badge?: number;
};

type TabBarItemProps = {
  item: SuiteTabItem;
  focused: boolean;
  isRail: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

export function TabBarItem({ item, focused, isRail, onPress, onLongPress }: TabBarItemProps) {
  const { colors, control, density, fonts, radius, space, type } = useSuiteTheme();
  const { cappedFontScale, labelMinHeight } = useSuiteBottomTabBarMetrics();
  const color = focused ? colors.primary : colors.inkMuted;
  // Rounded so that the icon is asked for in whole units: a scale of 0.92 gives 18.4, and so 18.
  const size = Math.round(20 * density.iconScale);
  // The full count is spoken even where the badge is cut short: 100 is read as 100 but drawn as
  // 99+.
  const spokenBadge = item.badge ? `, ${item.badge}` : "";
  // In the bottom bar the tabs share the width equally, and a long label shrinks on its one line
  // to 0.82 of its size at the least. In a rail a label may wrap instead, and room for two lines
  // is kept even for a short one. The double negation before the badge matters: a bare 0 would be
  // rendered as text outside a text component, which React Native rejects.
  return (
    <SuitePressable
      accessibilityRole="tab"
      accessibilityLabel={item.accessibilityLabel ?? `${item.label}${spokenBadge}`}
      accessibilityHint={item.accessibilityHint}
      accessibilityState={{ selected: focused }}
      testID={item.testID}
      haptic="selection"
      pressCooldownMs={180}
      android_ripple={{ color: "transparent" }}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[
        styles.tab,
        {
          flex: isRail ? undefined : 1,
          minHeight: control.touch,
          paddingHorizontal: space[4],
          borderRadius: radius.lg,
        },
      ]}
    >
      <View aria-hidden style={styles.iconBox}>
        <View
          style={[
            styles.pill,
            { backgroundColor: focused ? colors.primarySurface : "transparent" },
          ]}
        >
          {item.icon({ color, focused, size })}
        </View>
        {!!item.badge && <Badge count={item.badge} />}
      </View>
      <SuiteText
        variant="tab"
        tone={focused ? "primary" : "inkMuted"}
        {...(isRail
          ? { numberOfLines: 2, maxFontSizeMultiplier: 2 }
          : {
              numberOfLines: 1,
              maxFontSizeMultiplier: cappedFontScale,
              adjustsFontSizeToFit: true,
              minimumFontScale: 0.82,
            })}
        style={[
          styles.label,
          {
            fontFamily: focused ? fonts.bodyBold : fonts.bodyMedium,
            minHeight: isRail ? type.tab.line * 2 * cappedFontScale : labelMinHeight,
          },
        ]}
      >
        {item.label}
      </SuiteText>
    </SuitePressable>
  );
}

/**
 * The text ignores the system's text size, because the badge sits at a fixed offset on an icon box
 * of fixed size.
 */
function Badge({ count }: { count: number }) {
  const { colors, fonts } = useSuiteTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.coral, borderColor: colors.card }]}>
      <SuiteText
        tone="onPrimary"
        allowFontScaling={false}
        style={{ fontFamily: fonts.bodyExtra, fontSize: 10, lineHeight: 13 }}
      >
        {count > 99 ? "99+" : count}
      </SuiteText>
    </View>
  );
}

/**
 * The badge is a sibling of the pill, so the pill's hidden overflow doesn't cut it where it
 * reaches past the icon box. With a least side of 18 and a radius of 9 it is a disc for one digit
 * and grows wider for more.
 */
const styles = StyleSheet.create({
  tab: { alignItems: "center", justifyContent: "center" },
  iconBox: { width: 44, height: 28, alignItems: "center", justifyContent: "center" },
  pill: {
    width: 38,
    height: 26,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 13,
  },
  badge: {
    position: "absolute",
    top: -3,
    right: -1,
    minWidth: 18,
    minHeight: 18,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 3,
    borderWidth: 2,
    borderRadius: 9,
  },
  label: { width: "100%", textAlign: "center", textAlignVertical: "center" },
});
