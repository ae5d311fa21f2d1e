import { useId, useState } from "react";
import { type StyleProp, TextInput, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { formatSuiteDateInput } from "../dates/date-input";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteSheet } from "../sheets/suite-sheet";
import { SuiteText } from "../text/suite-text";
import { useSuiteStrings, useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import { dayOf, monthOf, openingMonth, today } from "./calendar";
import { dateFault } from "./date-fault";
import { DatePickerCalendar } from "./date-picker-calendar";
import { FieldError } from "./field-error";
import { noOutline } from "./no-outline";

export type SuiteDateFieldProps = {
  label?: string;
  /** A day as "YYYY-MM-DD", or what is typed of it so far. */
  value: string;
  onChange: (value: string) => void;
  /** Takes the place of the field's own messages; empty, it silences them. */
  error?: string;
  placeholder?: string;
  /** The earliest and latest day, both included. */
  min?: string;
  max?: string;
  invalidMessage?: string;
  rangeMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  locale?: string;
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
  const [touched, setTouched] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const [month, setMonth] = useState(() => monthOf(today()));
  if (isOpen && !editable) setOpen(false);

  const messages = {
    invalid: invalidMessage ?? strings.invalidDate,
    outOfRange: rangeMessage ?? strings.dateOutOfRange,
  };
  const fault = dateFault(value, { min, max, touched });
  const message = error ?? (fault && messages[fault]);
  const isActive = focused && editable;
  const range = { min: dayOf(min), max: dayOf(max) };

  const openPicker = () => {
    setMonth(openingMonth(value, range));
    setOpen(true);
  };

  return (
    <View style={[{ gap: space[8] }, containerStyle]}>
      {!!label && (
        <SuiteText variant="label" tone="inkSecondary">
          {label}
        </SuiteText>
      )}
      <View>
        <TextInput
          value={value}
          onChangeText={(text) => onChange(formatSuiteDateInput(text))}
          placeholder={placeholder}
          keyboardType="number-pad"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={10}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          placeholderTextColor={colors.inkSubtle}
          selectionColor={colors.primary}
          cursorColor={colors.primary}
          editable={editable}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={message || undefined}
          aria-disabled={!editable}
          {...(message && { "aria-invalid": true, "aria-describedby": errorId })}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            setTouched(true);
          }}
          style={[
            {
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
            },
            noOutline,
          ]}
        />
        <SuitePressable
          accessibilityLabel={pickerAccessibilityLabel}
          accessibilityState={{ disabled: !editable, expanded: isOpen }}
          haptic="selection"
          onPress={openPicker}
          style={{
            position: "absolute",
            top: 0,
            bottom: 0,
            right: space[8],
            width: control.touch,
            alignItems: "center",
            justifyContent: "center",
            opacity: editable ? 1 : 0.45,
          }}
        >
          <CalendarMark color={colors[message ? "danger" : isActive ? "primary" : "inkMuted"]} />
        </SuitePressable>
      </View>
      {!!message && <FieldError id={errorId} message={message} />}
      <SuiteSheet visible={isOpen} title={pickerTitle} onClose={() => setOpen(false)}>
        <DatePickerCalendar
          {...range}
          value={value}
          month={month}
          locale={locale}
          onMonthChange={setMonth}
          onSelect={(day) => {
            onChange(day);
            setTouched(true);
            setOpen(false);
          }}
        />
      </SuiteSheet>
    </View>
  );
}

function CalendarMark({ color }: { color: string }) {
  return (
    <Svg
      width={20}
      height={20}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM8 3v4M16 3v4M4 10h16" />
      <Path d="M8 13.5h.01M12 13.5h.01M16 13.5h.01M8 16.8h.01M12 16.8h.01" strokeWidth={2} />
    </Svg>
  );
}
