import { SuitePressable, useSuiteTheme } from "@tamzo/suite-ui";
import { SettingsIcon } from "../icons/settings-icon";

export type PencilButtonProps = { label: string; onPress: () => void; size?: "sm" | "md" };

export function PencilButton({ label, onPress, size = "sm" }: PencilButtonProps) {
  const { control, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityRole="button"
      accessibilityLabel={label}
      haptic="selection"
      onPress={onPress}
      style={{
        minWidth: control.touch,
        minHeight: control.touch,
        alignItems: "center",
        justifyContent: "center",
        padding: space[8],
        // A finger hits it beyond the room that it takes from its row.
        margin: -space[8],
      }}
    >
      {size === "md" ? (
        <SettingsIcon name="pencil" size={18} />
      ) : (
        <SettingsIcon name="pencilSm" size={14} />
      )}
    </SuitePressable>
  );
}
