import { SuiteChip, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { prepChoices } from "@/lib/order-model";

type PrepChipsProps = {
  minutes: number;
  defaultPrepMinutes: number | null;
  busy: boolean;
  onPick: (minutes: number) => void;
};

/** The chips stand beside their label where they fit in one row, else below it. */
export function PrepChips({ minutes, defaultPrepMinutes, busy, onPick }: PrepChipsProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const row = { flexDirection: "row", flexWrap: "wrap", gap: space[8] } as const;
  return (
    <View style={[row, { alignItems: "center" }]}>
      <SuiteText tone="inkMuted">{t("suite.restaurant.ops.estimatedPrep")}</SuiteText>
      <View style={[row, { maxWidth: "100%" }]}>
        {prepChoices(defaultPrepMinutes).map((choice) => (
          <SuiteChip
            key={choice}
            label={t("suite.restaurant.ops.prepChip", { minutes: choice })}
            selected={choice === minutes}
            disabled={busy}
            onPress={() => onPick(choice)}
          />
        ))}
      </View>
    </View>
  );
}
