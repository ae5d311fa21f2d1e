/*
 * Sends applications to join the platform, lists them and passes on decisions about them. The
 * submit calls split what they are given: the applicant's details go into the body, and `tenantId`
 * goes into the request options. Restaurant and courier lists share one page builder, and their
 * short forms take the items of its first page. Seller applications are read as a plain list
 * without paging.
 */
import { apiPath } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { ifMissing, itemsOf } from "../answers";
import { getPage, type Paging } from "../pages";
import { pick } from "../pick";
import type { RunAs } from "../run-as";

/**
 * `tenantId` says whom the request is sent for and is never part of the body.
 */
export type SellerApplication = {
  tenantId?: string;
  businessName: string;
  phone: string;
  province?: string;
  category?: string;
};

/**
 * The nullable fields may be left empty by a form; `submitRestaurantApplication` gives each a
 * definite value.
 */
export type RestaurantApplication = {
  tenantId?: string;
  businessName: string;
  phone: string;
  email?: string;
  cityCode?: string;
  addressLine?: string;
  postcode?: string;
  cuisinePrimary?: string;
  description?: string;
  cuisineTags?: string[] | null;
  halal?: boolean | null;
  docs?: JsonObject[] | null;
};

/**
 * `vehicleType` must hold more than spaces, or the submission fails before a request is made.
 */
export type CourierApplication = {
  tenantId?: string;
  fullName: string;
  phone: string;
  email?: string;
  cityCode?: string;
  vehicleType: string;
  licenceDocRef?: string;
  insuranceDocRef?: string;
  bicycleWaiverAccepted?: boolean;
};

/** How sellers, restaurants and couriers join the platform, and who lets them in. */
export function applicationEndpoints(http: StoreHttp) {
  // Returns a list function bound to one path. Status, page and size go on as given, so a caller
  // who leaves them out leaves the choice to the server.
  const listOfStatus = (path: string) => (status?: string, paging?: Paging) =>
    getPage(http, path, { status, page: paging?.page, size: paging?.size });
  const listRestaurantApplicationsPage = listOfStatus("/api/v1/restaurant/platform/applications");
  const listCourierApplicationsPage = listOfStatus(
    "/api/v1/restaurant/platform/courier-applications",
  );
  // The short lists read this one page only, so applications after the first hundred need the page
  // calls.
  const firstHundred = { page: 0, size: 100 };

  return {
    // Only the fields named in `pick` are sent, so a new field on the type must be added here too.
    submitSellerApplication: (application: SellerApplication) =>
      http.post(
        "/api/v1/merchant/applications",
        pick(application, "businessName", "phone", "province", "category"),
        { tenantId: application.tenantId },
      ),
    submitRestaurantApplication: (application: RestaurantApplication) => {
      // Null and absent values both become an empty list or false: `{ halal: null }` is sent with
      // `halal: false`, `cuisineTags: []` and `docs: []`.
      const body = {
        ...pick(application, "businessName", "phone", "email", "cityCode", "addressLine"),
        ...pick(application, "postcode", "cuisinePrimary", "description"),
        cuisineTags: application.cuisineTags ?? [],
        halal: application.halal ?? false,
        docs: application.docs ?? [],
      };
      return http.post("/api/v1/restaurant/applications", body, {
        tenantId: application.tenantId,
      });
    },
    // Being async, it reports a blank vehicle type as a rejected promise, not as an error thrown
    // at the caller.
    submitCourierApplication: async (application: CourierApplication, options?: RunAs) => {
      // The `?.` covers callers without type checks who leave the field out. " bike " is sent as
      // "bike", and "  " ends up empty and is refused.
      const vehicleType = application.vehicleType?.trim();
      if (!vehicleType) throw new Error("vehicleType is required");
      const body = {
        ...pick(application, "fullName", "phone", "email", "cityCode"),
        vehicleType,
        ...pick(application, "licenceDocRef", "insuranceDocRef", "bicycleWaiverAccepted"),
      };
      // `tenantId` stands after the spread, so the application's value replaces one in `options`,
      // even when it is undefined.
      return http.post("/api/v1/restaurant/courier-applications", body, {
        ...options,
        tenantId: application.tenantId,
      });
    },
    // A failure that `ifMissing` accepts turns into null, so callers must tell null from an
    // application.
    getMyCourierApplication: (options?: RunAs) =>
      http.get("/api/v1/restaurant/courier-applications/mine", options).catch(ifMissing(null)),
    updateCourierApplication: (
      applicationId: string | number,
      changes: JsonObject,
      options?: RunAs,
    ) =>
      http.put(apiPath`/api/v1/restaurant/courier-applications/${applicationId}`, changes, options),
    // Sends no changes along; edits have to be saved through `updateCourierApplication` first.
    submitCourierApplicationReview: (applicationId: string | number, options?: RunAs) =>
      http.post(
        apiPath`/api/v1/restaurant/courier-applications/${applicationId}/submit-review`,
        {},
        options,
      ),

    // An empty status selects the path without a query, so no blank `status=` is sent. `itemsOf`
    // also unwraps an answer of the form `{ items: [...] }`.
    listSellerApplications: (status?: string) =>
      http
        .get(
          status
            ? apiPath`/api/v1/merchant/platform/applications?status=${status}`
            : "/api/v1/merchant/platform/applications",
        )
        .then(itemsOf()),
    listRestaurantApplicationsPage,
    listRestaurantApplications: (status?: string) =>
      listRestaurantApplicationsPage(status, firstHundred).then((page) => page.items),
    listCourierApplicationsPage,
    listCourierApplications: (status?: string) =>
      listCourierApplicationsPage(status, firstHundred).then((page) => page.items),

    // Notes and commission are passed on unchecked. Sellers and restaurants can be given a
    // commission on approval, couriers can't.
    approveSellerApplication: (id: string | number, notes?: string, commissionPct?: number) =>
      http.post(apiPath`/api/v1/merchant/platform/applications/${id}/approve`, {
        notes,
        commissionPct,
      }),
    rejectSellerApplication: (id: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/merchant/platform/applications/${id}/reject`, { notes }),
    approveRestaurantApplication: (id: string | number, notes?: string, commissionPct?: number) =>
      http.post(apiPath`/api/v1/restaurant/platform/applications/${id}/approve`, {
        notes,
        commissionPct,
      }),
    rejectRestaurantApplication: (id: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/applications/${id}/reject`, { notes }),
    // Courier decisions use the courier-applications path, so an id from the restaurant list must
    // not be passed here.
    approveCourierApplication: (id: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/courier-applications/${id}/approve`, { notes }),
    rejectCourierApplication: (id: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/courier-applications/${id}/reject`, { notes }),
  };
}
