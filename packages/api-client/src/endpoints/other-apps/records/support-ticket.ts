/*
 * Turns support ticket answers into typed records and judges how close a ticket is to its promised
 * deadline. The ticket reader passes its messages through the message reader, and the types are
 * derived from the readers, so a new field belongs in the reader. The deadline functions take the
 * slaDueAt text as it stands.
 */
import { recordReader } from "../../../records/record-reader";
import { asListOf, asText, asTextOrEmpty } from "../../../records/values";

export const SUPPORT_TICKET_STATUS = {
  OPEN: "OPEN",
  PENDING_AGENT: "PENDING_AGENT",
  PENDING_CUSTOMER: "PENDING_CUSTOMER",
  RESOLVED: "RESOLVED",
  CLOSED: "CLOSED",
} as const;

export type SupportTicketMessage = ReturnType<typeof mapMessage>;
const mapMessage = recordReader({
  authorRole: asText,
  authorId: asText,
  body: asText,
  /** Between agents: the customer never sees it. */
  internalNote: (value) => value === true,
  createdAt: asText,
});

export type SupportTicket = ReturnType<typeof parseSupportTicket>;
export const parseSupportTicket = recordReader({
  ticketNumber: asTextOrEmpty,
  tenantId: asText,
  requesterRole: asText,
  subject: asText,
  category: asText,
  orderNumber: asText,
  status: asText,
  priority: asText,
  assignedAgent: asText,
  /** By when the platform has promised an answer. */
  slaDueAt: asText,
  createdAt: asText,
  updatedAt: asText,
  messages: (value) => asListOf(value, mapMessage),
});

export type SlaTone = "ok" | "warning" | "breached";

const WARNING_MS = 30 * 60_000;

export function slaTone(dueAt: string | null | undefined, now = Date.now()): SlaTone {
  // Text that is no date gives NaN, for which both comparisons below are false, so such a ticket
  // counts as ok.
  const left = Date.parse(dueAt ?? "") - now;
  if (left < 0) return "breached";
  return left < WARNING_MS ? "warning" : "ok";
}

export function slaLabel(dueAt: string | null | undefined): string {
  const due = new Date(dueAt ?? "");
  return Number.isNaN(due.getTime()) ? "—" : due.toLocaleString();
}
