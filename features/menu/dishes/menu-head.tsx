/*
 * Heads the menu with its title, a button that opens and closes the search, and one that adds a
 * dish. The search text lives in the choice, which the empty state of the list reads as well, and
 * this component keeps no state of its own. The field is mounted below the card only while the
 * search is open.
 */
import {
  SuiteCard,
  SuiteEnter,
  SuiteIconButton,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { PlusGlyph, SearchGlyph } from "../glyphs";
import { MenuSearchField } from "../menu-search-field";
import type { DishChoice } from "./use-dish-choice";

type MenuHeadProps = {
  choice: DishChoice;
  /**
   * Blocks both buttons and makes the search field read-only, so the choice can't be altered from
   * here meanwhile.
   */
  busy: boolean;
  /** Of a window that is low. */
  tight: boolean;
  onAdd: () => void;
};

/** The screen's name, the search and the way to a new dish. */
export function MenuHead({ choice, busy, tight, onAdd }: MenuHeadProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const { search, setSearch } = choice;
  // Null means closed, while an empty string is an open field without words. A plain truth test
  // would take the field away as soon as its last letter is deleted. The button switches between
  // the two values, so closing the search also drops what was typed.
  const isSearching = search !== null;
  return (
    <SuiteEnter variant="hero">
      <SuiteCard
        padded={false}
        style={{
          flexDirection: "row",
          alignItems: "center",
          gap: space[8],
          paddingHorizontal: space[16],
          paddingVertical: space[tight ? 4 : 12],
        }}
      >
        <SuiteText
          variant="displayMd"
          accessibilityRole="header"
          aria-level={1}
          numberOfLines={lineLimit(2)}
          style={{ flex: 1 }}
        >
          {t("suite.restaurant.menu.title")}
        </SuiteText>
        <SuiteIconButton
          shape="circle"
          variant="tinted"
          accessibilityLabel={
            isSearching ? t("suite.restaurant.menu.closeSearch") : t("suite.restaurant.menu.search")
          }
          disabled={busy}
          onPress={() => setSearch(isSearching ? null : "")}
        >
          <SearchGlyph color={colors.primary} />
        </SuiteIconButton>
        <SuiteIconButton
          shape="circle"
          variant="tinted"
          accessibilityLabel={t("suite.restaurant.menu.addItem")}
          disabled={busy}
          onPress={onAdd}
        >
          <PlusGlyph size={18} color={colors.primary} />
        </SuiteIconButton>
      </SuiteCard>
      {isSearching && (
        <View style={{ marginTop: space[tight ? 4 : 12] }}>
          <MenuSearchField value={search} onChangeText={setSearch} editable={!busy} />
        </View>
      )}
    </SuiteEnter>
  );
}
