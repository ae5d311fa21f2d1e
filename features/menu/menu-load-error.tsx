import { ReadFailure } from "@/kit/load-error";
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
  const { error, load, loading, refreshing } = catalog;
  if (!error) return null;
  return (
    <ReadFailure
      hasContent={hasContent}
      title={error}
      retryLabel={t("suite.restaurant.menu.retry")}
      retrying={loading || refreshing}
      onRetry={() => void load(hasContent ? "refresh" : "initial")}
    />
  );
}
