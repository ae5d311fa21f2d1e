import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { asJsonObject, type JsonValue } from "../json";
import { mapSellerDashboard } from "../records/seller-dashboard";
import type { Paging } from "./pages";

/** Days are "YYYY-MM-DD", in the time zone that `calendar` names. */
export type ReportPeriod = { calendar?: string; from?: string; to?: string };

export type ClientErrorReport = {
  clientId?: string;
  app: string;
  /** "CRASH" or "UI" */
  severity: string;
  message: string;
  appVersion?: string;
  platform?: string;
  osName?: string;
  stack?: string;
  componentStack?: string;
  diagnostics?: object;
  occurredAt?: string;
};

export type ClientHeartbeat = {
  app: string;
  appVersion: string;
  platform: string;
  build?: string;
};

export type ClientErrorFilter = Paging & {
  app?: string;
  /** An empty version finds the reports that name none. */
  appVersion?: string;
  severity?: string;
  issueClass?: string;
  q?: string;
  from?: string;
  to?: string;
};

export type ProductEvent = { eventType: string; payload?: JsonValue; tenantId?: string };

export function analyticsEndpoints(http: StoreHttp) {
  return {
    getSellerDashboard: (
      tenantId?: string,
      { calendar, from, to, branchId }: ReportPeriod & { branchId?: number } = {},
    ) => {
      const query = { calendar, from, to, branchId };
      const path = withQuery("/api/v1/analytics/seller/dashboard", query);
      return http.get(path, { tenantId }).then((answer) => {
        const dashboard = asJsonObject(answer);
        return dashboard && mapSellerDashboard(dashboard);
      });
    },
    exportSellerReport: (
      tenantId?: string,
      { format, calendar, from, to }: ReportPeriod & { format?: string } = {},
    ) => {
      const query = { format, calendar, from, to };
      return http.get(withQuery("/api/v1/analytics/seller/export", query), { tenantId });
    },

    getPlatformOps: () => http.get("/api/v1/analytics/platform/ops"),
    getPlatformDaily: (days?: number) =>
      http.get(withQuery("/api/v1/analytics/platform/daily", { days: days ?? 30 })),
    getEcosystemHealth: () => http.get("/api/v1/commerce/ecosystem/health"),
    getEcosystemOpsSignals: () => http.get("/api/v1/commerce/ecosystem/ops-signals"),
    getEcosystemAlerts: () => http.get("/api/v1/commerce/ecosystem/alerts"),
    getEcosystemMetrics: (preset: string) =>
      http.get(withQuery("/api/v1/commerce/ecosystem/metrics", { preset })),
    getIamPlatformStats: () => http.get("/api/v1/iam/platform/stats"),
    getAuthFailureSummary: () => http.get("/api/v1/iam/platform/auth-failures"),
    getNotifyDeliveryStats: () => http.get("/api/v1/notifications/delivery-stats"),

    reportClientError: (report: ClientErrorReport) =>
      http.post("/api/v1/analytics/client/errors", report),
    reportClientHeartbeat: (heartbeat: ClientHeartbeat) =>
      http.post("/api/v1/analytics/client/heartbeat", heartbeat),
    listClientErrors: (filter: ClientErrorFilter = {}) => {
      const { app, appVersion, severity, issueClass, q, from, to, page, size } = filter;
      const query = { app, appVersion, severity, issueClass, q, from, to, page, size };
      return http.get(withQuery("/api/v1/analytics/client/errors", query, "appVersion"));
    },
    getClientError: (reportId: string | number) =>
      http.get(apiPath`/api/v1/analytics/client/errors/${reportId}`),
    listClientVersions: () => http.get("/api/v1/analytics/client/versions"),
    trackEvent: ({ eventType, payload, tenantId }: ProductEvent) =>
      http.post("/api/v1/analytics/events", { eventType, payload, tenantId }, { tenantId }),
  };
}
