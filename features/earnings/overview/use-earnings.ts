import { useRef, useState } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useScreenRead } from "@/kit/use-screen-read";
import { reportRange } from "@/lib/sales/report-range";
import { isSameValue } from "@/lib/same-value";
import { isTransferred } from "../model";
import { usePayoutRequests } from "../request-payout";
import { type EarningsSnapshot, readEarnings } from "./earnings-snapshot";

const STEP = 6;
const STATEMENTS_STEP = 50;

export type Earnings = ReturnType<typeof useEarnings>;

/** What the earnings screen holds of the platform, and how its lists grow. */
export function useEarnings(tenantId: string) {
  // By the device's calendar, like the periods of the order history.
  const from = useByTheClock((now) => reportRange("week", new Date(now)).from);
  const to = useByTheClock((now) => reportRange("week", new Date(now)).to);
  const week = { from, to };
  const { ended: payoutsEnded, isRunning } = usePayoutRequests();

  // Lists grow by a longer first page, which later reads ask for again.
  const sizes = useRef({ settlementsSize: STEP, statementsSize: STATEMENTS_STEP });
  const { data, running, load } = useScreenRead<EarningsSnapshot>(
    () => readEarnings({ tenantId, week, payoutsEnded, ...sizes.current }),
    { about: `${from}|${to}|${payoutsEnded}`, alsoFromOutside: true },
  );
  const [shownPayouts, setShownPayouts] = useState(STEP);
  const { isBusy: isExtending, run } = useOneAtATime();

  const payoutsHeld = data?.statements.value?.items.filter(({ status }) => isTransferred(status));
  const weekHeld = data?.week.request;
  const isQuiet =
    running === "retrying" ||
    running === "extending" ||
    (running === "returning" &&
      weekHeld?.payoutsEnded === payoutsEnded &&
      isSameValue(weekHeld.week, week));

  /** What is held may have been paid out since. */
  const isBalanceOld = !!data && data.statements.request?.payoutsEnded !== payoutsEnded;
  const isBalanceUnknown = isBalanceOld && !!data.statements.error;

  return {
    week,
    data,
    isLoading: !data || (running !== undefined && !isQuiet),
    isRetrying: running === "retrying",
    /** A payout runs, or the balance that it leaves is still being read. */
    isPayingOut: isRunning || (isBalanceOld && !isBalanceUnknown),
    isBalanceUnknown,
    isExtending,
    payouts: payoutsHeld?.slice(0, shownPayouts) ?? [],
    hasMorePayouts: (payoutsHeld?.length ?? 0) > shownPayouts || hasMore(data?.statements.value),

    pull: () => void load("pulling"),
    retry: () => void load("retrying"),
    loadMoreTransactions: () =>
      run(() => {
        sizes.current.settlementsSize += STEP;
        return load("extending");
      }),
    loadMorePayouts: () => {
      const showMore = () => setShownPayouts((shown) => shown + STEP);
      if ((payoutsHeld?.length ?? 0) > shownPayouts) showMore();
      else
        run(async () => {
          sizes.current.statementsSize += STATEMENTS_STEP;
          await load("extending");
          showMore();
        });
    },
  };
}

const hasMore = (page: { held: number; total: number } | undefined) =>
  !!page && page.total > page.held;
