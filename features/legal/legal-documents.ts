/*
 * Names the legal documents and gives each its label and its address on the web site.
 */
import type { MessageKey } from "@/lib/i18n";
import { webSitePage } from "@/lib/web-site-page";

/** Each is named as in its address. */
export type LegalDocument = "terms" | "privacy" | "account-deletion";

/**
 * As a record over `LegalDocument`, it won't compile while a document lacks its label.
 */
export const DOCUMENT_LABELS: Record<LegalDocument, MessageKey> = {
  terms: "suite.legalLinks.viewTerms",
  privacy: "suite.legalLinks.viewFull",
  "account-deletion": "suite.legalLinks.viewDeletion",
};

/**
 * The name goes into the path as it is, so renaming a document changes its address.
 */
export const legalUrl = (language: string, document: LegalDocument) =>
  webSitePage(language, `/legal/${document}`);
