/*
 * Sets the customer's note in quotation marks inside a bordered box in warning colours. The text
 * has no line limit, so the box grows with it. An empty note would still draw the box, so the
 * caller decides whether there is one.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";

/** What a customer wrote to the kitchen, whole: an allergy may stand in its last line. */
export function SpecialNote({ note }: { note: string }) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  return (
    <View
      style={{
        gap: space[4],
        padding: space[12],
        borderRadius: radius.lg,
        borderWidth: 1,
        borderColor: colors.coral,
        backgroundColor: colors.dangerSurface,
      }}
    >
      <SuiteText variant="overline" tone="coral">
        {t("suite.restaurant.ops.specialInstructions")}
      </SuiteText>
      <SuiteText variant="bodyLg" tone="coral" style={{ fontFamily: fonts.bodySemi }}>
        {`“${note}”`}
      </SuiteText>
    </View>
  );
}
