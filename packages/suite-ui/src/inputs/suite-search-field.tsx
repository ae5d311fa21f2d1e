/*
 * Draws a search input in a bordered row, with a glyph in front and a slot behind that holds a
 * spinner, a clear button or nothing. The owner holds the text; the field stores just whether its
 * input has the focus, which sets the border and the glyph's color unless `focused` overrules it.
 * Touches around the input are passed on to it, and clearing sends an empty text before the focus
 * is handed back.
 */
import { type ReactNode, useRef, useState } from "react";
import {
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { focusAgain } from "../fields/focus-again";
import { focusRing } from "../fields/focus-ring";
import { PlainInput } from "../fields/plain-input";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable } from "../pressable/suite-pressable";
import { SheetCloseMark } from "../sheets/sheet-close-mark";
import { SuiteGlyph } from "../text/suite-glyph";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";

/**
 * Props that aren't picked out by name go on to the input. There they can replace `returnKeyType`
 * and `placeholderTextColor`, but not the ref or the focus listener, which are set after the
 * spread.
 */
export type SuiteSearchFieldProps = TextInputProps & {
  /** Takes the place of the search glyph. */
  leading?: ReactNode;
  /**
   * Stands behind the spinner or clear button and doesn't replace it.
   */
  trailing?: ReactNode;
  /**
   * Styles the outer frame, whereas `style` goes to the input itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Given, the field looks focused or not whatever its input is. */
  focused?: boolean;
  /**
   * "ui" takes the body font at the `body` size, "display" the italic display font at the `bodyLg`
   * size.
   */
  typography?: "ui" | "display";
  /** Without it there is no button to clear the text. */
  clearLabel?: string;
  /**
   * Puts a spinner in the clear button's slot and marks the input as busy, but leaves it editable.
   */
  loading?: boolean;
  elevated?: boolean;
};

export function SuiteSearchField({
  leading,
  trailing,
  containerStyle,
  focused,
  typography = "ui",
  clearLabel,
  loading = false,
  elevated = false,
  editable = true,
  value,
  onChangeText,
  placeholder,
  accessibilityLabel = placeholder,
  accessibilityState,
  style,
  ...input
}: SuiteSearchFieldProps) {
  const theme = useSuiteTheme();
  const { colors, control, fonts, space, type } = theme;
  const isUi = typography === "ui";
  const face = useSuiteTypeface(isUi ? fonts.body : fonts.displayItalic);
  const inputRef = useRef<TextInputInstance>(null);
  const [hasFocus, setHasFocus] = useState(false);
  // An owner's `false` counts too, since `??` falls back to the input's own focus just for
  // undefined or null.
  const isFocused = focused ?? hasFocus;
  // Each part rules out a button that would have no name or nothing to do. While loading, the
  // spinner is chosen before this is looked at.
  const canClear = !!clearLabel && editable && !!value && !!onChangeText;

  // The text isn't changed here: the owner hears "" and passes it back as `value`, which also
  // takes the button away. The focus goes to the input so that typing can go on.
  const clear = () => {
    onChangeText?.("");
    focusAgain(inputRef);
  };

  // The inner view claims touches while the field is editable and focuses the input on release, so
  // a press on the glyph or the gap works too. The spinner, clear button and `trailing` are
  // outside it and keep their own presses. Later styles win: `containerStyle` can replace the
  // border, but not the faded look of a field that can't be edited.
  return (
    <View
      // Else the phone would take the input out of its place as the focus raises this view, and the
      // input would lose the focus at once.
      collapsable={false}
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          gap: space[8],
          minHeight: theme.density.compact ? control.field : 50,
          paddingHorizontal: space[16],
          borderRadius: theme.radius.field,
          backgroundColor: colors.card,
        },
        elevated && theme.shadow.card,
        isFocused ? focusRing(colors.primary) : { borderWidth: 1, borderColor: colors.border },
        containerStyle,
        !editable && { opacity: 0.55 },
      ]}
    >
      <View
        onStartShouldSetResponder={() => editable}
        onResponderRelease={() => inputRef.current?.focus()}
        style={{ flex: 1, flexDirection: "row", alignItems: "center", gap: space[8] }}
      >
        {leading ?? (
          <View style={{ pointerEvents: "none" }}>
            <SuiteGlyph
              name="search"
              size={19}
              color={isFocused ? colors.primary : colors.inkMuted}
            />
          </View>
        )}
        <PlainInput
          returnKeyType="search"
          placeholderTextColor={isUi ? colors.inkSubtle : colors.inkMuted}
          {...input}
          ref={inputRef}
          value={value}
          onChangeText={onChangeText}
          editable={editable}
          placeholder={placeholder}
          accessibilityLabel={accessibilityLabel}
          accessibilityState={accessibilityState}
          aria-busy={loading || accessibilityState?.busy === true}
          onFocusChange={setHasFocus}
          style={[
            {
              flex: 1,
              minWidth: 0,
              minHeight: control.touch,
              paddingHorizontal: 0,
              paddingVertical: space[12],
              color: colors.ink,
              fontFamily: face,
              fontSize: type[isUi ? "body" : "bodyLg"].size,
            },
            style,
          ]}
        />
      </View>
      {loading ? (
        <View accessibilityLiveRegion="polite" style={endSlot(theme)}>
          <SuiteSpinner size="sm" color={colors.primary} />
        </View>
      ) : (
        canClear && (
          <SuitePressable
            accessibilityLabel={clearLabel}
            haptic="selection"
            onPress={clear}
            style={endSlot(theme)}
          >
            <SheetCloseMark color={colors.inkMuted} />
          </SuitePressable>
        )
      )}
      {trailing}
    </View>
  );
}

/**
 * Spinner and clear button share this size, so the input keeps its width when one takes the
 * other's place. The negative margins pull the slot into the space on both sides, so a full touch
 * target takes up less of the row.
 */
const endSlot = ({ control, space }: SuiteTheme): ViewStyle => ({
  width: control.touch,
  height: control.touch,
  alignItems: "center",
  justifyContent: "center",
  marginHorizontal: -space[8],
});
