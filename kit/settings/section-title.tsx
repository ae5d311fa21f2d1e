/*
 * Sets its children as a title, cut off after two lines.
 */
import { SuiteText } from "@tamzo/suite-ui";
import type { ReactNode } from "react";

export const SectionTitle = ({ children }: { children: ReactNode }) => (
  <SuiteText variant="title" numberOfLines={2}>
    {children}
  </SuiteText>
);
