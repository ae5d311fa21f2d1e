import { SuiteConfirmDialog, type SuiteConfirmDialogProps } from "@tamzo/suite-ui";

export type ConfirmSheetProps = Omit<SuiteConfirmDialogProps, "dismissLabel">;

/** Its owner hides it once the action that was confirmed is done. */
export const ConfirmSheet = (props: ConfirmSheetProps) => <SuiteConfirmDialog {...props} />;
