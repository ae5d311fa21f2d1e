import { messageFromApiError } from "@/lib/api";
import type { MessageKey, Translate } from "@/lib/i18n";
import type { EarningsSnapshot } from "./earnings-snapshot";

/** The orders tell of their own failure where they are shown. */
const SOURCES = {
  week: "suite.restaurant.earnings.balanceError",
  settlements: "suite.restaurant.earnings.settlementsError",
  statements: "suite.restaurant.earnings.statementsError",
  account: "suite.restaurant.earnings.connectError",
} as const satisfies Partial<Record<keyof EarningsSnapshot, MessageKey>>;

/** These say more of what to do than the name of the missing piece does. */
const TELLING: MessageKey[] = [
  "portal.serviceUnavailable",
  "portal.permissionDenied",
  "portal.notFound",
];

/** One sentence for everything that couldn't be read; undefined when all could. */
export function loadErrorText(snapshot: EarningsSnapshot, t: Translate): string | undefined {
  const failed = (Object.keys(SOURCES) as (keyof typeof SOURCES)[]).filter(
    (name) => snapshot[name].error,
  );
  const [only] = failed;
  if (!only) return undefined;
  if (failed.length > 1) return t("suite.restaurant.earnings.partialLoadError");
  const reason = messageFromApiError(snapshot[only].error, t);
  return TELLING.some((key) => t(key) === reason) ? reason : t(SOURCES[only]);
}
