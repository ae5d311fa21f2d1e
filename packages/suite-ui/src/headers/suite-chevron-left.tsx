import { Path, Svg } from "react-native-svg";
import { resolveSuiteIconSize } from "../layout/layout";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteChevronLeftProps = { color: string; size?: number };

export function SuiteChevronLeft({ color, size = 20 }: SuiteChevronLeftProps) {
  const side = resolveSuiteIconSize(size, useSuiteTheme());
  return (
    <Svg width={side} height={side} viewBox="0 0 24 24" fill="none">
      <Path
        d="M15 18l-6-6 6-6"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
