import { useRef } from "react";
import { type TextInputInstance, type TextInputProps, View } from "react-native";
import { PlainInput } from "../fields/plain-input";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import { digitsOf, enterDigits, eraseBefore } from "./otp-digits";

export type SuiteOtpFieldProps = {
  length?: number;
  value: string;
  /** Hears the new code, of digits only. */
  onChange: (value: string) => void;
  /** Names a box by its number, counted from 1, and how many there are. */
  accessibilityDigitLabel?: (position: number, length: number) => string;
  accessibilityLabel?: string;
  disabled?: boolean;
  error?: boolean;
  maxFontSizeMultiplier?: number;
};

export function SuiteOtpField({
  length = 6,
  value,
  onChange,
  accessibilityDigitLabel,
  accessibilityLabel,
  disabled = false,
  error = false,
  maxFontSizeMultiplier = 2,
}: SuiteOtpFieldProps) {
  const { colors, control, density, fonts, radius, type } = useSuiteTheme();
  const face = useSuiteTypeface(fonts.bodyBold);
  const boxes = useRef<(TextInputInstance | null)[]>([]);
  const digits = digitsOf(value, length);

  const apply = ({ code, focus }: { code: string; focus: number }) => {
    onChange(code);
    boxes.current[focus]?.focus();
  };

  return (
    <View
      role="group"
      aria-label={accessibilityLabel}
      style={{
        width: "100%",
        maxWidth: 336,
        flexDirection: "row",
        alignSelf: "center",
        justifyContent: "space-between",
      }}
    >
      {Array.from({ length }, (_, index) => {
        const isNext = index === digits.length;
        return (
          <PlainInput
            key={index}
            ref={(box) => {
              boxes.current[index] = box;
            }}
            {...(index === 0 ? fromMessage : noAutofill)}
            value={digits[index] ?? ""}
            onChangeText={(text) => apply(enterDigits(digits, index, text, length))}
            onKeyPress={({ nativeEvent }) => {
              // In a box with a digit the same key changes its text.
              if (nativeEvent.key !== "Backspace" || digits[index] || index === 0) return;
              apply(eraseBefore(digits, index));
            }}
            keyboardType="number-pad"
            // A whole code can be pasted into any box, with blanks or dashes between its digits.
            maxLength={length * 2}
            selectTextOnFocus
            onClick={() => selectText(boxes.current[index])}
            editable={!disabled}
            {...(error && { "aria-invalid": true })}
            accessibilityLabel={accessibilityDigitLabel?.(index + 1, length)}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            style={{
              width: density.compact ? 44 : 48,
              height: density.compact ? control.touch : 50,
              padding: 0,
              borderWidth: isNext ? 2 : 1,
              borderColor: colors[error ? "danger" : isNext ? "primary" : "border"],
              borderRadius: radius.field,
              backgroundColor: colors.card,
              color: colors.primary,
              fontFamily: face,
              fontSize: type.headingLg.size,
              textAlign: "center",
              opacity: disabled ? 0.55 : 1,
            }}
          />
        );
      })}
    </View>
  );
}

/** In a browser the mouse takes away the selection that came with the focus. */
function selectText(box: TextInputInstance | null | undefined) {
  if (box && "select" in box && typeof box.select === "function") box.select();
}

/** Lets the system offer the code from a text message that just came. */
const fromMessage: TextInputProps = {
  textContentType: "oneTimeCode",
  autoComplete: "one-time-code",
  importantForAutofill: "yes",
};

const noAutofill: TextInputProps = {
  textContentType: "none",
  autoComplete: "off",
  importantForAutofill: "no",
};
