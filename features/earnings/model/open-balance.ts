import { currencyCode } from "@/lib/sales/metrics";
import { isTransferred, type PayoutStatement } from "./statements";

/** What waits to be paid out in one currency. Amounts in others never count. */
export const openBalance = (statements: PayoutStatement[], currency: string) =>
  statements
    .filter((each) => !isTransferred(each.status) && currencyCode(each.currency) === currency)
    .reduce((sum, { netPence }) => sum + (netPence || 0), 0);
