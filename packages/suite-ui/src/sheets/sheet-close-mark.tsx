import { LineDrawing } from "../text/line-drawing";

export function SheetCloseMark({ color }: { color: string }) {
  return <LineDrawing path="M6 6l12 12M18 6L6 18" size={18} color={color} />;
}
