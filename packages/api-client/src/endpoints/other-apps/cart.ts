/*
 * Carries a cart from its first line to checkout: reading it, changing its lines, merging a
 * guest's cart, checking coupons, quoting and placing the order. Lines are addressed by SKU,
 * seller and options hash, which one helper turns into a URL for both update and removal. Quote
 * and checkout share their terms, so what was quoted can be handed on to checkout with payment and
 * destination added. The cart itself lives on the platform; nothing is cached in this closure.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject, type JsonObject } from "../../json";
import { mapPromotion } from "../../records/promotion";
import { asListOf } from "../../records/values";
import { listOf, recordOf } from "../answers";
import { pick } from "../pick";
import { mapCartItem, readEnrichedCart } from "./records/buyer";

/** A line of the cart: the same dish stands in it once for each choice of options. */
type CartLine = {
  tenantId?: string;
  sellerTenantId: string;
  sku: string;
  modifiersHash?: string;
};

/**
 * A new line names its options by modifierIds. The hash identifies a line that already stands in
 * the cart, so it is wanted for updating and removing, not for adding.
 */
export type NewCartItem = Omit<CartLine, "modifiersHash"> & {
  quantity: number;
  modifierIds?: number[];
  branchId?: number;
  notes?: string;
};

/**
 * Shared by quoteCart and checkoutCart. Both name their keys by hand, so a new term has to be
 * added to each, or the quote and the order would rest on different terms.
 */
type CartTerms = {
  tenantId?: string;
  fulfillmentMode?: string;
  couponCode?: string;
  tipPence?: number;
  deliveryFeePence?: number;
  useWallet?: boolean;
  addressId?: number;
  requestedFor?: string;
};

export type CartOrder = CartTerms & {
  paymentMode?: string | null;
  metadata?: JsonObject;
  destCountry?: string;
  destCity?: string;
  destAddress?: string;
  branchId?: number;
  orderNotes?: string;
  /** The same for each try of one order, so that it is placed once. */
  idempotencyKey?: string;
};

export type CouponCheck = {
  tenantId?: string;
  code: string;
  orderAmount: number;
  currency: string;
  categories?: string[];
};

export function cartEndpoints(http: StoreHttp) {
  // The SKU alone does not identify a line: two sellers, or two choices of options, can share it.
  // Seller and hash therefore go into the query, and a caller must pass the hash of the line it
  // means.
  const lineAddress = ({ sku, sellerTenantId, modifiersHash }: CartLine) =>
    withQuery(
      apiPath`/api/v1/commerce/cart/items/${sku}`,
      { sellerTenantId, modifiersHash },
      "sellerTenantId",
    );

  return {
    getEnrichedCart: (tenantId?: string) =>
      http.get("/api/v1/commerce/cart/enriched", { tenantId }).then(recordOf(readEnrichedCart)),
    getCart: async (tenantId?: string) => {
      const answer = await http.get("/api/v1/commerce/cart/enriched", { tenantId });
      // Accepts two shapes of answer: a bare list, or an object holding the list under items. If
      // neither yields a list, the caller gets [] and not undefined.
      const items = Array.isArray(answer) ? answer : asJsonObject(answer)?.items;
      return asListOf(items, mapCartItem) ?? [];
    },
    addToCart: (item: NewCartItem) => {
      const body = pick(
        item,
        "sellerTenantId",
        "sku",
        "quantity",
        "modifierIds",
        "branchId",
        "notes",
      );
      return http.post("/api/v1/commerce/cart/items", body, { tenantId: item.tenantId });
    },
    // Quantity is split off for the body; the rest of the argument is the line's identity, used
    // for the address and the tenant.
    updateCartItem: ({ quantity, ...line }: CartLine & { quantity: number }) =>
      http.put(lineAddress(line), { quantity }, { tenantId: line.tenantId }),
    removeFromCart: (line: CartLine) =>
      http.delete(lineAddress(line), undefined, { tenantId: line.tenantId, json: false }),
    clearCart: (tenantId?: string) =>
      http.delete("/api/v1/commerce/cart", undefined, { tenantId, json: false }),
    // Two tenants are involved: the guest whose cart is taken goes in the body, the one the
    // request runs for goes in the options.
    mergeCart: (guestTenantId: string, tenantId?: string) =>
      http.post("/api/v1/commerce/cart/merge", { guestTenantId }, { tenantId }),

    listActivePromotions: (currency: string) =>
      http
        .get(apiPath`/api/v1/promotions/active?currency=${currency}`, { anonymous: true })
        .then(listOf(mapPromotion)),
    // An empty category list counts as none given: [] and undefined both become ["food"], while
    // ["drinks"] is sent unchanged.
    validateCoupon: ({ tenantId, code, orderAmount, currency, categories }: CouponCheck) =>
      http.post(
        "/api/v1/promotions/validate",
        {
          code,
          orderAmount,
          currency,
          categories: categories?.length ? categories : ["food"],
        },
        { tenantId },
      ),

    // A post because the terms travel in a body, though flagged readOnly and coalesce to tell the
    // transport that it is a query and not a change.
    quoteCart: (terms: CartTerms) => {
      const body = {
        ...pick(terms, "fulfillmentMode", "couponCode", "tipPence", "deliveryFeePence"),
        ...pick(terms, "useWallet", "addressId", "requestedFor"),
      };
      return http.post("/api/v1/commerce/cart/quote", body, {
        tenantId: terms.tenantId,
        readOnly: true,
        coalesce: true,
      });
    },
    checkoutCart: (order: CartOrder) => {
      // A key of mere spaces trims to "" and then counts as none, so no header is sent; " a1 " is
      // sent as a1. A retry has to bring the same key again, as none is generated here.
      const key = order.idempotencyKey?.trim();
      const body = {
        fulfillmentMode: order.fulfillmentMode,
        paymentMode: order.paymentMode ?? "INTERNATIONAL_CARD",
        ...pick(order, "addressId", "couponCode", "metadata", "destCountry", "destCity"),
        ...pick(order, "destAddress", "branchId", "tipPence", "requestedFor", "useWallet"),
        ...pick(order, "deliveryFeePence", "orderNotes"),
      };
      return http.post("/api/v1/commerce/checkout/cart", body, {
        tenantId: order.tenantId,
        headers: key ? { "Idempotency-Key": key } : undefined,
      });
    },
  };
}
