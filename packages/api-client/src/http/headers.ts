/*
 * Builds the headers of a JSON call and picks the tenant it goes to; the pipeline asks for the
 * same tenant when it keys shared reads.
 */
import type { AuthSession } from "../session";
import type { StoreHost } from "./host";

type HeaderChoices = { tenantId?: string | null; anonymous?: boolean; json?: boolean };

export function buildHeaders(
  host: StoreHost,
  session: AuthSession | null | undefined,
  { tenantId, anonymous = false, json = true }: HeaderChoices,
): Record<string, string> {
  const headers: Record<string, string> = { Accept: "application/json" };
  if (json) headers["Content-Type"] = "application/json";
  // An anonymous call names a tenant only if its caller does: neither the session's nor the
  // default one steps in.
  const tenant = anonymous ? tenantId : sendingTenant(host, session, tenantId);
  if (tenant) headers["X-Tenant-Id"] = tenant;
  if (!anonymous && session?.accessToken) headers.Authorization = `Bearer ${session.accessToken}`;
  return headers;
}

export function sendingTenant(
  host: StoreHost,
  session: AuthSession | null | undefined,
  tenantId: string | null | undefined,
) {
  // With `||`, an empty id counts as absent too.
  return tenantId || session?.tenantId || host.getDefaultTenantId();
}
