import { SuitePressable, SuiteSwitch, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { extraDisplayRanges, formatHourRange, type HourRow } from "@/lib/branch/opening-hours";
import { useTranslation } from "@/lib/i18n";
import { DAY_NAMES } from "./day-draft";
import type { Hours } from "./use-hours";

type DayRowProps = { day: HourRow; isToday: boolean; hours: Hours };

export function DayRow({ day, isToday, hours }: DayRowProps) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  const name = t(DAY_NAMES[day.dayOfWeek] ?? "suite.restaurant.settings.dash");
  const { isBlocked, busySwitch } = hours;
  return (
    <View
      style={{
        // As high as the day beside it.
        flexGrow: 1,
        flexDirection: "row",
        alignItems: "center",
        gap: space[8],
        paddingRight: space[12],
        borderWidth: 1,
        borderRadius: radius.lg,
        borderColor: isToday ? colors.primaryTint : colors.primarySurface,
        backgroundColor: isToday ? colors.actionSecondary : colors.card,
        opacity: isBlocked ? 0.5 : 1,
      }}
    >
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.settings.editDay", { day: name })}
        disabled={isBlocked}
        onPress={() => hours.editDay(day)}
        style={{
          flex: 1,
          minHeight: 72,
          justifyContent: "center",
          gap: space[2],
          paddingLeft: space[16],
          paddingVertical: space[12],
        }}
      >
        <SuiteText style={{ fontFamily: isToday ? fonts.bodyBold : fonts.bodySemi }}>
          {isToday ? t("suite.restaurant.settings.todaySuffix", { day: name }) : name}
        </SuiteText>
        <DayTimes day={day} />
      </SuitePressable>
      <SuiteSwitch
        accessibilityLabel={name}
        value={!day.closed}
        loading={busySwitch === day.dayOfWeek}
        disabled={isBlocked}
        onValueChange={(isOpen) => hours.switchDay(day, isOpen)}
      />
    </View>
  );
}

function DayTimes({ day }: { day: HourRow }) {
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  if (day.closed) {
    return (
      <SuiteText variant="caption" tone="coral">
        {t("suite.restaurant.settings.closed")}
      </SuiteText>
    );
  }
  const ranges = [day, ...extraDisplayRanges(day)].map(
    ({ openTime, closeTime }) =>
      formatHourRange(openTime, closeTime, locale) || t("suite.restaurant.settings.dash"),
  );
  return (
    <SuiteText variant="caption" tone="inkMuted">
      {ranges.join("\n")}
    </SuiteText>
  );
}
