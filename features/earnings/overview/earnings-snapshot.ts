/*
 * Reads all that the earnings page shows in one go and merges it into what was held. Each source
 * settles by itself, so one failure leaves the others fresh. readEarnings gives back a function
 * and not a snapshot: the caller applies it to what is held by then, which may have changed during
 * the reads.
 */
import type {
  PageResult,
  PayoutAccountStatus,
  RestaurantOrder,
  SellerDashboard,
  SellerSettlement,
} from "@tamzo/api-client";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { previousRange, type ReportRange } from "@/lib/sales/report-range";
import { type PayoutStatement, parseStatement } from "../model";

/** What one read of the platform brought last, and why its newest attempt failed. */
export type Source<Value> = {
  /**
   * Can stand beside an error: it is then the last good value, and request tells which read it
   * came from.
   */
  value?: Value;
  /** The one that brought the value. */
  request?: EarningsRequest;
  error?: unknown;
};

/**
 * held counts the rows as received, before those without a reference are dropped: 20 rows with one
 * such give 19 items and held 20, so that held still compares with total.
 */
export type Statements = { items: PayoutStatement[]; held: number; total: number };

export type EarningsSnapshot = {
  week: Source<SellerDashboard | undefined>;
  /**
   * Has no error of its own; a failed read quietly keeps the former value.
   */
  lastWeek?: SellerDashboard;
  settlements: Source<PageResult<SellerSettlement>>;
  orders: Source<PageResult<RestaurantOrder>>;
  statements: Source<Statements>;
  account: Source<PayoutAccountStatus>;
};

export type EarningsRequest = {
  tenantId: string;
  week: ReportRange;
  settlementsSize: number;
  statementsSize: number;
  /** The payouts that had ended before: each may have changed the balance. */
  payoutsEnded: number;
};

/** Reads everything at once. What can't be read stays as it was held, beside its error. */
export async function readEarnings(request: EarningsRequest) {
  const { tenantId, week, settlementsSize, statementsSize } = request;
  // The names must keep the order of the calls below, since results are matched by position.
  const [thisWeek, lastWeek, settlements, orders, statements, account] = await Promise.allSettled([
    api.getSellerDashboard(tenantId, week),
    api.getSellerDashboard(tenantId, previousRange(week.from, week.to)),
    api.listSellerSettlementsPage(tenantId, { page: 0, size: settlementsSize }),
    api.listOrdersPage("seller", tenantId, { page: 0, size: 200 }),
    readStatements(statementsSize),
    api.getStripeConnectStatus(),
  ]);

  function renew<Value>(
    held: Source<Value> | undefined,
    read: PromiseSettledResult<Value>,
  ): Source<Value> {
    // Success builds a new source and so clears an old error; failure keeps the value and its
    // request.
    return read.status === "fulfilled"
      ? { value: read.value, request }
      : { ...held, error: read.reason };
  }
  return (held: EarningsSnapshot | undefined): EarningsSnapshot => ({
    week: renew(held?.week, thisWeek),
    lastWeek: answerOf(lastWeek) ?? held?.lastWeek,
    settlements: renew(held?.settlements, settlements),
    orders: renew(held?.orders, orders),
    statements: renew(held?.statements, statements),
    account: renew(held?.account, account),
  });
}

async function readStatements(size: number): Promise<Statements> {
  const { items, total } = await api.listPayoutStatementsPage({ page: 0, size });
  return { items: items.flatMap((row) => parseStatement(row) ?? []), held: items.length, total };
}
