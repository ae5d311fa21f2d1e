/*
 * Builds the promotions screen around one list. The loaded records are filtered to the
 * restaurant's own, sorted into open and past by the clock, and turned into rows, with the figures
 * and notices in the list's header. The page itself holds two things: whether past promotions are
 * shown, and which one staff are about to end. A card's button sets the latter, which opens the
 * dialog; after the deletion the dialog reports the id to markEnded and has the page clear it.
 */
import type { Promotion } from "@tamzo/api-client";
import {
  SuiteButton,
  SuiteRefreshControl,
  SuiteScreen,
  SuiteScreenHeader,
  SuiteStickyBar,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { FlatList, View } from "react-native";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import { EndPromotionDialog } from "./end-promotion-dialog";
import { ownPromotions } from "./own-promotions";
import { PromoCard } from "./promo-card";
import { PromotionFigures } from "./promotion-figures";
import { promoBucket } from "./promotion-rules";
import { PromotionsNotices } from "./promotions-notices";
import { usePromotions } from "./use-promotions";

/** The restaurant's own promotions: those that run or will, then the past ones on request. */
export function PromotionsPage({ tenantId }: { tenantId: string }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { isTablet, contentMaxWidth, pageGutter } = useSuiteLayout();
  // Tablets get a narrower column of their own. The bar at the bottom uses the same width less
  // both gutters, so that its button lines up with the cards.
  const maxWidth = isTablet ? 760 : contentMaxWidth;
  const router = useRouter();
  const promotions = usePromotions(tenantId);
  const [showsPast, setShowsPast] = useState(false);
  const [ending, setEnding] = useState<Promotion | null>(null);

  // Filtered anew at each render, in the order in which the promotions were loaded.
  const visible = ownPromotions(promotions.promotions, tenantId, promotions.dashboard);
  // The buckets travel as one string, such as "live,past", because equal strings compare as equal
  // while a new array never does. No bucket's name contains a comma, so split restores them. An
  // empty list gives a single empty entry, which is neither live nor past and so isn't counted.
  const buckets = useByTheClock((now) =>
    visible.map((promotion) => promoBucket(promotion, now)).join(),
  ).split(",");
  // A promotion finds its bucket by its place, so visible and buckets have to keep the same order
  // and length. Scheduled promotions count as open too.
  const open = visible.filter((_, place) => buckets[place] !== "past");
  const past = visible.filter((_, place) => buckets[place] === "past");

  // Two open and three past promotions make three rows while the past ones are hidden, and six
  // when they are shown. Without past ones there is no button row.
  const rows: Row[] = [
    ...open.map((promotion, place) => ({ key: keyOf("live", promotion, place), promotion })),
    ...(past.length > 0 ? [{ key: "past-toggle" }] : []),
    ...(showsPast
      ? past.map((promotion, place) => ({ key: keyOf("past", promotion, place), promotion }))
      : []),
  ];

  // The count covers the past promotions loaded so far, not those still to be fetched.
  const pastToggle = (
    <SuiteButton
      fullWidth
      variant="secondary"
      label={t(
        showsPast ? "suite.restaurant.promos.hidePast" : "suite.restaurant.promos.showPast",
        { count: past.length },
      )}
      onPress={() => setShowsPast(!showsPast)}
    />
  );

  // The header scrolls away with the list, while the bar with the create button and the dialog
  // stand outside it.
  return (
    <SuiteScreen fullBleed padded={false} includeBottomInset={false}>
      <FlatList
        style={{ flex: 1 }}
        data={rows}
        renderItem={({ item: { promotion } }) =>
          promotion ? (
            <PromoCard
              promotion={promotion}
              onDeactivate={open.includes(promotion) ? () => setEnding(promotion) : undefined}
            />
          ) : (
            pastToggle
          )
        }
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            <SuiteScreenHeader
              title={t("suite.restaurant.promos.title")}
              backLabel={t("suite.restaurant.ops.back")}
              backVariant="white"
              onBack={() => popTo(router, routes.settings)}
            />
            <PromotionFigures
              promotions={visible}
              liveCount={buckets.filter((bucket) => bucket === "live").length}
              dashboard={promotions.dashboard}
              isUnknown={
                visible.length === 0 && (promotions.isReading || promotions.error !== undefined)
              }
            />
            <PromotionsNotices
              promotions={promotions}
              hasVisible={visible.length > 0}
              hasOpen={open.length > 0}
            />
          </>
        }
        ListHeaderComponentStyle={{ gap: space[16] }}
        refreshControl={
          <SuiteRefreshControl
            refreshing={promotions.isRefreshing}
            onRefresh={promotions.refresh}
          />
        }
        initialNumToRender={8}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={40}
        windowSize={7}
        removeClippedSubviews
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          alignSelf: "center",
          width: "100%",
          maxWidth,
          paddingHorizontal: pageGutter,
          paddingBottom: space[24],
        }}
      />
      <SuiteStickyBar contentMaxWidth={maxWidth && maxWidth - 2 * pageGutter}>
        <SuiteButton
          fullWidth
          label={t("suite.restaurant.promos.create")}
          onPress={() => router.navigate(routes.promotionsCreate)}
        />
      </SuiteStickyBar>
      <EndPromotionDialog
        promotion={ending}
        tenantId={tenantId}
        onClose={() => setEnding(null)}
        onEnded={promotions.markEnded}
      />
    </SuiteScreen>
  );
}

/** Without a promotion it is the button that shows the past ones. */
type Row = { key: string; promotion?: Promotion };

/**
 * The id comes first, then the code, then the place in the group, so id 7 among the past ones
 * gives "past-7". An id of 0 is used too, since ?? only passes over null and undefined. The "live"
 * group also holds scheduled promotions.
 */
const keyOf = (group: string, { id, code }: Promotion, place: number) =>
  `${group}-${id ?? code ?? place}`;

/**
 * Defined outside the page so that it stays the same component: one created during render would be
 * a new type each time, and React would mount every gap again.
 */
function Gap() {
  const { space } = useSuiteTheme();
  return <View style={{ height: space[12] }} />;
}
