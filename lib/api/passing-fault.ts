import { isMissingError, isRetryableApiError, StoreApiError } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";

/**
 * Whether the same call may succeed later as it is. A gateway's 404 counts: it finds no way to a
 * part of the platform while that is deployed. So does a refused token while staff are signed in: it
 * could not be renewed just now. Once it never can be, they are signed out.
 */
export function isPassingFault(error: unknown): boolean {
  const status = error instanceof StoreApiError ? error.statusCode : undefined;
  if (status === 401) return useSessionStore.getState().session !== null;
  if (status === 404) return !isMissingError(error);
  return isRetryableApiError(error);
}
