/*
 * Gives the address of a payout statement and downloads statements and invoices. Both invoice
 * methods share downloadInvoice and differ only in how they read the body, as a Blob or as an
 * ArrayBuffer. Invoices are sent through sendRecovering with the current session, while statement
 * bytes go through downloadReport.
 */
import { StoreApiError } from "../../../errors";
import { downloadReport, type ReadBody } from "../../../files/downloads";
import { type ApiPath, addressOf, apiPath } from "../../../http/api-path";
import { errorMessageFromBody } from "../../../http/error-text";
import { exchange } from "../../../http/exchange";
import { buildHeaders } from "../../../http/headers";
import { currentSession, type StoreHost } from "../../../http/host";
import { type RecoverSession, sendRecovering } from "../../../http/session-recovery";

/** Payout statements and invoices, as files to keep. */
export function documentMembers(host: StoreHost, recoverSession: RecoverSession) {
  function payoutStatementPdfUrl(statementRef: string): string {
    return host.getApiBase() + addressOf(payoutStatementPath(statementRef));
  }

  function downloadPayoutStatementPdfBytes(statementRef: string) {
    return downloadReport(host, payoutStatementPath(statementRef), readBytes);
  }

  function downloadOrderInvoice(orderNumber: string, tenantId?: string | null) {
    return downloadInvoice(orderNumber, tenantId, (response) => response.blob());
  }

  function downloadOrderInvoiceBytes(orderNumber: string, tenantId?: string | null) {
    return downloadInvoice(orderNumber, tenantId, readBytes);
  }

  async function downloadInvoice<Body>(
    orderNumber: string,
    tenantId: string | null | undefined,
    read: ReadBody<Body>,
  ) {
    const path = addressOf(apiPath`/api/v1/commerce/orders/${orderNumber}/invoice`);
    // The headers are built inside the callback from the session it receives, so an attempt after
    // a renewal carries the new token. Building them once outside would repeat the refused one.
    const answer = await sendRecovering(recoverSession, currentSession(host), (session) => {
      const headers = buildHeaders(host, session, { tenantId, json: false });
      return exchange(host.getApiBase() + path, { headers }, read);
    });
    if (answer.ok) return answer.body;
    // The message is drawn from the refused answer, and the error keeps the HTTP status for
    // callers to branch on.
    const message = errorMessageFromBody(answer.body, answer.statusText);
    throw new StoreApiError(message, answer.status, message);
  }

  return {
    payoutStatementPdfUrl,
    downloadPayoutStatementPdfBytes,
    downloadOrderInvoice,
    downloadOrderInvoiceBytes,
  };
}

/**
 * Shared by the address and the download so that they can't drift apart. The reference stays one
 * path segment: "2026/12" becomes "2026%2F12".
 */
function payoutStatementPath(statementRef: string): ApiPath {
  return apiPath`/api/v1/restaurant/payouts/statements/${statementRef}/pdf`;
}

function readBytes(response: Response): Promise<ArrayBuffer> {
  return response.arrayBuffer();
}
