import { isRetryableApiError, StoreApiError } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";

/**
 * Whether the same call may succeed later as it is. A refused token counts while staff are signed
 * in: it could not be renewed just now. Once it never can be, they are signed out.
 */
export function isPassingFault(error: unknown): boolean {
  const isExpired = error instanceof StoreApiError && error.statusCode === 401;
  return isExpired ? useSessionStore.getState().session !== null : isRetryableApiError(error);
}
