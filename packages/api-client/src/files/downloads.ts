/*
 * Downloads the seller's sales report as text, through a helper that takes any body reader. It
 * calls `exchange` directly, with neither a time-out nor session recovery, so a refused session
 * fails at once.
 */
import { StoreApiError } from "../errors";
import { type ApiPath, addressOf, withQuery } from "../http/api-path";
import { exchange } from "../http/exchange";
import { buildHeaders } from "../http/headers";
import { currentSession, type StoreHost } from "../http/host";

export type ReadBody<Body> = (response: Response) => Promise<Body>;
type ReportChoices = { calendar?: string; from?: string; to?: string };

export function downloadMembers(host: StoreHost) {
  function exportSellerReportCsv(tenantId?: string | null, choices: ReportChoices = {}) {
    const { calendar, from, to } = choices;
    const query = { format: "csv", calendar, from, to };
    const path = withQuery("/api/v1/analytics/seller/export", query);
    return downloadReport(host, path, readWholeText, tenantId);
  }
  return { exportSellerReportCsv };
}

export async function downloadReport<Body>(
  host: StoreHost,
  path: ApiPath,
  read: ReadBody<Body>,
  tenantId?: string | null,
) {
  // `addressOf` throws where the path is an error, so the promise rejects before anything is sent.
  const address = host.getApiBase() + addressOf(path);
  const headers = buildHeaders(host, currentSession(host), { tenantId, json: false });
  const answer = await exchange(address, { headers }, read);
  // The refusal's body becomes the message unparsed, JSON included; an empty body falls back to
  // the status text.
  if (!answer.ok) throw new StoreApiError(answer.body || answer.statusText, answer.status);
  return answer.body;
}

/** With the byte order mark, which `text()` drops and spreadsheets know the letters by. */
async function readWholeText(response: Response): Promise<string> {
  return new TextDecoder("utf-8", { ignoreBOM: true }).decode(await response.arrayBuffer());
}
