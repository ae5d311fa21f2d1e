/*
 * Shows the page title as a level-one heading of at most two lines, under a short gold bar that is
 * mere decoration and therefore hidden from screen readers.
 */
import { SuiteEnter, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";

export function InsightsHeader({ title }: { title: string }) {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <SuiteEnter variant="hero" style={{ gap: space[8] }}>
      <View
        aria-hidden
        style={{ width: 32, height: 4, borderRadius: radius.pill, backgroundColor: colors.gold }}
      />
      <SuiteText variant="displayMd" accessibilityRole="header" aria-level={1} numberOfLines={2}>
        {title}
      </SuiteText>
    </SuiteEnter>
  );
}
