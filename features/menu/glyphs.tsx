/*
 * Turns SVG path data into icon components through one factory, which draws an outline without
 * fill in the caller's colour. Path coordinates count in units of the square view box, so a box
 * and its path have to change together, while size scales the finished drawing.
 */
import Svg, { Path } from "react-native-svg";

/**
 * Without a size an icon takes its box's own side: 18 for the search glyph, 14 for the plus.
 */
type MenuGlyphProps = { color: string; size?: number };

/** Small line drawings; the texts beside them, or their buttons, say what they stand for. */
const glyph =
  (box: number, path: string, strokeWidth = 1.2) =>
  ({ color, size = box }: MenuGlyphProps) => (
    <Svg aria-hidden width={size} height={size} viewBox={`0 0 ${box} ${box}`} fill="none">
      <Path d={path} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" />
    </Svg>
  );

export const SearchGlyph = glyph(18, "M8 13.5a5.5 5.5 0 1 0 0-11 5.5 5.5 0 0 0 0 11Zm4-1.5 4 4");
export const PlusGlyph = glyph(14, "M7 2v10M2 7h10");
/**
 * Stroke widths scale with the box too: at size 36 this 1.5 comes out 3 wide.
 */
export const SortGlyph = glyph(18, "M3 5h12M3 9h8M3 13h4", 1.5);
export const CameraGlyph = glyph(
  22,
  "M3.5 7h3.3l1.5-2.5h5.4L15.2 7h3.3A1.5 1.5 0 0 1 20 8.5v8a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 2 16.5v-8A1.5 1.5 0 0 1 3.5 7ZM11 15.5a3.3 3.3 0 1 0 0-6.6 3.3 3.3 0 0 0 0 6.6Z",
);
export const TrashGlyph = glyph(
  14,
  "M2 3.5h10M5 3.5V2h4v1.5M3.3 3.5l.6 8.5h6.2l.6-8.5M5.8 6v3.5M8.2 6v3.5",
);
export const StarGlyph = glyph(
  16,
  "m8 2 1.8 3.8 4.2.6-3 2.9.7 4.2L8 11.5l-3.7 2 .7-4.2-3-2.9 4.2-.6L8 2Z",
);
export const GripGlyph = glyph(18, "M3 5h12M3 9h12M3 13h12");

// No screen draws these.
export const ChevronDownGlyph = glyph(14, "m3.5 5.5 3.5 3.5 3.5-3.5");
export const ArrowLeftGlyph = glyph(14, "M12 7H2.5m4-4-4 4 4 4");
export const ChevronLeftGlyph = glyph(16, "m10 3.5-4.5 4.5 4.5 4.5");
export const AlertTriangleGlyph = glyph(18, "M9 2.5 1.8 15h14.4L9 2.5ZM9 7.5v3.5M9 13v.01");
export const CheckGlyph = glyph(16, "m3 8.5 3.5 3.5L13 4.5");
