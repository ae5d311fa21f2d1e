import { apiPath, withQuery } from "../http/api-path";
import { currentSession } from "../http/host";
import type { StoreHttp } from "../http/store-http";
import type { JsonObject } from "../json";
import { mapIamRole, mapIamUser, mapTenantUser } from "../records/user";
import type { AuthTokenResponse } from "../session";
import { itemsOf, nothing, recordOf } from "./answers";
import { countsByStatus, itemsOfPage, type Paging, pagingOf, readPage } from "./pages";
import type { RunAs } from "./run-as";

export type UserFilter = Paging & { includeDeleted?: boolean; status?: string; search?: string };

/** Who a person is to be; the password is left out for those who sign in by a code. */
export type NewAccount = { phone?: string; email?: string; tenantId?: string; password?: string };

export type StaffInvitation = NewAccount & { role?: string; name?: string };

/** These calls come before there is a session, or must not depend on one. */
const anonymous = { anonymous: true };

export function accountEndpoints(http: StoreHttp) {
  const listUsersPage = async (scope?: string, tenantId?: string, filter: UserFilter = {}) => {
    const { includeDeleted, page, size, status, search } = filter;
    const query = {
      scope,
      includeDeleted: includeDeleted ? "true" : undefined,
      page,
      size,
      status: status?.trim(),
      search: search?.trim(),
    };
    const answer = await http.get(withQuery("/api/v1/iam/users", query), { tenantId });
    const users = readPage(answer, { page, size }, mapIamUser);
    return { ...users, countsByStatus: countsByStatus(answer, users.items) };
  };

  /** Operators may act for another buyer; everyone else only for themselves. */
  const isOtherTenant = (tenantId: string | undefined): tenantId is string =>
    Boolean(tenantId) && tenantId !== currentSession(http.host)?.tenantId;

  return {
    requestOtp: (phone: string) => http.post("/api/v1/iam/otp/request", { phone }, anonymous),
    verifyOtp: (phone: string, code: string, guestTenantId?: string) =>
      http.post("/api/v1/iam/otp/verify", { phone, code, guestTenantId }, anonymous),
    registerCustomer: (customer: JsonObject) =>
      http.post("/api/v1/iam/register", customer, anonymous),
    verifyRegistration: (registration: JsonObject) =>
      http.post("/api/v1/iam/register/verify", registration, anonymous),
    registerWithEmail: (account: JsonObject) =>
      http.post("/api/v1/iam/email/register", account, anonymous),

    loginWithPassword: (credentials: { identifier: string; password: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/login", credentials, anonymous),
    loginWithGoogle: (proof: { idToken: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/oauth/google", proof, anonymous),
    loginWithApple: (proof: { identityToken: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/oauth/apple", proof, anonymous),
    loginWithEmail: (credentials: JsonObject) =>
      http.post<AuthTokenResponse>("/api/v1/iam/email/login", credentials, anonymous),
    logout: (refreshToken?: string, options?: RunAs) =>
      http.post("/api/v1/iam/logout", { refreshToken }, options).then(nothing),

    requestPasswordReset: (contact: { email?: string; phone?: string }) =>
      http.post<{ status?: string }>("/api/v1/iam/password/request-reset", contact, anonymous),
    resetPassword: (token: string, password: string) =>
      http.post("/api/v1/iam/password/reset", { token, password }, anonymous),
    resetPasswordWithOtp: (reset: { phone: string; otp: string; password: string }) =>
      http.post("/api/v1/iam/password/reset-with-otp", reset, anonymous),
    setPasswordAfterOtp: (password: JsonObject) =>
      http.post("/api/v1/iam/password/set-after-otp", password, anonymous),

    listUsersPage,
    listUsers: itemsOfPage(listUsersPage),
    getUserByTenant: (tenantId: string) =>
      http.get(apiPath`/api/v1/iam/users/by-tenant/${tenantId}`).then(recordOf(mapTenantUser)),
    blockUser: (userId: number, reason?: string) =>
      http.post(apiPath`/api/v1/iam/users/${userId}/block`, { reason }),
    suspendUser: (userId: number, reason?: string) =>
      http.post(apiPath`/api/v1/iam/users/${userId}/suspend`, { reason }),
    unsuspendUser: (userId: number) => http.post(apiPath`/api/v1/iam/users/${userId}/unsuspend`),
    deleteUser: (userId: number) => http.delete(apiPath`/api/v1/iam/users/${userId}`),
    restoreUser: (userId: number) => http.post(apiPath`/api/v1/iam/users/${userId}/restore`),

    listIamRoles: (paging?: Paging) =>
      http.get(withQuery("/api/v1/iam/roles", pagingOf(paging, 200))).then(itemsOf(mapIamRole)),
    listIamPermissions: () => http.get("/api/v1/iam/permissions"),
    createIamRole: (role: JsonObject) =>
      http.post("/api/v1/iam/roles", role).then(recordOf(mapIamRole)),
    updateIamRole: (roleId: number, role: JsonObject) =>
      http.put(apiPath`/api/v1/iam/roles/${roleId}`, role).then(recordOf(mapIamRole)),
    deleteIamRole: (roleId: number) =>
      http.delete(apiPath`/api/v1/iam/roles/${roleId}`).then(nothing),
    assignIamUserRoles: (userId: number, roles: JsonObject) =>
      http.put(apiPath`/api/v1/iam/users/${userId}/roles`, roles),

    registerSeller: (seller: JsonObject) => http.post("/api/v1/iam/seller/register", seller),
    registerOpsAgent: (agent: NewAccount) =>
      http.post("/api/v1/iam/ops/register", platformAccount(agent)),
    registerSupportAgent: (agent: NewAccount) =>
      http.post("/api/v1/iam/support/register", platformAccount(agent)),
    registerCourierAccount: ({ phone, email, tenantId, password }: NewAccount) =>
      http.post("/api/v1/iam/courier/register", { phone, email, tenantId, password }),

    inviteRestaurantStaff: ({ phone, email, tenantId, role, name, password }: StaffInvitation) =>
      http.post("/api/v1/iam/restaurant/staff/invite", {
        phone,
        email,
        tenantId,
        role: role ?? "RESTAURANT_STAFF",
        name,
        password,
      }),
    suspendRestaurantStaff: (userId: number) =>
      http.post(apiPath`/api/v1/iam/restaurant/staff/${userId}/suspend`),
    unsuspendRestaurantStaff: (userId: number) =>
      http.post(apiPath`/api/v1/iam/restaurant/staff/${userId}/unsuspend`),
    removeRestaurantStaff: (userId: number) =>
      http.delete(apiPath`/api/v1/iam/restaurant/staff/${userId}`),

    exportBuyerData: (tenantId?: string) =>
      isOtherTenant(tenantId)
        ? http.get(apiPath`/api/v1/iam/buyer/data-export/${tenantId}`)
        : http.get("/api/v1/iam/buyer/data-export", { tenantId }),
    deleteBuyerData: (tenantId?: string) =>
      isOtherTenant(tenantId)
        ? http.delete(apiPath`/api/v1/iam/buyer/data/${tenantId}`)
        : http.delete("/api/v1/iam/buyer/data", undefined, { tenantId }),
    exportStaffAccountData: () => http.get("/api/v1/iam/restaurant/staff/me/data-export"),
    deleteStaffAccountData: () => http.delete("/api/v1/iam/restaurant/staff/me/data"),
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
    confirmProfileContactChange: (type: string, value: string, otp: string) =>
      http.post("/api/v1/iam/profile/change-contact/confirm", { type, value, otp }),
  };
}

function platformAccount({ phone, email, tenantId, password }: NewAccount) {
  return { phone, email, tenantId: tenantId || "platform", password };
}
