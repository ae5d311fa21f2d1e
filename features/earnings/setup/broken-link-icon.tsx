import Svg, { Path } from "react-native-svg";

/** Two links of a chain that no longer hold each other. */
export const BrokenLinkIcon = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path
      d="M10 6.5 11.8 4.7a4.2 4.2 0 0 1 6 6L16 12.5M14 17.5l-1.8 1.8a4.2 4.2 0 0 1-6-6L8 11.5M4.5 7.5H7M8 4v2.5M19.5 16.5H17M16 20v-2.5"
      stroke={color}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
