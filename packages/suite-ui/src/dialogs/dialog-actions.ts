export type SuiteDialogActionsLayout = "auto" | "inline" | "stacked";

type Placement = {
  actionsLayout: SuiteDialogActionsLayout;
  /** Of the window, not of the dialog. */
  width: number;
  isTablet: boolean;
  fontScale?: number;
  primaryLabel?: string;
  secondaryLabel?: string;
};

/** Whether both of a dialog's labels have room side by side. */
export function shouldInlineDialogActions(placement: Placement): boolean {
  const { actionsLayout, width, isTablet, fontScale = 1 } = placement;
  const { primaryLabel, secondaryLabel } = placement;
  if (actionsLayout !== "auto") return actionsLayout === "inline";
  if (!primaryLabel || !secondaryLabel || width < 360) return false;
  const longest = Math.max(primaryLabel.trim().length, secondaryLabel.trim().length);
  const limit = isTablet ? 22 : width >= 480 ? 18 : 12;
  return longest * Math.max(1, fontScale) <= limit;
}
