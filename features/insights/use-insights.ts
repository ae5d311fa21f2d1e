import { type ScreenReadKind, useScreenRead } from "@/kit/use-screen-read";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { type Insights, readInsights } from "./read-insights";
import type { ChosenDays } from "./use-range";

/** Staff asked for these: they see that something is under way, also for the days on the screen. */
const ASKED: ScreenReadKind[] = ["pulling", "retrying"];

/**
 * The figures of some days. Those of the days before stay until these have their own. Whoever asks
 * for them anew gets those up to today, also when `moveOn` finds that another day has begun.
 */
export function useInsights(
  owner: Parameters<typeof readInsights>[0],
  chosen: ChosenDays,
  moveOn: () => boolean,
) {
  const { t } = useTranslation();
  const { data, running, load } = useScreenRead<Insights>(
    (_kind, isWanted) => readInsights(owner, chosen, isWanted),
    { about: aboutOf(chosen), alsoFromOutside: true },
  );
  // Other days are read by themselves.
  const ask = (kind: ScreenReadKind) => {
    if (!moveOn()) void load(kind);
  };
  const isOfChosen = !!data?.days && aboutOf(data.days) === aboutOf(chosen);
  const hasFailed = !running && data?.error !== undefined;
  return {
    ...data,
    days: isOfChosen ? chosen : data?.days,
    error: hasFailed ? messageFromApiError(data.error, t) : undefined,
    isLoading: running ? !isOfChosen || ASKED.includes(running) : !isOfChosen && !hasFailed,
    refresh: () => ask("pulling"),
    retry: () => ask("retrying"),
    retryQuietly: () => ask("silent"),
  };
}

const aboutOf = ({ range }: ChosenDays) => `${range.from} ${range.to}`;
