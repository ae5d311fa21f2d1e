/*
 * Reads a payout account's status, which may be missing or partly filled, and sorts it into one
 * phase.
 */
import type { PayoutAccountStatus } from "@tamzo/api-client";
import { filledText } from "@/lib/json";

type MaybeStatus = PayoutAccountStatus | null | undefined;

export type ConnectPhase = "not_started" | "in_progress" | "needs_info" | "stub" | "complete";

export function connectText(
  status: MaybeStatus,
  field: "stripeConnectAccountId" | "payoutLast4" | "payoutBankName" | "bankLast4",
): string | undefined {
  return filledText(status?.[field]);
}

/**
 * Gives an empty text for a missing or blank id, so callers can test it or its prefix directly.
 */
export function connectAccountId(status: MaybeStatus): string {
  return connectText(status, "stripeConnectAccountId") ?? "";
}

/** A placeholder account, which can't receive money. */
export function isStubAccount(status: MaybeStatus): boolean {
  return status?.stub === true || connectAccountId(status).startsWith("acct_stub_");
}

export function isConnectComplete(status: MaybeStatus): boolean {
  return (
    !isStubAccount(status) &&
    status?.detailsSubmitted === true &&
    status.payoutsEnabled === true &&
    status.onboardingRequired !== true
  );
}

/**
 * The order matters: complete is decided before the id is looked at, so a finished account without
 * an id stays complete. A missing status falls through to not_started.
 */
export function connectPhase(status: MaybeStatus): ConnectPhase {
  if (isStubAccount(status)) return "stub";
  if (isConnectComplete(status)) return "complete";
  if (!connectAccountId(status)) return "not_started";
  return status?.detailsSubmitted === true ? "needs_info" : "in_progress";
}
