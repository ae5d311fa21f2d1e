/*
 * Turns loosely typed payout rows into statements and reads progress out of status words.
 * parseStatement gives null for a row without a reference, so that a caller can drop it, and
 * copies the other members as text or a number. Both status helpers ignore letter case.
 */
import { asJsonObject } from "@tamzo/api-client";
import { readText } from "@/lib/json";

export type PayoutStatement = {
  statementRef: string;
  periodStart?: string;
  periodEnd?: string;
  netPence?: number;
  currency?: string;
  status?: string;
  createdAt?: string;
  updatedAt?: string;
};

/** A statement as the app uses it; null when it has no reference. */
export function parseStatement(value: unknown): PayoutStatement | null {
  const row = asJsonObject(value);
  const statementRef = readText(row?.statementRef);
  if (!row || !statementRef) return null;
  // Null and undefined both become undefined, but an empty string stays one, so a fallback from
  // one date to the next needs || and not ??.
  const text = (member: unknown) => (member == null ? undefined : String(member));
  return {
    statementRef,
    periodStart: text(row.periodStart),
    periodEnd: text(row.periodEnd),
    netPence: row.netPence == null ? undefined : Number(row.netPence),
    currency: text(row.currency),
    status: text(row.status),
    createdAt: text(row.createdAt),
    updatedAt: text(row.updatedAt),
  };
}

export function isTransferred(status: string | undefined): boolean {
  return status?.toUpperCase() === "TRANSFERRED";
}

export type PayoutTxStatus = "paidOut" | "pending" | "completed";

/** How far the money of an order has come. */
export function txStatus(row: {
  payoutStatus?: string;
  settlementStatus?: string;
  status?: string;
}): PayoutTxStatus {
  const settlement = (row.settlementStatus ?? "").toUpperCase();
  const status = (row.status ?? "").toUpperCase();
  const payoutWord = (row.payoutStatus ?? "").toUpperCase();
  // "UNPAID" must not be found to hold "PAID".
  const payout = /UNPAID|PEND|FAIL/.test(payoutWord) ? "" : payoutWord;

  if (/PAID|TRANSFER/.test(payout) || settlement.includes("PAID_OUT")) return "paidOut";
  if (/PEND|REQUIRES|OPEN/.test(status) || settlement.includes("PEND")) return "pending";
  if (/SUCCEED|CAPTURE|COMPLETE|SETTLE/.test(status)) return "completed";
  // Reached when status says nothing known: a payoutStatus of "SCHEDULED" alone gives "completed",
  // while "FAILED" alone was blanked above and gives "pending".
  return payout || settlement ? "completed" : "pending";
}
