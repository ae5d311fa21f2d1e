/*
 * Turns loosely typed chat rows into records, field by field. The record types are derived from
 * their readers, so a field added to a reader appears in its type too.
 */
import { recordReader } from "../records/record-reader";
import { asListOf, asNumber, asText } from "../records/values";

export const CHAT_THREAD_TYPES = {
  ORDER_COURIER: "ORDER_COURIER",
  ORDER_RESTAURANT: "ORDER_RESTAURANT",
  SUPPORT: "SUPPORT",
} as const;

export type ChatMessage = ReturnType<typeof parseChatMessage>;
export const parseChatMessage = recordReader({
  id: asNumber,
  threadKey: asText,
  authorRole: asText,
  authorId: asText,
  authorTenantId: asText,
  /** What was written, or the address of an attached picture. */
  body: asText,
  createdAt: asText,
});

export type ChatParticipant = ReturnType<typeof parseChatParticipant>;
const parseChatParticipant = recordReader({
  participantTenantId: asText,
  participantRole: asText,
  userId: asText,
  createdAt: asText,
});

export type ChatThread = ReturnType<typeof parseChatThread>;
export const parseChatThread = recordReader({
  id: asNumber,
  // A thread without a key gets an empty text, so callers needn't check this field for undefined.
  threadKey: (value) => asText(value) ?? "",
  threadType: asText,
  orderNumber: asText,
  tenantId: asText,
  status: asText,
  createdAt: asText,
  updatedAt: asText,
  // A value that is no list, such as "2", gives undefined and not an empty list.
  participants: (rows) => asListOf(rows, parseChatParticipant),
  messages: (rows) => asListOf(rows, parseChatMessage),
});
