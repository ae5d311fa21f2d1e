/*
 * Draws the card of a sheet: a handle, an optional header, the body and a footer, in a column
 * whose height `sheetMaxHeight` limits. Of two nested views the outer one animates coming and
 * going, and the inner one follows the finger. The drag and the animated style meet in one shared
 * value, `offset`; effects hand the drag the latest props and reset it on opening. Closing is only
 * asked for through `requestClose`, and the owner decides.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, {
  FadeInDown,
  FadeOutDown,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { scrollingWithKeyboard } from "../screen/scrolling";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteStrings, useSuiteTheme } from "../theme/theme-context";
import { useToastObstacle } from "../toasts/use-toast-obstacle";
import { createSheetDrag } from "./sheet-drag";
import { SheetHeader } from "./sheet-header";
import { sheetMaxHeight } from "./sheet-height";

export type SuiteSheetProps = {
  visible: boolean;
  /** The person asks to close; the sheet stays until its owner clears `visible`. */
  onClose: () => void;
  title?: string;
  /** Names a sheet that has no title of its own. */
  accessibilityLabel?: string;
  children?: ReactNode;
  /** Stays in place below the body, for the buttons. */
  footer?: ReactNode;
  scrollable?: boolean;
  dragToClose?: boolean;
  /** The largest limits the height: up to 1 a share of the window, above it a height. */
  snapPoints?: number[];
  dismissLabel?: string;
  /** The owner is busy: nothing closes the sheet. */
  dismissDisabled?: boolean;
  showClose?: boolean;
};

/**
 * `SuiteSheet` puts its check of `dismissDisabled` in front of `onClose` and passes the result, so
 * the panel can't reach the owner's callback unchecked.
 */
type SheetPanelProps = Omit<SuiteSheetProps, "onClose"> & { requestClose: () => void };

/** The sheet itself, without the window and the scrim behind it. */
export function SheetPanel({
  visible,
  requestClose,
  title,
  children,
  footer,
  scrollable = true,
  dragToClose = true,
  snapPoints,
  dismissLabel,
  dismissDisabled = false,
  showClose = true,
}: SheetPanelProps) {
  const { colors, control, radius, space } = useSuiteTheme();
  const strings = useSuiteStrings();
  const insets = useSuiteInsets();
  const navigationInset = useSuiteNavigationInset();
  const { height: windowHeight, isTablet, overlayMaxWidth } = useSuiteLayout();
  const isStill = useSuiteReduceMotion();
  const reachTo = useToastObstacle("overlay");
  // The larger of the two, not their sum: an inset of 34 beside a space of 16 gives 34. The height
  // limit and the padding below must use the same value.
  const bottomPadding = Math.max(navigationInset, space[16]);

  const offset = useSharedValue(0);
  const dragged = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // Made once and kept: a new drag on each render would forget the gesture under way.
  const [drag] = useState(() => createSheetDrag(offset));
  // Without a dependency list on purpose: the drag outlives renders, and `requestClose` is a new
  // function each time, so every render has to pass on its values.
  useEffect(() => drag.update({ isStill, dismissDisabled, windowHeight, requestClose }));
  // Runs after the update above, so the drag already has this render's values when it is reset.
  // Hiding or unmounting stops it. `stop` is handed over without its object, so it can't rely on
  // `this`.
  useEffect(() => {
    if (!visible) return;
    drag.reset();
    return drag.stop;
  }, [visible, drag]);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => reachTo(nativeEvent.layout.height)}
      entering={isStill ? undefined : FadeInDown.duration(180)}
      exiting={isStill ? undefined : FadeOutDown.duration(140)}
      accessibilityViewIsModal
      aria-busy={dismissDisabled}
      onAccessibilityEscape={requestClose}
      style={[
        styles.shrink,
        {
          width: "100%",
          maxWidth: isTablet ? overlayMaxWidth : undefined,
          maxHeight: sheetMaxHeight({
            windowHeight,
            topInset: insets.top,
            bottomPadding,
            gap: space[12],
            snapPoints,
          }),
        },
      ]}
    >
      <Animated.View
        style={[
          styles.shrink,
          {
            gap: space[12],
            paddingTop: space[12],
            paddingBottom: bottomPadding,
            paddingLeft: Math.max(space.page, insets.left),
            paddingRight: Math.max(space.page, insets.right),
            backgroundColor: colors.card,
            borderColor: colors.border,
            borderTopWidth: 1,
            borderTopLeftRadius: radius.xxl,
            borderTopRightRadius: radius.xxl,
          },
          dragToClose && dragged,
        ]}
      >
        <View
          {...(dragToClose && drag.panHandlers)}
          style={[styles.handle, { minHeight: control.touch }]}
        >
          <View style={[styles.grip, { backgroundColor: colors.border }]} />
        </View>
        {(!!title || showClose) && (
          <SheetHeader
            title={title}
            showClose={showClose}
            dismissLabel={dismissLabel ?? strings.dismiss}
            dismissDisabled={dismissDisabled}
            onClose={requestClose}
          />
        )}
        {scrollable ? (
          <ScrollView
            {...scrollingWithKeyboard}
            style={styles.body}
            contentContainerStyle={{ gap: space[12], paddingBottom: space[4] }}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.shrink, { gap: space[12] }]}>{children}</View>
        )}
        {footer}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The height limit sits on the outermost view, and native views don't shrink by default, so each
 * level down to the body needs `flexShrink`. `flexGrow: 0` keeps a scrolling body as low as its
 * content.
 */
const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  handle: { alignItems: "center", justifyContent: "center" },
  grip: { width: 32, height: 4, borderRadius: 2 },
  body: { flexGrow: 0, flexShrink: 1 },
});
