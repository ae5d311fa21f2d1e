/*
 * Lays out the scrolling list of sections: a load error, the featured section, a heading with the
 * button for a new section, and then the rows. The rows are handed in as children, so this code
 * decides when they are shown but not what they do. What appears depends on the catalog's loading
 * and error flags and on whether it has sections. Pulling the list down loads the catalog again.
 */
import {
  SuiteCard,
  SuiteEmptyState,
  SuiteIconButton,
  SuiteRefreshControl,
  SuiteSkeleton,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import { PlusGlyph, StarGlyph } from "../glyphs";
import { MenuLoadError } from "../menu-load-error";
import { featuredSection } from "../model";
import type { MenuCatalog } from "../use-menu-catalog";

type SectionListProps = {
  catalog: MenuCatalog;
  /**
   * Disables the button for a new section. The empty state has no such switch, so onAdd itself
   * must do nothing while busy.
   */
  busy: boolean;
  onAdd: () => void;
  /** One row for each section. */
  children: ReactNode;
};

/** The sections in the order in which customers see them. */
export function SectionList({ catalog, busy, onAdd, children }: SectionListProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { editableSections: sections, loading, refreshing, error, load } = catalog;
  // Sections that are already known stay on the screen during a load and after an error. With
  // none, an error hides the heading and the empty state, as nobody can tell then whether the menu
  // has sections.
  const hasSections = sections.length > 0;
  // There may be none, and then the tinted card is left out.
  const featured = featuredSection(sections);
  // Skeletons are for a load with nothing to show yet. A refresh of a filled list goes past this
  // and keeps the rows in place.
  if (loading && !hasSections) {
    return (
      <View style={{ gap: space[12], paddingTop: space[12] }}>
        <MenuLoadError catalog={catalog} hasContent={false} />
        <LoadingSections />
      </View>
    );
  }
  // The drag handle reckons with 88 from the top of one row to the next, made up of the row's
  // least height of 76 and the gap set below. If either changes, ROW_STRIDE must change too, or a
  // dragged row lands in the wrong place.
  return (
    // The shadows of the cards need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[4] }}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <SuiteRefreshControl refreshing={refreshing} onRefresh={() => void load("refresh")} />
        }
        contentContainerStyle={{
          gap: space[12],
          paddingHorizontal: space[4],
          paddingTop: space[12],
          paddingBottom: space[24],
        }}
      >
        <MenuLoadError catalog={catalog} hasContent={hasSections} />
        {featured && (
          <SuiteCard
            variant="tinted"
            accessible
            accessibilityLabel={`${featured.name}. ${t("suite.restaurant.menu.featuredBody")}`}
            style={{
              flexDirection: "row",
              alignItems: "center",
              gap: space[12],
              borderWidth: 1,
              borderColor: colors.primary,
            }}
          >
            <StarGlyph size={20} color={colors.primary} />
            <SuiteText variant="title" style={{ flex: 1 }}>
              {featured.name}
            </SuiteText>
          </SuiteCard>
        )}
        {(hasSections || !error) && (
          <View style={{ flexDirection: "row", alignItems: "center" }}>
            <SuiteText
              variant="title"
              accessibilityRole="header"
              aria-level={2}
              style={{ flex: 1 }}
            >
              {t("suite.restaurant.menu.reorderHint")}
            </SuiteText>
            <SuiteIconButton
              shape="circle"
              variant="tinted"
              accessibilityLabel={t("suite.restaurant.menu.addCategory")}
              disabled={busy}
              onPress={onAdd}
            >
              <PlusGlyph size={18} color={colors.primary} />
            </SuiteIconButton>
          </View>
        )}
        {hasSections && children}
        {!hasSections && !error && <NoSections onAdd={onAdd} />}
      </ScrollView>
    </View>
  );
}

/**
 * Stands in the list when there are no sections, and on tablets in the pane beside it as well,
 * which is why it is exported. On tablets it takes the compact form.
 */
export function NoSections({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  return (
    <SuiteEmptyState
      compact={useSuiteLayout().isTablet}
      iconName="list"
      title={t("suite.restaurant.menu.emptyCategories")}
      body={t("suite.restaurant.menu.emptyCategoriesBody")}
      actionLabel={t("suite.restaurant.menu.addCategory")}
      onAction={onAdd}
    />
  );
}

/**
 * The two lower blocks are 76 high like the least height of a section's row, so the list moves
 * little when the rows replace them.
 */
function LoadingSections() {
  const { radius, space } = useSuiteTheme();
  return (
    <LoadingGroup style={{ gap: space[12] }}>
      <SuiteSkeleton tone="strong" height={120} radius={radius.xl} />
      <SuiteSkeleton tone="strong" height={76} radius={radius.lg} />
      <SuiteSkeleton tone="strong" height={76} radius={radius.lg} />
    </LoadingGroup>
  );
}
