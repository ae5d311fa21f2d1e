import { type Ref, useId, useImperativeHandle, useRef, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { PasswordReveal } from "./password-reveal";

export type SuiteFieldProps = TextInputProps & {
  /** Reaches the text input itself, so that a form can move the focus. */
  ref?: Ref<TextInputInstance>;
  label?: string;
  error?: string;
  /** Both labels are needed for the control that shows and hides a password. */
  revealPasswordLabel?: string;
  hidePasswordLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export function SuiteField({
  ref,
  label,
  error,
  editable = true,
  secureTextEntry = false,
  revealPasswordLabel,
  hidePasswordLabel,
  containerStyle,
  style,
  onFocus,
  onBlur,
  accessibilityLabel = label,
  accessibilityHint,
  accessibilityState,
  ...input
}: SuiteFieldProps) {
  const theme = useSuiteTheme();
  const { colors, control, fonts, space } = theme;
  const face = useSuiteTypeface(fonts.body);
  const errorId = `${useId()}-error`;
  const inputRef = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => inputRef.current as TextInputInstance, []);

  const [focused, setFocused] = useState(false);
  const [revealed, setRevealed] = useState(false);
  // A field that becomes secure again starts hidden.
  if (revealed && !secureTextEntry) setRevealed(false);

  const mood = error ? "error" : focused ? "focused" : "resting";
  const hasReveal = secureTextEntry && !!revealPasswordLabel && !!hidePasswordLabel;

  const toggleReveal = () => {
    setRevealed(!revealed);
    // The press took the focus; with it back the keyboard stays open.
    requestAnimationFrame(() => inputRef.current?.focus());
  };

  return (
    <View style={[{ gap: space[8], minWidth: 0 }, containerStyle]}>
      {!!label && (
        <SuiteText
          variant="label"
          tone={LABEL_TONES[mood]}
          style={{ fontFamily: mood === "resting" ? fonts.bodySemi : fonts.bodyBold }}
        >
          {label}
        </SuiteText>
      )}
      <View>
        <TextInput
          maxFontSizeMultiplier={2}
          placeholderTextColor={colors.inkSubtle}
          selectionColor={colors.primary}
          cursorColor={colors.primary}
          textAlignVertical={input.multiline ? "top" : "center"}
          {...input}
          {...(error && { "aria-invalid": true, "aria-describedby": errorId })}
          ref={inputRef}
          editable={editable}
          secureTextEntry={secureTextEntry && !revealed}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={error || accessibilityHint}
          accessibilityState={accessibilityState}
          aria-disabled={!editable || accessibilityState?.disabled === true}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            {
              minHeight: input.multiline ? Math.max(control.field, 96) : control.field,
              borderRadius: theme.radius.field,
              paddingVertical: space[12],
              paddingLeft: space[16],
              paddingRight: hasReveal ? control.touch + space[12] : space[16],
              backgroundColor: editable ? colors.card : colors.actionSecondary,
              color: editable ? colors.ink : colors.inkMuted,
              fontFamily: face,
              fontSize: theme.type.bodyLg.size,
            },
            outline(mood, theme),
            style,
          ]}
        />
        {hasReveal && (
          <PasswordReveal
            revealed={revealed}
            label={revealed ? hidePasswordLabel : revealPasswordLabel}
            disabled={!editable}
            onPress={toggleReveal}
          />
        )}
      </View>
      {!!error && (
        <SuiteText
          variant="caption"
          tone="danger"
          nativeID={errorId}
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
        >
          {error}
        </SuiteText>
      )}
    </View>
  );
}

type Mood = "resting" | "focused" | "error";

const LABEL_TONES = { resting: "inkSecondary", focused: "primary", error: "danger" } as const;

function outline(mood: Mood, { colors }: SuiteTheme): ViewStyle {
  if (mood === "resting") return { borderWidth: 1, borderColor: colors.controlBorder };
  const color = mood === "error" ? colors.danger : colors.primary;
  return {
    borderWidth: 1.5,
    borderColor: color,
    shadowColor: color,
    shadowOpacity: mood === "error" ? 0.12 : 0.1,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    elevation: 1,
  };
}

const styles = StyleSheet.create({
  // The ring stands in for the browser's own outline.
  input: { width: "100%", outlineStyle: "solid", outlineWidth: 0 },
});
