/*
 * Lays out a full-width bar whose content keeps to a maximum width in the middle. The window's
 * layout, the safe area and the navigation inset decide its padding, and its own layout events go
 * to the toast avoidance.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { useSuiteTheme } from "../theme/theme-context";
import { useSuiteToastAvoidance } from "../toasts/use-suite-toast-avoidance";

export type SuiteStickyBarProps = {
  children?: ReactNode;
  paddingTop?: number;
  style?: StyleProp<ViewStyle>;
  contentMaxWidth?: number;
  /**
   * When false, the sides get the page gutter alone, which suits a parent that already keeps clear
   * of the insets.
   */
  includeHorizontalSafeArea?: boolean;
};

/** Holds a screen's main actions; it goes last, below what scrolls. */
export function SuiteStickyBar({
  children,
  paddingTop,
  style,
  contentMaxWidth,
  includeHorizontalSafeArea = true,
}: SuiteStickyBarProps) {
  const { colors, space } = useSuiteTheme();
  const { pageGutter, contentMaxWidth: pageMaxWidth } = useSuiteLayout();
  const { left, right } = useSuiteInsets();
  const navigationInset = useSuiteNavigationInset();
  const avoidToasts = useSuiteToastAvoidance("sticky");
  // The page's maximum includes both gutters, so they come off: 720 with gutters of 16 leaves 688.
  // An own contentMaxWidth is used as given.
  const ownMaxWidth =
    pageMaxWidth === undefined ? undefined : Math.max(0, pageMaxWidth - 2 * pageGutter);
  // Inset and gutter aren't added; the larger one counts. The caller's style comes last and can
  // override the padding.
  return (
    <View
      onLayout={avoidToasts}
      style={[
        {
          width: "100%",
          alignItems: "center",
          paddingTop: paddingTop ?? space[12],
          paddingBottom: Math.max(navigationInset, space[12]),
          paddingLeft: includeHorizontalSafeArea ? Math.max(pageGutter, left) : pageGutter,
          paddingRight: includeHorizontalSafeArea ? Math.max(pageGutter, right) : pageGutter,
          borderTopWidth: 1,
          borderColor: colors.border,
          backgroundColor: colors.card,
        },
        style,
      ]}
    >
      <View style={{ width: "100%", maxWidth: contentMaxWidth ?? ownMaxWidth }}>{children}</View>
    </View>
  );
}
