/*
 * Lays out list rows and notice rows in several forms: with a leading glyph, with a trailing
 * badge, as radios, disabled, and without a press handler. Only the branch radios change any
 * state; the other handlers do nothing. The currency comes in through the props and is used for
 * the payout amount alone.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteBadge } from "../cards/suite-badge";
import { formatMinorUnits } from "../money/minor-units";
import { SuiteListRow } from "../rows/suite-list-row";
import { SuiteNoticeRow } from "../rows/suite-notice-row";
import { SuiteGlyph } from "../text/suite-glyph";
import { useSuiteTheme } from "../theme/theme-context";
import type { SectionProps } from "./section";

/**
 * The names are both the React keys and the values compared for the selection, so they must differ
 * from one another.
 */
const BRANCHES = ["Old Town", "Harbour"];

/**
 * The Menu row's accessibilityLabel repeats the words of its badge, so the two have to change
 * together.
 */
export function Rows({ currency }: SectionProps) {
  const { colors, space } = useSuiteTheme();
  // One radio is selected from the first render on, here Old Town. A press stores the name and
  // doesn't toggle it: pressing Harbour twice leaves Harbour selected.
  const [branch, setBranch] = useState(BRANCHES[0]);
  return (
    <>
      <SuiteListRow
        title="Opening hours"
        subtitle="Open until 22:00"
        leading={<SuiteGlyph name="clock" />}
        onPress={() => {}}
      />
      <SuiteListRow
        title="Menu"
        accessibilityLabel="Menu, 3 sold out"
        trailing={<SuiteBadge tone="danger" label="3 sold out" />}
        onPress={() => {}}
      />
      <View accessibilityRole="radiogroup" accessibilityLabel="Branch" style={{ gap: space[12] }}>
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
      </View>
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
        body={`${formatMinorUnits(120_400, currency)} will arrive on Friday.`}
        meta="Yesterday"
        leading={<SuiteGlyph name="wallet" size={20} />}
      />
    </>
  );
}
