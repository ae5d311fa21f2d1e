/*
 * Lays a screen out in layers: an outer view padded by the safe area, an inner one with some space
 * at the top, a view that gives way to the keyboard if asked for, and the content, scrolling or
 * not. Where the tab bar stands decides about the left edge and the bottom. Room for the system's
 * navigation is shared between the outer view and the content, and the calculation takes off what
 * the outer view already covers so that it isn't left free twice.
 */
import type { ReactElement, ReactNode } from "react";
import {
  KeyboardAvoidingView,
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { useKeyboardTop } from "../signals/keyboard-top";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteNavigationInsetCompensation, useSuiteScreenTopInset } from "./screen-insets";
import { scrollingWithKeyboard } from "./scrolling";
import { SuiteRefreshControl } from "./suite-refresh-control";

export type SuiteScreenEdge = "top" | "left" | "right" | "bottom";

export type SuiteScreenProps = {
  children?: ReactNode;
  scroll?: boolean;
  padded?: boolean;
  /** The screen has text fields: give way to the on-screen keyboard. */
  keyboard?: boolean;
  /** The edges at which the system's bars and cut-outs are kept clear. */
  edges?: SuiteScreenEdge[];
  /**
   * Comes after the insets on the outer view, so a `paddingTop` in it replaces the top inset and
   * isn't added to it.
   */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Wins over the layout's own and over `fullBleed`. */
  contentMaxWidth?: number;
  fullBleed?: boolean;
  /** Wins over `refreshing` and `onRefresh`. Only a scrolling screen can be pulled. */
  refreshControl?: ReactElement<RefreshControlProps>;
  refreshing?: boolean | null;
  onRefresh?: (() => void) | null;
  testID?: string;
  /** The screen is a page beside the tab bar. */
  tabInset?: boolean;
  /**
   * False takes away the content's room for the system's navigation; a "bottom" in `edges` still
   * applies.
   */
  includeBottomInset?: boolean;
};

/**
 * Without the bottom edge a scrolling screen's content can pass beneath the system's navigation
 * and still end clear of it, by its own padding.
 */
const DEFAULT_EDGES: SuiteScreenEdge[] = ["top", "left", "right"];

export function SuiteScreen({
  children,
  scroll = false,
  padded = true,
  keyboard = false,
  edges = DEFAULT_EDGES,
  style,
  contentStyle,
  contentMaxWidth,
  fullBleed = false,
  refreshControl,
  refreshing,
  onRefresh,
  testID,
  tabInset = false,
  includeBottomInset = true,
}: SuiteScreenProps) {
  const { colors, space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const insets = useSuiteInsets();
  // At most one of the two is true, and neither without `tabInset`. A rail has the left edge to
  // itself, so the screen drops that inset; a bar at the bottom stands between the content and the
  // system's navigation, so the compensation is left out.
  const hasRail = tabInset && layout.tabBarPosition === "left";
  const hasBottomBar = tabInset && !hasRail;
  const inset = (edge: SuiteScreenEdge) =>
    edges.includes(edge) && !(edge === "left" && hasRail) ? insets[edge] : 0;

  // Added to the top inset of the outer view, not a substitute for it; 0 when the top edge is not
  // applied.
  const topInset = useSuiteScreenTopInset(edges.includes("top"));
  // With a navigation of 48 and a safe area of 24, 24 is left when the bottom edge is applied and
  // 48 when it isn't. `useKeyboardTop` is called for screens without text fields too, because a
  // hook must not be skipped between drawings; the flag goes in as its argument.
  const compensation = suiteNavigationInsetCompensation({
    includeBottomInset,
    bottomEdgeApplied: edges.includes("bottom"),
    keyboardVisible: useKeyboardTop(keyboard) !== undefined,
    safeAreaBottom: insets.bottom,
    navigationInset: useSuiteNavigationInset(),
  });

  // The column fills the width up to its maximum and is centred beyond that. The gutter lies
  // inside the maximum and takes from the room of the content.
  const column: ViewStyle = {
    width: "100%",
    maxWidth: contentMaxWidth ?? (fullBleed ? undefined : layout.contentMaxWidth),
    alignSelf: "center",
    paddingHorizontal: padded ? layout.pageGutter : 0,
  };

  let content: ReactNode;
  if (scroll) {
    // Flattened because the style may be a nested array. Only `paddingBottom` by that name is
    // read, and a percentage counts as 0.
    const ownBottom = StyleSheet.flatten(contentStyle)?.paddingBottom;
    const leastBottom = hasBottomBar ? space[24] : space[32] + compensation;
    // With a least of 56, an own padding of 40 becomes 56 and one of 70 stays. The result goes
    // last in the style array, as `contentStyle` would otherwise put the smaller value back.
    const paddingBottom = Math.max(leastBottom, typeof ownBottom === "number" ? ownBottom : 0);
    // `refreshing={false}` is enough to make the screen one that can be pulled; null and undefined
    // are not.
    const isRefreshable = !!onRefresh || (refreshing !== undefined && refreshing !== null);
    content = (
      <ScrollView
        {...scrollingWithKeyboard}
        style={styles.fill}
        contentContainerStyle={[column, contentStyle, { paddingBottom }]}
        refreshControl={
          refreshControl ??
          (isRefreshable ? (
            <SuiteRefreshControl refreshing={!!refreshing} onRefresh={onRefresh ?? undefined} />
          ) : undefined)
        }
      >
        {children}
      </ScrollView>
    );
  } else {
    // Stands before `contentStyle` in the array, so here the caller's own `paddingBottom` replaces
    // it, even with a smaller one.
    const paddingBottom = hasBottomBar ? 0 : compensation;
    content = (
      <View style={[styles.fill, { paddingBottom }, column, contentStyle]}>{children}</View>
    );
  }

  // KeyboardAvoidingView goes by its place in its parent. That includes `topInset` but not the
  // padding of the outer view, which the offset therefore adds.
  return (
    <View
      testID={testID}
      style={[
        styles.fill,
        {
          backgroundColor: colors.canvas,
          paddingTop: inset("top"),
          paddingLeft: inset("left"),
          paddingRight: inset("right"),
          paddingBottom: inset("bottom"),
        },
        style,
      ]}
    >
      <View style={[styles.fill, { paddingTop: topInset }]}>
        {keyboard ? (
          <KeyboardAvoidingView
            behavior="padding"
            keyboardVerticalOffset={inset("top")}
            style={styles.fill}
          >
            {content}
          </KeyboardAvoidingView>
        ) : (
          content
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
