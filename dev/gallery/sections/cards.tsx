/*
 * Shows cards, statistics, badges and chips with sample values. Variants and tones that need no
 * special content are mapped from lists, and the exceptions are written out after them. The only
 * state is the chosen number of minutes, which makes four of the chips act as a single choice.
 */
import {
  SuiteBadge,
  type SuiteBadgeTone,
  SuiteCard,
  type SuiteCardVariant,
  SuiteChip,
  SuiteDivider,
  SuiteGlyph,
  SuiteStatCard,
  SuiteText,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { Section, Shelf } from "../section";

/**
 * The inverse variant is left out because its text needs the canvas tone, so it has a card of its
 * own below.
 */
const CARDS: SuiteCardVariant[] = ["raised", "tinted", "flat"];
/**
 * Each tone is also the badge's label and its React key, so a tone may stand here only once.
 */
const BADGES: SuiteBadgeTone[] = ["primary", "gold", "success", "warning", "danger", "neutral"];

export function Cards() {
  // One number for the whole row keeps one chip selected: pressing 30 stores 30, and the
  // comparison then fails for 20. The first value has to be among the choices 15, 20, 30 and 45,
  // or no chip would start selected.
  const [minutes, setMinutes] = useState(20);
  return (
    <Section title="Cards, badges and chips">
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
        <SuiteStatCard label="Revenue" value="£18,420.50" hint="−3 %" hintTone="danger" />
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
    </Section>
  );
}
