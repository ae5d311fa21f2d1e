import { SuiteScreen, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { Platform, ScrollView } from "react-native";

type FootedPageProps = {
  /** Of the scrolling part, its sides included. */
  maxWidth?: number;
  /** Stays above the scrolling part. */
  header?: ReactNode;
  /** Stays below it, such as the bar with the main action; none while there is nothing to do. */
  footer: ReactNode;
  /** Nothing can be touched meanwhile. */
  isBusy?: boolean;
  children: ReactNode;
};

/** A page with text fields, whose main action stays in reach. */
export function FootedPage({ maxWidth, header, footer, isBusy, children }: FootedPageProps) {
  const { space } = useSuiteTheme();
  const { pageGutter } = useSuiteLayout();
  return (
    <SuiteScreen keyboard fullBleed padded={false} includeBottomInset={!footer}>
      {header}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        showsVerticalScrollIndicator={false}
        style={{ flex: 1 }}
        contentContainerStyle={{
          alignSelf: "center",
          width: "100%",
          maxWidth,
          gap: space[16],
          paddingHorizontal: pageGutter,
          paddingTop: header ? space[16] : 0,
          paddingBottom: space[24],
          pointerEvents: isBusy ? "none" : "auto",
        }}
      >
        {children}
      </ScrollView>
      {footer}
    </SuiteScreen>
  );
}
