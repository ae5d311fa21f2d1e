/*
 * Gives the window's layout, its content width held to the cap from the context.
 */
import { createContext, useContext } from "react";
import type { SuiteLayout } from "./layout";
import { useWindowLayout } from "./use-window-layout";

export type SuiteLayoutSettings = { contentMaxWidth?: number };

export const SuiteLayoutSettingsContext = createContext<SuiteLayoutSettings>({});

export function useSuiteLayout(): SuiteLayout {
  const layout = useWindowLayout();
  const { contentMaxWidth: cap } = useContext(SuiteLayoutSettingsContext);
  // The cap can only narrow: 900 against 720 stays 720, and no limit is added where the window has
  // none.
  if (cap === undefined || layout.contentMaxWidth === undefined) return layout;
  return { ...layout, contentMaxWidth: Math.min(cap, layout.contentMaxWidth) };
}
