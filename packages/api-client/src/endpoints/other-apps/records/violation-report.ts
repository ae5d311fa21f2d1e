/*
 * Reads a report of misconduct from an answer field by field; its type is derived from the reader,
 * so the two can't drift apart.
 */
import { recordReader } from "../../../records/record-reader";
import { asNumber, asText } from "../../../records/values";

export type ViolationReport = ReturnType<typeof parseViolationReport>;
export const parseViolationReport = recordReader({
  id: asNumber,
  reporterTenantId: asText,
  reporterRole: asText,
  subjectType: asText,
  subjectId: asText,
  targetTenantId: asText,
  category: asText,
  description: asText,
  status: asText,
  resolutionNotes: asText,
  resolvedBy: asText,
  createdAt: asText,
  updatedAt: asText,
});
