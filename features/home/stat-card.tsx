import {
  SuiteCard,
  type SuiteColorName,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { OpsIcon, type OpsIconName } from "@/kit/icons/ops-icon";
import { COMPACT_CARD_WIDTH } from "./stats-strip";

export type StatCardProps = {
  /** Of a fixed width, in a strip that scrolls. */
  compact: boolean;
  label: string;
  value: string;
  hint?: string;
  icon?: OpsIconName;
  valueTone?: "gold";
  hintTone?: "gold" | "primary";
  featured?: boolean;
  dense?: boolean;
};

const LEAST_SCALE = 0.68;
/** Of an average character of a sum, as a part of the letters' size. */
const DIGIT_WIDTH = 0.56;

/** One figure of the day. */
export function StatCard(props: StatCardProps) {
  const { compact, label, value, hint, icon, valueTone, featured = false, dense = false } = props;
  const { colors, fonts, space, type } = useSuiteTheme();
  const { fontScale } = useWindowDimensions();
  const lineLimit = useSuiteLineLimit();
  const tone = (own: SuiteColorName) => (featured ? "onPrimary" : own);
  // A currency that is a word, such as "AED 1,250.00", gets a line of its own.
  const figure = valueTone === "gold" ? value.replace(/\s+/, "\n") : value;
  const longestLine = Math.max(...figure.split("\n").map((line) => line.length));
  const smallestDigit = DIGIT_WIDTH * type.displayMd.size * LEAST_SCALE * Math.max(1, fontScale);
  // A sum that still fits no further shrunk gets a wider card, and the row wraps.
  const minWidth = Math.max(84, longestLine * smallestDigit + 2 * space[12]);
  const hintTone = tone(props.hintTone ?? "inkSubtle");
  return (
    <SuiteCard
      accessible
      accessibilityRole="summary"
      accessibilityLabel={[label, value, hint].filter(Boolean).join(", ")}
      variant={featured ? "inverse" : "raised"}
      padded={false}
      style={{
        ...(compact
          ? { width: COMPACT_CARD_WIDTH, flexGrow: 0, flexShrink: 0 }
          : { flexGrow: 1, flexShrink: 1, flexBasis: "30%", minWidth }),
        minHeight: dense ? 88 : 132,
        gap: space[4],
        paddingVertical: space[12],
        // "Orders today" then has just room enough in a third of a phone's width.
        paddingHorizontal: space[8],
      }}
    >
      <SuiteText
        variant="overline"
        tone={tone("inkMuted")}
        numberOfLines={2}
        // Room for two lines in each card: the figures stand side by side.
        style={{ minHeight: 2 * type.overline.line * fontScale }}
      >
        {label}
      </SuiteText>
      <SuiteText
        variant="displayMd"
        tone={tone(valueTone ?? "ink")}
        // Only there: a sum must not break within its digits.
        numberOfLines={figure.includes("\n") ? 2 : 1}
        adjustsFontSizeToFit
        minimumFontScale={LEAST_SCALE}
        style={{ fontFamily: fonts.bodyExtra }}
      >
        {figure}
      </SuiteText>
      {!!hint && (
        <View
          style={{
            flexDirection: "row",
            alignItems: "center",
            gap: space[4],
            marginTop: "auto",
          }}
        >
          {icon && <OpsIcon name={icon} size={10} color={colors[hintTone]} />}
          <SuiteText
            variant="caption"
            tone={hintTone}
            numberOfLines={lineLimit(2)}
            style={{ flexShrink: 1 }}
          >
            {hint}
          </SuiteText>
        </View>
      )}
    </SuiteCard>
  );
}
