import { type ReactNode, useRef, useState } from "react";
import {
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable } from "../pressable/suite-pressable";
import { SheetCloseMark } from "../sheets/sheet-close-mark";
import { SuiteGlyph } from "../text/suite-glyph";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { noOutline } from "./no-outline";

export type SuiteSearchFieldProps = TextInputProps & {
  /** Takes the place of the search glyph. */
  leading?: ReactNode;
  trailing?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Given, the field looks focused or not whatever its input is. */
  focused?: boolean;
  typography?: "ui" | "display";
  /** Without it there is no button to clear the text. */
  clearLabel?: string;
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
  onFocus,
  onBlur,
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
  const isFocused = focused ?? hasFocus;
  const canClear = !!clearLabel && editable && !!value && !!onChangeText;

  const clear = () => {
    onChangeText?.("");
    // The press took the focus; with it back the keyboard stays open.
    requestAnimationFrame(() => inputRef.current?.focus());
  };

  return (
    <View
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
        outline(isFocused, theme),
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
          <View aria-hidden style={{ pointerEvents: "none" }}>
            <SuiteGlyph
              name="search"
              size={19}
              color={isFocused ? colors.primary : colors.inkMuted}
            />
          </View>
        )}
        <TextInput
          maxFontSizeMultiplier={2}
          returnKeyType="search"
          placeholderTextColor={isUi ? colors.inkSubtle : colors.inkMuted}
          selectionColor={colors.primary}
          cursorColor={colors.primary}
          {...input}
          ref={inputRef}
          value={value}
          onChangeText={onChangeText}
          editable={editable}
          placeholder={placeholder}
          accessibilityLabel={accessibilityLabel}
          accessibilityState={accessibilityState}
          aria-disabled={!editable || accessibilityState?.disabled === true}
          aria-busy={loading || accessibilityState?.busy === true}
          onFocus={(event) => {
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            onBlur?.(event);
          }}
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
            noOutline,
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

function outline(isFocused: boolean, { colors }: SuiteTheme): ViewStyle {
  if (!isFocused) return { borderWidth: 1, borderColor: colors.border };
  return {
    borderWidth: 1.5,
    borderColor: colors.primary,
    shadowColor: colors.primary,
    shadowOpacity: 0.1,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    elevation: 1,
  };
}

const endSlot = ({ control, space }: SuiteTheme): ViewStyle => ({
  width: control.touch,
  height: control.touch,
  alignItems: "center",
  justifyContent: "center",
  marginHorizontal: -space[8],
});
