import { SuiteLineDrawing, type SuiteLineDrawingProps } from "@tamzo/suite-ui";

const PATHS = {
  person: "M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.5 20.5a7.5 7.5 0 0 1 15 0",
  globe:
    "M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM3 12h18M12 3c2.5 2.5 3.8 5.5 3.8 9s-1.3 6.5-3.8 9c-2.5-2.5-3.8-5.5-3.8-9S9.5 5.5 12 3Z",
} as const;

type AccountGlyphProps = Pick<SuiteLineDrawingProps, "size" | "color"> & {
  name: keyof typeof PATHS;
};

export const AccountGlyph = ({ name, ...look }: AccountGlyphProps) => (
  <SuiteLineDrawing path={PATHS[name]} strokeWidth={1.8} {...look} />
);
