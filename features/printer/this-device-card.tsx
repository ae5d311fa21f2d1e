/*
 * Draws a fixed row that names this device and marks it as active; it takes no props and reads no
 * printer state, so only language and theme change it.
 */
import { SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { EdgeIcon } from "@/kit/icons/edge-icon";
import { useTranslation } from "@/lib/i18n";

export function ThisDeviceCard() {
  const { t } = useTranslation();
  const { colors, fonts, space } = useSuiteTheme();
  return (
    <SuiteCard style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <EdgeIcon name="tablet" size={28} color={colors.inkSecondary} />
      <SuiteText style={{ flex: 1, fontFamily: fonts.bodySemi }}>
        {t("suite.restaurant.edge.thisDevice")}
      </SuiteText>
      <SuiteText variant="label" tone="primary">
        {t("suite.restaurant.edge.deviceActive")}
      </SuiteText>
    </SuiteCard>
  );
}
