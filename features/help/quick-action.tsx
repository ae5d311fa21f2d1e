/*
 * Draws one action of the help page as a pressable tile with an icon and a title. Its state comes
 * entirely from the props.
 */
import {
  SuiteIconTile,
  SuitePressable,
  SuiteSpinner,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { OpsIcon, type OpsIconName } from "@/kit/icons/ops-icon";

export type QuickActionProps = {
  /** Two share a row. */
  sideBySide: boolean;
  highlighted?: boolean;
  icon: OpsIconName;
  iconBg: string;
  iconColor: string;
  title: string;
  /**
   * Puts a spinner in place of the icon and reports the tile as busy. Presses are blocked by
   * disabled alone, so a caller sets both.
   */
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function QuickAction(props: QuickActionProps) {
  const { sideBySide, highlighted = false, icon, iconBg, iconColor, title, onPress } = props;
  const { loading = false, disabled = false } = props;
  const { colors, fonts, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Two tiles at 46% take 92% of the row and leave the rest for the gap, then grow to fill it. A
  // disabled tile fades unless it is loading, so among the tiles locked by one action the one at
  // work stands out.
  return (
    <SuitePressable
      accessibilityLabel={title}
      accessibilityState={{ disabled, busy: loading }}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        flexGrow: 1,
        flexBasis: sideBySide ? "46%" : "100%",
        minHeight: 72,
        gap: space[12],
        padding: space[12],
        borderWidth: 1,
        borderColor: highlighted ? colors.primary : colors.border,
        borderRadius: radius.card,
        backgroundColor: highlighted ? colors.actionSecondary : colors.canvas,
        ...(disabled && !loading && { opacity: 0.55 }),
      }}
    >
      <SuiteIconTile side={36} radius={radius.md} color={iconBg}>
        {loading ? (
          <SuiteSpinner size="sm" color={iconColor} />
        ) : (
          <OpsIcon name={icon} size={18} color={iconColor} />
        )}
      </SuiteIconTile>
      <SuiteText numberOfLines={lineLimit(2)} style={{ flex: 1, fontFamily: fonts.bodyBold }}>
        {title}
      </SuiteText>
    </SuitePressable>
  );
}
