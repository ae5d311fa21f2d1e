import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";

/** The amount at a row's end; those of the rows below end in the same line. */
export function RowAmount({ amount, children }: { amount: string; children?: ReactNode }) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ alignItems: "flex-end", gap: space[4] }}>
      <SuiteText variant="price" numberOfLines={1} style={{ fontVariant: ["tabular-nums"] }}>
        {amount}
      </SuiteText>
      {/* A badge by itself keeps to the left. */}
      <View>{children}</View>
    </View>
  );
}
