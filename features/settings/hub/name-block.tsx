/*
 * Shows the name, the cuisine chips and the description, each with its own way into editing: a
 * pencil for the name, a press on the content itself for the other two. A press hands the matching
 * target to onEdit, and nothing is changed here. Empty values get a substitute text, so there is
 * still something to see and press.
 */
import { SuitePressable, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { CuisineChip, PencilButton } from "@/kit/settings";
import { spokenDetails } from "@/kit/spoken-details";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useTranslation } from "@/lib/i18n";
import type { SettingsHub } from "../model";
import { cuisineChips } from "./cuisine-chips";
import type { EditTarget } from "./hub-draft";

/**
 * onEdit receives just the target; the value to edit is not passed along, so what is displayed
 * here, such as the untitled text, can't slip into a draft.
 */
type NameBlockProps = { hub: SettingsHub; onEdit: (target: EditTarget) => void };

/** The restaurant as customers meet it: its name, what it cooks and how it describes itself. */
export function NameBlock({ hub, onEdit }: NameBlockProps) {
  const { t } = useTranslation();
  // control.touch is the least height of both pressable areas, which keeps them easy to hit when
  // they hold a single short line.
  const { control, space } = useSuiteTheme();
  // One list feeds both the chips and the joined text given to spokenDetails, so the two agree.
  // Tags "BBQ" and "grill" of a halal restaurant give "BBQ, Grill, Halal". With an empty list the
  // placeholder shows instead.
  const chips = cuisineChips(hub, t("suite.restaurant.settings.halal"));
  return (
    <View style={{ gap: space[4] }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <SuiteText
          variant="displayMd"
          accessibilityRole="header"
          aria-level={1}
          numberOfLines={2}
          style={{ flexShrink: 1, minWidth: 0 }}
        >
          {hub.name || t("suite.restaurant.settings.untitled")}
        </SuiteText>
        <PencilButton
          size="md"
          label={t("suite.restaurant.settings.nameTitle")}
          onPress={() => onEdit("name")}
        />
      </View>
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.settings.cuisineTitle")}
        {...spokenDetails(chips.join(", "))}
        onPress={() => onEdit("cuisine")}
        style={{ justifyContent: "center", minHeight: control.touch }}
      >
        <SpokenElsewhere style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          {chips.map((chip, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: staff may enter a tag twice.
            <CuisineChip key={`${at} ${chip}`} label={chip} />
          ))}
        </SpokenElsewhere>
        {chips.length === 0 && (
          <SuiteText tone="inkSubtle">
            {t("suite.restaurant.settings.cuisinePlaceholder")}
          </SuiteText>
        )}
      </SuitePressable>
      <SuitePressable
        accessibilityLabel={t("suite.restaurant.settings.bioTitle")}
        {...spokenDetails(hub.description)}
        onPress={() => onEdit("bio")}
        style={{ minHeight: control.touch, justifyContent: "center" }}
      >
        {hub.description ? (
          <SuiteText tone="inkSecondary" numberOfLines={4}>
            {hub.description}
          </SuiteText>
        ) : (
          <SuiteText tone="inkSubtle" numberOfLines={3}>
            {t("suite.restaurant.settings.bioPlaceholder")}
          </SuiteText>
        )}
      </SuitePressable>
    </View>
  );
}
