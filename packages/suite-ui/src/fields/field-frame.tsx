import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SuiteErrorText } from "../text/suite-error-text";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type FieldFrameProps = {
  children: ReactNode;
  label?: string;
  mood?: "resting" | "focused" | "error";
  /** What is wrong; `errorId` is how the field says that this describes it. */
  error?: string | null;
  errorId: string;
  style?: StyleProp<ViewStyle>;
};

/** A field's label above it, and its error below. */
export function FieldFrame({
  children,
  label,
  mood = "resting",
  error,
  errorId,
  style,
}: FieldFrameProps) {
  const { fonts, space } = useSuiteTheme();
  return (
    <View style={[{ gap: space[8], minWidth: 0 }, style]}>
      {!!label && (
        <SuiteText
          variant="label"
          tone={LABEL_TONES[mood]}
          // The field itself says its name; a phone would read it out twice.
          importantForAccessibility="no"
          style={mood !== "resting" && { fontFamily: fonts.bodyBold }}
        >
          {label}
        </SuiteText>
      )}
      {children}
      {!!error && <SuiteErrorText nativeID={errorId}>{error}</SuiteErrorText>}
    </View>
  );
}

const LABEL_TONES = { resting: "inkSecondary", focused: "primary", error: "danger" } as const;
