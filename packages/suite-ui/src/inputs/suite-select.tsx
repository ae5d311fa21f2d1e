/*
 * A form field that shows the label of the chosen option and opens a sheet with the list of
 * options when pressed. The owner holds the value; the only state here is whether the sheet is
 * open. Picking a row reports its value and closes the sheet, and the field shows the new label
 * once the owner passes that value back.
 */
import { useId, useState } from "react";
import { View } from "react-native";
import { FieldFrame } from "../fields/field-frame";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteListRow } from "../rows/suite-list-row";
import { SuiteSheet } from "../sheets/suite-sheet";
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteSelectOption<Value extends string = string> = {
  /**
   * Serves as the React key of the row, so it must be unique among the options.
   */
  value: Value;
  label: string;
  subtitle?: string;
};

export type SuiteSelectProps<Value extends string = string> = {
  label?: string;
  /** Shown while no option has the value. */
  placeholder?: string;
  /**
   * A value that no option has counts as nothing chosen: the field shows the placeholder in a
   * subtler tone and no row is selected.
   */
  value?: Value;
  options: SuiteSelectOption<Value>[];
  onChange: (value: Value) => void;
  error?: string;
  disabled?: boolean;
  /**
   * Falls back to `label`. With neither, the radio group takes its name from `accessibilityLabel`,
   * which itself ends at the placeholder.
   */
  sheetTitle?: string;
  accessibilityLabel?: string;
  /** Shown in the sheet when there are no options. */
  emptyLabel?: string;
};

export function SuiteSelect<Value extends string>({
  label,
  placeholder = "Select",
  value,
  options,
  onChange,
  error,
  disabled = false,
  sheetTitle = label,
  accessibilityLabel = label ?? placeholder,
  emptyLabel,
}: SuiteSelectProps<Value>) {
  const { colors, control, radius, space } = useSuiteTheme();
  // The shown text and the error get ids built on this one, so that several selects on a page do
  // not describe each other's fields.
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  // Setting state during the render makes React start this component over before it draws the
  // children, so a field that is disabled while open does not show its sheet. The second pass
  // finds `isOpen` false, which ends the loop, and enabling the field later does not reopen the
  // sheet.
  if (isOpen && disabled) setOpen(false);
  const chosen = options.find((option) => option.value === value);
  const shown = chosen?.label ?? placeholder;
  // An error outranks the open state: a field with an error keeps the danger edge while its sheet
  // is open.
  const edge = error ? "danger" : isOpen ? "primary" : "controlBorder";

  return (
    <FieldFrame label={label} error={error} errorId={`${id}-error`}>
      <SuitePressable
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={error}
        accessibilityState={{ disabled, expanded: isOpen }}
        accessibilityValue={{ text: shown }}
        // A browser lets no button have a value, so the shown text describes it.
        {...{
          "aria-describedby": error ? `${id}-value ${id}-error` : `${id}-value`,
          "aria-invalid": error ? true : undefined,
        }}
        haptic="selection"
        onPress={() => setOpen(true)}
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "space-between",
          gap: space[12],
          minHeight: control.field,
          paddingHorizontal: space[16],
          paddingVertical: space[12],
          borderWidth: 1,
          borderColor: colors[edge],
          borderRadius: radius.field,
          backgroundColor: disabled ? colors.actionSecondary : colors.card,
          ...(disabled && { opacity: 0.5 }),
        }}
      >
        <SuiteText
          variant="bodyLg"
          tone={chosen ? "ink" : "inkSubtle"}
          numberOfLines={2}
          nativeID={`${id}-value`}
          style={{ flex: 1 }}
        >
          {shown}
        </SuiteText>
        <SuiteLineDrawing path="m6 9 6 6 6-6" size={18} color={colors.inkMuted} strokeWidth={1.9} />
      </SuitePressable>
      <SuiteSheet visible={isOpen} title={sheetTitle} onClose={() => setOpen(false)}>
        {options.length > 0 ? (
          <View
            accessibilityRole="radiogroup"
            accessibilityLabel={sheetTitle ?? accessibilityLabel}
            style={{ gap: space[8] }}
          >
            {options.map((option) => (
              <SuiteListRow
                key={option.value}
                title={option.label}
                subtitle={option.subtitle}
                selected={option === chosen}
                accessibilityRole="radio"
                disabled={disabled}
                onPress={() => {
                  // There is no check for the row already chosen, so `onChange` may be given the
                  // current value again.
                  onChange(option.value);
                  setOpen(false);
                }}
              />
            ))}
          </View>
        ) : (
          !!emptyLabel && <NoOptions label={emptyLabel} />
        )}
      </SuiteSheet>
    </FieldFrame>
  );
}

/**
 * Stands in for the radio group when there are no options. The caller turns an empty label into
 * `false` first, since React Native accepts no bare string outside a text element.
 */
function NoOptions({ label }: { label: string }) {
  const { control, space } = useSuiteTheme();
  return (
    <View
      accessibilityLiveRegion="polite"
      style={{
        minHeight: control.buttonLg,
        alignItems: "center",
        justifyContent: "center",
        paddingVertical: space[8],
      }}
    >
      <SuiteText tone="inkMuted" style={{ textAlign: "center" }}>
        {label}
      </SuiteText>
    </View>
  );
}
