/*
 * Reads and changes a restaurant's brand and its branches. Whole records go out by POST or PUT,
 * while the narrower flags and settings go by PATCH to addresses of their own. No call takes a
 * tenant or a session, and nothing is mapped: the type arguments describe the answers without
 * checking them.
 */
import { apiPath } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { PauseKind, RestaurantBranch, RestaurantBrand } from "../records/restaurant";

/** Opens, closes, pauses or resumes a branch. */
export type BranchServiceState = {
  /**
   * Required even when only a pause is meant, so a half-hour pause of an open branch is `{
   * storeOpen: true, pauseMinutes: 30 }`.
   */
  storeOpen: boolean;
  /** Ends a running pause. */
  resume?: boolean;
  pauseMinutes?: number;
  pauseKind?: PauseKind;
};

/** How a branch works; only what is given changes. */
export type BranchOps = {
  deliveryZones?: readonly object[];
  autoPauseKitchen?: boolean;
  printerPrefs?: object;
};

export type BrandOps = { onboardingCompleted?: boolean; contractAccepted?: boolean };

export function restaurantEndpoints(http: StoreHttp) {
  return {
    getRestaurantBrand: () => http.get<RestaurantBrand>("/api/v1/restaurant/brand"),
    updateRestaurantBrand: (brand: RestaurantBrand) => http.put("/api/v1/restaurant/brand", brand),
    patchRestaurantBrandOps: (flags: BrandOps) => http.patch("/api/v1/restaurant/brand/ops", flags),

    listRestaurantBranches: () => http.get<RestaurantBranch[]>("/api/v1/restaurant/branches"),
    createRestaurantBranch: (branch: RestaurantBranch) =>
      http.post("/api/v1/restaurant/branches", branch),
    updateRestaurantBranch: (branchId: number, branch: RestaurantBranch) =>
      http.put(apiPath`/api/v1/restaurant/branches/${branchId}`, branch),
    patchRestaurantBranchServiceState: (branchId: number, state: BranchServiceState) =>
      http.patch(apiPath`/api/v1/restaurant/branches/${branchId}/service-state`, state),
    // Settings go out as given, without defaults filled in, so a member the caller leaves out
    // stays out.
    patchRestaurantBranchOps: (branchId: number, settings: BranchOps) =>
      http.patch(apiPath`/api/v1/restaurant/branches/${branchId}/ops`, settings),
  };
}
