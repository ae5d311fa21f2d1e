/*
 * Offers a fixed choice of pause lengths in a sheet and hands the chosen minutes to the caller. It
 * keeps no state: the owner holds visible and must clear it in onClose, which runs after a pick as
 * well as on a plain close.
 */
import { SuiteButton, SuiteSheet, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";

export type PauseDurationSheetProps = {
  visible: boolean;
  title: string;
  onClose: () => void;
  onPick: (minutes: number) => void;
};

const CHOICES = [15, 30, 45, 60];

export function PauseDurationSheet({ visible, title, onClose, onPick }: PauseDurationSheetProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { isTablet } = useSuiteLayout();
  return (
    <SuiteSheet visible={visible} title={title} onClose={onClose}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
        {CHOICES.map((minutes) => (
          <SuiteButton
            key={minutes}
            label={t("suite.restaurant.edge.extendMinutes", { minutes })}
            variant="secondary"
            onPress={() => {
              // The pick goes out first, as 15 for instance; the sheet then closes without waiting
              // for any result.
              onPick(minutes);
              onClose();
            }}
            style={{ flexGrow: 1, flexBasis: isTablet ? "46%" : "100%" }}
          />
        ))}
      </View>
    </SuiteSheet>
  );
}
