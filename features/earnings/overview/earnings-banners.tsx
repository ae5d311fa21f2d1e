/*
 * Puts up to two messages above the cards: one for failed reads, with a retry button, and one for
 * a payout account that isn't finished. They are independent, so both can show at once.
 */
import { SuiteBanner } from "@tamzo/suite-ui";
import { ReadFailure } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import { connectPhase, isConnectComplete } from "../model";
import type { EarningsSnapshot } from "./earnings-snapshot";
import { loadErrorText } from "./load-error-text";

type EarningsBannersProps = { data: EarningsSnapshot; isRetrying: boolean; onRetry: () => void };

/** What couldn't be read, and whether the payout account still lacks something. */
export function EarningsBanners({ data, isRetrying, onRetry }: EarningsBannersProps) {
  const { t } = useTranslation();
  const loadError = loadErrorText(data, t);
  const { value: account, error } = data.account;
  // An account whose newest read failed gives no warning, even if the value held from before
  // would: it may be out of date. An account not read yet gives none either.
  const isUnfinished =
    !error &&
    account?.onboardingRequired === true &&
    !isConnectComplete(account) &&
    ["stub", "needs_info"].includes(connectPhase(account));
  return (
    <>
      {loadError && (
        <ReadFailure
          title={loadError}
          hasContent
          retryLabel={t("suite.restaurant.earnings.retry")}
          retrying={isRetrying}
          onRetry={onRetry}
        />
      )}
      {isUnfinished && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.earnings.notConnectedTitle")}
          body={t("suite.restaurant.earnings.notConnectedBody")}
        />
      )}
    </>
  );
}
