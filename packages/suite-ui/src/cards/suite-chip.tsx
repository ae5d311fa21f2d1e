/*
 * Shows a short option that can be selected, and pressed when it has a handler. The box and the
 * content are built once and then put into a plain View or a SuitePressable, so both kinds look
 * alike. `selected` fills the box with the primary colour and may add a check mark, while
 * `disabled` or a lasting wait dims the chip to half.
 */
import { View, type ViewStyle } from "react-native";
import { pressedInBrowser } from "../pressable/browser-accessibility";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { useLooksWaiting } from "../signals/use-looks-waiting";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteChipProps = {
  label: string;
  selected?: boolean;
  /** Without it the chip is only read. */
  onPress?: SuitePressableProps["onPress"];
  /**
   * Without `onPress` there is nothing to block: the chip is then only dimmed and announced as
   * disabled.
   */
  disabled?: boolean;
  /** The chip takes no presses for a moment, and looks disabled only when that lasts. */
  waiting?: boolean;
  density?: "comfortable" | "compact";
  /** It widens the chip: those beside it move away from under the finger. */
  showSelectedMark?: boolean;
};

export function SuiteChip({
  label,
  selected = false,
  onPress,
  disabled = false,
  waiting = false,
  density = "comfortable",
  showSelectedMark = true,
}: SuiteChipProps) {
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  // Called before `disabled` is looked at, so that the hook runs in every render.
  const looksDisabled = useLooksWaiting(waiting) || disabled;
  const compact = density === "compact";
  // `control.touch` is a minimum both ways: a compact chip has less padding, but its touch area
  // doesn't fall below that size. Half opacity is added last and only when needed.
  const box: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    flexShrink: 1,
    gap: space[4],
    minWidth: control.touch,
    minHeight: control.touch,
    maxWidth: "100%",
    overflow: "hidden",
    paddingHorizontal: space[compact ? 12 : 16],
    paddingVertical: space[compact ? 8 : 12],
    borderRadius: radius.chip,
    borderWidth: 1,
    borderColor: selected ? colors.primary : colors.border,
    backgroundColor: selected ? colors.primary : colors.card,
    ...(looksDisabled && { opacity: 0.5 }),
  };
  // The mark needs both `selected` and `showSelectedMark`. Without it, a selected chip is still
  // told apart by its colours.
  const content = (
    <>
      {selected && showSelectedMark && (
        <SuiteGlyph name="check" size={14} strokeWidth={2.2} color={colors.onPrimary} />
      )}
      <SuiteText
        variant={compact ? "label" : "body"}
        tone={selected ? "onPrimary" : "inkSecondary"}
        numberOfLines={2}
        maxFontSizeMultiplier={1.5}
        style={{ flexShrink: 1, textAlign: "center", fontFamily: fonts.bodyBold }}
      >
        {label}
      </SuiteText>
    </>
  );

  // A chip without a handler has the role of text, so it isn't offered as a button that does
  // nothing; its selection is still announced.
  if (!onPress) {
    return (
      <View
        accessible
        accessibilityRole="text"
        accessibilityLabel={label}
        accessibilityState={{ selected, disabled }}
        style={box}
      >
        {content}
      </View>
    );
  }
  // `waiting` blocks presses from the first moment, although the dimming follows later. The props
  // from `pressedInBrowser` are spread first, so those written after them win where both set the
  // same one.
  return (
    <SuitePressable
      {...pressedInBrowser(selected)}
      accessibilityLabel={label}
      accessibilityState={{ selected }}
      disabled={disabled || waiting}
      haptic="selection"
      onPress={onPress}
      style={box}
    >
      {content}
    </SuitePressable>
  );
}
