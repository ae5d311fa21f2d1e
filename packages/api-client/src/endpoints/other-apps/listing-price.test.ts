/*
 * Checks how a listing's mixed price fields become minor units, how these turn back into major
 * units, and which currencies are refused.
 */
import { currencyFractionDigits } from "./currency";
import { listingChannelPriceMajor, listingChannelPriceMinor } from "./listing-price";

// pricePence wins over channelPrice and is rounded. The fraction 1.234 in KWD has three digits and
// gives 1234, the whole number 12 already counts as minor units, and 12.5 without a currency can't
// be converted.
test.each([
  { listing: { pricePence: "1299.5", channelPrice: 5 }, price: 1300 },
  { listing: { pricePence: "", channelPrice: 12.99, currency: " gbp " }, price: 1299 },
  { listing: { price: "1.234", currency: "KWD" }, price: 1234 },
  { listing: { channelPrice: 12, currency: "GBP" }, price: 12 },
  { listing: { channelPrice: 12.5 }, price: undefined },
  { listing: { channelPrice: "free" }, price: undefined },
])("$listing costs $price minor units", ({ listing, price }) => {
  expect(listingChannelPriceMinor(listing)).toBe(price);
});

test("minor units are turned back by the currency's digits", () => {
  expect(listingChannelPriceMajor(1299, "GBP")).toBe(12.99);
  expect(listingChannelPriceMajor(500, "JPY")).toBe(500);
  expect(listingChannelPriceMajor(undefined, "GBP")).toBeUndefined();
  expect(currencyFractionDigits("afn")).toBe(2);
});

// The message repeats the currency as it was given, without changing its case.
test.each([
  { currency: " ", message: "Currency is required" },
  { currency: "XXX", message: "Unsupported ISO 4217 currency: XXX" },
  { currency: "gbpp", message: "Unsupported ISO 4217 currency: gbpp" },
])("'$currency' is no currency", ({ currency, message }) => {
  expect(() => currencyFractionDigits(currency)).toThrow(message);
});
