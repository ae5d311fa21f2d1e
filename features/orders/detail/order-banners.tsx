/*
 * Shows up to two warning strips above the order's cards, one for each error that the copy
 * carries, and nothing when neither is set. Both can stand at once.
 */
import { SuiteBanner } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { OrderCopy } from "./use-order-copy";

/** Says that what is shown may be old. */
export function OrderBanners({ copy }: { copy: OrderCopy }) {
  const { t } = useTranslation();
  // Either button loads the copy again through this one call, and void drops the promise that load
  // returns.
  const reload = () => void copy.load();
  return (
    <>
      {!!copy.error && (
        <SuiteBanner
          compact
          tone="warning"
          title={copy.error}
          actionLabel={t("suite.restaurant.ops.retry")}
          onAction={reload}
        />
      )}
      {!!copy.courierError && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.ops.dispatchRefreshFailed")}
          body={copy.courierError}
          actionLabel={t("common.retry")}
          onAction={reload}
        />
      )}
    </>
  );
}
