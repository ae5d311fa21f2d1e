/*
 * Draws a banner with two stacked buttons below it for a connect phase other than complete. The
 * phase picks one row of a table, which holds the banner's tone and the message keys for its texts
 * and the main button; the keys are translated at render. No state is held here: the caller says
 * whether work is under way and gets the presses through two callbacks.
 */
import { SuiteBanner, type SuiteBannerTone, SuiteButton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import type { ConnectPhase } from "../model";

/**
 * The table below has no row for "complete", so a caller has to rule that phase out before it
 * renders this.
 */
type UnfinishedPhase = Exclude<ConnectPhase, "complete">;

type UnfinishedAccountProps = {
  phase: UnfinishedPhase;
  /**
   * While true, the main button shows its loading state and the way out is disabled.
   */
  isBusy: boolean;
  onOpen: () => void;
  onLater: () => void;
};

/** What the payment provider still needs, and the way there. */
export function UnfinishedAccount({ phase, isBusy, onOpen, onLater }: UnfinishedAccountProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { title, body, button, tone } = TEXTS[phase];
  return (
    <>
      <SuiteBanner compact tone={tone} title={t(title)} body={t(body)} />
      <View style={{ gap: space[8] }}>
        <SuiteButton fullWidth label={t(button)} loading={isBusy} onPress={onOpen} />
        <SuiteButton
          fullWidth
          variant="ghost"
          label={t("suite.restaurant.earnings.notNow")}
          disabled={isBusy}
          onPress={onLater}
        />
      </View>
    </>
  );
}

type Texts = Record<"title" | "body" | "button", MessageKey> & { tone: SuiteBannerTone };

/**
 * Keyed by phase, so a phase added to the model fails type checking until it has a row here.
 */
const TEXTS: Record<UnfinishedPhase, Texts> = {
  not_started: {
    title: "suite.restaurant.earnings.stateNotStartedTitle",
    body: "suite.restaurant.earnings.stateNotStartedBody",
    button: "suite.restaurant.earnings.stateNotStartedCta",
    tone: "info",
  },
  in_progress: {
    title: "suite.restaurant.earnings.stateInProgressTitle",
    body: "suite.restaurant.earnings.stateInProgressBody",
    button: "suite.restaurant.earnings.stateInProgressCta",
    tone: "warning",
  },
  needs_info: {
    title: "suite.restaurant.earnings.stateNeedsInfoTitle",
    body: "suite.restaurant.earnings.stateNeedsInfoBody",
    button: "suite.restaurant.earnings.stateNeedsInfoCta",
    tone: "warning",
  },
  stub: {
    title: "suite.restaurant.earnings.stateStubTitle",
    body: "suite.restaurant.earnings.stateStubBody",
    button: "suite.restaurant.earnings.stateStubCta",
    tone: "warning",
  },
};
