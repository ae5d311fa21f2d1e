import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { dayOfWeekInTimeZone } from "@/lib/branch/opening-hours";

/** The restaurant's own weekday, 0 on Sunday. It follows its clocks past midnight. */
export function useWeekday(): number {
  const timeZone = useMarketSnapshot((market) => market.timezone);
  return useByTheClock((now) => dayOfWeekInTimeZone(timeZone, new Date(now)));
}
