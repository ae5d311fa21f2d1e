import { SuiteBanner, SuiteLoadError } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

export type LoadErrorProps = {
  title: string;
  retryLabel: string;
  retrying?: boolean;
  onRetry: () => void;
};

export const LoadError = (props: LoadErrorProps) => <SuiteLoadError {...props} />;

export function OpsLoadError({ title, onRetry }: { title: string; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <SuiteLoadError title={title} retryLabel={t("suite.restaurant.ops.retry")} onRetry={onRetry} />
  );
}

type ReadFailureProps = LoadErrorProps & {
  /** What an earlier read brought is still shown. */
  hasContent: boolean;
};

/** A failed read: a warning above older content, an error in the place of missing content. */
export function ReadFailure({ hasContent, ...failure }: ReadFailureProps) {
  if (!hasContent) return <LoadError {...failure} />;
  return (
    <SuiteBanner
      compact
      tone="warning"
      title={failure.title}
      actionLabel={failure.retryLabel}
      actionLoading={failure.retrying}
      onAction={failure.onRetry}
    />
  );
}
