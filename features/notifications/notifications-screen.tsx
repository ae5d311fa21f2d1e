/*
 * Shows the inbox that useNotices holds and turns a press on a notice into a move to the place
 * noticeHref gives for it. The button for marking the whole inbox read stays while its request
 * runs, even though the notices already show as read by then and nothing counts as unread.
 */
import { SuiteIconButton, SuiteScreen, SuiteScreenHeader } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { useTranslation } from "@/lib/i18n";
import { popTo, routes } from "@/navigation/routes";
import type { RestaurantNotice } from "./model";
import { noticeHref } from "./notice-href";
import { NoticeList } from "./notice-list";
import { useNotices } from "./use-notices";

export function NotificationsScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  const inbox = useNotices();

  const open = (notice: RestaurantNotice) => {
    const href = noticeHref(notice);
    // The tabs lie below already: pushed, they would be there twice.
    if (href?.startsWith(routes.tabs)) popTo(router, href);
    else if (href) router.navigate(href);
    // Runs for a notice without an href too, so a press marks it read even when it leads nowhere.
    // Nothing waits for it: markRead takes the mark back and shows a toast by itself when the
    // platform refuses.
    void inbox.markRead(notice);
  };

  return (
    <SuiteScreen contentMaxWidth={640}>
      <SuiteScreenHeader
        title={t("suite.restaurant.notifications.title")}
        backLabel={t("suite.restaurant.notifications.back")}
        backVariant="white"
        onBack={() => popTo(router, routes.settings)}
        trailing={
          (inbox.hasUnread || inbox.isMarkingAll) && (
            <SuiteIconButton
              shape="circle"
              accessibilityLabel={t("suite.restaurant.notifications.markAllRead")}
              loading={inbox.isMarkingAll}
              disabled={inbox.isRefreshing || !inbox.hasUnread}
              onPress={inbox.markAllRead}
            >
              <OpsIcon name="checkCheck" size={20} />
            </SuiteIconButton>
          )
        }
      />
      <NoticeList inbox={inbox} onOpen={open} />
    </SuiteScreen>
  );
}
