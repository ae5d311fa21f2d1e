/*
 * Checks how a typed form becomes a draft for the platform or a set of faults, and when a form
 * counts as changed. A small helper fills in the fields that a test doesn't name, so each case
 * shows only what matters to it. The time zone is set before each test because days are turned
 * into instants by it.
 */
import { useMarketSnapshot } from "@/lib/branch/market";
import { EMPTY_FORM, isChanged, type PromotionForm, readForm } from "./promotion-form";

/**
 * The code has outer blanks and small letters on purpose, so each draft also goes through trimming
 * and upper-casing. A test can still pass its own code.
 */
const read = (form: Partial<PromotionForm>, currency = "GBP") =>
  readForm({ ...EMPTY_FORM, code: " weekend ", ...form }, { currency, locale: "en" });

// The instants expected below hold for this zone, which is two hours ahead of UTC in May.
beforeEach(() => useMarketSnapshot.setState({ timezone: "Europe/Paris" }));

test("a code alone makes a promotion of ten per cent without limits", () => {
  // toEqual overlooks undefined properties, so the limits left blank needn't be listed.
  expect(read({})).toEqual({
    draft: {
      code: "WEEKEND",
      discountType: "PERCENT",
      discountValue: 10,
      currency: "GBP",
      active: true,
    },
  });
});

test("limits and days go along, the last day to its end where the restaurant trades", () => {
  const form = {
    description: " For two ",
    type: "FIXED",
    value: "2,50",
    minOrder: "0",
    maxRedemptions: "50",
    startsAt: "2026-05-08",
    endsAt: "2026-05-08",
    active: false,
  } as const;
  // The day starts at midnight in Paris, 22:00 UTC on the 7th, and ends at 23:59:59, 21:59:59 UTC
  // on the 8th. The least order of 0 must survive and not be taken for a blank.
  expect(read(form)).toMatchObject({
    draft: {
      description: "For two",
      discountValue: 2.5,
      minOrderAmount: 0,
      maxRedemptions: 50,
      startsAt: "2026-05-07T22:00:00.000Z",
      endsAt: "2026-05-08T21:59:59.000Z",
      active: false,
    },
  });
});

// Rows without a fault must pass. "0.5" is a number but below one per cent, so it gets the range
// message, while "-5" doesn't match the number pattern and counts as no value. Yen have no
// decimals, so 2.5 fails there.
test.each<{ form: Partial<PromotionForm>; currency?: string; fault?: string }>([
  { form: { value: "12,5" } },
  { form: { value: "100" } },
  { form: { value: "100.01" }, fault: "percentRange" },
  { form: { value: "0.5" }, fault: "percentRange" },
  { form: { value: "0" }, fault: "valueRequired" },
  { form: { value: "" }, fault: "valueRequired" },
  { form: { value: "-5" }, fault: "valueRequired" },
  { form: { type: "FIXED", value: "2.505" }, fault: "valueRequired" },
  { form: { type: "FIXED", value: "500" }, currency: "JPY" },
  { form: { type: "FIXED", value: "2.5" }, currency: "JPY", fault: "valueRequired" },
  { form: { type: "BOGO", value: "" } },
])("the discount $form is checked", ({ form, currency, fault }) => {
  expect(read(form, currency).faults?.value).toBe(fault && `suite.restaurant.promos.${fault}`);
});

test("every fault is told at once", () => {
  const form = {
    code: " ",
    minOrder: "1.234",
    maxRedemptions: "1.5",
    startsAt: "2026-05-09",
    endsAt: "2026-05-08",
  };
  // The value isn't listed, as the default of 10 is valid. "1.234" has more decimals than pounds
  // allow.
  expect(read(form).faults).toEqual({
    code: "suite.restaurant.promos.codeRequired",
    minOrder: "suite.restaurant.promos.minOrderInvalid",
    maxRedemptions: "suite.restaurant.promos.maxRedemptionsInvalid",
    endsAt: "suite.restaurant.promos.dateOrderInvalid",
  });
  // 30 February has the right shape but is no day, so shape alone doesn't pass.
  expect(read({ startsAt: "2026-02-30" }).faults).toEqual({
    startsAt: "suite.restaurant.promos.dateInvalid",
  });
});

test("a form counts as changed by what staff typed, not by blanks", () => {
  expect(isChanged({ ...EMPTY_FORM, code: " ", value: " 10 " })).toBe(false);
  expect(isChanged({ ...EMPTY_FORM, active: false })).toBe(true);
  expect(isChanged({ ...EMPTY_FORM, type: "BOGO" })).toBe(true);
});
