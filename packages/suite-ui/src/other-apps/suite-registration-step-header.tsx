/*
 * Shows a title with a counter such as "2 / 4" and, below them, a bar with one segment per step.
 * Counter, segments and the values for screen readers come from the same rounded and clamped pair,
 * so they agree.
 */
import { View } from "react-native";
import { headingLevel } from "../headers/heading-level";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteRegistrationStepHeaderProps = {
  /** Counted from 1. */
  current: number;
  total: number;
  title: string;
  /** What the bar of steps is called. */
  accessibilityLabel?: string;
};

export function SuiteRegistrationStepHeader({
  current,
  total,
  title,
  accessibilityLabel,
}: SuiteRegistrationStepHeaderProps) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  // At least one step remains, so a total of 0 shows as "1 / 1". A total of 2.6 becomes 3.
  const steps = Math.max(1, Math.round(total));
  // The total is settled first because it caps the step: with 4 steps, 7 becomes 4 and 0 becomes
  // 1.
  const step = Math.min(steps, Math.max(1, Math.round(current)));
  // A segment is filled while its index, counted from 0, is below the step. Step 2 of 4 fills 0
  // and 1, so the current step counts as filled.
  return (
    <View style={{ gap: space[12] }}>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "space-between",
          gap: space[12],
        }}
      >
        <SuiteText {...headingLevel(2)} variant="heading" numberOfLines={2} style={{ flex: 1 }}>
          {title}
        </SuiteText>
        <View
          style={{
            minWidth: 56,
            minHeight: 34,
            paddingHorizontal: space[8],
            alignItems: "center",
            justifyContent: "center",
            borderRadius: radius.pill,
            backgroundColor: colors.primarySurface,
          }}
        >
          <SuiteText variant="caption" tone="primary" style={{ fontFamily: fonts.bodyBold }}>
            {`${step} / ${steps}`}
          </SuiteText>
        </View>
      </View>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={1}
        aria-valuemax={steps}
        aria-valuenow={step}
        style={{ flexDirection: "row", gap: space[8] }}
      >
        {Array.from({ length: steps }, (_, index) => (
          <View
            key={index}
            style={{
              flex: 1,
              height: 6,
              borderRadius: radius.pill,
              backgroundColor: index < step ? colors.primary : colors.border,
            }}
          />
        ))}
      </View>
    </View>
  );
}
