import { SHAPES } from "./shapes";

const document = (width: number, height: number, content: string) =>
  `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" preserveAspectRatio="none" xmlns="http://www.w3.org/2000/svg">${content}</svg>`;

/** A shape drawn in lines that are so many units of its own view box wide, whatever its size. */
export function outline(
  shape: keyof typeof SHAPES,
  size: number,
  color: string,
  { line = 1, joins = "miter" } = {},
) {
  const scale = size / 24;
  return document(
    size,
    size,
    `<g transform="scale(${scale})"><path d="${SHAPES[shape]}" stroke="${color}" stroke-width="${line / scale}" stroke-linecap="round" stroke-linejoin="${joins}"/></g>`,
  );
}

export const solid = (width: number, height: number, path: string, color: string) =>
  document(width, height, `<path d="${path}" fill="${color}"/>`);

export const disc = (size: number, color: string) =>
  document(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>`,
  );

/** A see-through area with its edge, as a delivery radius lies on a map. */
export const area = (size: number, color: string, opacity: number, line: number) =>
  document(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${(size - line) / 2}" fill="${color}" fill-opacity="${opacity}" stroke="${color}" stroke-width="${line}"/>`,
  );

export const ringedDot = (color: string) =>
  document(
    18,
    18,
    `<defs><filter id="filter0_d_0_1"><feDropShadow dx="0" dy="1" stdDeviation="1" flood-color="#000000" flood-opacity="0.1"/></filter></defs><circle cx="9" cy="9" r="4.25" fill="${color}" stroke="white" stroke-width="1.5" filter="url(#filter0_d_0_1)"/>`,
  );

export const stepMarker = (pale: string, strong: string) =>
  document(
    24,
    24,
    `<circle cx="12" cy="12" r="11" fill="${pale}" stroke="${strong}"/><circle cx="12" cy="12" r="4" fill="${strong}"/>`,
  );

/**
 * The drawing in one colour. `fill="none"` stays, or outlines would become blots; an empty colour
 * keeps the drawing's own ones.
 */
export function recolour(drawing: string, color: string): string {
  if (!color) return drawing;
  return drawing
    .replace(/ stroke="[^"]*"/g, ` stroke="${color}"`)
    .replace(/ fill="(?!none)[^"]*"/g, ` fill="${color}"`);
}
