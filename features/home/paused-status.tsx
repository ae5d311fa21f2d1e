/*
 * Lays out the page of a paused restaurant: when the pause ends, why it was made, two figures
 * about the kitchen, and the buttons to resume or extend. PausedStatus only formats what it is
 * given, while PauseActions holds the one piece of state, whether the duration sheet is open. A
 * pick in that sheet goes straight to onExtend, and the sheet closes after it.
 */
import { SuiteButton, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { type ReactNode, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { figmaEdgePrimaryLabel } from "@/kit/figma-styles";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { SectionLabel } from "@/kit/section-label";
import { useTranslation } from "@/lib/i18n";
import { PauseDurationSheet } from "./pause-duration-sheet";
import { StatusPage } from "./status-page";

export type PausedStatusProps = {
  header: ReactNode;
  reason: string;
  /** Absent while nobody knows when the pause ends. */
  resumeMinutes?: number;
  /**
   * Undefined while the count is not known, which shows as a dash; 0 is a real count and shows as
   * 0.
   */
  queueCount?: number;
  /**
   * Null stands for no average and shows as a dash; the tile tests for exactly that value.
   */
  avgPrepMinutes: number | null;
  /** The restaurant is being opened or paused. */
  busy: boolean;
  onResume: () => void;
  onExtend: (minutes: number) => void;
};

export function PausedStatus(props: PausedStatusProps) {
  // With the default of 0 a missing end and an end 0 minutes away read the same: the lead then
  // says that the restaurant resumes when the user chooses. PauseActions gets the props as they
  // came, without this default.
  const { header, reason, resumeMinutes = 0, queueCount, avgPrepMinutes } = props;
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  const dash = t("suite.restaurant.edge.dash");
  return (
    <StatusPage
      header={header}
      icon="clock"
      title={t("suite.restaurant.edge.paused")}
      lead={
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
          <EdgeIcon name="ellipse" size={8} color={colors.warning} />
          <SuiteText
            variant="bodyLg"
            numberOfLines={2}
            style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}
          >
            {resumeMinutes > 0
              ? t("suite.restaurant.edge.resumeIn", { minutes: resumeMinutes })
              : t("suite.restaurant.edge.resumeWhenYouChoose")}
          </SuiteText>
        </View>
      }
      actions={<PauseActions {...props} />}
    >
      <View style={{ gap: space[4] }}>
        <SectionLabel weight="semi">{t("suite.restaurant.edge.reasonLabel")}</SectionLabel>
        <SuiteText variant="bodyLg" numberOfLines={3}>
          {reason}
        </SuiteText>
      </View>
      <View style={{ gap: space[8] }}>
        <SectionLabel>{t("suite.restaurant.edge.kitchenPulse")}</SectionLabel>
        <View style={{ flexDirection: "row", gap: space[12] }}>
          <PulseTile
            label={t("suite.restaurant.edge.ordersInQueue")}
            value={queueCount === undefined ? dash : String(queueCount)}
          />
          <PulseTile
            label={t("suite.restaurant.edge.avgPrep")}
            value={
              avgPrepMinutes === null
                ? dash
                : t("suite.restaurant.edge.avgPrepValue", { minutes: avgPrepMinutes })
            }
          />
        </View>
      </View>
    </StatusPage>
  );
}

/**
 * Grouped into one accessible element, so that a screen reader says label and value together
 * instead of stopping at each. A long value shrinks to 70 per cent of its size before it is cut
 * off.
 */
function PulseTile({ label, value }: { label: string; value: string }) {
  const { colors, fonts, radius, space } = useSuiteTheme();
  const { isCompact } = useSuiteLayout();
  return (
    <View
      accessible
      accessibilityLabel={`${label}, ${value}`}
      style={{
        flex: 1,
        justifyContent: "space-between",
        minHeight: isCompact ? 76 : 82,
        gap: space[4],
        padding: space[12],
        borderRadius: radius.lg,
        backgroundColor: colors.card,
      }}
    >
      <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText
        variant="headingLg"
        tone="primary"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={{ fontFamily: fonts.bodyExtra }}
      >
        {value}
      </SuiteText>
    </View>
  );
}

type PauseActionsProps = Pick<
  PausedStatusProps,
  "resumeMinutes" | "busy" | "onResume" | "onExtend"
>;

/**
 * While busy, the resume button shows that it is loading and the extend button is disabled, so the
 * sheet can't be opened in the middle of a change.
 */
function PauseActions({ resumeMinutes, busy, onResume, onExtend }: PauseActionsProps) {
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const { width, isCompact } = useSuiteLayout();
  const { fontScale } = useWindowDimensions();
  const [isExtending, setExtending] = useState(false);
  // More minutes would give an end to a restaurant that is closed until further notice.
  const hasEnd = !!resumeMinutes;
  // Set while rendering, so React starts over before it shows a sheet for a pause without an end.
  // The condition is false the second time, which ends the loop. Hiding the sheet by hasEnd alone
  // would let it pop up again once a later pause has an end.
  if (isExtending && !hasEnd) setExtending(false);
  // Side by side from a width of 440, or in a compact window whose letters are hardly enlarged:
  // compact at a font scale of 1 gives a row, at 1.3 a column. The resume button's shorter compact
  // label takes less room there.
  const isRow = width >= 440 || (isCompact && fontScale <= 1.15);
  const label = [figmaEdgePrimaryLabel(theme), { fontFamily: theme.fonts.bodyBold }];
  // In a row both buttons share the width equally. In a column this is false, which a style list
  // ignores; flex would there act on the height.
  const place = isRow && { flex: 1 };
  return (
    <View style={{ flexDirection: isRow ? "row" : "column", gap: theme.space[12] }}>
      <SuiteButton
        label={
          isCompact ? t("suite.restaurant.ops.resume") : t("suite.restaurant.edge.resumeOrders")
        }
        fullWidth
        loading={busy}
        onPress={onResume}
        labelStyle={label}
        style={place}
      />
      <SuiteButton
        label={t("suite.restaurant.edge.extendPause")}
        variant="secondary"
        fullWidth
        disabled={busy || !hasEnd}
        onPress={() => setExtending(true)}
        labelStyle={label}
        style={[{ borderWidth: 1.5 }, place]}
      />
      <PauseDurationSheet
        visible={isExtending}
        title={t("suite.restaurant.edge.extendTitle")}
        onClose={() => setExtending(false)}
        onPick={onExtend}
      />
    </View>
  );
}
