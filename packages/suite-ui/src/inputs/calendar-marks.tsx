/*
 * Draws the calendar's two icons as line paths of size 20 in the caller's colour. The chevron
 * picks one of two mirrored paths by `isForward` and leaves the stroke width to SuiteLineDrawing.
 */
import { SuiteLineDrawing } from "../text/suite-line-drawing";

type CalendarMarkProps = { color: string };

export function CalendarMark({ color }: CalendarMarkProps) {
  return <SuiteLineDrawing path={CALENDAR} size={20} color={color} strokeWidth={1.8} />;
}

export function CalendarChevronMark({
  color,
  isForward,
}: CalendarMarkProps & { isForward: boolean }) {
  return (
    <SuiteLineDrawing path={isForward ? "m9 6 6 6-6 6" : "m15 6-6 6 6 6"} size={20} color={color} />
  );
}

const CALENDAR =
  "M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM8 3v4M16 3v4M4 10h16M8 13.5h.01M12 13.5h.01M16 13.5h.01M8 16.8h.01M12 16.8h.01";
