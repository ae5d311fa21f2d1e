import { useNewsRegion } from "../signals/news-region";
import { SuiteText, type SuiteTextProps } from "./suite-text";

export type SuiteErrorTextProps = Pick<SuiteTextProps, "children" | "nativeID" | "numberOfLines">;

/** What is wrong with something just entered; it is read out as it comes up. */
export function SuiteErrorText(props: SuiteErrorTextProps) {
  return (
    <SuiteText
      variant="caption"
      tone="danger"
      accessibilityRole="alert"
      accessibilityLiveRegion={useNewsRegion()}
      {...props}
    />
  );
}
