/*
 * Lists the sizes in which screens are drawn and turns each into the settings of a browser
 * context, with language, time zone and reduced motion fixed so that pictures stay comparable.
 */
import type { BrowserContextOptions } from "playwright-core";

export type Size = { width: number; height: number; letters?: number };

/**
 * The keys serve as values of --size and as folder names.
 */
export const sizes: Record<string, Size> = {
  "360x740": { width: 360, height: 740 },
  "390x844": { width: 390, height: 844 },
  "844x390": { width: 844, height: 390 },
  "1280x800": { width: 1280, height: 800 },
  "800x1280": { width: 800, height: 1280 },
  "390x844-large": { width: 390, height: 844, letters: 1.3 },
};

/** Only a browser that takes itself for a phone enlarges the letters. */
export const contextOf = ({ width, height, letters }: Size): BrowserContextOptions => ({
  viewport: { width, height },
  locale: "en-GB",
  timezoneId: "Europe/London",
  reducedMotion: "reduce",
  isMobile: letters !== undefined,
});
