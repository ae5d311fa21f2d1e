import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpenBadge, SectionTitle, SettingsCard } from "@/kit/settings";
import { useMarketSnapshot } from "@/lib/branch/market";
import { formatHourRange } from "@/lib/branch/opening-hours";
import { useTranslation } from "@/lib/i18n";
import type { SettingsHub } from "../model";
import { useWeekday } from "../use-weekday";

export function HoursCard({ hub, onPress }: { hub: SettingsHub; onPress: () => void }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.settings.editHours")}
      haptic="selection"
      onPress={onPress}
      style={{ flexGrow: 1 }}
    >
      <SettingsCard style={{ flexGrow: 1 }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
          <View style={{ flex: 1 }}>
            <SectionTitle>{t("suite.restaurant.settings.hours")}</SectionTitle>
          </View>
          <SuiteText tone="primary" style={{ fontFamily: fonts.bodyBold }}>
            {t("suite.restaurant.settings.editHours")}
          </SuiteText>
        </View>
        <Today hub={hub} />
      </SettingsCard>
    </SuitePressable>
  );
}

function Today({ hub: { hoursReady, storeOpen, hours } }: { hub: SettingsHub }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  const weekday = useWeekday();
  const openDay = hours.find(({ dayOfWeek, closed }) => dayOfWeek === weekday && !closed);
  const isOpen = openDay !== undefined && storeOpen;
  const line = openDay
    ? t("suite.restaurant.settings.todayHours", {
        range: formatHourRange(openDay.openTime, openDay.closeTime, locale),
      })
    : t("suite.restaurant.settings.todayClosed");
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
      <SuiteText variant="caption" tone="inkMuted" numberOfLines={2} style={{ flex: 1 }}>
        {hoursReady ? line : t("suite.restaurant.settings.dash")}
      </SuiteText>
      {hoursReady && (
        <OpenBadge
          closed={!isOpen}
          label={t(isOpen ? "suite.restaurant.settings.open" : "suite.restaurant.settings.closed")}
        />
      )}
    </View>
  );
}
