import { SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { Platform } from "react-native";

export type MiniStatProps = { label: string; value: string };

/** What the narrowest card holds in full size. */
const ROOM = 9;
const LEAST_SCALE = 0.7;

/** One figure of a row of three, which wraps where it must. */
export function MiniStat({ label, value }: MiniStatProps) {
  const { space, type } = useSuiteTheme();
  // A browser doesn't shrink a text to fit.
  const scale = Platform.OS === "web" ? Math.min(1, ROOM / value.length) : 1;
  return (
    <SuiteCard
      padded={false}
      accessible
      accessibilityLabel={`${label}, ${value}`}
      style={{
        flexGrow: 1,
        flexBasis: "30%",
        minWidth: 96,
        justifyContent: "space-between",
        gap: space[4],
        paddingVertical: space[12],
        paddingHorizontal: space[8],
      }}
    >
      <SuiteText variant="overline" tone="inkSecondary" numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText
        variant="title"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={LEAST_SCALE}
        style={{ fontSize: type.title.size * Math.max(LEAST_SCALE, scale) }}
      >
        {value}
      </SuiteText>
    </SuiteCard>
  );
}
