/*
 * Draws a card with a small label over a larger value. Cards in a row share its width through the
 * flex values, and a long value shrinks to as little as 70% before it is cut off.
 */
import { SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useWindowDimensions } from "react-native";

export type MiniStatProps = { label: string; value: string };

/** One figure of a row of three, which wraps where it must. */
export function MiniStat({ label, value }: MiniStatProps) {
  const { space } = useSuiteTheme();
  // Larger system text widens the card, from 96 to 144 at a scale of 1.5, so that the row wraps
  // sooner; text below the normal size leaves it at 96.
  const { fontScale } = useWindowDimensions();
  return (
    <SuiteCard
      padded={false}
      accessible
      accessibilityLabel={`${label}, ${value}`}
      style={{
        flexGrow: 1,
        flexBasis: "30%",
        minWidth: 96 * Math.max(1, fontScale),
        justifyContent: "space-between",
        gap: space[4],
        paddingVertical: space[12],
        paddingHorizontal: space[8],
      }}
    >
      <SuiteText variant="overline" tone="inkSecondary" numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText variant="title" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
        {value}
      </SuiteText>
    </SuiteCard>
  );
}
