import { createContext, useContext } from "react";
import { resolveSuiteResponsiveTheme, type SuiteLayout } from "../layout/layout";
import { useWindowLayout } from "../layout/use-window-layout";
import { type SuiteShadowStyle, type SuiteTheme, suiteTheme } from "./tokens";

export type SuiteColorScheme = "light" | "dark";
export type SuiteThemeSettings = {
  preference: "system" | SuiteColorScheme;
  colorScheme: SuiteColorScheme;
};

/** Words that components use where their caller gives none. */
export type SuiteStrings = typeof defaultSuiteStrings;

export const defaultSuiteStrings = {
  back: "Back",
  dismiss: "Dismiss",
  increase: "Increase",
  decrease: "Decrease",
  invalidDate: "Enter a date as YYYY-MM-DD",
  dateOutOfRange: "Date is out of range",
  send: "Send",
  sending: "Sending",
  sent: "Sent",
  failed: "Failed",
};

export const SuiteThemeContext = createContext(suiteTheme);
export const SuiteThemeSettingsContext = createContext<SuiteThemeSettings>({
  preference: "system",
  colorScheme: "light",
});
export const SuiteFontsReadyContext = createContext(true);
export const SuiteStringsContext = createContext(defaultSuiteStrings);

/** The theme, adapted to the window; the same record for every component. */
export function useSuiteTheme(): SuiteTheme {
  return themeForWindow(useContext(SuiteThemeContext), useWindowLayout());
}

export function useSuiteThemeSettings(): SuiteThemeSettings {
  return useContext(SuiteThemeSettingsContext);
}

export function useSuiteFontsReady(): boolean {
  return useContext(SuiteFontsReadyContext);
}

export function useSuiteStrings(): SuiteStrings {
  return useContext(SuiteStringsContext);
}

/** The face once it is loaded; before that none, so that text shows in the system's. */
export function useSuiteTypeface(face: string): string | undefined {
  return useSuiteFontsReady() ? face : undefined;
}

/** The toolkit draws the phone's form everywhere, so the text for browsers is not needed. */
export function suitePlatformShadow(_boxShadow: string, shadow: SuiteShadowStyle) {
  return shadow;
}

type Fitted = Pick<SuiteLayout, "isCompact" | "pageGutter"> & { theme: SuiteTheme };
const fittedThemes = new WeakMap<SuiteTheme, Fitted>();

function themeForWindow(theme: SuiteTheme, { isCompact, pageGutter }: SuiteLayout): SuiteTheme {
  const known = fittedThemes.get(theme);
  if (known?.isCompact === isCompact && known.pageGutter === pageGutter) return known.theme;
  const fitted = resolveSuiteResponsiveTheme(theme, { isCompact, pageGutter });
  fittedThemes.set(theme, { isCompact, pageGutter, theme: fitted });
  return fitted;
}
