import { useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";

export const COMPACT_CARD_WIDTH = 148;

/** A row of figures; on a watch-sized window one that is scrolled from card to card. */
export function StatsStrip({ compact, children }: { compact: boolean; children: ReactNode }) {
  const { space } = useSuiteTheme();
  const gap = space[8];
  if (!compact)
    return <View style={{ flexDirection: "row", flexWrap: "wrap", gap }}>{children}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={COMPACT_CARD_WIDTH + gap}
      decelerationRate="fast"
      contentContainerStyle={{ gap }}
    >
      {children}
    </ScrollView>
  );
}
