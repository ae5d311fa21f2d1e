import { type ScreenReadKind, useScreenRead } from "@/kit/use-screen-read";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import type { ReportRange } from "@/lib/sales/report-range";
import { type Insights, readInsights } from "./read-insights";

/** Staff asked for these: they see that something is under way, also for the days on the screen. */
const ASKED: ScreenReadKind[] = ["pulling", "retrying"];

/** The figures of a range. Those of the range before stay until its own are there. */
export function useInsights(owner: Parameters<typeof readInsights>[0], range: ReportRange) {
  const { t } = useTranslation();
  const { data, running, load } = useScreenRead<Insights>(() => readInsights(owner, range), {
    about: `${range.from} ${range.to}`,
    alsoFromOutside: true,
  });
  const isOfRange = data?.range?.from === range.from && data.range.to === range.to;
  const hasFailed = !running && data?.error !== undefined;
  return {
    ...data,
    error: hasFailed ? messageFromApiError(data.error, t) : undefined,
    isLoading: running ? !isOfRange || ASKED.includes(running) : !isOfRange && !hasFailed,
    refresh: () => void load("pulling"),
    retry: () => void load("retrying"),
    retryQuietly: () => void load("silent"),
  };
}
