/*
 * Draws one notice as a row that can be pressed. The kind decides icon and colours, the clock
 * keeps the elapsed time current, and noticeHref is asked only whether there is somewhere to go;
 * the going itself is up to onOpen.
 */
import { type SuiteColorName, SuiteNoticeRow, useSuiteTheme } from "@tamzo/suite-ui";
import { elapsedText } from "@/kit/elapsed-text";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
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
  // Worked out inside the clock's callback, so that the text can grow older while the row stays on
  // the screen.
  const time = useByTheClock((now) => elapsedText(notice.createdAt, locale, now, t));
  const look = LOOKS[kind];
  // A notice without a read flag counts as unread, for the eye and in the label alike. The label
  // leaves out empty parts, so a missing body makes no double stop. A general notice shows no
  // chevron, yet a press on it still reaches onOpen.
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

/**
 * Tile is the colour behind the icon, ink that of its lines. Both are names, looked up in the
 * theme when the row is drawn.
 */
const LOOKS: Record<NoticeKind, { tile: SuiteColorName; ink: SuiteColorName }> = {
  order: { tile: "primaryTint", ink: "primary" },
  review: { tile: "primarySurface", ink: "primary" },
  report: { tile: "warningSurface", ink: "warning" },
  inventory: { tile: "warningSurface", ink: "warning" },
  payout: { tile: "primaryTint", ink: "primary" },
  team: { tile: "skeletonStrong", ink: "inkMuted" },
  general: { tile: "primaryTint", ink: "primary" },
};
