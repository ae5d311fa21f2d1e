/*
 * Shows returning and new guests side by side as two tiles in a titled card. The texts arrive
 * finished from the caller, so nothing is counted or formatted here. CohortCard fixes the colours
 * of each tile, and CohortTile looks those names up in the theme.
 */
import { type SuiteColorName, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { TitledCard } from "./titled-card";

export type CohortCardProps = {
  title: string;
  repeatLabel: string;
  repeatValue: string;
  newLabel: string;
  newValue: string;
};

export function CohortCard(props: CohortCardProps) {
  const { space } = useSuiteTheme();
  return (
    <TitledCard title={props.title}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
        <CohortTile
          label={props.repeatLabel}
          value={props.repeatValue}
          background="canvas"
          tone="ink"
        />
        <CohortTile
          label={props.newLabel}
          value={props.newValue}
          background="primarySurface"
          tone="primary"
        />
      </View>
    </TitledCard>
  );
}

type CohortTileProps = {
  label: string;
  value: string;
  background: SuiteColorName;
  tone: SuiteColorName;
};

/**
 * Label and value are read out as one item. Two tiles of 45% leave a tenth of the row for the gap
 * and then grow to fill it; where they do not fit, the second wraps below. A long value shrinks to
 * 70% of its size at most before it is cut.
 */
function CohortTile({ label, value, background, tone }: CohortTileProps) {
  const { colors, radius, space } = useSuiteTheme();
  return (
    <View
      accessible
      accessibilityLabel={`${label}, ${value}`}
      style={{
        flexGrow: 1,
        flexShrink: 1,
        flexBasis: "45%",
        justifyContent: "space-between",
        minHeight: 92,
        gap: space[4],
        padding: space[12],
        borderRadius: radius.lg,
        backgroundColor: colors[background],
      }}
    >
      <SuiteText variant="caption" tone="inkMuted">
        {label}
      </SuiteText>
      <SuiteText
        variant="displayMd"
        tone={tone}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
      >
        {value}
      </SuiteText>
    </View>
  );
}
