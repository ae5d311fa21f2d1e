/*
 * Shows list rows with and without icons, badges and handlers, then notice rows read and unread.
 * Only the branch rows hold state: they act as a radio group over one chosen name. The other
 * handlers are empty.
 */
import {
  SuiteBadge,
  SuiteGlyph,
  SuiteListRow,
  SuiteNoticeRow,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { Section } from "../section";

/**
 * A name is the key, the title and the value that is compared, so two branches of the same name
 * would both be selected.
 */
const BRANCHES = ["Old Town", "Harbour"];

export function Rows() {
  const { colors } = useSuiteTheme();
  // The first branch is chosen from the start. A press sets the name and doesn't toggle it, so
  // pressing the chosen row again leaves it chosen.
  const [branch, setBranch] = useState(BRANCHES[0]);
  return (
    <Section title="Rows">
      <SuiteListRow
        title="Opening hours"
        subtitle="Open until 22:00"
        leading={<SuiteGlyph name="clock" />}
        onPress={() => {}}
      />
      <SuiteListRow
        title="Menu"
        trailing={<SuiteBadge tone="danger" label="3 sold out" />}
        onPress={() => {}}
      />
      {BRANCHES.map((name) => (
        <SuiteListRow
          key={name}
          title={name}
          subtitle="12 Mill Lane"
          accessibilityRole="radio"
          selected={name === branch}
          onPress={() => setBranch(name)}
        />
      ))}
      <SuiteListRow title="Payouts" subtitle="Ask the owner" disabled onPress={() => {}} />
      <SuiteListRow title="Platform fee" subtitle="Taken from each order" />
      <SuiteNoticeRow
        unread
        title="New review"
        body="Five stars from Ada: “The soup came hot, and so did the bread. We will order again.”"
        meta="5 min ago"
        leading={<SuiteGlyph name="star" size={20} color={colors.gold} />}
        leadingBackgroundColor={colors.goldSoft}
      />
      <SuiteNoticeRow
        title="Payout on its way"
        body="£1,204.00 will arrive on Friday."
        meta="Yesterday"
        leading={<SuiteGlyph name="wallet" size={20} />}
      />
    </Section>
  );
}
