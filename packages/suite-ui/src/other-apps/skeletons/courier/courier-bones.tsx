/*
 * Provides the pieces that the courier skeletons are built from: a tinted card with an optional
 * shadow, and a disc beside bars of text. Colours, default corners and the gap in the disc row
 * come from the theme, while the strength of each shadow comes from a table here.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { BoneDisc, BoneLines } from "../../../skeletons/bones";
import { suitePlatformShadow, useSuiteTheme } from "../../../theme/theme-context";
import type { SuiteTheme } from "../../../theme/tokens";

type WashShadow = "mist" | "hairline" | "primary";

/**
 * The lift ends up as elevation, which is what Android draws a shadow from.
 */
const WASH_SHADOWS: Record<WashShadow, [opacity: number, blur: number, y: number, lift: number]> = {
  mist: [0.02, 4, 2, 1],
  hairline: [0.01, 3, 2, 1],
  primary: [0.03, 12, 8, 2],
};

/**
 * Takes the shape from the table and the colour from the theme's card shadow, with primary for an
 * unknown kind. For mist that is an opacity of 0.02, a radius of 4, an offset of 2 downwards and
 * an elevation of 1.
 */
export function washShadowStyle(kind: WashShadow, { shadow }: SuiteTheme) {
  const [shadowOpacity, shadowRadius, height, elevation] =
    WASH_SHADOWS[kind] ?? WASH_SHADOWS.primary;
  return suitePlatformShadow("", {
    shadowColor: shadow.card.shadowColor,
    shadowOpacity,
    shadowRadius,
    shadowOffset: { width: 0, height },
    elevation,
  });
}

type TintedWashProps = {
  children?: ReactNode;
  padding?: number;
  radius?: number;
  row?: boolean;
  gap?: number;
  /** True for the "primary" one. */
  shadow?: boolean | WashShadow;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's style comes last and so wins over the card's own. A radius of 0 is kept, since only
 * a missing one takes the theme's.
 */
export function TintedWash(props: TintedWashProps) {
  const { children, padding = 16, row = false, gap, shadow = false } = props;
  const theme = useSuiteTheme();
  return (
    <View
      style={[
        {
          gap,
          padding,
          borderRadius: props.radius ?? theme.radius.card,
          backgroundColor: theme.colors.primarySurface,
        },
        row && { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
        shadow && washShadowStyle(shadow === true ? "primary" : shadow, theme),
        props.style,
      ]}
    >
      {children}
    </View>
  );
}

/** A face or an icon with two lines of text, each given by its width and height. */
export function DiscAndLines({ disc, lines }: { disc: number; lines: [number, number][] }) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <BoneDisc size={disc} />
      <BoneLines sizes={lines} />
    </View>
  );
}
