/*
 * Joins a label, a text input, an optional control to reveal a password and an error message into
 * one form field. The field owns just two states, focus and reveal; the text belongs to the caller
 * and passes through in the remaining props. Error and focus together give one mood, which picks
 * both the label's look and the input's edge. Pressing the reveal control flips the state and then
 * gives the focus back to the input.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from "react";
import {
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import { FieldFrame } from "./field-frame";
import { focusAgain } from "./focus-again";
import { focusRing } from "./focus-ring";
import { PasswordReveal } from "./password-reveal";
import { PlainInput } from "./plain-input";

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
  accessibilityLabel = label,
  ...input
}: SuiteFieldProps) {
  const { colors, control, fonts, radius, space, type } = useSuiteTheme();
  const face = useSuiteTypeface(fonts.body);
  // Shared by the frame, which puts it on the message, and the input, which names it as its
  // description. useId keeps two fields on one screen apart.
  const errorId = `${useId()}-error`;
  const inputRef = useRef<TextInputInstance>(null);
  // The field needs a ref of its own to restore the focus, so the caller's ref is filled from it.
  // The input is attached before this runs and stays mounted, so running once is enough.
  useImperativeHandle(ref, () => inputRef.current as TextInputInstance, []);

  const [focused, setFocused] = useState(false);
  const [revealed, setRevealed] = useState(false);
  // A field that becomes secure again starts hidden.
  if (revealed && !secureTextEntry) setRevealed(false);

  // An error outranks the focus, so a wrong field keeps the danger edge while it is being
  // corrected. An empty error string counts as none.
  const mood = error ? "error" : focused ? "focused" : "resting";
  const outline = {
    resting: { borderWidth: 1, borderColor: colors.controlBorder },
    focused: focusRing(colors.primary),
    error: focusRing(colors.danger, 0.12),
  };
  // Also decides the right padding below, so that text doesn't run under the control.
  const hasReveal = secureTextEntry && !!revealPasswordLabel && !!hidePasswordLabel;

  const toggleReveal = () => {
    setRevealed(!revealed);
    focusAgain(inputRef);
  };

  // Props spread before the fixed ones can't replace them, while textAlignVertical and the final
  // style stay open to the caller. A field of several lines is at least 96 high: a control.field
  // of 50 would give 96, one of 110 would give 110.
  return (
    <FieldFrame label={label} mood={mood} error={error} errorId={errorId} style={containerStyle}>
      <View>
        <PlainInput
          textAlignVertical={input.multiline ? "top" : "center"}
          {...input}
          ref={inputRef}
          error={error}
          errorId={errorId}
          editable={editable}
          secureTextEntry={secureTextEntry && !revealed}
          accessibilityLabel={accessibilityLabel}
          onFocusChange={setFocused}
          style={[
            {
              width: "100%",
              minHeight: input.multiline ? Math.max(control.field, 96) : control.field,
              borderRadius: radius.field,
              paddingVertical: space[12],
              paddingLeft: space[16],
              paddingRight: hasReveal ? control.touch + space[12] : space[16],
              backgroundColor: editable ? colors.card : colors.actionSecondary,
              color: editable ? colors.ink : colors.inkMuted,
              fontFamily: face,
              fontSize: type.bodyLg.size,
            },
            outline[mood],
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
    </FieldFrame>
  );
}
