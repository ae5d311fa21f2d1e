/*
 * Draws the chart components from two fixed lists and one counter of packed orders. The counter
 * feeds the progress bar and both rings as a fraction of 12, and the button moves it, so the three
 * change together. The weekly charts don't depend on it: they read the constant lists on every
 * draw.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteButton } from "../buttons/suite-button";
import { SuiteStatCard } from "../cards/suite-stat-card";
import { SuiteBarChart } from "../charts/suite-bar-chart";
import { SuiteProgressBar } from "../charts/suite-progress-bar";
import { SuiteProgressRing } from "../charts/suite-progress-ring";
import { SuiteRail } from "../charts/suite-rail";
import { SuiteSparkline } from "../charts/suite-sparkline";
import { formatMinorUnits } from "../money/minor-units";
import { type SectionProps, Shelf } from "./section";

/**
 * Paired with DAYS by position, so Monday has 18 orders and Saturday the peak of 57. Keep both
 * lists the same length and order; a day without a number is drawn as 0.
 */
const ORDERS = [18, 24, 21, 30, 42, 57, 49];
const DAYS = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"];

export function Charts({ currency }: SectionProps) {
  // Starts at 9, so progress is 9 / 12 = 0.75. The button counts 10, 11, 12 and then returns to 0,
  // which keeps progress between 0 and 1.
  const [done, setDone] = useState(9);
  return (
    <>
      <SuiteProgressBar progress={done / 12} accessibilityLabel="Orders packed" />
      <Shelf>
        <SuiteProgressRing progress={done / 12} accessibilityLabel="Orders packed" />
        <SuiteProgressRing
          progress={done / 12}
          size={120}
          tone="gold"
          current={done}
          goal={12}
          caption="packed"
          accessibilityLabel="Orders packed"
        />
      </Shelf>
      <SuiteButton
        label="Pack one more"
        variant="secondary"
        onPress={() => setDone(done < 12 ? done + 1 : 0)}
      />
      <SuiteBarChart data={DAYS.map((label, day) => ({ label, value: ORDERS[day] ?? 0 }))} />
      <SuiteSparkline data={ORDERS} tone="gold" accessibilityLabel="Orders rise to the weekend" />
      <SuiteRail snap itemWidth={150} accessibilityLabel="Revenue by day">
        {DAYS.map((day, index) => (
          <View key={day} style={{ width: 150 }}>
            <SuiteStatCard label={day} value={formatMinorUnits((index + 1) * 41_250, currency)} />
          </View>
        ))}
      </SuiteRail>
    </>
  );
}
