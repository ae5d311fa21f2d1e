/*
 * Draws a dialog's one or two buttons, in a row or a column, with the primary one last unless
 * primaryFirst is set.
 */
import { View } from "react-native";
import { SuiteButton, type SuiteButtonVariant } from "../buttons/suite-button";
import { useIsAnswerable } from "../signals/use-is-answerable";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteDialogAction, SuiteDialogProps } from "./dialog-props";

type DialogButtonsProps = Pick<SuiteDialogProps, "primaryAction" | "secondaryAction"> & {
  isInline?: boolean;
  primaryFirst?: boolean;
};

/** There is no second choice without a first: a secondary action alone is not drawn. */
export function DialogButtons(props: DialogButtonsProps) {
  const { primaryAction, secondaryAction, isInline = false, primaryFirst = false } = props;
  const { space } = useSuiteTheme();
  const isAnswerable = useIsAnswerable();
  if (!primaryAction) return null;
  // While either action loads, both buttons are disabled, so no second answer can be given
  // meanwhile.
  const isLoading = !!primaryAction.loading || !!secondaryAction?.loading;

  // The key is the button's place, not action.variant, so two actions of the same variant still
  // have different keys.
  const button = (action: SuiteDialogAction, variant: SuiteButtonVariant, isReady = true) => (
    <View key={variant} style={isInline && { flex: 1 }}>
      <SuiteButton
        label={action.label}
        variant={action.variant ?? variant}
        loading={action.loading}
        disabled={action.disabled || isLoading}
        waiting={action.waiting || !isReady}
        fullWidth
        onPress={action.onPress}
      />
    </View>
  );
  // Only the primary button waits for isAnswerable; the secondary one, often the way out, is ready
  // at once.
  const buttons = [
    secondaryAction && button(secondaryAction, "secondary"),
    button(primaryAction, "primary", isAnswerable),
  ];
  if (primaryFirst) buttons.reverse();
  return (
    <View style={{ flexDirection: isInline ? "row" : "column", gap: space[8] }}>{buttons}</View>
  );
}
