/*
 * Draws a named path as an outline in the colour it is given, without the recolouring step or a
 * theme default, so the caller must pass one.
 */
import Svg, { Path } from "react-native-svg";

/**
 * Each path is laid out for the 24 by 24 view box. The stroke of 1.8 scales with it: at size 32 it
 * comes out 2.4 wide.
 */
const PATHS = {
  dashboard: "M4 4h7v9H4V4Zm0 12.5h7V20H4v-3.5ZM14 4h6v3.5h-6V4Zm0 7h6v9h-6v-9Z",
  orders:
    "M8.5 5H6.5A1.5 1.5 0 0 0 5 6.5v13A1.5 1.5 0 0 0 6.5 21h11a1.5 1.5 0 0 0 1.5-1.5v-13A1.5 1.5 0 0 0 17.5 5h-2M8.5 3.5h7v3.5h-7V3.5ZM8.5 12h7m-7 4.5h7",
  menu: "M2.6 6.6L5.8 9.7A2.8 2.8 0 0 0 9.7 5.8L6.6 2.6M4.6 4.6L19.4 19.4M4.6 19.4L19.4 4.6C19.8 9.2 15.9 13.1 10.6 13.4",
  analytics: "M4 20.5h16M6.5 17v-5m5.5 5V5m5.5 12V9",
  settings:
    "M12 15a3 3 0 1 0 0-6 3 3 0 0 0 0 6Zm-1.5-12h3l.5 2.5 2 1.2 2.5-.8 1.5 2.6-2 1.7v2.3l2 1.7-1.5 2.6-2.5-.8-2 1.2-.5 2.5h-3l-.5-2.5-2-1.2-2.5.8L4 14.2l2-1.7v-2.3L4 8.5l1.5-2.6 2.5.8 2-1.2.500-2.5Z",
} as const;

export type TabIconName = keyof typeof PATHS;

type TabIconProps = { name: TabIconName; size: number; color: string };

export const TabIcon = ({ name, size, color }: TabIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path
      d={PATHS[name]}
      stroke={color}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
