/*
 * Builds one fixed sample order for tests, with chosen fields replaced.
 */
import type { RestaurantOrder } from "@tamzo/api-client";

/** A delivery order for two dishes, placed just now; a test names only what it is about. */
export function exampleOrder(changes: Partial<RestaurantOrder> = {}): RestaurantOrder {
  // The sums agree: 2 x 850 = 1700 for the wraps, plus 750 for the fries, makes the foodAmount of
  // 2450. The changes are spread last and replace whole fields, so a test that passes other lines
  // must pass matching amounts too.
  return {
    orderNumber: "TZ-1042",
    status: "PLACED",
    sellerTenantId: "bistro",
    branchId: 12,
    fulfillmentMode: "DELIVERY",
    currency: "GBP",
    amount: 2790,
    foodAmount: 2450,
    buyerDisplayName: "Ana Lee",
    buyerPhone: "+44 20 7946 0018",
    deliveryAddressLine: "1 High St",
    createdAt: new Date().toISOString(),
    lines: [
      {
        sku: "WRAP-FALAFEL",
        title: "Falafel wrap",
        quantity: 2,
        unitPrice: 850,
        lineTotal: 1700,
        currency: "GBP",
        modifiers: [{ id: 7, name: "Extra tahini", priceDeltaPence: 50 }],
      },
      {
        sku: "FRIES",
        title: "Fries",
        quantity: 1,
        unitPrice: 750,
        lineTotal: 750,
        currency: "GBP",
      },
    ],
    ...changes,
  };
}
