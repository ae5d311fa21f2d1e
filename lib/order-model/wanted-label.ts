import { formatSuiteDateTime } from "@tamzo/suite-ui/formats";
import type { MarketSnapshot } from "@/lib/branch/market";
import type { Translate } from "@/lib/i18n";

const FORMAT = { weekday: "short", hour: "numeric", minute: "2-digit" } as const;

/** Says for when a customer wants an order; nothing for one that is wanted at once. */
export function wantedLabel(
  wantedAt: number | undefined,
  { locale, timezone }: MarketSnapshot,
  t: Translate,
): string | undefined {
  if (wantedAt === undefined) return undefined;
  const time = formatSuiteDateTime(wantedAt, locale, timezone, FORMAT);
  return t("suite.restaurant.ops.scheduledFor", { time });
}
