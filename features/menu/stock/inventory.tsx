/*
 * Shows the dishes of the menu as a list that can be searched and counted, above a bar that saves
 * the counts. The catalogue supplies the dishes, the stock hook keeps the drafts, and each row
 * shows what the two give together. A press in a row changes a draft, and nothing is written until
 * the bar's button is pressed. The search narrows what is drawn, while the low-stock banner, the
 * changes and the save cover all dishes. A running save locks the back button, the search and the
 * rows.
 */
import {
  SuiteBadge,
  SuiteButton,
  SuiteEmptyState,
  SuiteIconButton,
  SuiteScreen,
  SuiteScreenHeader,
  SuiteSkeleton,
  SuiteStickyBar,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { CardList } from "@/kit/card-list";
import { LoadingGroup } from "@/kit/loading-group";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { SearchGlyph } from "../glyphs";
import { MenuLoadError } from "../menu-load-error";
import { MenuSearchField } from "../menu-search-field";
import { isLowStock, type MenuItem } from "../model";
import { useColumns } from "../use-columns";
import { type MenuCatalog, useMenuCatalog } from "../use-menu-catalog";
import { InventoryRow } from "./inventory-row";
import { countOf, findItems } from "./stock-drafts";
import { useStockCount } from "./use-stock-count";

/** Every dish of the branch with its portions, to be counted in one go. */
export function Inventory() {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { isTablet, pageGutter } = useSuiteLayout();
  const router = useRouter();
  const catalog = useMenuCatalog();
  const { items, refreshing, load } = catalog;
  // Takes the very catalogue that the list draws. With each drawing the hook compares its drafts
  // with these items and drops those that say the same, unless the menu could not be read.
  const stock = useStockCount(catalog);
  const { drafts, hasChanges, isSaving, setCount } = stock;
  // Asks before unsaved counts are lost. The guard steps back during a save, when the drafts are
  // already being written and the header's back button is locked instead.
  const { guard } = useLeaveGuard({
    hasChanges: hasChanges && !isSaving,
    onDiscard: stock.discard,
  });
  /** Null while the field is closed. */
  const [search, setSearch] = useState<string | null>(null);
  // Closing the field sets the text to null and so lifts the filter; the text is not remembered
  // when the field is opened again.
  const shown = findItems(items, search ?? "");
  const { columns, listLayout } = useColumns();
  // Counted over all dishes, drafts included: a dish that is raised out of the low range leaves
  // the banner before it is saved, and a search does not change the number.
  const lowCount = items.filter((item) => isLowStock(countOf(item, drafts))).length;
  // Says whether anything stands between header and list. Without a notice the group gets no
  // padding, or an empty strip would remain above the cards.
  const hasNotice = search !== null || lowCount > 0 || !!catalog.error;
  // Limits the bar at the bottom too, which also leaves room for a gutter on both sides. With a
  // gutter of 24 that is 720 - 48 = 672, while on a tablet its own limit of 420 is the smaller
  // one.
  const contentWidth = isTablet ? 880 : 720;
  // With two columns the error takes the width of about one card. Otherwise this is false, which
  // React Native ignores as a style, and the error fills the row.
  const banner = columns === 2 && ({ alignSelf: "center", width: "50%", maxWidth: 420 } as const);

  return (
    <SuiteScreen fullBleed padded={false} includeBottomInset={shown.length === 0}>
      <View
        style={{
          flex: 1,
          alignSelf: "center",
          width: "100%",
          maxWidth: contentWidth,
          paddingHorizontal: space.page,
        }}
      >
        <SuiteScreenHeader
          title={t("suite.restaurant.menu.inventoryTitle")}
          backLabel={t("suite.restaurant.menu.back")}
          backVariant="white"
          backDisabled={isSaving}
          onBack={() => popTo(router, routes.menu)}
          trailing={
            <SuiteIconButton
              shape="circle"
              accessibilityLabel={
                search === null ? t("suite.restaurant.menu.search") : t("common.close")
              }
              disabled={isSaving}
              onPress={() => setSearch(search === null ? "" : null)}
            >
              <SearchGlyph color={colors.ink} />
            </SuiteIconButton>
          }
        />
        <View style={{ gap: space[12], paddingTop: hasNotice ? space[12] : 0 }}>
          {search !== null && (
            <MenuSearchField value={search} onChangeText={setSearch} editable={!isSaving} />
          )}
          {lowCount > 0 && (
            <SuiteBadge
              tone="warning"
              label={t("suite.restaurant.menu.lowStockBanner", { count: lowCount })}
            />
          )}
          {catalog.error && (
            <View style={banner}>
              <MenuLoadError catalog={catalog} hasContent={items.length > 0} />
            </View>
          )}
        </View>
        {(items.length > 0 || !catalog.error) && (
          <CardList
            {...listLayout}
            items={shown}
            keyOf={keyOf}
            renderCard={(item) => (
              <InventoryRow
                item={item}
                value={countOf(item, drafts)}
                disabled={isSaving}
                onChange={setCount}
              />
            )}
            refreshing={refreshing}
            onRefresh={() => void load("refresh")}
            initialNumToRender={10}
            maxToRenderPerBatch={10}
            updateCellsBatchingPeriod={40}
            ListEmptyComponent={
              <NothingToCount
                catalog={catalog}
                search={search ?? ""}
                onClear={() => setSearch("")}
              />
            }
          />
        )}
      </View>
      {shown.length > 0 && (
        <SuiteStickyBar
          contentMaxWidth={Math.min(isTablet ? 420 : contentWidth, contentWidth - 2 * pageGutter)}
        >
          <SuiteButton
            label={t("suite.restaurant.menu.updateStock")}
            fullWidth
            loading={isSaving}
            disabled={!hasChanges}
            onPress={stock.saveAll}
          />
        </SuiteStickyBar>
      )}
      {guard}
    </SuiteScreen>
  );
}

/**
 * Stands outside the component, so the list gets the same function with each drawing.
 */
const keyOf = ({ id }: MenuItem) => String(id);

type NothingToCountProps = { catalog: MenuCatalog; search: string; onClear: () => void };

/**
 * Tells why no card is shown, and the order of the checks matters. A menu still being read must
 * not be called empty, a failure must not pass for a search without matches, and what remains at
 * the end is a menu without dishes.
 */
function NothingToCount({ catalog, search, onClear }: NothingToCountProps) {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const router = useRouter();
  // Placeholders stand in for the rows until the first dishes can be drawn.
  if (catalog.loading) {
    return (
      <LoadingGroup style={{ gap: space[12] }}>
        <SuiteSkeleton tone="strong" height={68} radius={radius.lg} />
        <SuiteSkeleton tone="strong" height={68} radius={radius.lg} />
        <SuiteSkeleton tone="strong" height={68} radius={radius.lg} />
      </LoadingGroup>
    );
  }
  // The failure stands above already.
  if (catalog.error) return null;
  // Clearing the search helps only where there are dishes to find. In an empty menu the offer to
  // add a dish comes instead, whatever was typed.
  if (search.trim() && catalog.items.length > 0) {
    return (
      <SuiteEmptyState
        iconName="search"
        title={t("suite.restaurant.menu.emptyStockSearch")}
        body={t("suite.restaurant.menu.emptyStockSearchBody")}
        actionLabel={t("common.clear")}
        onAction={onClear}
      />
    );
  }
  return (
    <SuiteEmptyState
      iconName="bag"
      title={t("suite.restaurant.menu.emptyStock")}
      body={t("suite.restaurant.menu.emptyStockBody")}
      actionLabel={t("suite.restaurant.menu.addItem")}
      onAction={() => router.navigate(routes.menuItem)}
    />
  );
}
