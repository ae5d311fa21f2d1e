import { StoreApiError } from "../errors";
import { type ApiPath, addressOf, apiPath, withQuery } from "../http/api-path";
import { errorMessageFromBody } from "../http/error-text";
import { exchange } from "../http/exchange";
import { buildHeaders } from "../http/headers";
import { currentSession, type StoreHost } from "../http/host";
import { type RecoverSession, sendRecovering } from "../http/session-recovery";

type ReadBody<Body> = (response: Response) => Promise<Body>;
type ReportChoices = { calendar?: string; from?: string; to?: string };
type MaybeTenant = string | null | undefined;

export function downloadMembers(host: StoreHost, recoverSession: RecoverSession) {
  function exportSellerReportCsv(tenantId?: string | null, choices: ReportChoices = {}) {
    const { calendar, from, to } = choices;
    const query = { format: "csv", calendar, from, to };
    const path = withQuery("/api/v1/analytics/seller/export", query);
    return downloadReport(path, readWholeText, tenantId);
  }

  function payoutStatementPdfUrl(statementRef: string): string {
    return host.getApiBase() + addressOf(payoutStatementPath(statementRef));
  }

  function downloadPayoutStatementPdfBytes(statementRef: string) {
    return downloadReport(payoutStatementPath(statementRef), readBytes);
  }

  function downloadOrderInvoice(orderNumber: string, tenantId?: string | null) {
    return downloadInvoice(orderNumber, tenantId, (response) => response.blob());
  }

  function downloadOrderInvoiceBytes(orderNumber: string, tenantId?: string | null) {
    return downloadInvoice(orderNumber, tenantId, readBytes);
  }

  async function downloadReport<Body>(path: ApiPath, read: ReadBody<Body>, tenantId?: MaybeTenant) {
    const address = host.getApiBase() + addressOf(path);
    const headers = buildHeaders(host, currentSession(host), { tenantId, json: false });
    const answer = await exchange(address, { headers }, read);
    if (!answer.ok) throw new StoreApiError(answer.body || answer.statusText, answer.status);
    return answer.body;
  }

  async function downloadInvoice<Body>(
    orderNumber: string,
    tenantId: MaybeTenant,
    read: ReadBody<Body>,
  ) {
    const path = addressOf(apiPath`/api/v1/commerce/orders/${orderNumber}/invoice`);
    const answer = await sendRecovering(recoverSession, currentSession(host), (session) => {
      const headers = buildHeaders(host, session, { tenantId, json: false });
      return exchange(host.getApiBase() + path, { headers }, read);
    });
    if (answer.ok) return answer.body;
    const message = errorMessageFromBody(answer.body, answer.statusText);
    throw new StoreApiError(message, answer.status, message);
  }

  return {
    exportSellerReportCsv,
    payoutStatementPdfUrl,
    downloadPayoutStatementPdfBytes,
    downloadOrderInvoice,
    downloadOrderInvoiceBytes,
  };
}

function payoutStatementPath(statementRef: string): ApiPath {
  return apiPath`/api/v1/restaurant/payouts/statements/${statementRef}/pdf`;
}

/** With the byte order mark, which `text()` drops and spreadsheets know the letters by. */
async function readWholeText(response: Response): Promise<string> {
  return new TextDecoder("utf-8", { ignoreBOM: true }).decode(await response.arrayBuffer());
}

function readBytes(response: Response): Promise<ArrayBuffer> {
  return response.arrayBuffer();
}
