import { isMissingError } from "@tamzo/api-client";

/**
 * Ends well too when there is nothing left to delete: a colleague was faster, or the answer to an
 * earlier attempt got lost.
 */
export async function deleted(deletion: Promise<unknown>) {
  try {
    await deletion;
  } catch (error) {
    if (!isMissingError(error)) throw error;
  }
}
