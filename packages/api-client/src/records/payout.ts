import type { JsonObject } from "../json";
import { recordReader } from "./record-reader";
import { asNumber, asText, asTextOrEmpty } from "./values";

const settlement = {
  orderNumber: asTextOrEmpty,
  grossAmount: asNumber,
  commission: asNumber,
  netAmount: asNumber,
  currency: asText,
  status: asText,
  settlementStatus: asText,
  payoutStatus: asText,
  createdAt: asText,
};

/** What the platform settled for one order. Amounts are in minor units. */
export type SellerSettlement = ReturnType<typeof mapSellerSettlement>;
export const mapSellerSettlement = recordReader(settlement);

/** The same as the platform's own staff see it. */
export type PlatformSettlement = ReturnType<typeof mapPlatformSettlement>;
export const mapPlatformSettlement = recordReader({
  ...settlement,
  commissionPct: asNumber,
  commissionSource: asText,
  sellerTenantId: asText,
});

/** The restaurant's account at the payment provider. */
export type PayoutAccountStatus = JsonObject & {
  stripeConnectAccountId?: string;
  /** True for an account that only stands in until a real one is set up. */
  stub?: boolean;
  detailsSubmitted?: boolean;
  payoutsEnabled?: boolean;
  onboardingRequired?: boolean;
  payoutLast4?: string;
  bankLast4?: string;
  payoutBankName?: string;
};

export type PayoutRequestResult = JsonObject & {
  /** Above 0 when money was sent. */
  transferred?: number;
  totalPence?: number;
  currency?: string;
  /** The account must be set up before it can be paid. */
  onboardingRequired?: boolean;
};
