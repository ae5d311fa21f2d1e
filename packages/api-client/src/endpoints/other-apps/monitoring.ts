/*
 * Reads the platform's statistics, health signals and error reports, and posts product events. The
 * methods keep no state and hand back the client's answer without mapping it, so its shape is the
 * server's.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonValue } from "../../json";
import type { ReportPeriod } from "../analytics";
import type { Paging } from "../pages";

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

/** How the platform is doing: its services, its sales and the apps on people's devices. */
export function monitoringEndpoints(http: StoreHttp) {
  return {
    getPlatformOps: () => http.get("/api/v1/analytics/platform/ops"),
    // Only a missing number becomes 30; a 0 is passed on as it is.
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
    getNotificationHealth: () => http.get("/api/v1/notifications/health"),
    getCommercePlatformStats: () => http.get("/api/v1/commerce/admin/stats"),

    // The fields are named one by one, so stray properties on the filter object don't end up in
    // the address.
    listClientErrors: (filter: ClientErrorFilter = {}) => {
      const { app, appVersion, severity, issueClass, q, from, to, page, size } = filter;
      const query = { app, appVersion, severity, issueClass, q, from, to, page, size };
      // appVersion is singled out because an empty version is a filter in its own right and must
      // not be treated like one that was left out.
      return http.get(withQuery("/api/v1/analytics/client/errors", query, "appVersion"));
    },
    getClientError: (reportId: string | number) =>
      http.get(apiPath`/api/v1/analytics/client/errors/${reportId}`),
    listClientVersions: () => http.get("/api/v1/analytics/client/versions"),

    // The tenant goes along twice, in the event itself and as the option under which the request
    // is made.
    trackEvent: ({ eventType, payload, tenantId }: ProductEvent) =>
      http.post("/api/v1/analytics/events", { eventType, payload, tenantId }, { tenantId }),
    // Both arguments may be missing. The tenant is a request option and not part of the query,
    // unlike the format and the period.
    exportSellerReport: (
      tenantId?: string,
      { format, calendar, from, to }: ReportPeriod & { format?: string } = {},
    ) => {
      const query = { format, calendar, from, to };
      return http.get(withQuery("/api/v1/analytics/seller/export", query), { tenantId });
    },
  };
}
