/*
 * Fetches the seller's dashboard and sends the app's error reports and heartbeats. The dashboard
 * is mapped to a record, while the reports go out just as the caller built them.
 */
import { withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { asJsonObject } from "../json";
import { mapSellerDashboard } from "../records/seller-dashboard";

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

export function analyticsEndpoints(http: StoreHttp) {
  return {
    getSellerDashboard: (
      tenantId?: string,
      { calendar, from, to, branchId }: ReportPeriod & { branchId?: number } = {},
    ) => {
      // Values that aren't set stay out of the address, but branch 0 is kept as `branchId=0`.
      const query = { calendar, from, to, branchId };
      const path = withQuery("/api/v1/analytics/seller/dashboard", query);
      return http.get(path, { tenantId }).then((answer) => {
        const dashboard = asJsonObject(answer);
        // An answer that is no object comes back as an empty result. Unlike with `recordOf`
        // nothing is thrown, so callers must be ready for a missing dashboard.
        return dashboard && mapSellerDashboard(dashboard);
      });
    },

    reportClientError: (report: ClientErrorReport) =>
      http.post("/api/v1/analytics/client/errors", report),
    reportClientHeartbeat: (heartbeat: ClientHeartbeat) =>
      http.post("/api/v1/analytics/client/heartbeat", heartbeat),
  };
}
