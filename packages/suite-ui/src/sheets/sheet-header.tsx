/*
 * Lays out the top row of a sheet: a title as a heading of the second level and a round button
 * with a cross. Either can be missing, and the row keeps its least height even then. It has no
 * state of its own; a press goes straight to `onClose`.
 */
import { View } from "react-native";
import { headingLevel } from "../headers/heading-level";
import { SuiteIconButton } from "../headers/suite-icon-button";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { SheetCloseMark } from "./sheet-close-mark";

export type SheetHeaderProps = {
  title?: string;
  showClose: boolean;
  /**
   * The spoken name of the button, whose cross has no text.
   */
  dismissLabel: string;
  /**
   * Leaves the button in its place but disabled, while `showClose` decides whether it is there at
   * all.
   */
  dismissDisabled: boolean;
  onClose: () => void;
};

export function SheetHeader({
  title,
  showClose,
  dismissLabel,
  dismissDisabled,
  onClose,
}: SheetHeaderProps) {
  const { colors, control, space } = useSuiteTheme();
  // A title takes all the free width and so pushes the button to the end; without one, `flex-end`
  // keeps it there.
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "flex-end",
        gap: space[12],
        minHeight: control.touch,
      }}
    >
      {!!title && (
        <SuiteText {...headingLevel(2)} variant="heading" numberOfLines={2} style={{ flex: 1 }}>
          {title}
        </SuiteText>
      )}
      {showClose && (
        <SuiteIconButton
          accessibilityLabel={dismissLabel}
          variant="plain"
          shape="circle"
          disabled={dismissDisabled}
          onPress={onClose}
        >
          <SheetCloseMark color={colors.ink} />
        </SuiteIconButton>
      )}
    </View>
  );
}
