/*
 * A bordered box that stacks its children with a gap. Measures come from the theme unless the
 * caller gives them, and the tint changes border and background together.
 */
import { useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

export type SettingsCardProps = {
  children?: ReactNode;
  tinted?: boolean;
  radius?: number;
  padding?: number;
  gap?: number;
  elevated?: boolean;
  /**
   * Applied last, so it wins over the measures, the colours and the shadow.
   */
  style?: StyleProp<ViewStyle>;
};

export function SettingsCard({
  children,
  tinted = false,
  radius,
  padding,
  gap,
  elevated = true,
  style,
}: SettingsCardProps) {
  // The theme is kept whole because its radius would clash with the prop of that name. The
  // measures fall back with ?? so that a padding, gap or radius of 0 is respected.
  const theme = useSuiteTheme();
  const { colors, space } = theme;
  return (
    <View
      style={[
        {
          gap: gap ?? space[12],
          padding: padding ?? space[16],
          borderRadius: radius ?? theme.radius.xl,
          borderWidth: 1,
          borderColor: tinted ? colors.primaryTint : colors.primarySurface,
          backgroundColor: tinted ? colors.actionSecondary : colors.card,
        },
        elevated && theme.shadow.card,
        style,
      ]}
    >
      {children}
    </View>
  );
}
