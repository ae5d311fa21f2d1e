import type { RestaurantOrder } from "@tamzo/api-client";
import { formatSuiteDate } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";
import type { Translate } from "@/lib/i18n";
import { serverNow } from "@/lib/server-clock";

/** After this time the day matters more than that orders wait. */
const LONG_WAIT_MS = 6 * 60 * 60_000;

/** How many orders wait to be fetched, and since when if that is long ago. */
export function readyWaitingCopy(ready: RestaurantOrder[], t: Translate): string {
  const count = ready.length;
  const instants = ready
    .map((order) => Date.parse(order.updatedAt ?? order.createdAt ?? ""))
    .filter(Number.isFinite);
  const newest = Math.max(...instants);
  if (instants.length === 0 || serverNow() - newest <= LONG_WAIT_MS) {
    return t("suite.restaurant.ops.readyWaiting", { count });
  }
  const { locale, timezone } = getMarketSnapshot();
  const when = formatSuiteDate(newest, locale, timezone, { month: "short", day: "numeric" });
  return t("suite.restaurant.ops.readyWaitingSince", { count, when });
}
