/*
 * Covers delivery jobs, courier administration and the platform's cities and markets. The methods
 * are thin calls on the shared client; only the lists reshape their answers, to a page with counts
 * or to plain items. listCouriersPage stands outside the returned object because listCouriers is
 * derived from it.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { itemsOf } from "../answers";
import { countsByStatus, itemsOfPage, type Paging, pagingOf, readPage } from "../pages";
import { pick } from "../pick";
import type { RunAs } from "../run-as";

export type NewDispatchJob = {
  tenantId?: string;
  orderNumber: string;
  buyerTenantId?: string;
  pickupAddress?: JsonObject | string;
  dropoffAddress?: JsonObject | string;
  currency?: string;
};

/** Each delivery, the couriers, and the cities and markets that they serve. */
export function fleetEndpoints(http: StoreHttp) {
  // The trimmed query serves twice, for the request and for reading the page, so the page is
  // interpreted with the same values that were asked for.
  const listCouriersPage = async ({ page, size, status }: Paging & { status?: string } = {}) => {
    const query = { page, size, status: status?.trim() };
    const answer = await http.get(withQuery("/api/v1/dispatch/couriers", query));
    const couriers = readPage(answer, query);
    // The counts come last and so replace a field of that name from readPage. They are worked out
    // from the raw answer together with the couriers on this page.
    return { ...couriers, countsByStatus: countsByStatus(answer, couriers.items) };
  };

  return {
    // tenantId follows the spread, so the argument wins over a field of that name in options, even
    // when it is undefined.
    getDispatchJob: (jobNumber: string, tenantId?: string, options?: RunAs) =>
      http.get(apiPath`/api/v1/dispatch/jobs/${jobNumber}`, { ...options, tenantId }),
    createDispatchJob: (job: NewDispatchJob) => {
      // tenantId is left out of the body on purpose of the split: it travels as a request option,
      // while buyerTenantId is part of the job's data.
      const body = pick(
        job,
        "orderNumber",
        "buyerTenantId",
        "pickupAddress",
        "dropoffAddress",
        "currency",
      );
      return http.post("/api/v1/dispatch/jobs", body, { tenantId: job.tenantId });
    },
    // The undefined stands for the absent body; without it the options would be sent as one.
    cancelDispatchJob: (jobNumber: string, tenantId?: string) =>
      http.post(apiPath`/api/v1/dispatch/jobs/${jobNumber}/cancel`, undefined, { tenantId }),
    // Looks up by order number, whereas reading or cancelling a job needs the job number.
    getDispatchTracking: (orderNumber: string) =>
      http.get(apiPath`/api/v1/dispatch/tracking/${orderNumber}`),
    getDispatchMetricsSummary: () => http.get("/api/v1/dispatch/metrics/summary"),

    listCouriersPage,
    listCouriers: itemsOfPage(listCouriersPage),
    approveCourier: (courierId: string | number) =>
      http.post(apiPath`/api/v1/dispatch/couriers/${courierId}/approve`),
    disableCourier: (courierId: string | number) =>
      http.post(apiPath`/api/v1/dispatch/couriers/${courierId}/disable`),
    enableCourier: (courierId: string | number) =>
      http.post(apiPath`/api/v1/dispatch/couriers/${courierId}/enable`),
    // Unwraps the answer to its items, so callers get a list and not the server's envelope.
    listPendingCourierSelfieReviews: () =>
      http.get("/api/v1/dispatch/couriers/verifications/pending").then(itemsOf()),
    approveCourierSelfieReview: (reviewId: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/dispatch/couriers/verifications/${reviewId}/approve`, { notes }),
    rejectCourierSelfieReview: (reviewId: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/dispatch/couriers/verifications/${reviewId}/reject`, { notes }),

    // Only the items come back, without page totals, so a caller that wants a further page has to
    // ask for it through paging.
    listPlatformCities: (paging?: Paging) =>
      http
        .get(withQuery("/api/v1/restaurant/platform/cities", pagingOf(paging, 200)))
        .then(itemsOf()),
    // The city is sent exactly as given, with no picking of fields as in createDispatchJob, so
    // extra properties reach the server.
    upsertPlatformCity: (city: JsonObject) => http.post("/api/v1/restaurant/platform/cities", city),
    // The flag chooses the last part of the path: for a city code LDN, false posts to
    // cities/LDN/deactivate.
    setPlatformCityActive: (cityCode: string, active: boolean) =>
      http.post(apiPath`/api/v1/restaurant/platform/cities/${cityCode}/${activation(active)}`),
    listPlatformMarkets: (paging?: Paging) =>
      http
        .get(withQuery("/api/v1/restaurant/platform/markets", pagingOf(paging, 200)))
        .then(itemsOf()),
    upsertPlatformMarket: (market: JsonObject) =>
      http.post("/api/v1/restaurant/platform/markets", market),
    setPlatformMarketActive: (marketCode: string, active: boolean) =>
      http.post(apiPath`/api/v1/restaurant/platform/markets/${marketCode}/${activation(active)}`),
  };
}

/**
 * These words are path segments for both cities and markets, so a change here moves four
 * addresses.
 */
function activation(active: boolean) {
  return active ? "activate" : "deactivate";
}
