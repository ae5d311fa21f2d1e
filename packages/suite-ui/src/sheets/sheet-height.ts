export type SheetRoom = {
  windowHeight: number;
  topInset: number;
  bottomPadding: number;
  /** Left free above the sheet. */
  gap: number;
  /** Up to 1 a share of the window's height, above it a height. */
  snapPoints?: number[];
};

/** How high a sheet may grow. */
export function sheetMaxHeight({
  windowHeight,
  topInset,
  bottomPadding,
  gap,
  snapPoints = [],
}: SheetRoom): number {
  const cap = Math.max(240, windowHeight - topInset - bottomPadding - gap);
  if (snapPoints.length === 0) return cap;
  const heights = snapPoints.map((point) => (point <= 1 ? point * windowHeight : point));
  return Math.min(cap, Math.max(...heights));
}
