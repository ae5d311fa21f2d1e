import { View } from "react-native";
import { SuiteButton, type SuiteButtonVariant } from "../buttons/suite-button";
import { useLasting } from "../signals/use-lasting";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteDialogAction, SuiteDialogProps } from "./suite-dialog";

type DialogButtonsProps = Pick<SuiteDialogProps, "primaryAction" | "secondaryAction"> & {
  isInline?: boolean;
  primaryFirst?: boolean;
};

/** Within this time a second tap may be the same slip of a finger. */
const SLIP_MS = 400;

/** There is no second choice without a first: a secondary action alone is not drawn. */
export function DialogButtons(props: DialogButtonsProps) {
  const { primaryAction, secondaryAction, isInline = false, primaryFirst = false } = props;
  const { space } = useSuiteTheme();
  // A dialog may open under the finger that asked for it: the second tap of two is no answer.
  const isSeen = useLasting(true, SLIP_MS);
  if (!primaryAction) return null;
  const isLoading = !!primaryAction.loading || !!secondaryAction?.loading;

  const button = (action: SuiteDialogAction, variant: SuiteButtonVariant, isReady = true) => (
    <View key={variant} style={isInline && { flex: 1 }}>
      <SuiteButton
        label={action.label}
        variant={action.variant ?? variant}
        loading={action.loading}
        disabled={action.disabled || isLoading || !isReady}
        fullWidth
        // Too short a time to look any different.
        style={!isReady && !action.disabled && { opacity: 1 }}
        onPress={action.onPress}
      />
    </View>
  );
  const buttons = [
    secondaryAction && button(secondaryAction, "secondary"),
    button(primaryAction, "primary", isSeen),
  ];
  if (primaryFirst) buttons.reverse();
  return (
    <View style={{ flexDirection: isInline ? "row" : "column", gap: space[8] }}>{buttons}</View>
  );
}
