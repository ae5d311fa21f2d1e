/*
 * Draws the dishes of a menu and routes what staff do with them. The catalogue's items pass
 * through useDishChoice, which searches, filters and sorts them, and the list draws the result;
 * useDishActions takes the same catalogue, so that its changes come back through those items. A
 * toggle to off or a delete sets a question first, and its kind decides which of the two dialogs
 * gets a dish. Without dishes, loading shows placeholders and an error takes the list away; with
 * dishes, the list stays through both.
 */
import {
  SuiteIconButton,
  SuiteScreen,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { isLowWindow, isWideWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { menuItemHref, newDishHref, routes } from "@/navigation/routes";
import { DeleteDialog } from "../delete-dialog";
import { SortGlyph } from "../glyphs";
import { MenuLoadError } from "../menu-load-error";
import { useMenuCatalog } from "../use-menu-catalog";
import { DishList } from "./dish-list";
import { LoadingDishes, NoDishes } from "./dishes-placeholder";
import { EightySixSheet } from "./eighty-six-sheet";
import { MenuHead } from "./menu-head";
import { SectionChips } from "./section-chips";
import { SortSheet } from "./sort-sheet";
import { useDishActions } from "./use-dish-actions";
import { useDishChoice } from "./use-dish-choice";

const CONTENT_WIDTH = 760;

/** Every dish of one branch's menu. */
export function MenuTab() {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const { isTablet } = layout;
  const router = useRouter();
  const catalog = useMenuCatalog();
  const { items, loading, refreshing, error, load } = catalog;
  // Search, filter and sort live here and not in the list, because the head, the chips and the
  // sort sheet change them too.
  const choice = useDishChoice(items);
  const actions = useDishActions(catalog);
  // One flag holds off the head, the chips, the list and both dialogs, so that a running change
  // isn't met by a second one.
  const { isBusy, question } = actions;
  const [isSorting, setSorting] = useState(false);
  // Counts the whole catalogue and not the visible dishes: with 40 dishes and a search that finds
  // none, the list stays and shows its own placeholder, instead of the loading or error state.
  const hasDishes = items.length > 0;
  // Both have to hold: a low window that isn't wide keeps the larger gap, space[12] instead of
  // space[4].
  const isTight = isLowWindow(layout) && isWideWindow(layout);
  const { filter } = choice;
  // A chosen section goes along to the editor: with filter 7 the address is newDishHref(7), with
  // "all" the plain one. The head and the empty list share this.
  const addDish = () => router.navigate(filter === "all" ? routes.menuItem : newDishHref(filter));

  return (
    <SuiteScreen tabInset contentMaxWidth={isTablet ? CONTENT_WIDTH : undefined}>
      <View style={{ gap: space[isTight ? 4 : 12], paddingTop: space[8] }}>
        <MenuHead choice={choice} busy={isBusy} tight={isTight} onAdd={addDish} />
        <SectionChips catalog={catalog} choice={choice} busy={isBusy} />
        {(!error || hasDishes) && (
          <View
            style={{ flexDirection: "row", alignItems: "center", justifyContent: "space-between" }}
          >
            <SuiteText
              tone="inkMuted"
              // Tells what a search or a chip has found.
              accessibilityLiveRegion="polite"
              style={{ flexShrink: 1 }}
            >
              {catalog.isKnown &&
                t("suite.restaurant.menu.showing", { count: choice.visible.length })}
            </SuiteText>
            <SuiteIconButton
              shape="circle"
              variant="white"
              accessibilityLabel={t("suite.restaurant.menu.sortA11y")}
              disabled={isBusy}
              onPress={() => setSorting(true)}
            >
              <SortGlyph color={colors.primary} />
            </SuiteIconButton>
          </View>
        )}
        <MenuLoadError catalog={catalog} hasContent={hasDishes} />
      </View>
      {loading && !hasDishes && <LoadingDishes />}
      {!(loading && !hasDishes) && (hasDishes || !error) && (
        <DishList
          items={choice.visible}
          choiceKey={`${choice.filter} ${choice.sort} ${choice.search ?? ""}`}
          busy={isBusy}
          refreshing={refreshing}
          onRefresh={() => void load("refresh")}
          onToggle={actions.toggleItem}
          onEdit={({ id }) => router.navigate(menuItemHref(id))}
          onDelete={actions.askToDelete}
          placeholder={<NoDishes choice={choice} onAdd={addDish} />}
        />
      )}
      <SortSheet
        visible={isSorting}
        sort={choice.sort}
        onSort={choice.setSort}
        onClose={() => setSorting(false)}
      />
      <EightySixSheet
        item={question?.kind === "howLongOff" ? question.item : undefined}
        busy={isBusy}
        onClose={actions.dismiss}
        onConfirm={actions.confirmEightySix}
      />
      <DeleteDialog
        kind="dish"
        subject={question?.kind === "delete" ? question.item : undefined}
        busy={isBusy}
        onClose={actions.dismiss}
        onConfirm={actions.confirmDelete}
      />
    </SuiteScreen>
  );
}
