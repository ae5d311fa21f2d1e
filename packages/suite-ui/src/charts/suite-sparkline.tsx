/*
 * Draws a series of numbers as a small line that fills the width it is given. The width is known
 * after the first layout, so nothing is drawn until then.
 */
import { useState } from "react";
import { View } from "react-native";
import Svg, { Polyline } from "react-native-svg";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteSparklineProps = {
  data: number[];
  height?: number;
  tone?: "primary" | "gold";
  accessibilityLabel?: string;
};

/**
 * Room kept free on each side, so that the 2 wide stroke and its round ends aren't cut off.
 */
const EDGE = 2;

export function SuiteSparkline({
  data,
  height = 40,
  tone = "primary",
  accessibilityLabel = "Trend",
}: SuiteSparklineProps) {
  const { colors } = useSuiteTheme();
  const [width, setWidth] = useState(0);
  const series = data.length > 0 ? data : [0];
  const lowest = Math.min(...series);
  // A flat series has a range of 0, and the 1 avoids dividing by it; its line then lies at the
  // bottom.
  const range = Math.max(...series) - lowest || 1;
  const points = series.map((value, index) => {
    const along = series.length === 1 ? undefined : index / (series.length - 1);
    const x = along === undefined ? width / 2 : EDGE + along * Math.max(0, width - 2 * EDGE);
    // Higher values get a smaller y. At height 40, the data 2, 4, 3 gives 38, 2 and 20.
    const y = height - EDGE - ((value - lowest) / range) * Math.max(0, height - 2 * EDGE);
    return `${x},${y}`;
  });
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height }}
    >
      {width > 0 && (
        <Svg width={width} height={height}>
          <Polyline
            // The last one twice: a line from a point to itself is a dot, a lone point is nothing.
            points={[...points, points.at(-1)].join(" ")}
            fill="none"
            stroke={colors[tone]}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      )}
    </View>
  );
}
