/*
 * Draws one shortcut as a pressable card with an icon and a label. The caller measures the window
 * and passes the outcome as flags; compact and denseGrid both put the icon above the label, and
 * the sizes inside the card follow from that choice.
 */
import { SuiteCard, SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon, type OpsIconName } from "@/kit/icons/ops-icon";

export type QuickActionProps = {
  icon: OpsIconName;
  label: string;
  onPress: () => void;
  /** A narrow window: the icon stands above the label. */
  compact?: boolean;
  /** All in one row. */
  denseGrid?: boolean;
  /** As low as it may be. */
  dense?: boolean;
  /**
   * Anything but "gold", a missing tint included, gives the green look.
   */
  tint?: "green" | "gold";
};

/**
 * Two cards fit in a row at a basis of 46 per cent, since a third would pass 100. In a dense grid
 * four take 88 per cent and leave the rest for the gaps, but none gets narrower than 148, so a row
 * too short for four wraps.
 */
export function QuickAction(props: QuickActionProps) {
  const { icon, label, onPress, compact = false, denseGrid = false, dense = false } = props;
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  // dense lowers only this form, from 92 to 84; a card with its icon beside the label keeps its
  // height.
  const isColumn = compact || denseGrid;
  const isGold = props.tint === "gold";
  const box = isColumn ? 30 : 32;
  return (
    <SuitePressable
      accessibilityLabel={label}
      haptic="selection"
      onPress={onPress}
      style={{
        flexGrow: 1,
        flexBasis: denseGrid ? "22%" : "46%",
        minWidth: denseGrid ? 148 : undefined,
        borderRadius: radius.card,
      }}
    >
      <SuiteCard
        padded={false}
        style={{
          flexGrow: 1,
          flexDirection: isColumn ? "column" : "row",
          alignItems: "center",
          justifyContent: isColumn ? "center" : "flex-start",
          minHeight: isColumn ? (dense ? 84 : 92) : control.touch + space[20],
          gap: isColumn ? space[8] : space[12],
          padding: space[12],
        }}
      >
        <View
          style={{
            width: box,
            height: box,
            alignItems: "center",
            justifyContent: "center",
            borderRadius: radius.md,
            backgroundColor: isGold ? colors.warningSurface : colors.primaryTint,
          }}
        >
          <OpsIcon
            name={icon}
            size={isColumn ? 17 : 18}
            color={isGold ? colors.goldText : colors.primary}
          />
        </View>
        <SuiteText
          numberOfLines={isColumn ? 2 : 3}
          style={{
            flexShrink: 1,
            textAlign: isColumn ? "center" : "left",
            fontFamily: fonts.bodyBold,
          }}
        >
          {label}
        </SuiteText>
      </SuiteCard>
    </SuitePressable>
  );
}
