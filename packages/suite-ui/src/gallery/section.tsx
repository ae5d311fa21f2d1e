import type { ReactNode } from "react";
import { View } from "react-native";

/** What every section gets from the gallery. */
export type SectionProps = { currency: string };

/** Things side by side, as many as fit. */
export function Shelf({ children }: { children: ReactNode }) {
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 }}>
      {children}
    </View>
  );
}
