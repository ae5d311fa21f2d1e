/*
 * Defines the form for a new promotion and turns it into the draft that the platform takes. The
 * fields stay text while staff type; readForm parses them all, collects the faults by field, and
 * gives a draft only when there are none. The blank form serves both as the starting point and as
 * the measure of whether anything was changed.
 */
import type { PromotionDraft } from "@tamzo/api-client";
import { minorUnitDigits, parseMajorUnitsInRange } from "@tamzo/suite-ui";
import type { MessageKey } from "@/lib/i18n";
import { dateInputToIso } from "../promotion-rules";

/**
 * The chips appear in this order, and the names go to the platform as discountType.
 */
export const DISCOUNT_TYPES = ["PERCENT", "FIXED", "FREE_SHIPPING", "BOGO"] as const;
export type DiscountType = (typeof DISCOUNT_TYPES)[number];

/** A promotion as staff type it. */
export type PromotionForm = {
  code: string;
  description: string;
  type: DiscountType;
  value: string;
  minOrder: string;
  maxRedemptions: string;
  /** Days, as "YYYY-MM-DD". */
  startsAt: string;
  endsAt: string;
  active: boolean;
};

/**
 * isChanged goes through these keys and compares with these values, so a new field must be listed
 * here. Text defaults must have no outer blanks, because only the form's side is trimmed.
 */
export const EMPTY_FORM: PromotionForm = {
  code: "",
  description: "",
  type: "PERCENT",
  value: "10",
  minOrder: "",
  maxRedemptions: "",
  startsAt: "",
  endsAt: "",
  active: true,
};

export const hasValue = (type: DiscountType) => type === "PERCENT" || type === "FIXED";

export const codeOf = ({ code }: PromotionForm) => code.trim().toUpperCase();

export const isChanged = (form: PromotionForm) =>
  (Object.keys(EMPTY_FORM) as (keyof PromotionForm)[]).some(
    (field) => trimmed(form[field]) !== EMPTY_FORM[field],
  );

const trimmed = (value: string | boolean) => (typeof value === "string" ? value.trim() : value);

/**
 * A field without an entry has no fault.
 */
export type FormFaults = Partial<Record<keyof PromotionForm, MessageKey>>;

type Money = { currency: string; locale: string };

/** What the platform gets to know of the form, or what is wrong with it. */
export function readForm(
  form: PromotionForm,
  money: Money,
): { faults: FormFaults } | { faults?: undefined; draft: PromotionDraft } {
  const code = codeOf(form);
  const discountValue = readDiscount(form, money);
  // Undefined means left blank, null means typed but not an amount. The two must stay apart, as
  // only null is a fault.
  const minOrderAmount = form.minOrder.trim() ? readAmount(form.minOrder, money, 0) : undefined;
  // Text that isn't a number becomes NaN, which the integer check below refuses along with 1.5 and
  // 0.
  const maxRedemptions = form.maxRedemptions.trim() ? Number(form.maxRedemptions) : undefined;
  const startsAt = dateInputToIso(form.startsAt);
  // The flag takes the end of the day, so an offer for a single day lasts through it.
  const endsAt = dateInputToIso(form.endsAt, true);

  const faults: FormFaults = {};
  if (!code) faults.code = "suite.restaurant.promos.codeRequired";
  // A string here is the message for a fault; a valid discount is a number.
  if (typeof discountValue === "string") faults.value = discountValue;
  if (minOrderAmount === null) faults.minOrder = "suite.restaurant.promos.minOrderInvalid";
  if (maxRedemptions !== undefined && !(Number.isInteger(maxRedemptions) && maxRedemptions > 0)) {
    faults.maxRedemptions = "suite.restaurant.promos.maxRedemptionsInvalid";
  }
  if (form.startsAt.trim() && !startsAt) faults.startsAt = "suite.restaurant.promos.dateInvalid";
  if (form.endsAt.trim() && !endsAt) faults.endsAt = "suite.restaurant.promos.dateInvalid";
  // Compared only when both days could be read, so this never replaces the message about an
  // invalid last day.
  if (startsAt && endsAt && Date.parse(endsAt) < Date.parse(startsAt)) {
    faults.endsAt = "suite.restaurant.promos.dateOrderInvalid";
  }
  if (Object.keys(faults).length > 0) return { faults };

  // Past the faults, the discount is a number and the least order isn't null; the conversions
  // below only satisfy the types.
  return {
    draft: {
      code,
      description: form.description.trim() || undefined,
      discountType: form.type,
      discountValue: Number(discountValue),
      minOrderAmount: minOrderAmount ?? undefined,
      currency: money.currency,
      maxRedemptions,
      startsAt,
      endsAt,
      active: form.active,
    },
  };
}

/** The discount in per cent or in major units; a message when it is none. */
function readDiscount({ type, value }: PromotionForm, money: Money): number | MessageKey {
  // Kinds without a value send 0, whatever text the field still holds.
  if (!hasValue(type)) return 0;
  // Takes digits with at most one decimal part, after a point or comma: "12,5" gives 12.5. Signs,
  // grouped thousands and blanks give 0, which counts as no value.
  const number = /^\d+(?:[.,]\d+)?$/.test(value.trim()) ? Number(value.replace(",", ".")) : 0;
  if (number === 0) return "suite.restaurant.promos.valueRequired";
  if (type === "FIXED") {
    // At least one minor unit is required. In GBP "2.505" fits no whole penny, so it gives null
    // and with it the message.
    return readAmount(value, money, 1) ?? "suite.restaurant.promos.valueRequired";
  }
  return number >= 1 && number <= 100 ? number : "suite.restaurant.promos.percentRange";
}

/** The platform takes promotions' amounts in major units, unlike all others. */
function readAmount(text: string, { currency, locale }: Money, leastMinor: number): number | null {
  const minor = parseMajorUnitsInRange(text, currency, locale, leastMinor);
  // The digits depend on the currency: "2,50" in GBP is 250 / 100 = 2.5, while "500" in JPY is 500
  // / 1 = 500.
  return minor === null ? null : minor / 10 ** minorUnitDigits(currency, locale);
}
