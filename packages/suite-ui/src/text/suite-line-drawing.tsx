import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";

export type SuiteLineDrawingProps = {
  path: string;
  size: number;
  color: string;
  strokeWidth?: number;
  /** The side of the square that the path is drawn on. */
  box?: number;
};

/** Lines with round ends. They tell nothing by themselves, and keep their size in a tight row. */
export function SuiteLineDrawing({
  path,
  size,
  color,
  strokeWidth = 2,
  box = 24,
}: SuiteLineDrawingProps) {
  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox={`0 0 ${box} ${box}`}
      fill="none"
      style={styles.drawing}
    >
      <Path
        d={path}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });
