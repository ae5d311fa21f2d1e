/*
 * Draws values as upright bars with a label under each, scaled to the highest one. The width is
 * known only after layout: the first render leaves the plot empty at its full height, `onLayout`
 * stores the width, and the next render draws the bars. To a screen reader the chart is one image,
 * by default named by its labels and values.
 */
import { useState } from "react";
import { View } from "react-native";
import Svg, { Rect } from "react-native-svg";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteBarDatum = { label: string; value: number };

export type SuiteBarChartProps = {
  data: SuiteBarDatum[];
  height?: number;
  tone?: "primary" | "gold";
  accessibilityLabel?: string;
};

/** The gap and the line of labels under the bars. */
const LABEL_ROOM = 22;

export function SuiteBarChart({
  data,
  height = 140,
  tone = "primary",
  accessibilityLabel = data.map(({ label, value }) => `${label} ${value}`).join(", "),
}: SuiteBarChartProps) {
  const { colors, radius, space } = useSuiteTheme();
  const [width, setWidth] = useState(0);
  const gap = space[8];
  // The default height of 140 leaves 118 for the bars. They keep at least 32, however small the
  // height asked for.
  const plot = Math.max(32, height - LABEL_ROOM);
  // The 0 covers an empty list, for which `Math.max` alone would give -Infinity.
  const highest = Math.max(0, ...data.map(({ value }) => value));
  // At least 1, so that an empty list doesn't divide by zero below.
  const count = Math.max(data.length, 1);
  // There is one gap fewer than bars: a width of 300 with four bars and gaps of 8 gives (300 - 24)
  // / 4 = 69.
  const bar = Math.max(6, (width - gap * (count - 1)) / count);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ gap }}
    >
      <View style={{ height: plot }}>
        {width > 0 && (
          <Svg width={width} height={plot}>
            {data.map(({ label, value }, index) => {
              // SVG counts y downwards, so a bar starts at `plot - tall` to stand on the bottom
              // line: 5 of a highest 10 in a plot of 118 is 59 tall and starts at 59. A negative
              // value gets no height.
              const tall = highest > 0 ? Math.max(0, (value / highest) * plot) : 0;
              return (
                <Rect
                  key={`${label}-${index}`}
                  x={index * (bar + gap)}
                  y={plot - tall}
                  width={bar}
                  height={tall}
                  rx={radius.sm}
                  fill={colors[tone]}
                />
              );
            })}
          </Svg>
        )}
      </View>
      <View style={{ flexDirection: "row", gap }}>
        {data.map(({ label }, index) => (
          <SuiteText
            key={`${label}-${index}`}
            variant="overline"
            tone="inkMuted"
            numberOfLines={1}
            // Each has only the width of its bar: larger ones would be cut to a letter.
            maxFontSizeMultiplier={1.3}
            style={{ flex: 1, textAlign: "center" }}
          >
            {label}
          </SuiteText>
        ))}
      </View>
    </View>
  );
}
