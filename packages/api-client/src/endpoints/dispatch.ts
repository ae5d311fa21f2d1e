/*
 * Reads dispatch jobs a page at a time and posts a new offer for one job by its number. The plain
 * list is derived from the page reader through itemsOfPage, so a change to the filter or the query
 * reaches both.
 */
import { apiPath } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { DispatchJob } from "../records/dispatch-job";
import { getPage, itemsOfPage, type Paging } from "./pages";

export type DispatchJobFilter = Paging & {
  orderNumber?: string;
  status?: string;
  scope?: string;
  tenantId?: string;
};

export function dispatchEndpoints(http: StoreHttp) {
  const listDispatchJobsPage = (filter: DispatchJobFilter = {}) => {
    const { orderNumber, status, scope, page, size, tenantId } = filter;
    // tenantId is kept out of the query and travels as a request option instead.
    const query = { orderNumber, status, scope, page, size };
    return getPage<DispatchJob>(http, "/api/v1/dispatch/jobs", query, { tenantId });
  };

  return {
    listDispatchJobsPage,
    listDispatchJobs: itemsOfPage(listDispatchJobsPage),
    reofferDispatchJob: (jobNumber: string, tenantId?: string) =>
      http.post(apiPath`/api/v1/dispatch/jobs/${jobNumber}/reoffer`, undefined, { tenantId }),
  };
}
