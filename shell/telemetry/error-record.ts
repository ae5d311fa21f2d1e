/**
 * Shapes a report and its origin into the record that is sent or queued. A missing message becomes
 * "error", long texts are cut, and an empty stack or component stack is left out altogether.
 */
export type ClientErrorReport = {
  severity: "CRASH" | "UI";
  message: unknown;
  stack?: string | null;
  componentStack?: string | null;
  diagnostics?: Record<string, unknown>;
};

export type ClientErrorRecord = {
  clientId: string;
  app: string;
  severity: string;
  message: string;
  appVersion: string;
  platform: string;
  osName: string;
  stack?: string;
  componentStack?: string;
  /**
   * Also carries the client id as stableClientId, which replaces a value of that name in the
   * report.
   */
  diagnostics: Record<string, unknown>;
  /**
   * Set when the record is built, so a record that waits in the queue keeps its first time.
   */
  occurredAt: string;
};

type Origin = { app: string; clientId: string; appVersion: string; os: string; version: string };

export function errorRecord(report: ClientErrorReport, origin: Origin): ClientErrorRecord {
  const { severity, message, stack, componentStack, diagnostics } = report;
  return {
    clientId: origin.clientId,
    app: origin.app,
    severity,
    message: String(message ?? "error").slice(0, 1800),
    appVersion: origin.appVersion,
    platform: origin.os,
    osName: origin.version,
    ...(stack && { stack: String(stack).slice(0, 8000) }),
    ...(componentStack && { componentStack: String(componentStack).slice(0, 4000) }),
    diagnostics: { ...diagnostics, stableClientId: origin.clientId },
    occurredAt: new Date().toISOString(),
  };
}
