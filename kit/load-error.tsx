import { SuiteLoadError } from "@tamzo/suite-ui";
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
