/*
 * Draws the buttons that answer an order: declining and accepting side by side, with a link for
 * the preparation time below. Which of them appear follows from the handlers passed in. Being
 * disabled stops all three, while waiting stops only accepting, so an order can still be declined
 * while another is being handled. The shared props and styles are built once and then overridden
 * or extended per button.
 */
import {
  SuitePressable,
  type SuitePressableProps,
  SuiteText,
  useLooksWaiting,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/lib/i18n";

export type OrderActionRowProps = Pick<SuitePressableProps, "ignoresPress"> & {
  /**
   * Spoken as part of each button's name, since the same buttons repeat on every card of a list.
   */
  orderNumber: string;
  /** A button whose handler is missing is not drawn. */
  onDecline?: () => void;
  /**
   * The accepting button runs this for whatever step acceptLabel names.
   */
  onAccept?: () => void;
  onAdjustPrep?: () => void;
  acceptLabel: string;
  /**
   * Also reported to a screen reader as busy.
   */
  disabled?: boolean;
  /** The kitchen is busy with another order: this one's step can't be sent yet. */
  waiting?: boolean;
};

/** A slip of a wet finger must not count as a second decision. */
const DECISION_COOLDOWN_MS = 600;

/**
 * Each button's cooldown is its own: 600 ms for the two decisions and 350 ms for the link, which
 * decides nothing.
 */
export function OrderActionRow({
  orderNumber,
  onDecline,
  onAccept,
  onAdjustPrep,
  acceptLabel,
  disabled = false,
  waiting = false,
  ignoresPress,
}: OrderActionRowProps) {
  const { t } = useTranslation();
  const { colors, control, radius, shadow, space } = useSuiteTheme();
  // This is false for an enabled row, and style arrays skip false.
  const dimmed = disabled && { opacity: 0.5 };
  // Waiting itself blocks the press at once; this value only decides whether the button is dimmed.
  // If the row is disabled too, the opacity stays 0.5 rather than 0.25, because the later style
  // replaces the earlier one.
  const looksWaiting = useLooksWaiting(waiting);
  // Spread before a button's own props, so that the accepting button can replace disabled with its
  // stricter condition.
  const common = { disabled, ignoresPress, accessibilityState: { disabled, busy: disabled } };
  const button = [
    styles.button,
    {
      minHeight: control.buttonMd,
      paddingHorizontal: space[8],
      paddingVertical: space[8],
      borderRadius: radius.button,
    },
    dimmed,
  ];

  return (
    <View style={{ gap: space[8] }}>
      <View style={[styles.row, { gap: space[12] }]}>
        {onDecline && (
          <SuitePressable
            {...common}
            accessibilityLabel={t("suite.restaurant.ops.declineA11y", { number: orderNumber })}
            haptic="medium"
            pressCooldownMs={DECISION_COOLDOWN_MS}
            onPress={onDecline}
            style={[
              button,
              { borderWidth: 1, borderColor: colors.danger, backgroundColor: colors.card },
            ]}
          >
            <SuiteText variant="button" tone="danger" style={styles.label}>
              {t("suite.restaurant.ops.decline")}
            </SuiteText>
          </SuitePressable>
        )}
        {onAccept && (
          <SuitePressable
            {...common}
            disabled={disabled || waiting}
            accessibilityLabel={`${acceptLabel} ${orderNumber}`}
            haptic="medium"
            pressCooldownMs={DECISION_COOLDOWN_MS}
            onPress={onAccept}
            style={[
              button,
              { backgroundColor: colors.primary },
              shadow.card,
              looksWaiting && { opacity: 0.5 },
            ]}
          >
            <SuiteText variant="button" tone="onPrimary" style={styles.label}>
              {acceptLabel}
            </SuiteText>
          </SuitePressable>
        )}
      </View>
      {onAdjustPrep && (
        <SuitePressable
          {...common}
          accessibilityLabel={t("suite.restaurant.ops.adjustPrepA11y", { number: orderNumber })}
          pressCooldownMs={350}
          onPress={onAdjustPrep}
          style={[
            styles.link,
            { minHeight: control.touch, paddingHorizontal: space[16], marginBottom: -space[8] },
            dimmed,
          ]}
        >
          <SuiteText variant="caption" tone="primary">
            {t("suite.restaurant.ops.adjustPrep")}
          </SuiteText>
        </SuitePressable>
      )}
    </View>
  );
}

/**
 * Two bases of 46% leave 8% of the row for the gap. Both buttons then grow to fill the line, and a
 * lone button takes the whole width. If the gap needs more than that 8%, the second button wraps
 * below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap" },
  button: {
    flexGrow: 1,
    flexBasis: "46%",
    alignItems: "center",
    justifyContent: "center",
    outlineOffset: 2,
  },
  label: { textAlign: "center" },
  link: { alignSelf: "center", justifyContent: "center" },
});
