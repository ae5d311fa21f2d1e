import { SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View, type ViewProps } from "react-native";

type TitledCardProps = ViewProps & {
  title: string;
  /** At the right of the title, or below it where there is no room. */
  trailing?: ReactNode;
};

/** A card of details under the key figures. */
export function TitledCard({ title, trailing, children, ...card }: TitledCardProps) {
  const { space } = useSuiteTheme();
  return (
    <SuiteCard {...card} style={{ flexGrow: 1, gap: space[12] }}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[8] }}>
        <SuiteText
          variant="title"
          accessibilityRole="header"
          aria-level={2}
          numberOfLines={2}
          style={{ flexGrow: 1, flexShrink: 1 }}
        >
          {title}
        </SuiteText>
        {trailing}
      </View>
      {children}
    </SuiteCard>
  );
}

/** Stands where a card has nothing to show. */
export const EmptyNote = ({ children }: { children: string }) => (
  <SuiteText tone="inkMuted" numberOfLines={3}>
    {children}
  </SuiteText>
);
