import { minorUnitDigits } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";

/** How many digits after the point a fee has; none without a currency, or with one nobody knows. */
export function feeDigits(currency: string | undefined): { digits?: number; fault?: unknown } {
  if (!currency) return {};
  try {
    return { digits: minorUnitDigits(currency, getMarketSnapshot().locale) };
  } catch (fault) {
    return { fault };
  }
}
