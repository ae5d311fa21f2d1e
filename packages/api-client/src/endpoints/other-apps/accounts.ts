/*
 * Turns account calls into requests on the `StoreHttp` it is given. Sign-up, sign-in and password
 * calls go out with the `anonymous` option, while the rest are sent without it. Buyer data calls
 * first compare the tenant with the current session and choose their path by the result, and staff
 * sign-ups pass through `platformAccount` for their tenant. Nothing is remembered between calls,
 * so two-step flows must send their details again in the second step.
 */
import { apiPath } from "../../http/api-path";
import { currentSession } from "../../http/host";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import type { AuthTokenResponse } from "../../session";
import type { NewAccount } from "../account";
import type { RunAs } from "../run-as";

/** These calls come before there is a session. */
const anonymous = { anonymous: true };

/** How buyers, couriers and the platform's own staff sign up, and what becomes of their data. */
export function otherAccountEndpoints(http: StoreHttp) {
  /** Operators may act for another buyer; everyone else only for themselves. */
  const isOtherTenant = (tenantId: string | undefined): tenantId is string =>
    Boolean(tenantId) && tenantId !== currentSession(http.host)?.tenantId;

  return {
    verifyOtp: (phone: string, code: string, guestTenantId?: string) =>
      http.post("/api/v1/iam/otp/verify", { phone, code, guestTenantId }, anonymous),
    registerCustomer: (customer: JsonObject) =>
      http.post("/api/v1/iam/register", customer, anonymous),
    verifyRegistration: (registration: JsonObject) =>
      http.post("/api/v1/iam/register/verify", registration, anonymous),
    registerWithEmail: (account: JsonObject) =>
      http.post("/api/v1/iam/email/register", account, anonymous),
    // The type argument only describes the answer to callers; it is gone at run time and checks
    // nothing.
    loginWithEmail: (credentials: JsonObject) =>
      http.post<AuthTokenResponse>("/api/v1/iam/email/login", credentials, anonymous),
    resetPassword: (token: string, password: string) =>
      http.post("/api/v1/iam/password/reset", { token, password }, anonymous),
    setPasswordAfterOtp: (password: JsonObject) =>
      http.post("/api/v1/iam/password/set-after-otp", password, anonymous),

    registerSeller: (seller: JsonObject) => http.post("/api/v1/iam/seller/register", seller),
    registerOpsAgent: (agent: NewAccount) =>
      http.post("/api/v1/iam/ops/register", platformAccount(agent)),
    registerSupportAgent: (agent: NewAccount) =>
      http.post("/api/v1/iam/support/register", platformAccount(agent)),
    // A courier's `tenantId` goes out as given, without the "platform" fallback that ops and
    // support agents get.
    registerCourierAccount: ({ phone, email, tenantId, password }: NewAccount) =>
      http.post("/api/v1/iam/courier/register", { phone, email, tenantId, password }),

    // With buyer-1 signed in, asking for "buyer/2" puts buyer%2F2 in the path, while "buyer-1", an
    // empty text or no argument takes the buyer's own path. Without a session every non-empty
    // tenant counts as another one.
    exportBuyerData: (tenantId?: string) =>
      isOtherTenant(tenantId)
        ? http.get(apiPath`/api/v1/iam/buyer/data-export/${tenantId}`)
        : http.get("/api/v1/iam/buyer/data-export", { tenantId }),
    // The second argument of `delete` is the body, so it is filled with undefined to let the
    // tenant reach the options.
    deleteBuyerData: (tenantId?: string) =>
      isOtherTenant(tenantId)
        ? http.delete(apiPath`/api/v1/iam/buyer/data/${tenantId}`)
        : http.delete("/api/v1/iam/buyer/data", undefined, { tenantId }),
    // Account data and dispatch data have separate paths, and neither call triggers the other.
    exportCourierAccountData: (options?: RunAs) =>
      http.get("/api/v1/iam/courier/me/data-export", options),
    deleteCourierAccountData: (options?: RunAs) =>
      http.delete("/api/v1/iam/courier/me/data", undefined, options),
    exportCourierDispatchData: (options?: RunAs) =>
      http.get("/api/v1/dispatch/me/data-export", options),
    deleteCourierDispatchData: (options?: RunAs) =>
      http.delete("/api/v1/dispatch/me/data", undefined, options),

    requestProfileContactChange: (type: string, value: string) =>
      http.post("/api/v1/iam/profile/change-contact/request", { type, value }),
    // The same type and value must come with the code, because the request step leaves nothing
    // behind here.
    confirmProfileContactChange: (type: string, value: string, otp: string) =>
      http.post("/api/v1/iam/profile/change-contact/confirm", { type, value, otp }),
  };
}

/**
 * `||` makes an empty `tenantId` fall back to "platform" as well. Only these four fields are
 * copied, so anything else on the account stays out of the request.
 */
function platformAccount({ phone, email, tenantId, password }: NewAccount) {
  return { phone, email, tenantId: tenantId || "platform", password };
}
