/*
 * Builds the client calls that manage accounts, roles and permissions. Calls that give back roles,
 * or a tenant's user, pass the answer through a mapper, so listed, created and updated roles share
 * one shape. The other calls return the answer as http gives it, apart from deleting a role.
 * Nothing is checked or remembered here.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { mapIamRole, mapTenantUser } from "../../records/user";
import { itemsOf, nothing, recordOf } from "../answers";
import { type Paging, pagingOf } from "../pages";

/** Who may do what on the platform, and who no longer may. */
export function userAndRoleEndpoints(http: StoreHttp) {
  return {
    getUserByTenant: (tenantId: string) =>
      http.get(apiPath`/api/v1/iam/users/by-tenant/${tenantId}`).then(recordOf(mapTenantUser)),
    // Blocking, like suspending and restoring, returns the unmapped answer, so don't expect the
    // shape that getUserByTenant gives.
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
    // The roles object becomes the request body unchanged, so its layout is up to the caller.
    assignIamUserRoles: (userId: number, roles: JsonObject) =>
      http.put(apiPath`/api/v1/iam/users/${userId}/roles`, roles),
  };
}
