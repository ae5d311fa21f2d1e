/*
 * Builds a card from leading content, one or two texts and something at the end, then wraps it by
 * purpose: in a plain view without `onPress`, otherwise in a pressable. The card is made first and
 * both wrappers take it as it is. `selected` runs through all of this: it picks the card's look,
 * the mark at the end and, on a pressable row, the state told to screen readers.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SuiteCard } from "../cards/suite-card";
import { themedStyles } from "../cards/themed-styles";
import { useSuiteLayout } from "../layout/use-suite-layout";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { isOldAndroid } from "../signals/old-android";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

/**
 * The pressable's `style` and `haptic` are not among the props taken over, so the row settles both
 * itself.
 */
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
  /**
   * Counts only for a pressable row with the button role that is neither selected nor given a
   * `trailing`.
   */
  showChevron?: boolean;
  /** As high as the row beside it. */
  level?: boolean;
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
  level = false,
  accessibilityRole = "button",
  accessibilityLabel,
  accessibilityHint,
}: SuiteListRowProps) {
  const theme = useSuiteTheme();
  const styles = stylesOf(theme);
  // Limits the end of the row to 42% of this width, but to no less than 88 and no more than 220: a
  // width of 412 gives about 173, one of 1280 gives 220.
  const { width } = useSuiteLayout();
  // "Harbour" and "12 Mill Lane" become "Harbour, 12 Mill Lane"; an empty subtitle adds no comma.
  const spoken = accessibilityLabel ?? (subtitle ? `${title}, ${subtitle}` : title);
  // A name of its own says what stands at the ends too.
  const ends = accessibilityLabel ? "no-hide-descendants" : "auto";

  // The first that applies wins: the caller's `trailing`, the check mark, the chevron. A falsy
  // `trailing` such as null counts as none, so it doesn't keep the other two away.
  let end = trailing;
  if (!end && selected) {
    end = (
      <View style={styles.mark}>
        <SuiteGlyph name="check" size={16} color={theme.colors.onPrimary} strokeWidth={2.2} />
      </View>
    );
  } else if (!end && onPress && accessibilityRole === "button" && showChevron) {
    // The chevron tells that something opens, so an option with the radio role and a row that is
    // only read go without it.
    end = (
      <SuiteGlyph name="chevronRight" size={18} color={theme.colors.inkSubtle} strokeWidth={1.9} />
    );
  }

  // Being chosen goes before the age of the phone, so a chosen row is tinted on old ones too. The
  // card's `variant` goes by the same conditions in the same order; change both together.
  const look = selected ? styles.selected : isOldAndroid ? styles.flat : styles.row;
  const card = (
    <SuiteCard
      padded={false}
      // Shadows make long lists slow on old phones.
      variant={selected ? "tinted" : isOldAndroid ? "flat" : "raised"}
      style={level ? [look, styles.level] : look}
    >
      {!!leading && <View importantForAccessibility={ends}>{leading}</View>}
      <View style={styles.texts}>
        <SuiteText variant="bodyLg" style={styles.title}>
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
          importantForAccessibility={ends}
          style={[styles.end, { maxWidth: Math.max(88, Math.min(220, 0.42 * width)) }]}
        >
          {end}
        </View>
      )}
    </SuiteCard>
  );

  // `disabled` changes nothing in this branch: there is no press to hold back, and the row isn't
  // dimmed.
  if (!onPress) {
    return (
      <View
        // Old screen readers read the texts one by one better than as a group.
        accessible={!isOldAndroid}
        accessibilityRole="text"
        accessibilityLabel={spoken}
        style={level && styles.level}
      >
        {card}
      </View>
    );
  }
  // A radio is told as checked or not, any other role as selected or not. `aria-current` is no
  // prop that SuitePressable takes out, so it travels with the rest, which is spread last onto the
  // press target.
  return (
    <SuitePressable
      // A browser knows no selected buttons, only the current one of several.
      {...(selected && accessibilityRole === "button" && { "aria-current": true })}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={spoken}
      accessibilityHint={accessibilityHint}
      accessibilityState={
        accessibilityRole === "radio" ? { checked: selected, disabled } : { selected, disabled }
      }
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={[styles.target, disabled && styles.dimmed, level && styles.level]}
    >
      {card}
    </SuitePressable>
  );
}

const stylesOf = themedStyles(({ colors, control, fonts, radius, space }) => {
  // Shared by the three looks, so a change of spacing reaches them all.
  const row = {
    flexDirection: "row",
    alignItems: "center",
    gap: space[12],
    paddingHorizontal: space[16],
    paddingVertical: space[12],
  } as const;
  // `level` goes on the wrapper and on the card: the first grows within its parent, the second
  // fills the wrapper. `dimmed` lies over the feedback of a press, so its 0.5 holds.
  return {
    row,
    selected: { ...row, borderWidth: 1, borderColor: colors.primary },
    flat: { ...row, borderWidth: 1, borderColor: colors.border, backgroundColor: colors.card },
    texts: { flex: 1, gap: 2 },
    title: { fontFamily: fonts.bodySemi },
    end: { alignItems: "flex-end" },
    mark: {
      width: 24,
      height: 24,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: radius.pill,
      backgroundColor: colors.primary,
    },
    target: { minHeight: control.touch },
    dimmed: { opacity: 0.5 },
    level: { flexGrow: 1 },
  };
});
