/*
 * Shows a section's title, announced as a level-two heading and cut off after two lines.
 */
import { SuiteText } from "@tamzo/suite-ui";
import type { ReactNode } from "react";

export function OpsSectionTitle({ children }: { children: ReactNode }) {
  return (
    <SuiteText variant="title" numberOfLines={2} accessibilityRole="header" aria-level={2}>
      {children}
    </SuiteText>
  );
}
