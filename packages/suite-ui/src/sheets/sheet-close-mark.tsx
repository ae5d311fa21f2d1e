/*
 * Draws a cross of two diagonal strokes in the given colour.
 */
import { SuiteLineDrawing } from "../text/suite-line-drawing";

export function SheetCloseMark({ color }: { color: string }) {
  return <SuiteLineDrawing path="M6 6l12 12M18 6L6 18" size={18} color={color} />;
}
