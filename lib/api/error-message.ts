import { StoreApiError } from "@tamzo/api-client";
import type { Translate } from "@/lib/i18n";
import { isPassingFault } from "./passing-fault";
import { NETWORK_WORDS, presentable } from "./presentable";

/** A bare "unauthorized" says less than our own sentence. */
const GENERIC_REFUSAL =
  /^(unauthorized|unauthenticated)[.!]?$|^(full\s+)?authentication (is )?required/i;

/** MISSING_RESTAURANT_NAME, or access-denied. */
const CODE = /^[A-Z][A-Z0-9_]*$|^[a-z]+(-[a-z]+)+$/;

/** What the script engine raises about our own code, as when an answer has another shape. */
const ENGINE_FAULT = /^(Type|Range|Reference|Syntax)Error$/;

/** What to tell people about a failure: the server's own sentence, if it is one for them. */
export function messageFromApiError(error: unknown, t: Translate): string {
  if (!(error instanceof Error)) return t("portal.loadError");
  const { name, message } = error;
  if (name === "BranchAddressIncompleteError" || message === "BRANCH_ADDRESS_INCOMPLETE") {
    return t("suite.restaurant.settings.branchAddressIncomplete");
  }
  if (error instanceof StoreApiError) {
    if (isPassingFault(error)) return t("portal.serviceUnavailable");
    const { statusCode: status, serverMessage = "" } = error;
    const sentence = presentable(serverMessage);
    if (status === 401) {
      return sentence && !GENERIC_REFUSAL.test(sentence) ? sentence : t("portal.loginAgain");
    }
    if (status === 403) return sentence || t("portal.permissionDenied");
    if (status === 404) return t("portal.notFound");
    if (sentence) return sentence;
  }
  if (NETWORK_WORDS.test(message)) return t("portal.serviceUnavailable");
  if (ENGINE_FAULT.test(name)) return t("portal.loadError");
  const sentence = presentable(message);
  return sentence && !CODE.test(sentence) ? sentence : t("portal.loadError");
}
