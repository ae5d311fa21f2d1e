/*
 * Draws a row of chips that scrolls sideways. "All" and the sections write the filter that the
 * dish list reads, while the last two chips open other screens and leave the filter alone. A
 * section without an id can't be filtered by: its chip is not drawn as selected, and a press on it
 * falls back to "all".
 */
import { SuiteChip, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { ScrollView, View } from "react-native";
import { ChoiceChip } from "@/kit/choice-chip";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";
import { isLowStock } from "../model";
import type { MenuCatalog } from "../use-menu-catalog";
import type { DishChoice } from "./use-dish-choice";

type SectionChipsProps = { catalog: MenuCatalog; choice: DishChoice; busy: boolean };

/** Narrows the list to a section, and leads to the screens for sections and stock. */
export function SectionChips({ catalog, choice, busy }: SectionChipsProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { contentMaxWidth } = useSuiteLayout();
  // Where the page reaches the window's edges its gutter scrolls too, or the chips would end before.
  const gutter = contentMaxWidth ? 0 : space.page;
  const router = useRouter();
  // The counts come from the catalogue and not from the visible dishes, so a search or a chosen
  // section doesn't change them.
  const { isKnown, sections, editableSections, items } = catalog;
  const { filter, setFilter } = choice;
  const lowCount = items.filter(({ stockCount }) => isLowStock(stockCount)).length;
  // What the plain and the choice chips share. Until the catalogue is known a dash stands in for
  // the count, as a 0 would claim that the section is empty.
  const chip = (label: string, count: number) => ({
    density: "compact" as const,
    disabled: busy,
    label: t("suite.restaurant.menu.chipCount", {
      label,
      count: isKnown ? count : t("suite.restaurant.edge.dash"),
    }),
  });
  // The margin and the padding cancel out: with a gutter of 16 the row starts 16 further left and
  // its first chip 16 further right, in line with the page.
  return (
    <View style={{ marginHorizontal: -gutter }}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: space[8], paddingHorizontal: gutter }}
      >
        <ChoiceChip
          {...chip(t("suite.restaurant.menu.all"), items.length)}
          selected={filter === "all"}
          onPress={() => setFilter("all")}
        />
        {sections.map(({ id, name, items: dishes }, place) => (
          <ChoiceChip
            key={id ?? `without id ${place}`}
            {...chip(name, dishes.length)}
            selected={id !== null && id === filter}
            onPress={() => setFilter(id ?? "all")}
          />
        ))}
        <SuiteChip
          {...chip(t("suite.restaurant.menu.sectionsChip"), editableSections.length)}
          onPress={() => router.navigate(routes.menuCategories)}
        />
        <SuiteChip
          {...chip(t("suite.restaurant.menu.stockChip"), lowCount)}
          onPress={() => router.navigate(routes.menuInventory)}
        />
      </ScrollView>
    </View>
  );
}
