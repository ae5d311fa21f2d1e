import { isRetryableApiError, StoreApiError } from "@tamzo/api-client";

/**
 * Whether the same call may succeed later as it is. A refused token counts: it means that it could
 * not be renewed just now, since staff who have to sign in again no longer have a session.
 */
export function isPassingFault(error: unknown): boolean {
  const isExpired = error instanceof StoreApiError && error.statusCode === 401;
  return isExpired || isRetryableApiError(error);
}
