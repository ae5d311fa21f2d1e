import { useSuiteAppActive } from "@tamzo/suite-ui";
import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useState } from "react";
import { getMarketSnapshot, useMarketSnapshot } from "@/lib/branch/market";
import { type ReportRange, type ReportRangeKey, reportRange } from "@/lib/sales/report-range";
import { isSameValue } from "@/lib/same-value";
import { serverNow } from "@/lib/server-clock";

export type RangeKey = ReportRangeKey | "custom";
export type ChosenDays = { key: RangeKey; range: ReportRange };

export const rangeUpToNow = (key: ReportRangeKey): ReportRange =>
  reportRange(key, new Date(serverNow()), getMarketSnapshot().timezone);

/**
 * The days that staff look at. Those up to today move on when staff come back on another day, and
 * when it turns out which day it is where the restaurant trades.
 */
export function useRange() {
  const [choice, setChoice] = useState<ChosenDays>(() => ({
    key: "week",
    range: rangeUpToNow("week"),
  }));
  const moveOn = () => {
    if (choice.key === "custom") return false;
    const range = rangeUpToNow(choice.key);
    if (isSameValue(range, choice.range)) return false;
    setChoice({ key: choice.key, range });
    return true;
  };
  const moveOnInFront = useEffectEvent(moveOn);
  const isFocused = useIsFocused();
  const isInFront = useSuiteAppActive() && isFocused;
  const timeZone = useMarketSnapshot((market) => market.timezone);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another zone may have another day.
  useEffect(() => {
    if (isInFront) moveOnInFront();
  }, [isInFront, timeZone]);
  return {
    ...choice,
    /** Answers whether another day has begun, so that there are other days to read. */
    moveOn,
    choose: (key: ReportRangeKey) => setChoice({ key, range: rangeUpToNow(key) }),
    chooseDays: (range: ReportRange) => setChoice({ key: "custom", range }),
  };
}
