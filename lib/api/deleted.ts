import { StoreApiError } from "@tamzo/api-client";

/**
 * Ends well too when there is nothing left to delete: a colleague was faster, or the answer to an
 * earlier attempt got lost.
 */
export async function deleted(deletion: Promise<unknown>) {
  try {
    await deletion;
  } catch (error) {
    if (!(error instanceof StoreApiError && error.statusCode === 404)) throw error;
  }
}
