import { asFiniteNumber, asText } from "../../records/values";
import { currencyFractionDigits } from "./currency";

/** The price fields of a listing as the server sends them. */
export type ListingPrice = {
  pricePence?: unknown;
  channelPrice?: unknown;
  price?: unknown;
  currency?: unknown;
};

/** A listing's price in minor units. Prices come in either unit: a fraction tells major units. */
export function listingChannelPriceMinor(
  listing: ListingPrice,
  currency?: string | null,
): number | undefined {
  const pence = asFiniteNumber(listing.pricePence);
  if (pence !== undefined) return Math.round(pence);

  const price = asFiniteNumber(listing.channelPrice ?? listing.price);
  if (price === undefined || Number.isInteger(price)) return price;
  try {
    return Math.round(price * 10 ** currencyFractionDigits(currency ?? asText(listing.currency)));
  } catch {
    return undefined;
  }
}

export function listingChannelPriceMajor(
  minorUnits: number | null | undefined,
  currency: string | null | undefined,
): number | undefined {
  if (typeof minorUnits !== "number" || !Number.isFinite(minorUnits)) return undefined;
  return minorUnits / 10 ** currencyFractionDigits(currency);
}
