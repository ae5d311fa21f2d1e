/*
 * Draws a card whose pressable header shows or hides its children. The open state comes from the
 * owner's `expanded` when that is given and from local state otherwise, and both the header's
 * arrow and the body follow the result. A press reports the opposite of what is shown. The theme's
 * press time and the reduced-motion signal set how the arrow turns and the body fades.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { SuitePressable } from "../pressable/suite-pressable";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteAccordionProps = {
  title: string;
  children?: ReactNode;
  /**
   * Read once, as the initial state; a later change to it has no effect while the section is
   * mounted.
   */
  defaultExpanded?: boolean;
  /** Given, the owner alone opens and closes the section. */
  expanded?: boolean;
  onExpandedChange?: (expanded: boolean) => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  disabled?: boolean;
};

export function SuiteAccordion({
  title,
  children,
  defaultExpanded = false,
  expanded,
  onExpandedChange,
  accessibilityLabel = title,
  accessibilityHint,
  disabled = false,
}: SuiteAccordionProps) {
  const { colors, control, fonts, motion, radius, space } = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const [ownExpanded, setOwnExpanded] = useState(defaultExpanded);
  // `??` and not `||`, so that an owner's `false` closes the section even if the local state is
  // true.
  const isExpanded = expanded ?? ownExpanded;
  // The arrow's turn and the fade-in take this long; the fade-out takes half of it.
  const turnMs = 2 * motion.pressMs;
  return (
    <View
      style={{
        overflow: "hidden",
        borderWidth: 1,
        borderColor: colors.border,
        borderRadius: radius.card,
        backgroundColor: colors.card,
      }}
    >
      <SuitePressable
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ expanded: isExpanded, disabled }}
        haptic="selection"
        onPress={() => {
          // Under an owner the local state stays as it was, and the section moves once `expanded`
          // comes back changed.
          if (expanded === undefined) setOwnExpanded(!isExpanded);
          // Called in both modes, so a section that keeps its own state can still be listened to.
          onExpandedChange?.(!isExpanded);
        }}
        style={{
          flexDirection: "row",
          alignItems: "center",
          gap: space[12],
          minHeight: control.touch,
          paddingHorizontal: space[16],
          paddingVertical: space[12],
          ...(disabled && { opacity: 0.55 }),
        }}
      >
        <SuiteText variant="bodyLg" style={{ flex: 1, fontFamily: fonts.bodySemi }}>
          {title}
        </SuiteText>
        <Animated.View
          style={{
            transform: [{ rotate: isExpanded ? "180deg" : "0deg" }],
            transitionProperty: "transform",
            transitionDuration: isStill ? 0 : turnMs,
          }}
        >
          <SuiteLineDrawing path="m6 9 6 6 6-6" size={18} color={colors.inkMuted} />
        </Animated.View>
      </SuitePressable>
      {isExpanded && (
        <Animated.View
          entering={isStill ? undefined : FadeIn.duration(turnMs)}
          exiting={isStill ? undefined : FadeOut.duration(motion.pressMs)}
          style={{ paddingHorizontal: space[16], paddingBottom: space[16] }}
        >
          {children}
        </Animated.View>
      )}
    </View>
  );
}
