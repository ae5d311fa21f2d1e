/*
 * Draws the inbox as one scrolling list with a header for each day group. The notices come from
 * the inbox in their order and are split by noticesByDay, using the time and the restaurant's time
 * zone; a press on a row goes to the caller through onOpen. What stands above the rows is left to
 * InboxState, while the button below them and the pull to refresh call the inbox directly.
 */
import { SuiteButton, SuiteRefreshControl, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { SectionList, View } from "react-native";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { type DayGroup, notifyGroup } from "@/lib/relative-dates";
import { InboxState } from "./inbox-state";
import type { RestaurantNotice } from "./model";
import { NoticeRow } from "./notice-row";
import { noticeKey, type useNotices } from "./use-notices";

type NoticeListProps = {
  /**
   * One inbox feeds rows, header, footer and refresh control, so the caller should hand over the
   * whole result of a single useNotices.
   */
  inbox: ReturnType<typeof useNotices>;
  onOpen: (notice: RestaurantNotice) => void;
};

/**
 * The order of the sections on the screen. Each name is also the end of a translation key, and a
 * group that isn't listed here would not be shown.
 */
const DAY_GROUPS: DayGroup[] = ["today", "yesterday", "thisWeek", "earlier"];
/** Wherever the restaurant is, its midnight falls on a quarter of an hour. */
const QUARTER_MS = 15 * 60_000;

/** The notices by day. Only those near the window are drawn. */
export function NoticeList({ inbox, onOpen }: NoticeListProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Rounded down, so the value stays the same for a quarter of an hour: 10:44 counts as 10:30. A
  // notice of 10:40 then lies ahead of the time it is compared with, but on the same day, because
  // no midnight falls in between.
  const quarter = useByTheClock((now) => Math.floor(now / QUARTER_MS) * QUARTER_MS);
  // Only the time zone is picked from the market. When it arrives or changes, the notices are
  // grouped anew.
  const timeZone = useMarketSnapshot((market) => market.timezone);
  const sections = noticesByDay(inbox.notices, quarter, timeZone);
  // The negative margin here and the equal padding of the content cancel out, so the rows keep
  // their width; change both together. InboxState is the list's header because that is drawn even
  // when there are no sections.
  return (
    // The shadows of the rows need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[12] }}>
      <SectionList
        sections={sections}
        keyExtractor={noticeKey}
        renderSectionHeader={({ section: { group } }) => (
          <SuiteText
            variant="title"
            accessibilityRole="header"
            aria-level={2}
            style={{
              paddingTop: space[12],
              paddingBottom: space[8],
              opacity: group === "today" ? 1 : 0.6,
            }}
          >
            {t(`suite.restaurant.notifications.${group}`)}
          </SuiteText>
        )}
        renderItem={({ item }) => (
          <View style={{ paddingBottom: space[8] }}>
            <NoticeRow notice={item} onOpen={onOpen} />
          </View>
        )}
        ListHeaderComponent={<InboxState inbox={inbox} />}
        ListFooterComponent={
          inbox.hasMore ? (
            <SuiteButton
              size="sm"
              variant="secondary"
              label={t("suite.restaurant.notifications.loadMore")}
              loading={inbox.isLoadingMore}
              onPress={inbox.loadMore}
              style={{ alignSelf: "center", marginTop: space[8] }}
            />
          ) : undefined
        }
        refreshControl={
          <SuiteRefreshControl refreshing={inbox.isRefreshing} onRefresh={inbox.refresh} />
        }
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={40}
        windowSize={7}
        contentContainerStyle={{
          paddingHorizontal: space[12],
          paddingBottom: space[24],
        }}
      />
    </View>
  );
}

/**
 * Grouping keeps the order of the notices within a day. The days themselves follow DAY_GROUPS, and
 * one without notices gets no section, hence no lonely header: notices of today and of last month
 * give just "today" and "earlier".
 */
function noticesByDay(notices: RestaurantNotice[], now: number, timeZone?: string) {
  const days = Object.groupBy(notices, ({ createdAt }) => notifyGroup(createdAt, now, timeZone));
  return DAY_GROUPS.flatMap((group) => {
    const data = days[group];
    return data ? [{ group, data }] : [];
  });
}
