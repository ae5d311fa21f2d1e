import { SuiteBanner } from "@tamzo/suite-ui";

export type LoadErrorProps = { title: string; retryLabel: string; onRetry: () => void };

/** A failed read above, or in place of, the content of a settings screen. */
export const LoadError = ({ title, retryLabel, onRetry }: LoadErrorProps) => (
  <SuiteBanner compact tone="warning" title={title} actionLabel={retryLabel} onAction={onRetry} />
);
