/*
 * Shows one day of the week with its times and a switch for open or closed. Pressing the text
 * opens the editor through editDay, while the switch goes straight to switchDay. Both are
 * disabled, and the row dimmed, while the shared hours object is blocked. Today stands out by its
 * colours, a bolder name and a suffix.
 */
import { SuitePressable, SuiteSwitch, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { spokenDetails } from "@/kit/spoken-details";
import { useMarketSnapshot } from "@/lib/branch/market";
import { extraDisplayRanges, formatHourRange, type HourRow } from "@/lib/branch/opening-hours";
import { useTranslation } from "@/lib/i18n";
import { DAY_NAMES } from "./day-draft";
import type { Hours } from "./use-hours";

/**
 * The caller decides which day is today; the row doesn't look at the clock.
 */
type DayRowProps = { day: HourRow; isToday: boolean; hours: Hours };

export function DayRow({ day, isToday, hours }: DayRowProps) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  // A day number outside 0 to 6 has no name and gets a dash, so that the row still renders.
  const name = t(DAY_NAMES[day.dayOfWeek] ?? "suite.restaurant.settings.dash");
  const { isBlocked, busySwitch } = hours;
  // The same lines serve the eye and the screen reader: joined by line breaks below the name, and
  // passed one by one to spokenDetails.
  const times = useTimes(day);
  return (
    <View
      style={{
        // As high as the day beside it.
        flexGrow: 1,
        flexDirection: "row",
        alignItems: "center",
        gap: space[8],
        paddingRight: space[16],
        borderWidth: 1,
        borderRadius: radius.lg,
        borderColor: isToday ? colors.primaryTint : colors.primarySurface,
        backgroundColor: isToday ? colors.actionSecondary : colors.card,
        opacity: isBlocked ? 0.5 : 1,
      }}
    >
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.settings.editDay", { day: name })}
        {...spokenDetails(...times)}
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
        <SuiteText variant="caption" tone={day.closed ? "coral" : "inkMuted"}>
          {times.join("\n")}
        </SuiteText>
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

/** A line for each time in which the restaurant is open. */
function useTimes(day: HourRow): string[] {
  // The hooks must come before the early return for a closed day, or their number would change
  // when the day is switched.
  const { t } = useTranslation();
  const locale = useMarketSnapshot((market) => market.locale);
  // A closed day may still carry times, but they aren't shown. An open day with one extra period
  // gives two lines, the main one first, and a period that can't be formatted gives a dash.
  if (day.closed) return [t("suite.restaurant.settings.closed")];
  return [day, ...extraDisplayRanges(day)].map(
    ({ openTime, closeTime }) =>
      formatHourRange(openTime, closeTime, locale) || t("suite.restaurant.settings.dash"),
  );
}
