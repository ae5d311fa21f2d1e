/*
 * Draws small line icons for the account pages: a name picks its path from one table, and size and
 * colour go on to the drawing.
 */
import { SuiteLineDrawing, type SuiteLineDrawingProps } from "@tamzo/suite-ui";

const PATHS = {
  person: "M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.5 20.5a7.5 7.5 0 0 1 15 0",
  globe:
    "M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM3 12h18M12 3c2.5 2.5 3.8 5.5 3.8 9s-1.3 6.5-3.8 9c-2.5-2.5-3.8-5.5-3.8-9S9.5 5.5 12 3Z",
  languages:
    "M3 6h11M8.5 3.5V6m3.3 0c-1 4.3-4 7.5-8 9M6 9c1.3 2.5 3.3 4.5 5.5 5.7M12.5 20.5 17 10l4.5 10.5M14 17h6",
} as const;

type AccountGlyphProps = Pick<SuiteLineDrawingProps, "size" | "color"> & {
  /**
   * Taken from the table's keys, so a path added there can be used here at once.
   */
  name: keyof typeof PATHS;
};

export const AccountGlyph = ({ name, ...look }: AccountGlyphProps) => (
  <SuiteLineDrawing path={PATHS[name]} strokeWidth={1.8} {...look} />
);
