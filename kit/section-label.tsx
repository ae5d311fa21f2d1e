/*
 * Sets its children as an overline that screen readers treat as a level 2 heading, one below the
 * level 1 title of a settings header. It is bold unless the weight asks for semi-bold.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";

export type SectionLabelProps = { children: ReactNode; weight?: "bold" | "semi" };

/** The small heading above a group of cards. */
export function SectionLabel({ children, weight = "bold" }: SectionLabelProps) {
  const { fonts } = useSuiteTheme();
  return (
    <SuiteText
      variant="overline"
      tone="inkMuted"
      accessibilityRole="header"
      aria-level={2}
      style={{ fontFamily: weight === "semi" ? fonts.bodySemi : fonts.bodyBold }}
    >
      {children}
    </SuiteText>
  );
}
