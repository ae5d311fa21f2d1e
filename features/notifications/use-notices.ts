/*
 * Keeps the restaurant's notices for the inbox screen and marks them read, singly or together.
 * Notices come as one list from the newest on, merged by dedupeRestaurantNotices; loading more
 * asks for a longer list. Marks are shown before the platform answers and taken back when it
 * refuses. Pressing a notice again while its ids are being sent has no effect.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { useSessionStore } from "@/lib/account/session";
import { api, messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { dedupeRestaurantNotices, type RestaurantNotice } from "./model";
import { noticeFromItem } from "./notice-from-item";

const NOTICE_LIMIT_STEP = 100;
const NOTICE_LIMIT_MAX = 500;

type Inbox = { notices: RestaurantNotice[]; hasMore: boolean };

/**
 * Notices without an id are told apart by title and time, so two that share both count as one.
 */
export const noticeKey = ({ id, title, createdAt }: RestaurantNotice) =>
  id || `${title}-${createdAt}`;

export function useNotices() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  /** How many are asked for: always all from the newest on, since there are no pages. */
  const limit = useRef(NOTICE_LIMIT_STEP);
  const session = useSessionStore((store) => store.session);
  const read = useScreenRead<Inbox>(
    async () => {
      // Noted before the wait, since loadMore can raise the limit meanwhile and the answer must be
      // measured against what was asked.
      const asked = limit.current;
      const items = await api.listNotifications(false, { limit: asked });
      // hasMore goes by the items before merging: 100 items that merge into 80 notices are still a
      // full answer to a limit of 100, so there may be more. At 500 it is false, however full the
      // answer.
      return {
        notices: dedupeRestaurantNotices(items.map(noticeFromItem)),
        hasMore: items.length >= asked && asked < NOTICE_LIMIT_MAX,
      };
    },
    { about: session },
  );
  const notices = read.data?.notices ?? [];
  const unread = notices.filter((notice) => !notice.read);

  // Finds the notices by key, because a read may have replaced the objects since they were
  // pressed.
  const showAs = (isRead: boolean, changed: RestaurantNotice[]) => {
    const keys = new Set(changed.map(noticeKey));
    read.change((inbox) => ({
      ...inbox,
      notices: inbox.notices.map((notice) =>
        keys.has(noticeKey(notice)) ? { ...notice, read: isRead } : notice,
      ),
    }));
  };

  /** Ids that the platform is being told about. */
  const [underWay] = useState(() => new Set<string>());

  /** Staff have read a notice, and with it all those that it stands for. */
  async function markRead(notice: RestaurantNotice) {
    // A merged notice stands for several ids, and each gets its own request. Empty ids are left
    // out; if none remain, nothing is sent.
    const ids = (notice.relatedIds ?? [notice.id]).filter(Boolean);
    if (ids.length === 0 || notice.read || ids.some((id) => underWay.has(id))) return;
    for (const id of ids) underWay.add(id);
    showAs(true, [notice]);
    // Waits for every answer, so no id is released while its request still runs. One refusal makes
    // the whole notice unread again, even if other ids were accepted.
    const answers = await Promise.allSettled(ids.map((id) => api.markNotificationRead(id)));
    const refused = answers.find((answer) => answer.status === "rejected");
    if (refused) {
      showAs(false, [notice]);
      toast.show({ tone: "warning", title: messageFromApiError(refused.reason, t) });
    }
    for (const id of ids) underWay.delete(id);
  }

  const markingAll = useOneAtATime();
  const markAllRead = () => {
    if (unread.length === 0) return;
    markingAll.run(async () => {
      // On failure the same notices are put back that were unread at the press; those read earlier
      // stay read.
      showAs(true, unread);
      try {
        await api.markAllNotificationsRead();
      } catch (error) {
        showAs(false, unread);
        throw error;
      }
      toast.show({ tone: "success", title: t("suite.restaurant.notifications.marked") });
    });
  };

  const loadMore = () => {
    // Goes 100, 200 and so on up to 500, and stays there.
    limit.current = Math.min(limit.current + NOTICE_LIMIT_STEP, NOTICE_LIMIT_MAX);
    void read.load("extending");
  };

  return {
    notices,
    hasMore: read.data?.hasMore ?? false,
    hasUnread: unread.length > 0,
    isLoaded: read.data !== undefined,
    error: read.error ? messageFromApiError(read.error, t) : undefined,
    isRefreshing: !!read.data && !!read.running && read.running !== "extending",
    isLoadingMore: read.running === "extending",
    isMarkingAll: markingAll.isBusy,
    refresh: () => void read.load("pulling"),
    loadMore,
    markRead,
    markAllRead,
  };
}
