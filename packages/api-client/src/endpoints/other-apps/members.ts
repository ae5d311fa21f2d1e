/*
 * Joins the endpoint groups of the other apps into one flat object of methods. The groups share
 * the same client, and so the same host and session handling. Payments also receive getOrder,
 * which is passed in from outside; the document downloads need the host and recoverSession because
 * they send requests themselves, and the dispatch streams work from the host alone.
 */
import type { RecoverSession } from "../../http/session-recovery";
import type { StoreHttp } from "../../http/store-http";
import { otherAccountEndpoints } from "./accounts";
import { administrationEndpoints } from "./administration";
import { applicationEndpoints } from "./applications";
import { assistantEndpoints } from "./assistant";
import { buyerEndpoints } from "./buyer";
import { buyerOrderEndpoints } from "./buyer-orders";
import { cartEndpoints } from "./cart";
import { catalogueEndpoints } from "./catalogue";
import { courierEndpoints } from "./courier";
import { discoveryEndpoints } from "./discovery";
import { documentMembers } from "./files/documents";
import { presignedUploadMembers } from "./files/presigned-upload";
import { fleetEndpoints } from "./fleet";
import { monitoringEndpoints } from "./monitoring";
import { type GetOrder, paymentEndpoints } from "./payments";
import { productReviewEndpoints } from "./product-reviews";
import { productSearchEndpoints } from "./product-search";
import { dispatchStreamMembers } from "./streams/dispatch-streams";
import { supportDeskEndpoints } from "./support-desk";
import { userAndRoleEndpoints } from "./users-and-roles";
import { walletEndpoints } from "./wallet";

/** What buyers, couriers, shops and the platform's own staff call, and restaurants don't. */
export function otherAppMembers(
  http: StoreHttp,
  recoverSession: RecoverSession,
  getOrder: GetOrder,
) {
  // All names land in one namespace, and a later spread silently replaces an earlier method of the
  // same name. Check a new method's name against the other groups before adding it, since the
  // order here would decide which one callers get.
  return {
    ...catalogueEndpoints(http),
    ...productSearchEndpoints(http),
    ...productReviewEndpoints(http),
    ...discoveryEndpoints(http),
    ...cartEndpoints(http),
    ...buyerEndpoints(http),
    ...buyerOrderEndpoints(http),
    ...paymentEndpoints(http, getOrder),
    ...walletEndpoints(http),
    ...courierEndpoints(http),
    ...fleetEndpoints(http),
    ...supportDeskEndpoints(http),
    ...otherAccountEndpoints(http),
    ...userAndRoleEndpoints(http),
    ...applicationEndpoints(http),
    ...administrationEndpoints(http),
    ...monitoringEndpoints(http),
    ...assistantEndpoints(http),
    ...documentMembers(http.host, recoverSession),
    ...presignedUploadMembers(http),
    ...dispatchStreamMembers(http.host),
  };
}
