import type { ReactNode } from "react";
import { View } from "react-native";
import { SuiteCard } from "../cards/suite-card";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { isOldAndroid } from "../signals/old-android";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteListRowProps = Pick<
  SuitePressableProps,
  "accessibilityHint" | "accessibilityLabel" | "accessibilityRole" | "onPress"
> & {
  title: string;
  subtitle?: string;
  leading?: ReactNode;
  /** Takes the place of the chevron and of the mark of the chosen option. */
  trailing?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  showChevron?: boolean;
};

/** A row that opens something, is one of several options, or, without `onPress`, is only read. */
export function SuiteListRow({
  title,
  subtitle,
  leading,
  trailing,
  onPress,
  selected = false,
  disabled = false,
  showChevron = true,
  accessibilityRole = "button",
  accessibilityLabel,
  accessibilityHint,
}: SuiteListRowProps) {
  const { colors, control, fonts, space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const spoken = accessibilityLabel ?? (subtitle ? `${title}, ${subtitle}` : title);
  const opensSomething = !!onPress && accessibilityRole === "button" && showChevron;
  const end = trailing ?? (selected ? <ChosenMark /> : opensSomething && <Chevron />);

  const card = (
    <SuiteCard
      padded={false}
      variant={selected ? "tinted" : isOldAndroid ? "flat" : "raised"}
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          gap: space[12],
          paddingHorizontal: space[16],
          paddingVertical: space[12],
        },
        selected && { borderWidth: 1, borderColor: colors.primary },
        // Shadows make long lists slow on old phones.
        isOldAndroid &&
          !selected && { borderWidth: 1, borderColor: colors.border, backgroundColor: colors.card },
      ]}
    >
      {!!leading && <View>{leading}</View>}
      <View style={{ flex: 1, gap: 2 }}>
        <SuiteText variant="bodyLg" style={{ fontFamily: fonts.bodySemi }}>
          {title}
        </SuiteText>
        {!!subtitle && (
          <SuiteText variant="caption" tone="inkMuted">
            {subtitle}
          </SuiteText>
        )}
      </View>
      {!!end && (
        <View
          style={{
            alignItems: "flex-end",
            maxWidth: Math.max(88, Math.min(220, 0.42 * width)),
          }}
        >
          {end}
        </View>
      )}
    </SuiteCard>
  );

  if (!onPress) {
    return (
      <View
        // Old screen readers read the texts one by one better than as a group.
        accessible={!isOldAndroid}
        accessibilityRole="text"
        accessibilityLabel={spoken}
      >
        {card}
      </View>
    );
  }
  return (
    <SuitePressable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={spoken}
      accessibilityHint={accessibilityHint}
      accessibilityState={
        accessibilityRole === "radio" ? { checked: selected, disabled } : { selected, disabled }
      }
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{ minHeight: control.touch, ...(disabled && { opacity: 0.5 }) }}
    >
      {card}
    </SuitePressable>
  );
}

function ChosenMark() {
  const { colors, radius } = useSuiteTheme();
  return (
    <View
      aria-hidden
      style={{
        width: 24,
        height: 24,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.pill,
        backgroundColor: colors.primary,
      }}
    >
      <SuiteGlyph name="check" size={16} color={colors.onPrimary} strokeWidth={2.2} />
    </View>
  );
}

function Chevron() {
  const { colors } = useSuiteTheme();
  return (
    <View aria-hidden>
      <SuiteGlyph name="chevronRight" size={18} color={colors.inkSubtle} strokeWidth={1.9} />
    </View>
  );
}
