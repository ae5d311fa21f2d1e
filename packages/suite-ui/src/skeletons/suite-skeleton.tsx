/*
 * Draws one block of a loading layout, a `SuiteSkeletonPulse` with a size, a radius and a theme
 * colour.
 */
import type { DimensionValue, StyleProp, ViewStyle } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import { SuiteSkeletonPulse } from "./suite-skeleton-pulse";

export type SuiteSkeletonTone = "bone" | "strong" | "media" | "map" | "tint";

export type SuiteSkeletonProps = {
  width?: DimensionValue;
  height?: number;
  /**
   * Left out, it becomes the theme's small radius; 0 is kept and gives square corners.
   */
  radius?: number;
  tone?: SuiteSkeletonTone;
  /**
   * Applied last, so it can override the size, the radius and the colour.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Typed as a `Record`, so a new tone won't compile without a colour. A tone unknown at run time
 * falls back to `skeleton`.
 */
const COLORS: Record<SuiteSkeletonTone, SuiteColorName> = {
  bone: "skeleton",
  strong: "skeletonStrong",
  media: "skeletonMedia",
  map: "skeletonMap",
  tint: "primaryTint",
};

export function SuiteSkeleton({
  width = "100%",
  height = 16,
  radius,
  tone = "bone",
  style,
}: SuiteSkeletonProps) {
  const theme = useSuiteTheme();
  return (
    <SuiteSkeletonPulse
      style={[
        {
          width,
          height,
          borderRadius: radius ?? theme.radius.sm,
          backgroundColor: theme.colors[COLORS[tone] ?? "skeleton"],
        },
        style,
      ]}
    />
  );
}
