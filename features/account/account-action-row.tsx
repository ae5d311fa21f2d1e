/*
 * Draws one row of a settings card that can be pressed: an icon tile, a title with an optional
 * subtitle, and a chevron. The row keeps no state; its caller says whether it can be pressed and
 * what a press does. Screen readers hear the title and the subtitle joined by a comma, or the
 * title alone when there is no subtitle.
 */
import { SuiteIconTile, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";

type AccountActionRowProps = {
  title: string;
  /**
   * An empty text counts as none. The `!!` in the row matters for it: React Native refuses a bare
   * string, even an empty one, outside a text element.
   */
  subtitle?: string;
  icon: ReactNode;
  /** Another row stands above. */
  divided?: boolean;
  /**
   * Blocks the press and also fades the row to 0.55.
   */
  disabled: boolean;
  onPress: () => void;
};

export function AccountActionRow(props: AccountActionRowProps) {
  const { title, subtitle, icon, divided = false, disabled, onPress } = props;
  const { colors, fonts, radius, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={subtitle ? `${title}, ${subtitle}` : title}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: 64,
        paddingHorizontal: space[16],
        paddingVertical: space[8],
        borderTopWidth: divided ? 1 : 0,
        borderTopColor: colors.border,
        backgroundColor: colors.card,
        opacity: disabled ? 0.55 : 1,
      }}
    >
      <SuiteIconTile side={32} radius={radius.md} color={colors.actionSecondary}>
        {icon}
      </SuiteIconTile>
      <View style={{ flex: 1 }}>
        <SuiteText numberOfLines={2} style={{ fontFamily: fonts.bodySemi }}>
          {title}
        </SuiteText>
        {!!subtitle && (
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
            {subtitle}
          </SuiteText>
        )}
      </View>
      <SettingsIcon name="chevronRight" size={14} color={colors.inkSubtle} />
    </SuitePressable>
  );
}
