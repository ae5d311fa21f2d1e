import { asJsonObject } from "../json";
import { parseJson } from "../records/values";

const HTML_PAGE = /^<(!doctype html|html[\s>])/i;

/** What an error answer says for itself. A gateway's HTML page says nothing that helps. */
export function errorMessageFromBody(body: string, statusText: string): string {
  const text = body.trim();
  if (!text || HTML_PAGE.test(text)) return statusText;
  const answer = asJsonObject(parseJson(text));
  for (const value of [answer?.message, answer?.error, answer?.detail, answer?.title]) {
    if (typeof value === "string" && value.trim()) return value.trim();
  }
  return text;
}
