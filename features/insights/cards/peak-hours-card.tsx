/*
 * Shows the time slots of a day as coloured tiles, the stronger the busier. PeakHoursCard lays the
 * slots out in the order given and carries a spoken summary of them all. SlotTile turns each
 * slot's intensity into a look, whose colour names are then resolved by the theme.
 */
import { type SuiteColorName, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { TitledCard } from "./titled-card";

/**
 * intensity only picks the colours; intensityLabel is the text shown and read out.
 */
export type PeakSlot = { key: string; label: string; intensity: string; intensityLabel: string };

export type PeakHoursCardProps = { title: string; slots: PeakSlot[]; accessibilityLabel: string };

type Look = { background: SuiteColorName; border: SuiteColorName; text: SuiteColorName };

/**
 * Serves "low" and any intensity that has no entry in LOOKS.
 */
const QUIET: Look = { background: "skeleton", border: "border", text: "inkSecondary" };
/**
 * Partial makes a lookup possibly undefined, so the type checker keeps asking for the fallback.
 */
const LOOKS: Partial<Record<string, Look>> = {
  peak: { background: "primary", border: "primary", text: "onPrimary" },
  med: { background: "primarySurface", border: "primary", text: "primary" },
};

export function PeakHoursCard({ title, slots, accessibilityLabel }: PeakHoursCardProps) {
  const { space } = useSuiteTheme();
  return (
    <TitledCard
      title={title}
      accessible
      accessibilityRole="summary"
      accessibilityLabel={accessibilityLabel}
    >
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
        {slots.map(({ key, ...slot }) => (
          <SlotTile key={key} {...slot} />
        ))}
      </View>
    </TitledCard>
  );
}

/**
 * React keeps key to itself and does not pass it on, hence the Omit. Three tiles of 31% take 93%
 * of a row and leave the rest to the gaps. Where 92 points each do not fit, fewer share a row.
 */
function SlotTile({ label, intensity, intensityLabel }: Omit<PeakSlot, "key">) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  const look = LOOKS[intensity] ?? QUIET;
  return (
    <View
      accessible
      accessibilityLabel={`${label}, ${intensityLabel}`}
      style={{
        flexGrow: 1,
        flexBasis: "31%",
        minWidth: 92,
        minHeight: 72,
        alignItems: "center",
        justifyContent: "center",
        gap: space[4],
        padding: space[8],
        borderWidth: 1,
        borderRadius: radius.lg,
        borderColor: colors[look.border],
        backgroundColor: colors[look.background],
      }}
    >
      <SuiteText
        tone={look.text}
        numberOfLines={2}
        style={{ textAlign: "center", fontFamily: fonts.bodyBold }}
      >
        {label}
      </SuiteText>
      <SuiteText
        variant="caption"
        tone={look.text}
        numberOfLines={2}
        style={{ textAlign: "center", opacity: 0.85 }}
      >
        {intensityLabel}
      </SuiteText>
    </View>
  );
}
