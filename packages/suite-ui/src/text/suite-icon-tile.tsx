import type { ReactNode } from "react";
import { View } from "react-native";

export type SuiteIconTileProps = {
  side: number;
  radius: number;
  color: string;
  borderColor?: string;
  children: ReactNode;
};

/** A small square or disc with an icon, which tells nothing that the texts beside it don't. */
export function SuiteIconTile({ side, radius, color, borderColor, children }: SuiteIconTileProps) {
  return (
    <View
      aria-hidden
      style={{
        width: side,
        height: side,
        flexShrink: 0,
        alignItems: "center",
        justifyContent: "center",
        borderWidth: borderColor ? 1 : 0,
        borderColor,
        borderRadius: radius,
        backgroundColor: color,
      }}
    >
      {children}
    </View>
  );
}
