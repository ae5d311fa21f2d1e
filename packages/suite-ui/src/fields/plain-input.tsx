import type { Ref } from "react";
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";
import { useSubmitAfterText } from "./use-submit-after-text";

export type PlainInputProps = TextInputProps & {
  ref?: Ref<TextInputInstance>;
  /** What is wrong with the text, and the id of the message that says so. */
  error?: string | null;
  errorId?: string;
  onFocusChange?: (hasFocus: boolean) => void;
};

/** The toolkit's text input in the theme's colours; the box around it is up to its owner. */
export function PlainInput({
  error,
  errorId,
  onFocusChange,
  onChangeText,
  onSubmitEditing,
  onFocus,
  onBlur,
  editable = true,
  accessibilityHint,
  accessibilityState,
  style,
  ...input
}: PlainInputProps) {
  const { colors } = useSuiteTheme();
  return (
    <TextInput
      maxFontSizeMultiplier={2}
      placeholderTextColor={colors.inkSubtle}
      // The phone paints it behind the selected text as it is; opaque, it would hide the text.
      selectionColor={suiteColorAlpha(colors.primary, 0.3)}
      selectionHandleColor={colors.primary}
      cursorColor={colors.primary}
      {...input}
      {...(error && { "aria-invalid": true, "aria-describedby": errorId })}
      onChangeText={
        onChangeText && ((text) => onChangeText(input.multiline ? text : inOneLine(text)))
      }
      onSubmitEditing={useSubmitAfterText(onSubmitEditing)}
      editable={editable}
      accessibilityHint={error || accessibilityHint}
      accessibilityState={accessibilityState}
      aria-disabled={!editable || accessibilityState?.disabled === true}
      onFocus={(event) => {
        onFocusChange?.(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        onFocusChange?.(false);
        onBlur?.(event);
      }}
      style={[styles.input, style]}
    />
  );
}

/** The phone shows pasted line ends as blanks but keeps them; a browser takes them out. */
const inOneLine = (text: string) =>
  text
    .split(/[\r\n]+/)
    .filter(Boolean)
    .join(" ");

const styles = StyleSheet.create({
  // The box shows the focus. Browsers draw their own outline in the style "auto", which heeds no width.
  input: { outlineStyle: "solid", outlineWidth: 0 },
});
