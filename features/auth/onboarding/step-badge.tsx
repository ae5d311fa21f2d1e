/*
 * Draws the round mark at the start of a checklist row: a check for a done step, an icon for the
 * current one and the step's number for a locked one. The state alone selects content, border and
 * background.
 */
import { type SuiteColorName, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";

/** The current step is the first that isn't done; those after it wait for their turn. */
export type StepState = "done" | "current" | "locked";

export function StepBadge({ state, number }: { state: StepState; number: number }) {
  const { colors } = useSuiteTheme();
  return (
    <View
      style={{
        width: 28,
        height: 28,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: 14,
        borderWidth: state === "locked" ? 1 : 0,
        borderColor: colors.border,
        backgroundColor: colors[SURFACES[state]],
      }}
    >
      {state === "done" && <SettingsIcon name="onboardingCheck" size={15} color={colors.success} />}
      {state === "current" && <SettingsIcon name="currentStep" size={18} />}
      {state === "locked" && (
        <SuiteText variant="overline" tone="inkSubtle">
          {number}
        </SuiteText>
      )}
    </View>
  );
}

/**
 * Holds names of theme colours, looked up at render time so that they follow the active theme.
 * Standing below the component is fine, because it is read only when a badge renders, after the
 * module has been evaluated.
 */
const SURFACES: Record<StepState, SuiteColorName> = {
  done: "successSurface",
  current: "primarySurface",
  locked: "canvas",
};
