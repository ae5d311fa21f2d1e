/*
 * Shows sample cards, figures, badges, a divider and chips with fixed texts. The one thing that
 * changes is the chosen number of minutes, which the row of chips reads and sets. The currency
 * comes from the gallery's section props and reaches just the revenue figure.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteBadge, type SuiteBadgeTone } from "../cards/suite-badge";
import { SuiteCard, type SuiteCardVariant } from "../cards/suite-card";
import { SuiteChip } from "../cards/suite-chip";
import { SuiteDivider } from "../cards/suite-divider";
import { SuiteStatCard } from "../cards/suite-stat-card";
import { formatMinorUnits } from "../money/minor-units";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { type SectionProps, Shelf } from "./section";

/**
 * The inverse variant is missing on purpose of the loop below: its text needs the canvas tone, so
 * it is drawn separately.
 */
const CARDS: SuiteCardVariant[] = ["raised", "tinted", "flat"];
/**
 * Each tone doubles as key and label of its badge, so the names must stay unique.
 */
const BADGES: SuiteBadgeTone[] = ["primary", "gold", "success", "warning", "danger", "neutral"];

export function Cards({ currency }: SectionProps) {
  // Starts on one of the choices offered below, so a chip is selected from the first drawing. As a
  // single number is kept, pressing 30 also clears 20.
  const [minutes, setMinutes] = useState(20);
  // The revenue is given in minor units: 1,842,050 stands for 18,420.50 in a currency with two
  // decimals. The other figures are ready-made strings and don't follow the currency.
  return (
    <>
      {CARDS.map((variant) => (
        <SuiteCard key={variant} variant={variant}>
          <SuiteText>{`A ${variant} card`}</SuiteText>
        </SuiteCard>
      ))}
      <SuiteCard variant="inverse">
        <SuiteText tone="canvas">An inverse card</SuiteText>
      </SuiteCard>
      <View style={{ flexDirection: "row", gap: 12 }}>
        <SuiteStatCard label="Active" value="3" hint="2 end today" hintTone="warning" />
        <SuiteStatCard label="Redeemed" value="1,204" hint="+12 %" />
        <SuiteStatCard
          label="Revenue"
          value={formatMinorUnits(1_842_050, currency)}
          hint="−3 %"
          hintTone="danger"
        />
      </View>
      <Shelf>
        {BADGES.map((tone) => (
          <SuiteBadge key={tone} tone={tone} label={tone} />
        ))}
        <SuiteBadge
          label="A label that is too long for its line and is cut short at the end of it"
          icon={<SuiteGlyph name="clock" size={14} />}
        />
      </Shelf>
      <SuiteDivider />
      <Shelf>
        {[15, 20, 30, 45].map((choice) => (
          <SuiteChip
            key={choice}
            label={`${choice} min`}
            selected={choice === minutes}
            onPress={() => setMinutes(choice)}
          />
        ))}
        <SuiteChip label="Sold out" disabled onPress={() => {}} />
      </Shelf>
      <Shelf>
        <SuiteChip label="Vegan" density="compact" />
        <SuiteChip label="Nuts" density="compact" selected showSelectedMark={false} />
        <SuiteChip label="S" density="compact" />
      </Shelf>
    </>
  );
}
