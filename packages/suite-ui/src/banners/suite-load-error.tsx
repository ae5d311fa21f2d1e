import { SuiteBanner } from "./suite-banner";

export type SuiteLoadErrorProps = {
  title: string;
  body?: string;
  /** Trying again is offered only with both a label and a handler. */
  retryLabel?: string;
  onRetry?: () => void;
  retrying?: boolean;
  compact?: boolean;
};

export function SuiteLoadError({
  title,
  body,
  retryLabel,
  onRetry,
  retrying,
  compact = true,
}: SuiteLoadErrorProps) {
  return (
    <SuiteBanner
      tone="danger"
      iconName="wifiOff"
      title={title}
      body={body}
      actionLabel={retryLabel}
      onAction={onRetry}
      actionLoading={retrying}
      compact={compact}
    />
  );
}
