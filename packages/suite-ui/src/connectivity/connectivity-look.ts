/*
 * Names the connectivity states and picks their colours: warning colours for "service", and the
 * primary ones for both "reconnecting" and "offline".
 */
import type { SuiteColors } from "../theme/tokens";

export type SuiteConnectivityState = "reconnecting" | "service" | "offline";

export function suiteConnectivityPalette(colors: SuiteColors, state: SuiteConnectivityState) {
  return state === "service"
    ? {
        accent: colors.warning,
        textAccent: colors.warningText,
        surface: colors.warningSurface,
      }
    : { accent: colors.primary, textAccent: colors.primary, surface: colors.primarySurface };
}
