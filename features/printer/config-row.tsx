/*
 * Lays out one line of the printer's settings: the title takes the width that the control leaves
 * and so pushes it to the right end. The row grows beyond its least height when the title wraps.
 */
import { SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";

export type ConfigRowProps = {
  title: string;
  /** The control at the right end. */
  children: ReactNode;
};

export function ConfigRow({ title, children }: ConfigRowProps) {
  const { fonts, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  return (
    <View
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: 64,
        paddingVertical: space[8],
      }}
    >
      <SuiteText numberOfLines={lineLimit(2)} style={{ flex: 1, fontFamily: fonts.bodySemi }}>
        {title}
      </SuiteText>
      {children}
    </View>
  );
}
