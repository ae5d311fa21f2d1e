/*
 * Sums up today's opening hours in one pressable card. useToday combines the hub's weekly hours
 * with its storeOpen flag into a line of text, a state and isOpen, and HoursCard lays these out.
 * The same line and state also go to spokenDetails for the whole card, so a change in what is
 * shown carries over to what is passed on there.
 */
import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpenBadge, SectionTitle, SettingsCard } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useMarketSnapshot } from "@/lib/branch/market";
import { formatHourRange } from "@/lib/branch/opening-hours";
import { useTranslation } from "@/lib/i18n";
import type { SettingsHub } from "../model";
import { useWeekday } from "../use-weekday";

export function HoursCard({ hub, onPress }: { hub: SettingsHub; onPress: () => void }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  const today = useToday(hub);
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.settings.editHours")}
      {...spokenDetails(today.line, today.state)}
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
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
          <SuiteText variant="caption" tone="inkMuted" numberOfLines={2} style={{ flex: 1 }}>
            {today.line}
          </SuiteText>
          {today.state && (
            <SpokenElsewhere>
              <OpenBadge closed={!today.isOpen} label={today.state} />
            </SpokenElsewhere>
          )}
        </View>
      </SettingsCard>
    </SuitePressable>
  );
}

/** When the restaurant is open today, and whether it is now; no state before the hours are known. */
function useToday({ hoursReady, storeOpen, hours }: SettingsHub) {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  const weekday = useWeekday();
  // A day marked closed is treated like a day that is missing from the list: both leave openDay
  // undefined and end in the todayClosed text.
  const openDay = hours.find(({ dayOfWeek, closed }) => dayOfWeek === weekday && !closed);
  // Both conditions must hold. On a day with hours from 11:00 to 23:00 but storeOpen false, the
  // line still gives the range while the badge reads closed.
  const isOpen = openDay !== undefined && storeOpen;
  // This early return has to stay below the hooks, which React needs in the same order on each
  // render. It leaves out state, and that hides the badge.
  if (!hoursReady) return { isOpen, line: t("suite.restaurant.settings.dash") };
  const line = openDay
    ? t("suite.restaurant.settings.todayHours", {
        range: formatHourRange(openDay.openTime, openDay.closeTime, locale),
      })
    : t("suite.restaurant.settings.todayClosed");
  const state = t(isOpen ? "suite.restaurant.settings.open" : "suite.restaurant.settings.closed");
  return { isOpen, line, state };
}
