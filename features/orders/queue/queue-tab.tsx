/*
 * Draws the pills of the tab strip: a tab with its count, and the link to the history. Both take
 * their shape from usePillStyle, so they stand in one row with the same height and border. The
 * caller says which tab is active, and that turns the colours, the font and the look of the count.
 */
import { SuiteBadge, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useTranslation } from "@/lib/i18n";

type QueueTabProps = {
  label: string;
  count: number;
  active: boolean;
  /** Something in the tab waits for staff. */
  dangerCount: boolean;
  onPress: () => void;
};

/**
 * dangerCount shows only while the tab is inactive, as the active one draws its count as plain
 * text.
 */
export function QueueTab({ label, count, active, dangerCount, onPress }: QueueTabProps) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const pill = usePillStyle(active);
  // Any one digit, and either look of the count, takes the same room, so that no tab moves.
  const minWidth = 2 * space[8] + 11;
  // In the active look the padding takes 2 * (space[8] + 1) of minWidth, which leaves 9 for the
  // digits; a wider count makes the tab grow.
  return (
    <SuitePressable
      accessibilityRole="tab"
      accessibilityLabel={t("suite.restaurant.ops.tabA11y", { label, count })}
      accessibilityState={{ selected: active }}
      haptic="selection"
      onPress={onPress}
      style={[pill, { paddingRight: space[8] }]}
    >
      <SuiteText
        tone={active ? "onPrimary" : "inkSecondary"}
        style={{ fontFamily: active ? fonts.bodyBold : fonts.bodySemi }}
      >
        {label}
      </SuiteText>
      {active ? (
        <SuiteText
          variant="label"
          tone="onPrimary"
          style={{
            minWidth,
            paddingHorizontal: space[8] + 1,
            textAlign: "center",
            fontFamily: fonts.bodyBold,
          }}
        >
          {count}
        </SuiteText>
      ) : (
        <SpokenElsewhere>
          <SuiteBadge
            label={String(count)}
            tone={dangerCount ? "danger" : "neutral"}
            style={{ minWidth, alignSelf: "center", justifyContent: "center" }}
          />
        </SpokenElsewhere>
      )}
    </SuitePressable>
  );
}

/** Stands among the tabs and leads to a screen of its own. */
export function HistoryLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { fonts } = useSuiteTheme();
  // Keeps the inactive look, since a press leaves the queue instead of choosing a part of it.
  const pill = usePillStyle(false);
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.ops.tabHistoryA11y")}
      haptic="selection"
      onPress={onPress}
      style={pill}
    >
      <SuiteText tone="primary" style={{ fontFamily: fonts.bodySemi }}>
        {t("suite.restaurant.ops.tabHistory")}
      </SuiteText>
    </SuitePressable>
  );
}

/**
 * The border is there in both states and only changes its colour, so choosing a tab doesn't resize
 * the pill. Without "as const", "row" and "center" would widen to string, which a style doesn't
 * take.
 */
function usePillStyle(active: boolean) {
  const { colors, control, radius, space } = useSuiteTheme();
  return {
    flexDirection: "row",
    alignItems: "center",
    gap: space[4],
    minHeight: control.touch,
    paddingHorizontal: space[12],
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: active ? colors.primary : colors.border,
    backgroundColor: active ? colors.primary : colors.card,
  } as const;
}
