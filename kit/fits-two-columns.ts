import type { SuiteLayout } from "@tamzo/suite-ui";

/** Whether a window has room for two columns: a tablet's, or a wide phone's held sideways. */
export const fitsTwoColumns = ({ isTablet, isLandscape, width }: SuiteLayout) =>
  isTablet || (isLandscape && width >= 700);
