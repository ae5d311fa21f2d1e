/*
 * Draws a label and one chip for each preparation time that prepChoices returns, and hands the
 * minutes of a pressed chip to onPick. It keeps no choice of its own: the parent passes minutes
 * back in, and the chip equal to it is drawn as selected. The window's size settles only the
 * direction and the gaps.
 */
import { SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { ChoiceChip } from "@/kit/choice-chip";
import { isLowWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { prepChoices } from "@/lib/order-model";

type PrepChipsProps = {
  minutes: number;
  defaultPrepMinutes: number | null;
  busy: boolean;
  /** Nobody can have read the order yet. */
  waiting: boolean;
  onPick: (minutes: number) => void;
};

/** From this width of the window the chips have room beside their label. */
const ROW_WIDTH = 520;

export function PrepChips(props: PrepChipsProps) {
  const { minutes, defaultPrepMinutes, busy, waiting, onPick } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const layout = useSuiteLayout();
  // At 520 and above, label and chips share a row; at 519 the chips go below. Only a row can be
  // tight: its gaps are then 8 and 4 instead of 16 and 8.
  const isRow = layout.width >= ROW_WIDTH;
  // A second row of chips would hide the dishes there.
  const isTight = isRow && isLowWindow(layout);
  return (
    <View
      style={{
        flexDirection: isRow ? "row" : "column",
        alignItems: isRow ? "center" : "flex-start",
        gap: space[isRow && !isTight ? 16 : 8],
      }}
    >
      <SuiteText tone="inkMuted">{t("suite.restaurant.ops.estimatedPrep")}</SuiteText>
      <View
        style={{
          flexDirection: "row",
          flexWrap: "wrap",
          flexShrink: 1,
          gap: space[isTight ? 4 : 8],
        }}
      >
        {prepChoices(defaultPrepMinutes).map((choice) => (
          <ChoiceChip
            key={choice}
            label={t("suite.restaurant.ops.prepChip", { minutes: choice })}
            selected={choice === minutes}
            disabled={busy}
            waiting={waiting}
            onPress={() => onPick(choice)}
          />
        ))}
      </View>
    </View>
  );
}
