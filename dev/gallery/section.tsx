/*
 * Gives the gallery's sections their common layout: a title with the header role above a column of
 * children, and a row that wraps for small things. Both set a gap of 12, so children need no
 * margins.
 */
import { SuiteText } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={{ gap: 12 }}>
      <SuiteText accessibilityRole="header" variant="displaySm">
        {title}
      </SuiteText>
      {children}
    </View>
  );
}

/** Things side by side, as many as fit. */
export function Shelf({ children }: { children: ReactNode }) {
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 }}>
      {children}
    </View>
  );
}
