/*
 * Draws the themed card around a sign-in form: full width, bordered and shadowed, with its
 * children stacked below an optional coloured bar. The caller's style is applied last and so
 * overrides the card's own.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteAuthFormSurfaceProps = {
  children?: ReactNode;
  /** Tighter, for windows with little height. */
  compact?: boolean;
  showAccent?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SuiteAuthFormSurface({
  children,
  compact = false,
  showAccent = true,
  style,
}: SuiteAuthFormSurfaceProps) {
  // Two kinds of compactness meet here: the theme's density sizes the bar (40 by 4 instead of 48
  // by 5), while the compact prop sets the spacing.
  const { colors, density, radius, shadow, space } = useSuiteTheme();
  // One step serves as both padding and gap, so the children stand as far from each other as from
  // the edge.
  const room = space[compact ? 16 : 20];
  return (
    <View
      style={[
        {
          width: "100%",
          gap: room,
          padding: room,
          backgroundColor: colors.card,
          borderColor: colors.border,
          borderWidth: 1,
          borderRadius: radius.xxl,
        },
        shadow.card,
        style,
      ]}
    >
      {showAccent && (
        <View
          aria-hidden
          style={{
            alignSelf: "center",
            width: density.compact ? 40 : 48,
            height: density.compact ? 4 : 5,
            borderRadius: radius.pill,
            backgroundColor: colors.primary,
          }}
        />
      )}
      {children}
    </View>
  );
}
