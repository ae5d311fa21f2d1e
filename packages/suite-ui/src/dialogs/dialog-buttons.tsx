import { useEffect, useRef } from "react";
import { View } from "react-native";
import { SuiteButton, type SuiteButtonVariant } from "../buttons/suite-button";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteDialogAction, SuiteDialogProps } from "./suite-dialog";

type DialogButtonsProps = Pick<SuiteDialogProps, "primaryAction" | "secondaryAction"> & {
  isInline?: boolean;
  primaryFirst?: boolean;
};

/** A dialog may open under the finger that asked for it: the second tap of two is no answer. */
const SLIP_MS = 600;

/** There is no second choice without a first: a secondary action alone is not drawn. */
export function DialogButtons(props: DialogButtonsProps) {
  const { primaryAction, secondaryAction, isInline = false, primaryFirst = false } = props;
  const { space } = useSuiteTheme();
  const openedAt = useRef(0);
  useEffect(() => {
    openedAt.current = Date.now();
  }, []);
  if (!primaryAction) return null;
  const isLoading = !!primaryAction.loading || !!secondaryAction?.loading;

  const button = (action: SuiteDialogAction, variant: SuiteButtonVariant) => (
    <View key={variant} style={isInline && { flex: 1 }}>
      <SuiteButton
        label={action.label}
        variant={action.variant ?? variant}
        loading={action.loading}
        disabled={action.disabled || isLoading}
        fullWidth
        onPress={action.onPress}
      />
    </View>
  );
  const answer = () => {
    const age = Date.now() - openedAt.current;
    // A negative age means that the clock was set back.
    if (age < 0 || age >= SLIP_MS) primaryAction.onPress();
  };
  const buttons = [
    secondaryAction && button(secondaryAction, "secondary"),
    button({ ...primaryAction, onPress: answer }, "primary"),
  ];
  if (primaryFirst) buttons.reverse();
  return (
    <View style={{ flexDirection: isInline ? "row" : "column", gap: space[8] }}>{buttons}</View>
  );
}
