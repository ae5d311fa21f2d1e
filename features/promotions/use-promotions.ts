import type { Promotion, SellerDashboard } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useNavigation } from "expo-router";
import { useRef } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { api, messageFromApiError } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { useTranslation } from "@/lib/i18n";

type Held = {
  /** As the platform sent them. */
  promotions: Promotion[];
  total: number;
  dashboard?: SellerDashboard;
  error?: unknown;
};

const STEP = 200;

export type Promotions = ReturnType<typeof usePromotions>;

/** The promotions of a restaurant, and the sales whose currency says which of them to show. */
export function usePromotions(tenantId: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const navigation = useNavigation();
  // The list grows by a longer first page, which later reads ask for again.
  const size = useRef(STEP);
  const { data, running, load, change } = useScreenRead<Held>(async (kind) => {
    const [page, dashboard] = await Promise.allSettled([
      api.listPromotionsPage(tenantId, { page: 0, size: size.current }),
      api.getSellerDashboard(tenantId),
    ]);
    const error = page.status === "rejected" ? page.reason : undefined;
    if (error && kind === "pulling" && navigation.isFocused()) {
      toast.show({ tone: "danger", title: messageFromApiError(error, t) });
    }
    return (held) => ({
      promotions: answerOf(page)?.items ?? held?.promotions ?? [],
      total: answerOf(page)?.total ?? held?.total ?? 0,
      dashboard: answerOf(dashboard) ?? held?.dashboard,
      error,
    });
  });
  const extending = useOneAtATime();

  const promotions = data?.promotions ?? [];
  return {
    promotions,
    total: data?.total ?? 0,
    dashboard: data?.dashboard,
    /** A new attempt may do better than the failure that is known. */
    error: running ? undefined : data?.error,
    isReading: !data || !!running,
    isLoading: !data || (!!running && promotions.length === 0),
    isRefreshing:
      running === "pulling" ||
      (promotions.length > 0 && (running === "returning" || running === "retrying")),
    isExtending: extending.isBusy,
    refresh: () => void load("pulling"),
    retry: () => void load("retrying"),
    loadMore: () =>
      extending.run(() => {
        size.current += STEP;
        return load("extending");
      }),
    /** What the platform ended is over at once; the list is read again by itself. */
    markEnded: (id: number) => {
      change((held) => ({
        ...held,
        promotions: held.promotions.map((each) =>
          each.id === id ? { ...each, active: false } : each,
        ),
      }));
      void load("silent");
    },
  };
}
