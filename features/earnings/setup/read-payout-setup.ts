import type { JsonObject, PageResult, PayoutAccountStatus } from "@tamzo/api-client";
import { api } from "@/lib/api";

/** The payout account and its latest statements, each with the error of its newest read. */
export type PayoutSetup = {
  account?: PayoutAccountStatus;
  accountError?: unknown;
  statements?: PageResult<JsonObject>;
  statementsError?: unknown;
};

/** What can't be read stays as it was held. */
export async function readPayoutSetup() {
  const [account, statements] = await Promise.allSettled([
    api.getStripeConnectStatus(),
    api.listPayoutStatementsPage({ page: 0, size: 50 }),
  ]);
  return (held: PayoutSetup | undefined): PayoutSetup => ({
    ...(account.status === "fulfilled"
      ? { account: account.value }
      : { account: held?.account, accountError: account.reason }),
    ...(statements.status === "fulfilled"
      ? { statements: statements.value }
      : { statements: held?.statements, statementsError: statements.reason }),
  });
}
