/*
 * Asks how many minutes an order will take and hands the chosen number to the caller on
 * confirming. The choice lives here, but each opening sets it anew from the average. Closing is
 * left to the caller, so the sheet stays up while the answer is on its way.
 */
import { SuiteButton, SuiteSheet, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { ChoiceChip } from "@/kit/choice-chip";
import { useTranslation } from "@/lib/i18n";
import { defaultPrepChoice, prepChoices } from "@/lib/order-model";

export type PrepAcceptSheetProps = {
  visible: boolean;
  busy?: boolean;
  /** The kitchen has another order's answer to send first. */
  waiting?: boolean;
  /** The branch's average, which is offered and chosen first. */
  initialMinutes?: number | null;
  onClose: () => void;
  onConfirm: (minutes: number) => void;
};

export function PrepAcceptSheet(props: PrepAcceptSheetProps) {
  const { visible, busy = false, waiting, initialMinutes, onClose, onConfirm } = props;
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const [minutes, setMinutes] = useState(() => defaultPrepChoice(initialMinutes));
  // The props that the current choice was last matched to. Comparing them with the new ones
  // reveals an opening or a changed average.
  const [offered, setOffered] = useState({ visible, initialMinutes });

  // Every opening starts from the branch's default, not from the last order's choice.
  if (offered.visible !== visible || offered.initialMinutes !== initialMinutes) {
    // Setting state during render makes React render again before anything is shown, so the old
    // choice never flashes up. Without this record the condition would stay true and the renders
    // would never end.
    setOffered({ visible, initialMinutes });
    // Closing leaves the choice alone. A new average while the sheet is open replaces even a
    // choice made by hand: with 45 picked, an average changing to 35 selects 35.
    if (visible) setMinutes(defaultPrepChoice(initialMinutes));
  }

  return (
    <SuiteSheet
      visible={visible}
      onClose={onClose}
      dismissDisabled={busy}
      title={t("suite.restaurant.ops.acceptTitle")}
      footer={
        <SuiteButton
          label={t("suite.restaurant.ops.acceptOrder")}
          fullWidth
          loading={busy}
          waiting={waiting}
          onPress={() => onConfirm(minutes)}
        />
      }
    >
      <SuiteText tone="inkMuted" numberOfLines={4}>
        {t("suite.restaurant.ops.acceptBody")}
      </SuiteText>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: theme.space[8] }}>
        {prepChoices(initialMinutes).map((choice) => (
          <ChoiceChip
            key={choice}
            label={t("suite.restaurant.ops.prepMinutes", { minutes: choice })}
            selected={choice === minutes}
            disabled={busy}
            onPress={() => setMinutes(choice)}
          />
        ))}
      </View>
    </SuiteSheet>
  );
}
