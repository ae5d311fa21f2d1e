/*
 * Stacks a heading and whatever the caller passes in one card, with the same gap between the
 * heading and each child.
 */
import { SuiteCard, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { SectionLabel } from "@/kit/section-label";

/** One subject of the order under its heading. */
export function DetailCard({ title, children }: { title: string; children: ReactNode }) {
  const { space } = useSuiteTheme();
  return (
    <SuiteCard style={{ gap: space[12] }}>
      <SectionLabel>{title}</SectionLabel>
      {children}
    </SuiteCard>
  );
}
