/*
 * Covers a courier's working day: taking or refusing offers, reporting progress and position on a
 * job, keeping profile, documents and availability up to date, and following earnings and payouts.
 * The methods are thin: they shape a path and a body, pass a RunAs on as request options where
 * they take one, and return the answer unmapped. The courier is not named in the "me" paths, so
 * whom a call concerns depends on the session it runs under. Job numbers, offer ids and payout ids
 * come from the caller, as nothing is remembered here.
 */
import { apiPath } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { pick } from "../pick";
import type { RunAs } from "../run-as";

/**
 * The job number goes into the path and the other fields into the body. A field added here must
 * also be named in updateDispatchJobStatus to be sent.
 */
export type DispatchJobProgress = {
  jobNumber: string;
  status: string;
  lat?: number;
  lng?: number;
  note?: string;
  proofMediaId?: string;
  pickupProofMediaId?: string;
  dropSpot?: string;
};

export type CourierProfileChanges = {
  name?: string;
  vehicleType?: string;
  maxDeliveryKm?: number;
  autoAccept?: boolean;
  mapStyle?: string;
  vehicleMake?: string;
  vehicleModel?: string;
  vehicleYear?: number;
  vehicleColor?: string;
  licencePlate?: string;
  zoneId?: string | number;
};

export type CourierDocument = { type: string; mediaRef: string; expiresAt?: string };

/**
 * Puts the offer id and the RunAs fields in one argument; accept and reject separate them again,
 * so the session override stays out of the body.
 */
type OfferAnswer = RunAs & { offerId: string | number };

/** What a courier sees and does on the road. */
export function courierEndpoints(http: StoreHttp) {
  return {
    listDispatchJobOffers: (options?: RunAs) => http.get("/api/v1/dispatch/jobs/offers", options),
    // The options are rebuilt from sessionOverride alone, so another field added to RunAs would
    // not get through here until it is named, while methods that hand on options whole would carry
    // it.
    acceptDispatchJob: (jobNumber: string, { offerId, sessionOverride }: OfferAnswer) =>
      http.post(
        apiPath`/api/v1/dispatch/jobs/${jobNumber}/accept`,
        { offerId },
        { sessionOverride },
      ),
    rejectDispatchJob: (jobNumber: string, { offerId, sessionOverride }: OfferAnswer) =>
      http.post(
        apiPath`/api/v1/dispatch/jobs/${jobNumber}/reject`,
        { offerId },
        { sessionOverride },
      ),
    updateDispatchJobStatus: (progress: DispatchJobProgress, options?: RunAs) => {
      // Naming the keys keeps the job number, and whatever else the object holds at run time, out
      // of the body.
      const body = pick(
        progress,
        "status",
        "lat",
        "lng",
        "note",
        "proofMediaId",
        "pickupProofMediaId",
        "dropSpot",
      );
      return http.post(apiPath`/api/v1/dispatch/jobs/${progress.jobNumber}/status`, body, options);
    },
    submitDispatchJobProof: (
      { jobNumber, proofMediaId }: { jobNumber: string; proofMediaId: string },
      options?: RunAs,
    ) => http.post(apiPath`/api/v1/dispatch/jobs/${jobNumber}/proof`, { proofMediaId }, options),
    // Both coordinates are required here, while a status report may leave them out. Use this to
    // report a position without stating a status.
    updateDispatchJobLocation: (
      { jobNumber, lat, lng }: { jobNumber: string; lat: number; lng: number },
      options?: RunAs,
    ) => http.post(apiPath`/api/v1/dispatch/jobs/${jobNumber}/location`, { lat, lng }, options),
    verifyDispatchAge: (jobNumber: string, options?: RunAs) =>
      http.post(apiPath`/api/v1/dispatch/jobs/${jobNumber}/verify-age`, undefined, options),
    // The undefined stands for an absent body; options must stay third, or they would be sent as
    // the body.
    reportCustomerUnavailable: (jobNumber: string, options?: RunAs) =>
      http.post(
        apiPath`/api/v1/dispatch/jobs/${jobNumber}/customer-unavailable`,
        undefined,
        options,
      ),

    // The heartbeat goes out whole, with no choice of keys, so the caller decides its shape and
    // must keep stray fields out.
    sendCourierHeartbeat: (heartbeat: JsonObject, options?: RunAs) =>
      http.post("/api/v1/dispatch/shift/heartbeat", heartbeat, options),
    getCourierAvailability: (options?: RunAs) =>
      http.get("/api/v1/dispatch/me/availability", options),
    updateCourierAvailability: (availability: JsonObject, options?: RunAs) =>
      http.put("/api/v1/dispatch/me/availability", availability, options),
    getCourierZones: (options?: RunAs) => http.get("/api/v1/dispatch/me/zones", options),
    getCourierActiveJob: (options?: RunAs) => http.get("/api/v1/dispatch/me/active-job", options),
    getCourierActiveJobs: (options?: RunAs) => http.get("/api/v1/dispatch/me/active-jobs", options),
    // The default applies to undefined and not to null. To give options and keep the active scope,
    // call it with undefined first.
    listCourierJobs: (scope = "active", options?: RunAs) =>
      http.get(apiPath`/api/v1/dispatch/me/jobs?scope=${scope}`, options),

    getCourierSummary: (options?: RunAs) => http.get("/api/v1/dispatch/me/summary", options),
    getCourierPerformance: (options?: RunAs) =>
      http.get("/api/v1/dispatch/me/performance", options),
    getCourierProfile: (options?: RunAs) => http.get("/api/v1/dispatch/me/profile", options),
    updateCourierProfile: (profile: CourierProfileChanges, options?: RunAs) => {
      // This list decides what a profile edit can change: a key missing here is left out of the
      // request even if CourierProfileChanges has it.
      const body = pick(
        profile,
        "name",
        "vehicleType",
        "maxDeliveryKm",
        "autoAccept",
        "mapStyle",
        "vehicleMake",
        "vehicleModel",
        "vehicleYear",
        "vehicleColor",
        "licencePlate",
        "zoneId",
      );
      return http.patch("/api/v1/dispatch/me/profile", body, options);
    },
    getCourierNotifyPreferences: (options?: RunAs) =>
      http.get("/api/v1/notifications/courier/preferences", options),
    updateCourierNotifyPreferences: (preferences: JsonObject, options?: RunAs) =>
      http.put("/api/v1/notifications/courier/preferences", preferences, options),
    getCourierDocuments: (options?: RunAs) => http.get("/api/v1/dispatch/me/documents", options),
    upsertCourierDocument: ({ type, mediaRef, expiresAt }: CourierDocument, options?: RunAs) =>
      http.post("/api/v1/dispatch/me/documents", { type, mediaRef, expiresAt }, options),
    getCourierVerification: (options?: RunAs) =>
      http.get("/api/v1/dispatch/me/verification", options),
    verifyCourierSelfie: (selfieRef: string, consent?: boolean | null, options?: RunAs) =>
      http.post(
        "/api/v1/dispatch/me/verify-selfie",
        { selfieRef, biometricConsent: consent ?? true },
        options,
      ),
    recordCourierBiometricConsent: () => http.post("/api/v1/dispatch/me/biometric-consent"),

    // Left out, the period is "week", which ends up as ?period=week in the path.
    getCourierEarnings: (period = "week", options?: RunAs) =>
      http.get(apiPath`/api/v1/dispatch/me/earnings?period=${period}`, options),
    getCourierPayouts: (options?: RunAs) => http.get("/api/v1/dispatch/me/payouts", options),
    getCourierPayout: (payoutId: string, options?: RunAs) =>
      http.get(apiPath`/api/v1/dispatch/me/payouts/${payoutId}`, options),
    // The path lies under restaurant, not under dispatch like the payout reads above. The body is
    // an empty object: no amount is sent, so a caller cannot choose one here.
    requestCourierPayout: (options?: RunAs) =>
      http.post("/api/v1/restaurant/payouts/courier/request", {}, options),
    getCourierStripeConnectStatus: (options?: RunAs) =>
      http.get("/api/v1/dispatch/me/connect/status", options),
    // The default {} lets it be called with no arguments, in which case returnUrl is undefined;
    // without that default, destructuring would throw.
    createCourierStripeConnectOnboardingLink: (
      { returnUrl }: { returnUrl?: string } = {},
      options?: RunAs,
    ) => http.post("/api/v1/dispatch/me/connect/onboarding-link", { returnUrl }, options),
  };
}
