/*
 * Shows the payment provider's name and icon beside a badge for the phase of the account's setup.
 * The phase is used twice: it looks up the badge's colour in `TONES` and ends the message key of
 * its words.
 */
import {
  SuiteBadge,
  type SuiteBadgeTone,
  SuiteCard,
  SuiteIconTile,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { useTranslation } from "@/lib/i18n";
import type { ConnectPhase } from "../model";

/**
 * A new phase needs a tone here, which the compiler asks for, and a message under `phaseBadge`.
 */
const TONES: Record<ConnectPhase, SuiteBadgeTone> = {
  not_started: "neutral",
  in_progress: "warning",
  needs_info: "gold",
  stub: "warning",
  complete: "success",
};

export function ProviderCard({ phase }: { phase: ConnectPhase }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  // The words' least width grows with the reader's text size: 96 at a font scale of 1, 144 at 1.5.
  // A fixed width would squeeze large text before the row wraps.
  const { fontScale } = useWindowDimensions();
  const name = t("suite.restaurant.earnings.stripe");
  return (
    <SuiteCard
      variant="tinted"
      style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[12] }}
    >
      <View accessible accessibilityRole="image" accessibilityLabel={name}>
        <SuiteIconTile side={44} radius={radius.lg} color={colors.card}>
          <SettingsIcon name="creditCard" size={24} color={colors.primary} />
        </SuiteIconTile>
      </View>
      {/* With less room than its words need the badge goes below. */}
      <View style={{ flex: 1, minWidth: 96 * fontScale }}>
        <SuiteText variant="title">{name}</SuiteText>
        <SuiteText variant="caption" tone="inkMuted">
          {t("suite.restaurant.earnings.stripeSub")}
        </SuiteText>
      </View>
      <SuiteBadge
        tone={TONES[phase]}
        label={t(`suite.restaurant.earnings.phaseBadge.${phase}`)}
        style={{ alignSelf: "center" }}
      />
    </SuiteCard>
  );
}
