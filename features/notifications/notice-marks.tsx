/*
 * Holds the line drawings for notices and picks one by a notice's kind. Each drawing is only a
 * path handed to Mark, which sets the stroke and the size for all of them; NoticeIcon is the way
 * in for a caller that knows the kind but not the drawing.
 */
import { SuiteLineDrawing } from "@tamzo/suite-ui";
import type { NoticeKind } from "./model";

export type NoticeMarkProps = { size?: number; color: string };

type Drawing = {
  path: string;
  /** The side of its square, at which it usually shows. */
  box?: number;
};

/**
 * A mark without a size is drawn as large as its box, 16 or the 14 that some give. box has to
 * stand before size here, since the default of size reads it.
 */
const Mark = ({ path, box = 16, size = box, color }: NoticeMarkProps & Drawing) => (
  <SuiteLineDrawing path={path} box={box} size={size} color={color} strokeWidth={1} />
);

export const NotifyBagMark = (look: NoticeMarkProps) => (
  <Mark
    path="M3 5 4.5 2h7L13 5v8a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V5Zm0 0h10m-7.5 2.5a2.5 2.5 0 0 0 5 0"
    {...look}
  />
);

export const NotifyStarMark = (look: NoticeMarkProps) => (
  <Mark path="m8 2 1.8 3.8 4.2.5-3.1 2.9.8 4.1L8 11.3l-3.7 2 .8-4.1L2 6.3l4.2-.5L8 2Z" {...look} />
);

export const NotifyFileMark = (look: NoticeMarkProps) => (
  <Mark
    path="M9.5 1.5H4a1 1 0 0 0-1 1v11a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1V5L9.5 1.5Zm0 0V5H13M5.5 6.5H7m-1.5 2.7h5m-5 2.6h5"
    {...look}
  />
);

export const NotifyAlertMark = (look: NoticeMarkProps) => (
  <Mark path="M8 2.2 1.7 13.3h12.6L8 2.2Zm0 4.3v3.3m0 1.7v.01" {...look} />
);

export const NotifyCheckMark = (look: NoticeMarkProps) => (
  <Mark path="m3 8.5 3.3 3.3L13 5" {...look} />
);

export const NotifyUserMark = (look: NoticeMarkProps) => (
  <Mark
    path="M8 7.5a2.75 2.75 0 1 0 0-5.5 2.75 2.75 0 0 0 0 5.5ZM2.8 14a5.2 5.2 0 0 1 10.4 0"
    {...look}
  />
);

// No screen draws this and the next.
export const NotifyArrowLeftMark = (look: NoticeMarkProps) => (
  <Mark path="M11.5 7h-9M6 3.5 2.5 7 6 10.5" box={14} {...look} />
);

/**
 * The path is laid out in a square of 14, so box has to go with it; in the usual 16 it would come
 * out smaller and off centre.
 */
export const NotifyChevronMark = (look: NoticeMarkProps) => (
  <Mark path="m5.2 3 4 4-4 4" box={14} {...look} />
);

/**
 * As a Record over NoticeKind, this won't compile when a new kind has no mark. General notices
 * share the bag with orders.
 */
const MARKS: Record<NoticeKind, typeof NotifyBagMark> = {
  order: NotifyBagMark,
  review: NotifyStarMark,
  report: NotifyFileMark,
  inventory: NotifyAlertMark,
  payout: NotifyCheckMark,
  team: NotifyUserMark,
  general: NotifyBagMark,
};

export function NoticeIcon({ kind, color }: { kind: NoticeKind; color: string }) {
  // Hides the Mark above within this function. The capital letter matters: JSX would take a
  // lower-case name for a native element.
  const Mark = MARKS[kind];
  return <Mark color={color} />;
}
