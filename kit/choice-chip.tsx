import { SuiteChip, type SuiteChipProps } from "@tamzo/suite-ui";

/** Keeps its width when chosen: a mark would push those beside it away from under the finger. */
export const ChoiceChip = (chip: Omit<SuiteChipProps, "showSelectedMark">) => (
  <SuiteChip {...chip} showSelectedMark={false} />
);
