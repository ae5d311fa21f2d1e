/*
 * An icon button whose touch area is larger than the space it takes up in a row. The size picks
 * both the drawing and its measure, and the measure also sets the right margin.
 */
import { SuitePressable, useSuiteTheme } from "@tamzo/suite-ui";
import { SettingsIcon } from "../icons/settings-icon";

export type PencilButtonProps = { label: string; onPress: () => void; size?: "sm" | "md" };

const ICONS = {
  sm: { name: "pencilSm", size: 14 },
  md: { name: "pencil", size: 18 },
} as const;

export function PencilButton({ label, onPress, size = "sm" }: PencilButtonProps) {
  const { control, space } = useSuiteTheme();
  const icon = ICONS[size];
  // The icon sits in the middle of the touch area, so half the difference hangs over on the right.
  // Were control.touch 44, the small icon would get (14 - 44) / 2 = -15, and its edge would meet
  // the row's end.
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
        // A finger hits it beyond the room that it takes from its row, which ends with the pencil.
        margin: -space[8],
        marginRight: (icon.size - control.touch) / 2,
      }}
    >
      <SettingsIcon {...icon} />
    </SuitePressable>
  );
}
