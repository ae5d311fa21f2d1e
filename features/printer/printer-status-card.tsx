/*
 * Shows the printer's state as a badge beside the time of its last test page. Both come from the
 * stored prefs passed in as props; nothing here contacts the printer. The probe result picks one
 * of three fixed statuses, whose label, tone and dot colour are resolved when the card is drawn.
 */
import {
  SuiteBadge,
  type SuiteBadgeTone,
  SuiteCard,
  type SuiteColorName,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import type { PrinterPrefs } from "@/lib/printing/printer-prefs";
import { lastPrintLabel } from "./last-print-label";

/**
 * The label is a message key and the dot a colour name, not finished values, so the constants
 * below can stand outside the component and still follow language and theme.
 */
type Status = { label: MessageKey; tone: SuiteBadgeTone; dot: SuiteColorName };

const ONLINE: Status = { label: "suite.restaurant.edge.online", tone: "primary", dot: "primary" };
const OFFLINE: Status = { label: "suite.restaurant.edge.offline", tone: "danger", dot: "danger" };
const UNKNOWN: Status = {
  label: "suite.restaurant.edge.printerNotChecked",
  tone: "neutral",
  dot: "inkMuted",
};

/** Whether the printer answered when it was last tried, and when it last printed a test page. */
export function PrinterStatusCard({ lastProbeOk, lastTestAt }: PrinterPrefs) {
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  // The text column's least width grows with the user's font size: 96 at scale 1, 144 at 1.5. When
  // the badge no longer fits beside it, the row wraps.
  const { fontScale } = useWindowDimensions();
  // A check or a failed print leaves lastTestAt as it was, so an older print can stand here beside
  // an offline badge.
  const lastPrint = useByTheClock(() => lastPrintLabel(lastTestAt, t));
  // Undefined must be told apart from false, or a printer that was never tried would show as
  // offline.
  const status = lastProbeOk === undefined ? UNKNOWN : lastProbeOk ? ONLINE : OFFLINE;
  return (
    <SuiteCard
      style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[12] }}
    >
      <View
        style={{
          width: 44,
          height: 44,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: 22,
          backgroundColor: colors.primarySurface,
        }}
      >
        <EdgeIcon name="printer" size={22} />
      </View>
      <View style={{ flex: 1, minWidth: 96 * fontScale, gap: space[2] }}>
        <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodyBold }}>
          {t("suite.restaurant.edge.printerName")}
        </SuiteText>
        <SuiteText variant="caption" tone="inkMuted">
          {lastPrint}
        </SuiteText>
      </View>
      <SuiteBadge
        label={t(status.label)}
        tone={status.tone}
        icon={<EdgeIcon name="ellipse" size={8} color={colors[status.dot]} />}
        style={{ alignSelf: "center" }}
      />
    </SuiteCard>
  );
}
