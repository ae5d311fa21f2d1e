/*
 * Covers signing in and out, password resets, the list of users and the accounts of restaurant
 * staff. Calls that must work without a session pass `anonymous`, while the others leave it out.
 * Users are fetched by one function that reads a whole page, and the plain list is derived from
 * it, so both send the same query.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { mapIamUser } from "../records/user";
import type { AuthTokenResponse } from "../session";
import { nothing } from "./answers";
import { countsByStatus, itemsOfPage, type Paging, readPage } from "./pages";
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
    // Empty values drop out of the address: a status of two spaces is trimmed to nothing and isn't
    // sent. A false `includeDeleted` is left out as well.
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
    // The raw answer is needed beside the users because the server's own counts come first.
    // Without them a bare list is counted, but a page gives no counts, as its rows may be only a
    // part.
    return { ...users, countsByStatus: countsByStatus(answer, users.items) };
  };

  return {
    requestOtp: (phone: string) => http.post("/api/v1/iam/otp/request", { phone }, anonymous),

    loginWithPassword: (credentials: { identifier: string; password: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/login", credentials, anonymous),
    loginWithGoogle: (proof: { idToken: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/oauth/google", proof, anonymous),
    loginWithApple: (proof: { identityToken: string }) =>
      http.post<AuthTokenResponse>("/api/v1/iam/oauth/apple", proof, anonymous),
    // `options` can name someone else to run the call as, and `nothing` drops the answer.
    logout: (refreshToken?: string, options?: RunAs) =>
      http.post("/api/v1/iam/logout", { refreshToken }, options).then(nothing),

    requestPasswordReset: (contact: { email?: string; phone?: string }) =>
      http.post<{ status?: string }>("/api/v1/iam/password/request-reset", contact, anonymous),
    resetPasswordWithOtp: (reset: { phone: string; otp: string; password: string }) =>
      http.post("/api/v1/iam/password/reset-with-otp", reset, anonymous),

    listUsersPage,
    listUsers: itemsOfPage(listUsersPage),

    // Only the role has a default. Other fields that are undefined vanish from the JSON body, so {
    // phone: "+44", tenantId: "bistro" } goes out with just the role added.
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

    // Neither this call nor the next takes an id: whose data is meant follows from the session.
    exportStaffAccountData: () => http.get("/api/v1/iam/restaurant/staff/me/data-export"),
    deleteStaffAccountData: () => http.delete("/api/v1/iam/restaurant/staff/me/data"),
  };
}
