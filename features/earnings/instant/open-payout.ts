import { api } from "@/lib/api";
import { currencyCode } from "@/lib/sales/metrics";
import { isTransferred, parseStatement } from "../model";
import { openBalance } from "../model/open-balance";

/** What would be paid out now; no amount where it can't be told in one currency. */
export type OpenPayout = { amount?: number; currency?: string };

export async function readOpenPayout(): Promise<OpenPayout> {
  const { items } = await api.listPayoutStatementsPage({ page: 0, size: 50 });
  const open = items
    .flatMap((row) => parseStatement(row) ?? [])
    .filter(({ status }) => !isTransferred(status));
  const currencies = new Set(open.map((each) => currencyCode(each.currency)).filter(Boolean));
  const [currency] = currencies;
  if (currency && currencies.size === 1) return { amount: openBalance(open, currency), currency };
  return open.length > 0 ? {} : { amount: 0 };
}
