import Svg, { Path } from "react-native-svg";

export const TrendingUpMark = ({ color }: { color: string }) => (
  // In a browser a long text beside it would squeeze it.
  <Svg width={12} height={12} viewBox="0 0 12 12" fill="none" aria-hidden style={{ flexShrink: 0 }}>
    <Path
      d="M1 8.5 4.25 5.25l2.5 2.5L11 3.5M11 6.5v-3H8"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
