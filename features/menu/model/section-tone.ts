import type { SuiteColorName } from "@tamzo/suite-ui";

const TONES: SuiteColorName[] = [
  "primary",
  "success",
  "gold",
  "warning",
  "coral",
  "inkSecondary",
  "inkSubtle",
];

/** The colour of the dot beside a section, by its place in the list. */
export const categoryDotTone = (index: number) => TONES[index % TONES.length] ?? "primary";
