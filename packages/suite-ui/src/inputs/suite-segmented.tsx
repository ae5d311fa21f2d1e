/*
 * Draws a row of tabs in which the item whose key equals `value` is marked as chosen. Nothing is
 * stored here: a press calls `onChange`, and the mark moves when the owner passes the new `value`.
 * The variant picks a record of colour names, which the theme resolves for the track and the
 * chosen segment and which the text takes as its tone.
 */
import { View } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";

export type SuiteSegmentedItem<Key extends string = string> = {
  /**
   * Must be unique among the items: it is the React key and is compared with `value`, so two equal
   * keys would both be drawn as chosen.
   */
  key: Key;
  label: string;
  disabled?: boolean;
  accessibilityHint?: string;
};

export type SuiteSegmentedProps<Key extends string = string> = {
  items: SuiteSegmentedItem<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  variant?: "soft" | "filled";
  density?: "comfortable" | "compact";
  /**
   * Adds to the flag of an item, so an item cannot opt out with `disabled: false`; either one dims
   * the segment to 0.55.
   */
  disabled?: boolean;
  accessibilityLabel?: string;
};

/**
 * Names rather than colours, so that the same table follows whichever theme is in use.
 */
type Look = {
  track: SuiteColorName;
  chosen: SuiteColorName;
  on: SuiteColorName;
  off: SuiteColorName;
};

const LOOKS: Record<"soft" | "filled", Look> = {
  soft: { track: "primarySurface", chosen: "card", on: "primary", off: "inkMuted" },
  filled: { track: "primaryTint", chosen: "primary", on: "onPrimary", off: "primary" },
};

export function SuiteSegmented<Key extends string>({
  items,
  value,
  onChange,
  variant = "soft",
  density = "comfortable",
  disabled = false,
  accessibilityLabel,
}: SuiteSegmentedProps<Key>) {
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  const look = LOOKS[variant];
  // Compact puts 4 between and beside the segments, where comfortable has no gap and pads by
  // `space[8]`; the segments keep a minimum height of `control.touch` in both.
  const isCompact = density === "compact";
  return (
    <View
      accessibilityRole="tablist"
      accessibilityLabel={accessibilityLabel}
      style={{
        flexDirection: "row",
        gap: isCompact ? 4 : 0,
        minHeight: isCompact ? control.buttonSm : undefined,
        padding: 4,
        borderRadius: radius.pill,
        backgroundColor: colors[look.track],
      }}
    >
      {items.map(({ key, label, accessibilityHint, disabled: isOff = false }) => {
        const selected = key === value;
        return (
          <SuitePressable
            key={key}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityHint={accessibilityHint}
            accessibilityState={{ selected, disabled: disabled || isOff }}
            haptic="selection"
            onPress={() => {
              // A press on the chosen segment is dropped, so the owner hears only of keys that
              // differ from `value`.
              if (!selected) onChange(key);
            }}
            style={{
              flex: 1,
              minHeight: control.touch,
              alignItems: "center",
              justifyContent: "center",
              paddingHorizontal: isCompact ? 4 : space[8],
              paddingVertical: space[4],
              borderRadius: radius.pill,
              backgroundColor: selected ? colors[look.chosen] : undefined,
              ...((disabled || isOff) && { opacity: 0.55 }),
            }}
          >
            <SuiteText
              variant="label"
              tone={selected ? look.on : look.off}
              // A single word shrinks; on two lines it would break anywhere.
              numberOfLines={/\s/.test(label) ? 2 : 1}
              adjustsFontSizeToFit
              minimumFontScale={0.85}
              // Each has only its share of the row: larger ones would lose their end.
              maxFontSizeMultiplier={1.4}
              style={{
                textAlign: "center",
                fontFamily: selected ? fonts.bodyBold : fonts.bodyMedium,
              }}
            >
              {label}
            </SuiteText>
          </SuitePressable>
        );
      })}
    </View>
  );
}
