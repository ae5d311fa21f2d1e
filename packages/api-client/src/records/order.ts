/*
 * Turns an order as the server sends it into the flat record that the app uses. `mapOrder` first
 * reads the metadata, then fills each member from the order itself and, for some, from the
 * metadata or its pricing when the order has nothing usable. Lines and their modifiers go through
 * mappers of their own. All three mappers end in `compact`, so a member without a value is absent,
 * not undefined.
 */
import { asJsonObject, type JsonObject, type JsonValue } from "../json";
import {
  asFilledText,
  asFiniteNumber,
  asListOf,
  asNumber,
  asText,
  compact,
  parseJson,
} from "./values";

/** An order as the app uses it. Amounts are in minor units of its currency. */
export type RestaurantOrder = {
  /**
   * Empty when neither a number nor an id can be read, so it is always set.
   */
  orderNumber: string;
  /** As the server sent it, whatever its letter case. */
  status?: string;
  sellerTenantId?: string;
  buyerTenantId?: string;
  /** With `quantity` and `amount`, the only item of an order without lines. */
  sku?: string;
  quantity?: number;
  /**
   * From `amount`, else `totalAmount`, else the total in the metadata's pricing. Text that is no
   * number in the first two gives NaN and ends the search, because `??` passes over null and
   * undefined only.
   */
  amount?: number;
  currency?: string;
  fulfillmentMode?: string;
  fulfillmentType?: string;
  destCountry?: string;
  paymentMode?: string;
  tipPence?: number;
  foodAmount?: number;
  walletAmount?: number;
  cardAmount?: number;
  discountPence?: number;
  /** When a scheduled order is wanted. */
  requestedFor?: string;
  prepEtaAt?: string;
  prepMinutes?: number;
  prepStartsAt?: string;
  /**
   * Absent when the server says nothing, which is not the same as false.
   */
  scheduledHoldActive?: boolean;
  orderNotes?: string;
  deliveryStatus?: JsonValue;
  /** The courier's job, as the server describes it. */
  deliveryTracking?: JsonValue;
  settlementStatus?: JsonValue;
  createdAt?: string;
  updatedAt?: string;
  pickupCode?: string;
  branchId?: number;
  buyerDisplayName?: string;
  buyerPhone?: string;
  deliveryAddressLine?: string;
  dropOff?: string;
  contactless?: boolean;
  utensils?: boolean;
  dietaryNotes?: string;
  dropOffPhotoUrl?: string;
  lines?: RestaurantOrderLine[];
  metadata?: JsonObject;
};

export type RestaurantOrderLine = {
  sku?: string;
  title?: string;
  quantity?: number;
  unitPrice?: number;
  lineTotal?: number;
  currency?: string;
  notes?: string;
  modifiers?: OrderLineModifier[];
};

export type OrderLineModifier = {
  id?: number;
  name?: string;
  priceDeltaPence?: number;
};

export function mapOrder(order: JsonObject): RestaurantOrder {
  const metadata = parseOrderMetadata(order.metadata);
  const pricing = asJsonObject(metadata?.pricing);
  // In each chain the order's own value wins and metadata only fills a gap. `asName`, `asFlag` and
  // `asFilledText` return undefined for what they reject, which is what lets `??` go on: a
  // currency of " " is blank to `asName`, so "EUR" from the pricing is used.
  return compact<RestaurantOrder>({
    orderNumber: asText(order.orderNumber ?? order.orderId) ?? "",
    status: asText(order.status),
    sellerTenantId: asText(order.sellerTenantId),
    buyerTenantId: asText(order.buyerTenantId),
    sku: asText(order.sku),
    quantity: asNumber(order.quantity),
    amount: asNumber(order.amount ?? order.totalAmount) ?? asFiniteNumber(pricing?.total),
    currency: asName(order.currency) ?? asName(pricing?.currency),
    fulfillmentMode: asText(order.fulfillmentMode),
    fulfillmentType: asText(order.fulfillmentType),
    destCountry: asText(order.destCountry ?? order.dest_country),
    paymentMode: asText(order.paymentMode),
    tipPence: asNumber(order.tipPence),
    foodAmount: asNumber(order.foodAmount),
    walletAmount: asNumber(order.walletAmount ?? order.walletAmountPence),
    cardAmount: asNumber(order.cardAmount),
    discountPence: readDiscount(order, metadata, pricing),
    requestedFor: asText(order.requestedFor),
    prepEtaAt: asText(order.prepEtaAt),
    prepMinutes: asNumber(order.prepMinutes),
    prepStartsAt: asText(order.prepStartsAt),
    scheduledHoldActive:
      order.scheduledHoldActive == null ? undefined : Boolean(order.scheduledHoldActive),
    orderNotes: asFilledText(order.orderNotes) ?? asFilledText(metadata?.orderNotes),
    deliveryStatus: order.deliveryStatus ?? undefined,
    deliveryTracking: order.deliveryTracking ?? order.deliveryStatus ?? undefined,
    settlementStatus: order.settlementStatus ?? undefined,
    createdAt: asText(order.createdAt),
    updatedAt: asText(order.updatedAt),
    pickupCode: asText(order.pickupCode),
    branchId: asNumber(order.branchId),
    buyerDisplayName:
      asName(order.buyerDisplayName) ??
      asName(metadata?.buyerDisplayName) ??
      asName(metadata?.customerName),
    buyerPhone: asName(order.buyerPhone) ?? asName(metadata?.buyerPhone) ?? asName(metadata?.phone),
    deliveryAddressLine:
      asName(order.deliveryAddressLine) ??
      asName(metadata?.deliveryAddressLine) ??
      asName(metadata?.addressLine),
    dropOff: asName(order.dropOff) ?? asName(metadata?.dropOff),
    contactless: asFlag(order.contactless) ?? asFlag(metadata?.contactless),
    utensils: asFlag(order.utensils) ?? asFlag(metadata?.utensils),
    dietaryNotes: asName(order.dietaryNotes) ?? asName(metadata?.dietaryNotes),
    dropOffPhotoUrl: asName(order.dropOffPhotoUrl) ?? asName(metadata?.dropOffPhotoUrl),
    lines: asListOf(order.lines, mapLine),
    metadata,
  });
}

function mapLine(line: JsonObject): RestaurantOrderLine {
  // A quantity of "2" becomes 2, but one that is no number stays as NaN, since `compact` drops
  // undefined only.
  return compact({
    sku: asText(line.sku),
    title: asText(line.title),
    quantity: asNumber(line.quantity),
    unitPrice: asNumber(line.unitPrice),
    lineTotal: asNumber(line.lineTotal),
    currency: asText(line.currency),
    notes: asFilledText(line.notes),
    modifiers: readModifiers(line.modifiers),
  });
}

/** The chosen options of a line, which come as a list or as its JSON text. */
export function readModifiers(value: JsonValue | undefined): OrderLineModifier[] | undefined {
  // Broken JSON and anything that isn't a list give undefined, an empty list stays empty, and
  // entries that are no objects are skipped.
  return asListOf(typeof value === "string" ? parseJson(value) : value, mapModifier);
}

function mapModifier(modifier: JsonObject): OrderLineModifier {
  return compact({
    id: asNumber(modifier.id),
    name: asText(modifier.name),
    priceDeltaPence: asNumber(modifier.priceDeltaPence),
  });
}

function parseOrderMetadata(value: JsonValue | undefined): JsonObject | undefined {
  return asJsonObject(typeof value === "string" ? parseJson(value) : value);
}

/**
 * The order's own discount wins when it is a finite number, 0 included; otherwise the pricing and
 * three names in the metadata are tried in turn. With "n/a" on the order, a coupon discount of ""
 * and a promo discount of 30, the first is NaN, the second is passed over and 30 is returned.
 */
function readDiscount(order: JsonObject, metadata?: JsonObject, pricing?: JsonObject) {
  const discount = asNumber(order.discountPence);
  // A `??` here would take the NaN of an unreadable discount for an answer and end the search.
  if (Number.isFinite(discount)) return discount;
  return (
    asFiniteNumber(pricing?.discount) ??
    asFiniteNumber(metadata?.discountPence) ??
    asFiniteNumber(metadata?.couponDiscountPence) ??
    asFiniteNumber(metadata?.promoDiscountPence)
  );
}

/** Trimmed; absent when blank, or when a server wrote "null" as the name of nobody. */
function asName(value: JsonValue | undefined): string | undefined {
  const text = asText(value)?.trim();
  // Compared after the trim and by exact case, so " null " is absent but "NULL" stays.
  return text && text !== "null" ? text : undefined;
}

/**
 * Undefined means no answer, so that a caller's `??` can ask the metadata. A false on the order is
 * therefore final, while a 1 is no flag here and leaves the choice to the metadata.
 */
function asFlag(value: JsonValue | undefined): boolean | undefined {
  if (typeof value === "boolean") return value;
  const word = typeof value === "string" ? value.toLowerCase() : undefined;
  return word === "true" ? true : word === "false" ? false : undefined;
}
