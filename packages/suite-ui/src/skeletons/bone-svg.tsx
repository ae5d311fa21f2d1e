/*
 * Shows a skeleton drawing in the theme's colours, pulsing while content loads. The drawing is
 * recoloured as text before it is parsed.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { SvgXml } from "react-native-svg";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColors } from "../theme/tokens";
import { SuiteSkeletonPulse } from "./suite-skeleton-pulse";

export type BoneSvgProps = {
  /** One of `skeletonXml`. */
  xml: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};

export function BoneSvg({ xml, width, height, style }: BoneSvgProps) {
  const { colors } = useSuiteTheme();
  return (
    <SuiteSkeletonPulse style={style}>
      {/* Without its style: a phone knows no display "block" and would note an error for each. */}
      <SvgXml xml={recolorBone(xml, colors)} override={{ width, height, style: undefined }} />
    </SuiteSkeletonPulse>
  );
}

/**
 * Matches exact text, so a drawing must write its colours in these capitals and quotes. The steps
 * run in order: a theme colour equal to a later pattern would be replaced again.
 */
export function recolorBone(xml: string, colors: SuiteColors): string {
  return xml
    .replaceAll("#C8EBD9", colors.primaryTint)
    .replaceAll("#F0F5F2", colors.skeleton)
    .replaceAll("#F2FAF6", colors.canvas)
    .replaceAll('fill="white"', `fill="${colors.card}"`);
}
