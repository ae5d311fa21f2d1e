/*
 * Lets a date be typed as text or picked from a calendar in a sheet, both ending in the same
 * `onChange` with a string. The owner holds the value; the field keeps its focus, whether it has
 * been left once, whether the sheet is open and which month it shows. On each render the value is
 * checked against the bounds, and the resulting message goes to the frame and the input under one
 * shared error id.
 */
import { useId, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { formatSuiteDateInput } from "../dates/date-input";
import { EndButton } from "../fields/end-button";
import { FieldFrame } from "../fields/field-frame";
import { PlainInput } from "../fields/plain-input";
import { SuiteSheet } from "../sheets/suite-sheet";
import { useSuiteStrings, useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import { dayOf, monthOf, openingMonth, today } from "./calendar";
import { CalendarMark } from "./calendar-marks";
import { dateFault } from "./date-fault";
import { DatePickerCalendar } from "./date-picker-calendar";

export type SuiteDateFieldProps = {
  label?: string;
  /** A day as "YYYY-MM-DD", or what is typed of it so far. */
  value: string;
  /**
   * Called on every edit, so unfinished text such as "2026-0" reaches the owner too; check the
   * value before using it as a day.
   */
  onChange: (value: string) => void;
  /** Takes the place of the field's own messages; empty, it silences them. */
  error?: string;
  placeholder?: string;
  /** The earliest and latest day, both included. */
  min?: string;
  max?: string;
  /**
   * Falls back to the suite's shared strings when left out, as does `rangeMessage`.
   */
  invalidMessage?: string;
  rangeMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  locale?: string;
  /**
   * Falls back to the label, then the accessibility label, then the placeholder.
   */
  pickerTitle?: string;
  pickerAccessibilityLabel?: string;
  editable?: boolean;
  maxFontSizeMultiplier?: number;
};

export function SuiteDateField({
  label,
  value,
  onChange,
  error,
  placeholder = "YYYY-MM-DD",
  min,
  max,
  invalidMessage,
  rangeMessage,
  containerStyle,
  accessibilityLabel = label,
  locale,
  pickerTitle = label ?? accessibilityLabel ?? placeholder,
  pickerAccessibilityLabel = accessibilityLabel ?? placeholder,
  editable = true,
  maxFontSizeMultiplier = 2,
}: SuiteDateFieldProps) {
  const theme = useSuiteTheme();
  const { colors, control, space } = theme;
  const strings = useSuiteStrings();
  const face = useSuiteTypeface(theme.fonts.body);
  const errorId = `${useId()}-error`;
  const [focused, setFocused] = useState(false);
  // Set by the first blur or the first picked day and not reset afterwards. `dateFault` needs it
  // to hold back a complaint about text that is still being typed.
  const [touched, setTouched] = useState(false);
  const [isOpen, setOpen] = useState(false);
  // Passed as a function so that today is worked out on mount and not on each render; `openPicker`
  // sets the month anew before the sheet shows.
  const [month, setMonth] = useState(() => monthOf(today()));
  // Setting state during the render makes React start this render over at once, and the `isOpen`
  // check keeps that from looping. Without it the calendar would stay open over a field that
  // turned read-only, and a day could still be picked.
  if (isOpen && !editable) setOpen(false);

  const messages = {
    invalid: invalidMessage ?? strings.invalidDate,
    outOfRange: rangeMessage ?? strings.dateOutOfRange,
  };
  const fault = dateFault(value, { min, max, touched });
  // `??` and not `||`, so an empty `error` still wins over the field's own message. Being falsy,
  // it also keeps the border and the calendar mark out of the danger color.
  const message = error ?? (fault && messages[fault]);
  // A field that turns read-only while it has the focus stops looking active, even if no blur is
  // reported.
  const isActive = focused && editable;
  const range = { min: dayOf(min), max: dayOf(max) };

  const openPicker = () => {
    // Done at each opening, so the calendar starts from the current value and bounds and not from
    // the month it was last turned to.
    setMonth(openingMonth(value, range));
    setOpen(true);
  };

  return (
    <FieldFrame label={label} error={message} errorId={errorId} style={containerStyle}>
      <View>
        <PlainInput
          value={value}
          onChangeText={(text) => onChange(formatSuiteDateInput(text))}
          placeholder={placeholder}
          keyboardType="number-pad"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={10}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          editable={editable}
          accessibilityLabel={accessibilityLabel}
          error={message}
          errorId={errorId}
          onFocusChange={setFocused}
          onBlur={() => setTouched(true)}
          style={{
            width: "100%",
            minHeight: control.field,
            paddingVertical: space[12],
            paddingLeft: space[16],
            paddingRight: control.touch + space[8],
            borderWidth: isActive ? 1.5 : 1,
            borderColor: colors[message ? "danger" : isActive ? "primary" : "controlBorder"],
            borderRadius: theme.radius.field,
            backgroundColor: editable ? colors.card : colors.actionSecondary,
            color: colors.ink,
            fontFamily: face,
            fontSize: theme.type.bodyLg.size,
            fontVariant: ["tabular-nums"],
            letterSpacing: 0.25,
            opacity: editable ? 1 : 0.55,
          }}
        />
        <EndButton
          accessibilityLabel={pickerAccessibilityLabel}
          accessibilityState={{ expanded: isOpen }}
          disabled={!editable}
          onPress={openPicker}
        >
          <CalendarMark color={colors[message ? "danger" : isActive ? "primary" : "inkMuted"]} />
        </EndButton>
      </View>
      <SuiteSheet visible={isOpen} title={pickerTitle} onClose={() => setOpen(false)}>
        <DatePickerCalendar
          {...range}
          value={value}
          month={month}
          locale={locale}
          onMonthChange={setMonth}
          onSelect={(day) => {
            // The day goes to the owner as the calendar gives it, without the formatting that
            // typed text gets.
            onChange(day);
            // A picked day is a finished entry, so faults show from here on as after a blur, even
            // if the input never had the focus.
            setTouched(true);
            setOpen(false);
          }}
        />
      </SuiteSheet>
    </FieldFrame>
  );
}
