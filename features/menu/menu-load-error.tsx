import { SuiteBanner } from "@tamzo/suite-ui";
import { LoadError } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import type { MenuCatalog } from "./use-menu-catalog";

type MenuLoadErrorProps = {
  catalog: MenuCatalog;
  /** Something older is on screen, so the failure takes less room. */
  hasContent: boolean;
};

/** Says why the menu could not be read; nothing while it could. */
export function MenuLoadError({ catalog, hasContent }: MenuLoadErrorProps) {
  const { t } = useTranslation();
  const { error, load, loading } = catalog;
  if (!error) return null;
  const retryLabel = t("suite.restaurant.menu.retry");
  if (!hasContent) {
    return (
      <LoadError
        title={error}
        retryLabel={retryLabel}
        retrying={loading}
        onRetry={() => void load()}
      />
    );
  }
  return (
    <SuiteBanner
      compact
      tone="warning"
      title={error}
      actionLabel={retryLabel}
      onAction={() => void load("refresh")}
    />
  );
}
