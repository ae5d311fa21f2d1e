/*
 * Shows one month as a grid of days under a title with buttons to the months before and after. The
 * caller owns both the month and the value: paging goes out through `onMonthChange`, picking
 * through `onSelect`, and the view changes when new props come back. Days are UTC midnights in
 * milliseconds throughout and become "YYYY-MM-DD" text only for comparing with `value` and for
 * reporting.
 */
import { View } from "react-native";
import { dateTimeFormat } from "../dates/date-time-format";
import { headingLevel } from "../headers/heading-level";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import {
  type DayRange,
  dayKey,
  firstWeekday,
  isBeyond,
  isMonthBeyond,
  monthOf,
  today,
  weeksOf,
} from "./calendar";
import { CalendarChevronMark } from "./calendar-marks";
import { DatePickerDay } from "./date-picker-day";

export type DatePickerCalendarProps = DayRange & {
  /**
   * Compared as text with each day's "YYYY-MM-DD" key; other text selects no day.
   */
  value: string;
  /** The first day of the month to show. */
  month: number;
  locale?: string;
  /**
   * Gets the UTC midnight of the target month's first day, which is the form `month` must have: a
   * day counts as a neighbour when its `monthOf` differs from `month`, so a date within the month
   * would make the whole grid look like neighbours.
   */
  onMonthChange: (month: number) => void;
  /**
   * Days of the neighbouring months report here too, without a call to `onMonthChange`.
   */
  onSelect: (dayKey: string) => void;
};

export function DatePickerCalendar({
  value,
  month,
  min,
  max,
  locale,
  onMonthChange,
  onSelect,
}: DatePickerCalendarProps) {
  const { control, space } = useSuiteTheme();
  // The zone must be UTC, as the days are. Five hours west of it, the midnight that begins 1
  // September would be written as 31 August.
  const inWords = (day: number, options: Intl.DateTimeFormatOptions) =>
    dateTimeFormat(locale, "UTC", options).format(day);
  const titleOf = (day: number) => inWords(day, { month: "long", year: "numeric" });
  const weeks = weeksOf(month, firstWeekday(locale));
  // The local date, as a key like those of the grid, so the two can be compared.
  const todayKey = dayKey(today());

  // Builds the props of one navigation button. From August 2026, `turn(1)` leads to September and
  // is disabled if `max` is 31 August, but not if it is 1 September, since one day in range is
  // enough.
  const turn = (months: -1 | 1) => {
    const target = monthOf(month, months);
    return {
      label: `${months < 0 ? "←" : "→"} ${titleOf(target)}`,
      isForward: months > 0,
      disabled: isMonthBeyond(target, { min, max }),
      onPress: () => onMonthChange(target),
    };
  };

  // The first week supplies the weekday heads, so they follow the locale's order. They are hidden
  // from screen readers because each day's label already names its weekday.
  return (
    <View style={{ gap: space[12] }}>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          gap: space[8],
          minHeight: control.touch,
        }}
      >
        <CalendarNavigationButton {...turn(-1)} />
        <SuiteText
          {...headingLevel(2)}
          variant="title"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={{ flex: 1, textAlign: "center" }}
        >
          {titleOf(month)}
        </SuiteText>
        <CalendarNavigationButton {...turn(1)} />
      </View>
      <View aria-hidden style={{ flexDirection: "row", paddingVertical: space[4] }}>
        {weeks[0]?.map((day) => (
          <SuiteText
            key={day}
            variant="overline"
            tone="inkMuted"
            numberOfLines={1}
            // A seventh of the row has no room for larger ones.
            maxFontSizeMultiplier={1.5}
            style={{ flex: 1, textAlign: "center" }}
          >
            {inWords(day, { weekday: "short" })}
          </SuiteText>
        ))}
      </View>
      <View style={{ gap: 2 }}>
        {weeks.map((week) => (
          <View key={week[0]} style={{ flexDirection: "row" }}>
            {week.map((day) => (
              <DatePickerDay
                key={day}
                number={new Date(day).getUTCDate()}
                label={inWords(day, {
                  weekday: "long",
                  day: "numeric",
                  month: "long",
                  year: "numeric",
                })}
                selected={dayKey(day) === value}
                isToday={dayKey(day) === todayKey}
                isNeighbour={monthOf(day) !== month}
                disabled={isBeyond(day, { min, max })}
                onPress={() => onSelect(dayKey(day))}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

type CalendarNavigationButtonProps = {
  /**
   * Read aloud in place of the chevron: an arrow and the month it leads to.
   */
  label: string;
  isForward: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * A round button as wide and high as the theme's touch size; it stays in place, faded, when
 * disabled, so the title doesn't shift.
 */
function CalendarNavigationButton({
  label,
  isForward,
  disabled,
  onPress,
}: CalendarNavigationButtonProps) {
  const { colors, control, radius } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={label}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{
        width: control.touch,
        height: control.touch,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.pill,
        backgroundColor: colors.actionSecondary,
        ...(disabled && { opacity: 0.35 }),
      }}
    >
      <CalendarChevronMark color={colors.primary} isForward={isForward} />
    </SuitePressable>
  );
}
