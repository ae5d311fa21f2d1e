/*
 * Builds the client calls for support work: tickets, canned replies, chats, refunds and violation
 * reports. Most methods only shape a path and a body and return what http gives. The ticket queue
 * does more: it reads a page and adds a count of tickets at risk, worked out here if the answer
 * has none. Nothing is kept between calls; the methods share only the http object passed in.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject, type JsonObject } from "../../json";
import { asNumber, asText } from "../../records/values";
import { itemsOf, nothing } from "../answers";
import { getPage, itemsOfPage, type Paging, pagingOf, readPage } from "../pages";
import { slaTone } from "./records/support-ticket";

export type SupportTicketFilter = Paging & {
  status?: string;
  priority?: string;
  search?: string;
};

export type CannedResponse = { title: string; body: string; category?: string };

export type SupportRefund = { amountPence?: number; goodwillCredit?: boolean };

/**
 * Only these can be at risk; a resolved or closed ticket no longer waits for an answer, however
 * old its deadline.
 */
const WAITING_STATUSES = ["OPEN", "PENDING_AGENT", "PENDING_CUSTOMER"];

/** Tickets, chats and reports of misconduct, as those who answer them see them. */
export function supportDeskEndpoints(http: StoreHttp) {
  const listSupportTicketQueuePage = async (filter: SupportTicketFilter = {}) => {
    const { status, priority, search, page, size } = filter;
    // The search text is trimmed so that stray spaces don't become part of the query.
    const query = { status, priority, search: search?.trim(), page, size };
    const answer = await http.get(withQuery("/api/v1/support/tickets/queue", query));
    const tickets = readPage(answer, query);
    const counted = asNumber(asJsonObject(answer)?.atRiskTotal);
    // A total in the answer wins, even 0, because ?? only replaces null and undefined. The
    // fallback counts just the tickets of this page: with 50 tickets loaded and 3 at risk it gives
    // 3, whatever the other pages hold.
    return { ...tickets, atRiskTotal: counted ?? tickets.items.filter(isAtRisk).length };
  };
  const listChatThreadsPage = (paging?: Paging) =>
    getPage(http, "/api/v1/support/chat/threads", pagingOf(paging, 200));
  const listChatQueuePage = (status?: string, paging?: Paging) =>
    getPage(http, "/api/v1/support/chat/threads/queue", { status, ...pagingOf(paging, 50) });

  // The page functions are constants above because each is offered twice: as it is, and wrapped by
  // itemsOfPage for callers that want only the items.
  return {
    getSupportMetrics: () => http.get("/api/v1/support/metrics/summary"),
    getSupportOrderContext: (orderNumber: string) =>
      http.get(apiPath`/api/v1/support/context/${orderNumber}`),
    getSupportCustomerContext: (customerId: string) =>
      http.get(apiPath`/api/v1/support/customers/${customerId}`),
    // The tenant goes into the request options, not the body, so the body holds nothing but the
    // status.
    updateOrderStatus: (orderNumber: string, status: string, tenantId?: string) =>
      http.put(apiPath`/api/v1/commerce/orders/${orderNumber}/status`, { status }, { tenantId }),
    // goodwillCredit is sent as true only for the boolean true. A missing amount stays undefined;
    // no default is put in its place.
    supportRefundOrder: (orderNumber: string, reason: string, refund: SupportRefund = {}) =>
      http.post(apiPath`/api/v1/commerce/orders/${orderNumber}/support-refund`, {
        reason,
        amountPence: refund.amountPence,
        goodwillCredit: refund.goodwillCredit === true,
      }),

    listSupportTicketQueuePage,
    listSupportTicketQueue: itemsOfPage(listSupportTicketQueuePage),
    listMySupportTickets: (paging?: Paging) =>
      http.get(withQuery("/api/v1/support/tickets/mine", pagingOf(paging, 200))).then(itemsOf()),
    getSupportTicket: (ticketId: string) => http.get(apiPath`/api/v1/support/tickets/${ticketId}`),
    // Null and undefined both become false, so a note meant for agents alone has to be marked with
    // an explicit true.
    replySupportTicket: (ticketId: string, body: string, internalNote?: boolean | null) =>
      http.post(apiPath`/api/v1/support/tickets/${ticketId}/messages`, {
        body,
        internalNote: internalNote ?? false,
      }),
    claimSupportTicket: (ticketId: string) =>
      http.post(apiPath`/api/v1/support/tickets/${ticketId}/claim`),
    updateSupportTicketStatus: (ticketId: string, status: string) =>
      http.put(apiPath`/api/v1/support/tickets/${ticketId}/status`, { status }),
    linkSupportTicketOrder: (ticketId: string, orderNumber: string) =>
      http.put(apiPath`/api/v1/support/tickets/${ticketId}/order`, { orderNumber }),
    rateSupportTicket: (ticketId: string, score: number, comment?: string) =>
      http.post(apiPath`/api/v1/support/tickets/${ticketId}/rate`, { score, comment }),

    listCannedResponses: (paging?: Paging) =>
      http
        .get(withQuery("/api/v1/support/canned-responses", pagingOf(paging, 200)))
        .then(itemsOf()),
    createCannedResponse: (response: CannedResponse) =>
      http.post("/api/v1/support/canned-responses", cannedResponseBody(response)),
    updateCannedResponse: (responseId: string | number, response: CannedResponse) =>
      http.put(
        apiPath`/api/v1/support/canned-responses/${responseId}`,
        cannedResponseBody(response),
      ),
    // A deletion has no body, and json: false keeps the Content-Type header off the request.
    deleteCannedResponse: (responseId: string | number) =>
      http
        .delete(apiPath`/api/v1/support/canned-responses/${responseId}`, undefined, { json: false })
        .then(nothing),

    listChatThreadsPage,
    listChatThreads: itemsOfPage(listChatThreadsPage),
    listChatQueuePage,
    listChatQueue: itemsOfPage(listChatQueuePage),

    // The report is sent exactly as given, so the caller must supply the field names the server
    // expects.
    submitViolationReport: (report: JsonObject) => http.post("/api/v1/trust/violations", report),
    listMyViolationReports: () => http.get("/api/v1/trust/violations/mine"),
    // Takes no paging: it asks for page 0 with a size of 200, and callers can narrow the list only
    // by status.
    listViolationReports: (status?: string) =>
      http
        .get(withQuery("/api/v1/trust/violations", { page: 0, size: 200, status }))
        .then(itemsOf()),
    moderateViolationReport: (
      reportId: string | number,
      status: string,
      resolutionNotes?: string,
    ) =>
      http.put(apiPath`/api/v1/trust/violations/${reportId}/moderate`, { status, resolutionNotes }),
  };
}

/**
 * An OPEN ticket due in 20 minutes is at risk, and so is one already overdue; a RESOLVED one is
 * not. slaTone uses the clock of the device here, so the count can change between two calls with
 * the same tickets.
 */
function isAtRisk(ticket: JsonObject): boolean {
  const waiting = WAITING_STATUSES.includes(asText(ticket.status)?.toUpperCase() ?? "");
  return waiting && slaTone(asText(ticket.slaDueAt)) !== "ok";
}

/**
 * Callers write plain text, but the request nests it under a language key: the body "Hello" is
 * sent as { en: "Hello" }. Creating and updating share this, so both send the same shape.
 */
function cannedResponseBody({ title, body, category }: CannedResponse) {
  return { title, body: { en: body }, category };
}
