import { useEffect, useState } from "react";
import { useOnReconnection } from "@/kit/use-on-reconnection";
import { usePrefsStore } from "@/lib/account/prefs";
import { messageFromApiError } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import type { HistoryPeriod } from "./periods";
import { type HistoryPage, readHistory } from "./read-history";

const PAGE_SIZE = 200;

type Request = { period: HistoryPeriod; size: number; by: "opening" | "pulling" | "extending" };

export type OrderHistory = ReturnType<typeof useOrderHistory>;

/** The closed orders of a period. Each request replaces the one before, whose answer is dropped. */
export function useOrderHistory(tenantId: string, firstPeriod: HistoryPeriod) {
  const [request, setRequest] = useState<Request>({
    period: firstPeriod,
    size: PAGE_SIZE,
    by: "opening",
  });
  const [answered, setAnswered] = useState<{ request: Request; error?: string }>();
  const [page, setPage] = useState<HistoryPage>();
  const branchId = usePrefsStore((prefs) => prefs.selectedBranchId) ?? undefined;

  useEffect(() => {
    let isNewest = true;
    void readHistory({ tenantId, branchId }, request.period, request.size).then(
      (read) => {
        if (!isNewest) return;
        setPage((held) => ({
          ...read,
          // Figures of the same period stay good enough when only they could not be read again.
          dashboard: read.dashboard ?? (held?.period === read.period ? held.dashboard : undefined),
        }));
        setAnswered({ request });
      },
      (error: unknown) => {
        if (isNewest) setAnswered({ request, error: messageFromApiError(error, i18n.t) });
      },
    );
    return () => {
      isNewest = false;
    };
  }, [tenantId, branchId, request]);

  const { period, size, by } = request;
  const retry = () => setRequest({ period, size, by: "opening" });
  // Also without an error: the sales figures may have failed alone.
  useOnReconnection(retry);

  const isRunning = answered?.request !== request;
  return {
    period,
    /** Of another period until the chosen one is read. */
    page,
    hasPeriod: page?.period === period,
    error: answered?.error,
    isLoading: isRunning && page?.period !== period,
    isRefreshing: isRunning && by === "pulling",
    isExtending: isRunning && by === "extending",
    choosePeriod: (chosen: HistoryPeriod) => setRequest({ period: chosen, size, by: "opening" }),
    retry,
    refresh: () => setRequest({ period, size, by: "pulling" }),
    loadMore: () => setRequest({ period, size: size + PAGE_SIZE, by: "extending" }),
  };
}
