/*
 * Shows a line of text for each type variant, a word for each listed tone, and the listed glyphs.
 * The variants are read from suiteType itself, so a new one appears by itself, while tones and
 * glyphs have to be added by hand.
 */
import {
  SuiteGlyph,
  type SuiteGlyphName,
  SuiteText,
  type SuiteTypeVariant,
  suiteType,
} from "@tamzo/suite-ui";
import { Section, Shelf } from "../section";

/**
 * The constant assertions keep the names literal, so a misspelt glyph fails the type check. A name
 * may stand here once only, as it is also the React key.
 */
const GLYPHS: SuiteGlyphName[] = [
  ...(["bag", "receipt", "chart", "star", "tag", "bell", "wallet", "list", "pin"] as const),
  ...(["search", "inbox", "document", "clock", "chefHat", "bike", "route", "camera"] as const),
  ...(["shield", "chat", "compass", "alert", "chevronRight", "minus", "plus"] as const),
  ...(["check", "checkCircle", "info", "wifiOff"] as const),
];

export function Texts() {
  return (
    <Section title="Texts and glyphs">
      {(Object.keys(suiteType) as SuiteTypeVariant[]).map((variant) => (
        <SuiteText key={variant} variant={variant}>
          {`${variant}: 12 orders waiting`}
        </SuiteText>
      ))}
      <Shelf>
        {(["ink", "inkMuted", "inkSubtle", "primary", "gold", "success", "danger"] as const).map(
          (tone) => (
            <SuiteText key={tone} tone={tone}>
              {tone}
            </SuiteText>
          ),
        )}
      </Shelf>
      <Shelf>
        {GLYPHS.map((name) => (
          <SuiteGlyph key={name} name={name} />
        ))}
      </Shelf>
    </Section>
  );
}
