/*
 * Draws an eye at the end of an input and reports presses. It keeps no state: the owner holds
 * revealed and must change the label along with it.
 */
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { useSuiteTheme } from "../theme/theme-context";
import { EndButton } from "./end-button";

export type PasswordRevealProps = {
  revealed: boolean;
  label: string;
  disabled: boolean;
  onPress: () => void;
};

export function PasswordReveal({ revealed, label, disabled, onPress }: PasswordRevealProps) {
  const { colors, density } = useSuiteTheme();
  // The icon shows the present state: a plain eye while the text is readable, and an added stroke
  // from 4,4 to 20,20 while it is hidden.
  return (
    <EndButton
      accessibilityLabel={label}
      accessibilityState={{ selected: revealed }}
      disabled={disabled}
      onPress={onPress}
    >
      <SuiteLineDrawing
        path={revealed ? EYE : `${EYE}M4 4l16 16`}
        size={density.compact ? 20 : 22}
        color={colors.inkMuted}
        strokeWidth={1.8}
      />
    </EndButton>
  );
}

const EYE =
  "M2.5 12C5 7.6 8.2 5.5 12 5.5s7 2.1 9.5 6.5c-2.5 4.4-5.7 6.5-9.5 6.5S5 16.4 2.5 12ZM14.6 12a2.6 2.6 0 1 1-5.2 0 2.6 2.6 0 0 1 5.2 0Z";
