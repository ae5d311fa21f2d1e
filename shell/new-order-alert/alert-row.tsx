/*
 * Lays a muted label and a bold, right-aligned value at the two ends of a line, and lets the value
 * drop below when they don't fit side by side.
 */
import { SuiteText, type SuiteTextProps, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";

type AlertRowProps = Pick<SuiteTextProps, "tone" | "variant"> & { label: string; value: string };

/**
 * A "priceLg" value stays on one line and shrinks, to 60% at the least; other variants keep their
 * size and may take two lines.
 */
export function AlertRow({ label, value, tone, variant = "bodyLg" }: AlertRowProps) {
  const theme = useSuiteTheme();
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        justifyContent: "space-between",
        alignItems: "center",
        gap: theme.space[8],
      }}
    >
      <SuiteText tone="inkMuted" numberOfLines={2} style={{ flexShrink: 1 }}>
        {label}
      </SuiteText>
      <SuiteText
        variant={variant}
        tone={tone}
        numberOfLines={variant === "priceLg" ? 1 : 2}
        adjustsFontSizeToFit={variant === "priceLg"}
        minimumFontScale={0.6}
        style={{ flexShrink: 1, textAlign: "right", fontFamily: theme.fonts.bodyBold }}
      >
        {value}
      </SuiteText>
    </View>
  );
}
