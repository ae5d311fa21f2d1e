/*
 * Lays its children out in one sideways scrolling row that is as tall as its content and doesn't
 * grow. The theme gives the default gap and the page layout gives the side padding, while the
 * caller's styles come last and so win.
 */
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteRailProps = {
  children?: ReactNode;
  gap?: number;
  padded?: boolean;
  snap?: boolean;
  /**
   * Needed for snapping to items: without it, snap still slows the scroll sooner but sets no
   * stops.
   */
  itemWidth?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

export function SuiteRail({
  children,
  gap,
  padded = false,
  snap = false,
  itemWidth,
  style,
  contentContainerStyle,
  accessibilityLabel,
}: SuiteRailProps) {
  const { space } = useSuiteTheme();
  const { pageGutter } = useSuiteLayout();
  // Serves both the row's gap and the snap step, so the two must stay equal. Items 200 wide with a
  // gap of 10 stop every 210.
  const between = gap ?? space[12];
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      accessibilityRole="list"
      accessibilityLabel={accessibilityLabel}
      decelerationRate={snap ? "fast" : "normal"}
      disableIntervalMomentum={snap}
      snapToAlignment="start"
      snapToInterval={snap && itemWidth ? itemWidth + between : undefined}
      style={[{ flexGrow: 0, flexShrink: 0, alignSelf: "stretch" }, style]}
      contentContainerStyle={[
        { gap: between, alignItems: "center", paddingHorizontal: padded ? pageGutter : 0 },
        contentContainerStyle,
      ]}
    >
      {children}
    </ScrollView>
  );
}
