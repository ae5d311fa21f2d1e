import type { SuiteLayout } from "@tamzo/suite-ui";

/** Whether two things fit side by side: on most tablets, and on most phones held sideways. */
export const isWideWindow = ({ width }: Pick<SuiteLayout, "width">) => width >= 700;

/** Whether a page falls into two columns: a tablet's does even where it is narrow. */
export const fitsTwoColumns = (layout: SuiteLayout) =>
  layout.isTablet || (layout.isLandscape && isWideWindow(layout));

/** Whether a window is too low for things one above the other: a phone's held sideways. */
export const isLowWindow = ({ isLandscape, height }: SuiteLayout) => isLandscape && height < 500;

/** Whether a screen has to use its densest arrangement: a narrow phone held upright. */
export const isCompactPortraitLayout = (layout: SuiteLayout) =>
  layout.isCompact && !layout.isLandscape;
