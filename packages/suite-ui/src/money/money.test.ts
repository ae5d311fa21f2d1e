/*
 * Checks how amounts are written and read, with pounds in British English as the market. That
 * market is mutable state shared by the whole module, so it is set again before each test, and a
 * test may change it without upsetting the next.
 */
import { configureSuiteMoney } from "./market-money";
import {
  formatDualCurrency,
  formatMinorUnits,
  majorUnitStep,
  minorUnitDigits,
} from "./minor-units";
import { parseMajorUnitsInRange } from "./parse-major-units";

beforeEach(() => configureSuiteMoney({ currency: "GBP", locale: "en-GB" }));

// A row with an undefined locale takes the market's, but an undefined currency still counts as an
// argument, so the market's doesn't stand in for it. The underscore in en_GB passes because the
// formatter's cache swaps it for a hyphen.
test.each([
  [1234, "gbp", "en-GB", "£12.34"],
  [0, "GBP", "en-GB", "£0.00"],
  [1234, " GBP ", "en_GB", "£12.34"],
  [500, "JPY", "en-US", "¥500"],
  [1234, "EUR", undefined, "€12.34"],
  [1234, "XXX", "en-GB", ""],
  [1234, "GB", "en-GB", ""],
  [1234, "12A", "en-GB", ""],
  [1234, " ", "en-GB", ""],
  [1234, undefined, "en-GB", ""],
  [null, "GBP", "en-GB", ""],
  [Number.NaN, "GBP", "en-GB", ""],
  [Number.POSITIVE_INFINITY, "GBP", "en-GB", ""],
])("%s in %s reads %s: %s", (amount, currency, locale, text) => {
  expect(formatMinorUnits(amount, currency, locale)).toBe(text);
  expect(formatDualCurrency(amount, currency, locale)).toBe(text);
});

test("only an amount without any currency argument takes the market's", () => {
  expect(formatMinorUnits(1234)).toBe("£12.34");
  expect(formatDualCurrency(1234)).toBe("");
  // The code is trimmed and put in capitals; the locale is left out here and so stays en-GB.
  configureSuiteMoney({ currency: " eur " });
  expect(formatMinorUnits(1234)).toBe("€12.34");
  // With the currency cleared, the formatter gives an empty text and the parser null, while
  // minorUnitDigits itself throws.
  configureSuiteMoney({ currency: "" });
  expect(formatMinorUnits(1234)).toBe("");
  expect(parseMajorUnitsInRange("12")).toBeNull();
  expect(() => minorUnitDigits()).toThrow("Market currency is not configured");
});

test("each currency has its own digits", () => {
  expect(["GBP", "JPY", "KWD", "afn"].map((currency) => minorUnitDigits(currency))).toEqual([
    2, 0, 3, 2,
  ]);
  expect([majorUnitStep("GBP"), majorUnitStep("JPY")]).toEqual([0.01, 1]);
});

// The sum 0.1 + 0.2 comes to 30 pence within the tolerance of 1e-7, whereas 12.345 lies half a
// penny from a whole number. The long row of nines fits the pattern but is beyond the safe
// integers.
test.each([
  ["12", 1200],
  [" 12.5 ", 1250],
  ["12,50", 1250],
  ["0.01", 1],
  ["19.99", 1999],
  [12.5, 1250],
  [0.1 + 0.2, 30],
  [12.345, null],
  ["12.345", null],
  [".5", null],
  ["5.", null],
  ["1,234.56", null],
  ["-3", null],
  ["1e3", null],
  ["12 50", null],
  ["", null],
  ["99999999999999999", null],
  // A value that a server left out.
  [null, null],
])("%j typed in pounds is %s pence", (input, pence) => {
  expect(parseMajorUnitsInRange(input as string)).toBe(pence);
});

test("yen have no digits after the point", () => {
  expect(parseMajorUnitsInRange("12", "JPY")).toBe(12);
  expect(parseMajorUnitsInRange("12.0", "JPY")).toBeNull();
});

test("both bounds count as inside", () => {
  // The bounds are in minor units, so 1 and 500 stand for £0.01 and £5.00, and 5.01 is 501.
  const parse = (text: string) => parseMajorUnitsInRange(text, "GBP", "en-GB", 1, 500);
  expect([parse("0"), parse("0.01"), parse("5"), parse("5.01")]).toEqual([null, 1, 500, null]);
});
