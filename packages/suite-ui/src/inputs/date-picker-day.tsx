/*
 * Draws one day of the calendar grid as a round button that fills an equal share of its week's
 * row. It decides nothing about dates: the calendar passes in whether the day is selected, today,
 * a neighbour's or out of range, and these flags settle colours, ring and fading.
 */
import { View } from "react-native";
import { pressedInBrowser } from "../pressable/browser-accessibility";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

type DatePickerDayProps = {
  number: number;
  /**
   * The full date for screen readers, since the number alone doesn't tell the month or weekday.
   */
  label: string;
  selected: boolean;
  /**
   * Draws a ring, which gives way to the filled circle when the day is also selected.
   */
  isToday: boolean;
  /** It belongs to the month before or after. */
  isNeighbour: boolean;
  disabled: boolean;
  onPress: () => void;
};

export function DatePickerDay({
  number,
  label,
  selected,
  isToday,
  isNeighbour,
  disabled,
  onPress,
}: DatePickerDayProps) {
  const { colors, radius } = useSuiteTheme();
  // Being selected outranks being a neighbour in the text's colour, so the number stays legible on
  // the filled circle. Fading is on the outer view and thus dims number, ring and fill together.
  return (
    <View style={{ flex: 1, alignItems: "center", opacity: disabled ? 0.3 : 1 }}>
      <SuitePressable
        {...pressedInBrowser(selected)}
        accessibilityLabel={label}
        accessibilityState={{ selected, disabled }}
        haptic="selection"
        hitSlop={2}
        onPress={onPress}
        style={{
          width: "100%",
          maxWidth: 44,
          minHeight: 40,
          // The phone takes the height from the width before that is limited: a tall oval.
          maxHeight: 44,
          aspectRatio: 1,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.pill,
          borderWidth: isToday && !selected ? 1 : 0,
          borderColor: colors.primary,
          backgroundColor: selected ? colors.primary : undefined,
        }}
      >
        <SuiteText
          variant="label"
          tone={selected ? "onPrimary" : isNeighbour ? "inkSubtle" : "ink"}
          numberOfLines={1}
        >
          {number}
        </SuiteText>
      </SuitePressable>
    </View>
  );
}
