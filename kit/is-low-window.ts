import type { SuiteLayout } from "@tamzo/suite-ui";

/** Whether a window is too low for things one above the other: a phone's held sideways. */
export const isLowWindow = ({ isLandscape, height }: SuiteLayout) => isLandscape && height < 500;
