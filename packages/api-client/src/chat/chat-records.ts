import type { JsonObject } from "../json";
import { asListOf, asNumber, asText } from "../records/values";

export const CHAT_THREAD_TYPES = {
  ORDER_COURIER: "ORDER_COURIER",
  ORDER_RESTAURANT: "ORDER_RESTAURANT",
  SUPPORT: "SUPPORT",
} as const;

export type ChatThread = ReturnType<typeof parseChatThread>;
export type ChatParticipant = ReturnType<typeof parseChatParticipant>;
export type ChatMessage = ReturnType<typeof parseChatMessage>;
export type ViolationReport = ReturnType<typeof parseViolationReport>;

export function parseChatThread(row: JsonObject) {
  return {
    id: asNumber(row.id),
    threadKey: asText(row.threadKey) ?? "",
    threadType: asText(row.threadType),
    orderNumber: asText(row.orderNumber),
    tenantId: asText(row.tenantId),
    status: asText(row.status),
    createdAt: asText(row.createdAt),
    updatedAt: asText(row.updatedAt),
    participants: asListOf(row.participants, parseChatParticipant),
    messages: asListOf(row.messages, parseChatMessage),
  };
}

function parseChatParticipant(row: JsonObject) {
  return {
    participantTenantId: asText(row.participantTenantId),
    participantRole: asText(row.participantRole),
    userId: asText(row.userId),
    createdAt: asText(row.createdAt),
  };
}

export function parseChatMessage(row: JsonObject) {
  return {
    id: asNumber(row.id),
    threadKey: asText(row.threadKey),
    authorRole: asText(row.authorRole),
    authorId: asText(row.authorId),
    authorTenantId: asText(row.authorTenantId),
    /** What was written, or the address of an attached picture. */
    body: asText(row.body),
    createdAt: asText(row.createdAt),
  };
}

export function parseViolationReport(row: JsonObject) {
  return {
    id: asNumber(row.id),
    reporterTenantId: asText(row.reporterTenantId),
    reporterRole: asText(row.reporterRole),
    subjectType: asText(row.subjectType),
    subjectId: asText(row.subjectId),
    targetTenantId: asText(row.targetTenantId),
    category: asText(row.category),
    description: asText(row.description),
    status: asText(row.status),
    resolutionNotes: asText(row.resolutionNotes),
    resolvedBy: asText(row.resolvedBy),
    createdAt: asText(row.createdAt),
    updatedAt: asText(row.updatedAt),
  };
}
