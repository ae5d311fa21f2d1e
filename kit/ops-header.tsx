/*
 * Wraps the suite's screen header for pages of this app, with the back label and the look of the
 * back button already set. Its width is capped and centred, and the title, back handler and
 * trailing content pass through unchanged.
 */
import {
  SuiteEnter,
  SuiteScreenHeader,
  type SuiteScreenHeaderProps,
  useSuiteLayout,
} from "@tamzo/suite-ui";
import { useWindowDimensions } from "react-native";
import { useTranslation } from "@/lib/i18n";

export type OpsHeaderProps = Pick<
  SuiteScreenHeaderProps,
  "title" | "onBack" | "backDisabled" | "trailing"
>;

export function OpsHeader({ backDisabled = false, ...header }: OpsHeaderProps) {
  const { t } = useTranslation();
  const { overlayMaxWidth, pageGutter } = useSuiteLayout();
  // Enlarged system text gets a second title line: a scale of 1 keeps one line, 1.15 allows two.
  const { fontScale } = useWindowDimensions();
  return (
    <SuiteEnter
      variant="hero"
      style={{
        width: "100%",
        maxWidth: overlayMaxWidth,
        alignSelf: "center",
        paddingHorizontal: pageGutter,
      }}
    >
      <SuiteScreenHeader
        {...header}
        backDisabled={backDisabled}
        backLabel={t("suite.restaurant.ops.back")}
        backVariant="white"
        titleNumberOfLines={fontScale > 1 ? 2 : 1}
      />
    </SuiteEnter>
  );
}
