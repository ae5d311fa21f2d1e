import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteSplitPaneProps = {
  /** The list. */
  master?: ReactNode;
  /** What was chosen in it. */
  detail?: ReactNode;
  /** Given, it decides whether they stand side by side; else the window does. */
  split?: boolean;
  /** The list's share of the width against a detail of 1. */
  masterFlex?: number;
  style?: StyleProp<ViewStyle>;
  masterStyle?: StyleProp<ViewStyle>;
  detailStyle?: StyleProp<ViewStyle>;
  /** Fills the place beside the list while nothing is chosen. */
  emptyDetail?: ReactNode;
};

export function SuiteSplitPane({
  master,
  detail,
  split,
  masterFlex = 0.42,
  style,
  masterStyle,
  detailStyle,
  emptyDetail,
}: SuiteSplitPaneProps) {
  const { colors, space } = useSuiteTheme();
  const { isWide, isTablet, isLandscape } = useSuiteLayout();
  const isSplit = split ?? (isWide || (isTablet && isLandscape));
  const hasDetail = detail !== null && detail !== undefined;
  // Both shares make up the whole width and give way to the gap. If they grew into what is free
  // instead, the list would be too wide on the phone, which adds its share to the minimum.
  const listWidth = {
    flexBasis: `${(100 * masterFlex) / (1 + masterFlex)}%`,
    flexShrink: 1,
    minWidth: 280,
    maxWidth: isWide ? 480 : 420,
  } as const;
  const besideList = {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: `${100 / (1 + masterFlex)}%`,
    minWidth: 0,
    paddingLeft: space[16],
    borderLeftWidth: 1,
    borderColor: colors.border,
  } as const;
  // The list keeps its place in the tree, and with it how far it was scrolled.
  return (
    <View style={[styles.fill, isSplit && styles.row, { gap: space[16] }, style]}>
      <View style={[isSplit ? listWidth : hasDetail ? styles.above : styles.fill, masterStyle]}>
        {master}
      </View>
      {(isSplit || hasDetail) && (
        <View style={[isSplit ? besideList : styles.below, detailStyle]}>
          {detail ?? emptyDetail}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0, minHeight: 0 },
  row: { flexDirection: "row" },
  // A long list gives way, so that what was chosen always has half of the height.
  above: { flexShrink: 1 },
  below: { flexGrow: 1, flexBasis: "50%" },
});
