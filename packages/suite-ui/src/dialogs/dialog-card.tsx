/*
 * Draws a dialog as a card in the middle of the window, over a scrim that asks to close when
 * pressed. Heading and children scroll together, while the buttons stay below them in view. The
 * card's own layout is reported to the toasts, and the window's width, the font scale and the
 * labels decide whether the buttons share a row.
 */
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { SuitePressable } from "../pressable/suite-pressable";
import { scrollingWithKeyboard } from "../screen/scrolling";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteStrings, useSuiteTheme } from "../theme/theme-context";
import { useToastObstacle } from "../toasts/use-toast-obstacle";
import { shouldInlineDialogActions } from "./dialog-actions";
import { DialogButtons } from "./dialog-buttons";
import { DialogHeading } from "./dialog-heading";
import type { DialogFormProps } from "./dialog-props";
import { Scrim } from "./scrim";

export function DialogCard(props: DialogFormProps) {
  // While isBusy is set, a press beside the card does nothing. What surface returns is spread last
  // onto the card, so it wins over props of the same name set before it.
  const { children, dismissLabel, isBusy, requestClose, surface } = props;
  const { primaryAction, secondaryAction, actionsLayout = "auto" } = props;
  const { colors, radius, shadow, space } = useSuiteTheme();
  const strings = useSuiteStrings();
  const insets = useSuiteInsets();
  const navigationInset = useSuiteNavigationInset();
  const { width, height, isTablet, overlayMaxWidth } = useSuiteLayout();
  // Larger type can stack the buttons: on a phone 390 wide the limit is 12, so "Keep editing" with
  // its 12 letters fits at scale 1, but at 1.1 it counts as 13.2 and does not.
  const { fontScale } = useWindowDimensions();
  const isStill = useSuiteReduceMotion();
  // Gets the card's lower edge. In a window 800 high, a card of 300 starts at 250 and ends at 550,
  // which is also how far its top lies above the window's foot.
  const reachTo = useToastObstacle("overlay");
  // The page's padding sits on an inner view because KeyboardAvoidingView sets a bottom padding of
  // its own. The scroll view never grows beyond its content and shrinks when room is short, which
  // keeps the buttons on the card.
  return (
    <>
      <Scrim>
        <SuitePressable
          accessibilityLabel={dismissLabel ?? strings.dismiss}
          disabled={isBusy}
          onPress={requestClose}
          // In a browser the frame of the focus would lie outside the window.
          style={{ flex: 1, outlineOffset: -4 }}
        />
      </Scrim>
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <View
          style={[
            styles.window,
            {
              paddingVertical: space.page,
              paddingLeft: Math.max(space.page, insets.left),
              paddingRight: Math.max(space.page, insets.right),
            },
          ]}
        >
          <Animated.View
            // In the middle there is as much room below it as above.
            onLayout={({ nativeEvent: { layout } }) => reachTo(layout.y + layout.height)}
            entering={isStill ? undefined : FadeIn.duration(170)}
            exiting={isStill ? undefined : FadeOut.duration(120)}
            {...surface([
              {
                flexShrink: 1,
                width: "100%",
                maxWidth: overlayMaxWidth,
                maxHeight: Math.max(240, height - insets.top - navigationInset - space[40]),
                gap: space[16],
                padding: space[20],
                borderWidth: 1,
                borderColor: colors.border,
                borderRadius: radius.xxl,
                backgroundColor: colors.card,
              },
              shadow.float,
            ])}
          >
            <ScrollView
              {...scrollingWithKeyboard}
              style={{ flexGrow: 0, flexShrink: 1 }}
              contentContainerStyle={{ gap: space[16] }}
            >
              <DialogHeading {...props} />
              {children}
            </ScrollView>
            <DialogButtons
              primaryAction={primaryAction}
              secondaryAction={secondaryAction}
              isInline={shouldInlineDialogActions({
                actionsLayout,
                width,
                isTablet,
                fontScale,
                primaryLabel: primaryAction?.label,
                secondaryLabel: secondaryAction?.label,
              })}
            />
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </>
  );
}

/**
 * Both full-size layers lie over the scrim. With box-none they take no touches themselves, though
 * their children do; without it a press beside the card would never reach the scrim.
 */
const styles = StyleSheet.create({
  window: {
    flex: 1,
    width: "100%",
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
});
