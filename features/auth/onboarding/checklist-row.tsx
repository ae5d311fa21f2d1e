/*
 * Draws one step of the set-up checklist as a pressable row with a badge, a label and a hint at
 * the end. The row decides nothing about progress: the parent passes in state, which selects the
 * spoken status, the text style, the hint and whether a press is possible. A done row stays
 * pressable, so a finished step can be opened again.
 */
import { SuiteGlyph, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import type { OnboardingStep } from "./onboarding-steps";
import { StepBadge, type StepState } from "./step-badge";

export type ChecklistRowProps = {
  step: OnboardingStep;
  state: StepState;
  /** Its place in the list, counted from 1. */
  number: number;
  /**
   * Holds for the list as a whole, for instance while another step is opening. A locked row is
   * disabled whatever this says.
   */
  disabled: boolean;
  onPress: () => void;
};

export function ChecklistRow({ step, state, number, disabled, onPress }: ChecklistRowProps) {
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  // The message key is built from the step's id, so a new id needs a message of the same name
  // under this prefix.
  const label = t(`suite.restaurant.onboarding.${step.id}`);
  // Indexed by state for the accessibility label. A current menu step is read as "Upload menu and
  // pricing, Start Upload menu and pricing", because the start message repeats the label.
  const status = {
    done: t("suite.restaurant.onboarding.stepComplete"),
    current: t("suite.restaurant.onboarding.startStep", { step: label }),
    locked: t("suite.restaurant.onboarding.stepLocked"),
  };
  return (
    <SuitePressable
      accessibilityLabel={`${label}, ${status[state]}`}
      disabled={disabled || state === "locked"}
      haptic="selection"
      onPress={onPress}
      style={{
        minHeight: 60,
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        paddingHorizontal: space[16],
        paddingVertical: space[8],
        borderTopWidth: number > 1 ? 1 : 0,
        borderTopColor: colors.border,
        ...(state === "locked" && { opacity: 0.55 }),
      }}
    >
      <StepBadge state={state} number={number} />
      <SuiteText
        numberOfLines={2}
        tone={state === "locked" ? "inkSubtle" : "ink"}
        style={{ flex: 1, fontFamily: state === "current" ? fonts.bodyBold : fonts.bodySemi }}
      >
        {label}
      </SuiteText>
      {state === "done" && (
        <SuiteText variant="caption" tone="success">
          {status.done}
        </SuiteText>
      )}
      {state === "current" && (
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[4] }}>
          <SuiteText tone="primary" style={{ fontFamily: fonts.bodyBold }}>
            {t("suite.restaurant.onboarding.start")}
          </SuiteText>
          <SuiteGlyph name="chevronRight" size={16} color={colors.primary} strokeWidth={2} />
        </View>
      )}
    </SuitePressable>
  );
}
