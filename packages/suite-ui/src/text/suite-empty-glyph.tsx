import { SuiteGlyph, type SuiteGlyphProps } from "./suite-glyph";

export type SuiteEmptyGlyphProps = Pick<SuiteGlyphProps, "name" | "color" | "size">;

/** The glyph of empty states and leading tiles. */
export function SuiteEmptyGlyph({ name, color, size }: SuiteEmptyGlyphProps) {
  return <SuiteGlyph name={name} color={color} size={size} />;
}
