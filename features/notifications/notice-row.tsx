import { type SuiteColorName, SuiteNoticeRow, useSuiteTheme } from "@tamzo/suite-ui";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type Translate, useTranslation } from "@/lib/i18n";
import { formatCompactNoticeDate, notifyRelative } from "@/lib/relative-dates";
import type { NoticeKind, RestaurantNotice } from "./model";
import { noticeHref } from "./notice-href";
import { NoticeIcon } from "./notice-marks";

type NoticeRowProps = {
  notice: RestaurantNotice;
  onOpen: (notice: RestaurantNotice) => void;
};

export function NoticeRow({ notice, onOpen }: NoticeRowProps) {
  const { t } = useTranslation();
  const { colors } = useSuiteTheme();
  const { locale } = useMarketSnapshot();
  const { title, body, read, kind } = notice;
  const time = useByTheClock((now) => elapsedText(notice.createdAt, locale, now, t));
  const look = LOOKS[kind];
  return (
    <SuiteNoticeRow
      title={title}
      body={body}
      meta={time}
      unread={!read}
      leading={<NoticeIcon kind={kind} color={colors[look.ink]} />}
      leadingBackgroundColor={colors[look.tile]}
      showChevron={noticeHref(notice) !== undefined}
      accessibilityLabel={[read ? t("common.read") : t("common.unread"), title, body, time]
        .filter(Boolean)
        .join(". ")}
      onPress={() => onOpen(notice)}
    />
  );
}

const LOOKS: Record<NoticeKind, { tile: SuiteColorName; ink: SuiteColorName }> = {
  order: { tile: "primaryTint", ink: "primary" },
  review: { tile: "primarySurface", ink: "primary" },
  report: { tile: "warningSurface", ink: "warning" },
  inventory: { tile: "warningSurface", ink: "warning" },
  payout: { tile: "primaryTint", ink: "primary" },
  team: { tile: "skeletonStrong", ink: "inkMuted" },
  general: { tile: "primaryTint", ink: "primary" },
};

function elapsedText(createdAt: string, locale: string, now: number, t: Translate) {
  const elapsed = notifyRelative(createdAt, locale, now);
  switch (elapsed.kind) {
    case "minutes":
      return t("suite.restaurant.relative.agoMinutes", { count: elapsed.count });
    case "hours":
      return t("suite.restaurant.relative.agoHours", { count: elapsed.count });
    case "days":
      return t("suite.restaurant.relative.agoDaysShort", { count: elapsed.count });
    case "clock":
      return formatCompactNoticeDate(createdAt, locale, now);
  }
}
