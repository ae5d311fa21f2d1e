import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";

type OrderNumberRowProps = {
  orderNumber: string;
  /** A badge or the order's age, at the right end. */
  trailing: ReactNode;
};

/** The first line of each order's card. */
export function OrderNumberRow({ orderNumber, trailing }: OrderNumberRowProps) {
  const { fonts, space } = useSuiteTheme();
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        alignItems: "center",
        justifyContent: "space-between",
        columnGap: space[8],
        rowGap: space[4],
      }}
    >
      <SuiteText
        variant="bodyLg"
        numberOfLines={2}
        style={{ flexShrink: 1, fontFamily: fonts.bodyBold }}
      >
        {`#${orderNumber}`}
      </SuiteText>
      {trailing}
    </View>
  );
}
