/*
 * Settles the colour scheme from the preference and the phone, picks the theme for it and hands it
 * down with the words, the layout cap and the state of the fonts. Toasts have the innermost
 * provider, so they can read the same contexts as the children. Two things outside React follow
 * the scheme as well: the static colours, set while rendering, and the system's own surfaces, set
 * in an effect.
 */
import { type ReactNode, useEffect } from "react";
import { useColorScheme } from "react-native";
import { SuiteLayoutSettingsContext } from "../layout/use-suite-layout";
import { SuiteToastProvider } from "../toasts/suite-toast-provider";
import { lockSuiteSurface } from "./lock-suite-surface";
import {
  defaultSuiteStrings,
  SuiteFontsReadyContext,
  SuiteStringsContext,
  SuiteThemeContext,
  type SuiteThemeSettings,
  SuiteThemeSettingsContext,
} from "./theme-context";
import { setSuiteStaticColors, suiteDarkTheme, suiteTheme } from "./tokens";
import { useSuiteFonts } from "./use-suite-fonts";

export type SuiteProviderProps = {
  children: ReactNode;
  preference?: SuiteThemeSettings["preference"];
  /** Caps the content column of wide windows. */
  contentMaxWidth?: number;
  /**
   * Has no default here; when left out, undefined goes on to the toast provider.
   */
  toastDismissLabel?: string;
  backLabel?: string;
  dismissLabel?: string;
  increaseLabel?: string;
  decreaseLabel?: string;
  invalidDateLabel?: string;
  dateOutOfRangeLabel?: string;
  sendLabel?: string;
  sendingLabel?: string;
  sentLabel?: string;
  failedLabel?: string;
};

/**
 * Each word falls back by itself, and only when it is undefined, so an app may translate some and
 * leave the rest.
 */
export function SuiteProvider({
  children,
  preference = "system",
  contentMaxWidth,
  toastDismissLabel,
  backLabel = defaultSuiteStrings.back,
  dismissLabel = defaultSuiteStrings.dismiss,
  increaseLabel = defaultSuiteStrings.increase,
  decreaseLabel = defaultSuiteStrings.decrease,
  invalidDateLabel = defaultSuiteStrings.invalidDate,
  dateOutOfRangeLabel = defaultSuiteStrings.dateOutOfRange,
  sendLabel = defaultSuiteStrings.send,
  sendingLabel = defaultSuiteStrings.sending,
  sentLabel = defaultSuiteStrings.sent,
  failedLabel = defaultSuiteStrings.failed,
}: SuiteProviderProps) {
  // The phone may report no scheme at all; whatever isn't dark counts as light.
  const systemScheme = useColorScheme() === "dark" ? "dark" : "light";
  const colorScheme = preference === "system" ? systemScheme : preference;
  const theme = colorScheme === "dark" ? suiteDarkTheme : suiteTheme;
  // The children are drawn without waiting for this; until it is true, their text leaves out its
  // face.
  const fontsReady = useSuiteFonts();

  // Not in an effect: what is drawn below may read these colours already.
  setSuiteStaticColors(theme.colors);
  // Under the system preference the override must be lifted, or useColorScheme would go on
  // reporting the app's forced scheme in place of the phone's.
  useEffect(
    () => lockSuiteSurface(colorScheme, preference === "system"),
    [colorScheme, preference],
  );

  const strings = {
    back: backLabel,
    dismiss: dismissLabel,
    increase: increaseLabel,
    decrease: decreaseLabel,
    invalidDate: invalidDateLabel,
    dateOutOfRange: dateOutOfRangeLabel,
    send: sendLabel,
    sending: sendingLabel,
    sent: sentLabel,
    failed: failedLabel,
  };

  return (
    <SuiteLayoutSettingsContext value={{ contentMaxWidth }}>
      <SuiteFontsReadyContext value={fontsReady}>
        <SuiteThemeSettingsContext value={{ preference, colorScheme }}>
          <SuiteThemeContext value={theme}>
            <SuiteStringsContext value={strings}>
              <SuiteToastProvider dismissLabel={toastDismissLabel}>{children}</SuiteToastProvider>
            </SuiteStringsContext>
          </SuiteThemeContext>
        </SuiteThemeSettingsContext>
      </SuiteFontsReadyContext>
    </SuiteLayoutSettingsContext>
  );
}
