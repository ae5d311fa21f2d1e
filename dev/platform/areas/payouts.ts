/*
 * Answers a restaurant's questions about its earnings, and connects or disconnects its payout
 * account. Settlement rows are worked out from completed orders at each request, while statements
 * are stored on the restaurant, and the transferred ones decide which orders count as paid. A
 * payout request moves money only when an account is present; that account is set by opening the
 * setup page, whose address the onboarding link gives out.
 */
import { text } from "../json.ts";
import { commissionOn, completedOrders } from "../life/sales.ts";
import { type PublicRoutes, pageOf, Redirect, Refusal, type Routes } from "../routes.ts";
import type { Restaurant } from "../world.ts";

export const payoutRoutes: Routes = {
  "GET /api/v1/commerce/settlements": ({ restaurant, query }) => {
    // `reverse` turns the array around in place, so this needs `completedOrders` to return an
    // array of its own.
    const page = pageOf(completedOrders(restaurant).reverse(), query);
    // Orders created up to this statement's creation time show as paid, later ones as pending. The
    // times are compared as strings, so both need the same sortable format.
    const paidUntil = restaurant.statements.findLast(({ status }) => status === "TRANSFERRED");
    return {
      ...page,
      items: page.items.map((order) => ({
        orderNumber: order.orderNumber,
        grossAmount: order.foodAmount,
        commission: commissionOn(order.foodAmount),
        netAmount: order.foodAmount - commissionOn(order.foodAmount),
        currency: order.currency,
        status: "CAPTURED",
        settlementStatus: order.settlementStatus,
        payoutStatus: order.createdAt <= (paidUntil?.createdAt ?? "") ? "PAID" : "PENDING",
        createdAt: order.createdAt,
      })),
    };
  },

  "GET /api/v1/restaurant/payouts/statements": ({ restaurant, query }) =>
    pageOf(restaurant.statements.toReversed(), query),

  "GET /api/v1/restaurant/payouts/connect/status": ({ restaurant }) =>
    restaurant.payoutAccount ?? { onboardingRequired: true },

  "POST /api/v1/restaurant/payouts/connect/onboarding-link": ({ restaurant, request, body }) => {
    const query = new URLSearchParams({
      restaurant: restaurant.tenantId,
      returnUrl: text(body.returnUrl),
    });
    return { url: `http://${request.headers.host}/payout-setup?${query}` };
  },

  "POST /api/v1/restaurant/payouts/connect/disconnect": ({ restaurant }) => {
    // From here on the status route asks for onboarding again and payout requests transfer
    // nothing; the statements stay as they are.
    restaurant.payoutAccount = null;
    return { onboardingRequired: true };
  },

  "POST /api/v1/restaurant/payouts/request": ({ world, restaurant }) => {
    const { currency } = restaurant;
    if (!restaurant.payoutAccount) {
      return { transferred: 0, totalPence: 0, currency, onboardingRequired: true };
    }
    // Money in another currency waits for the weekly run.
    const open = restaurant.statements.filter(
      (statement) => statement.status === "PENDING" && statement.currency === currency,
    );
    // `open` is a separate array, so it keeps its statements after their status changes. Two of
    // 1200 and 800 give `transferred` 2 and `totalPence` 2000; an immediate second request finds
    // none pending and gives 0 and 0.
    for (const statement of open) {
      statement.status = "TRANSFERRED";
      statement.updatedAt = world.time.iso();
    }
    const totalPence = open.reduce((sum, statement) => sum + statement.netPence, 0);
    return { transferred: open.length, totalPence, currency, onboardingRequired: false };
  },
};

export const payoutPages: PublicRoutes = {
  /** Stands for the payment provider's own form: opening it is filling it in. */
  "GET /payout-setup": ({ world, query }) => {
    const restaurant = world.restaurants.get(query.get("restaurant") ?? "");
    if (!restaurant) throw new Refusal(404, "There is no such restaurant.");
    // Set before the redirect, so that the app finds the account connected when it asks again on
    // return.
    restaurant.payoutAccount = connectedAccount(restaurant);
    return new Redirect(query.get("returnUrl") || "/");
  },
};

/**
 * The id follows from the tenant alone, so disconnecting and connecting again brings back the same
 * one.
 */
export const connectedAccount = ({ tenantId }: Restaurant) => ({
  stripeConnectAccountId: `acct_${tenantId}`,
  stub: false,
  detailsSubmitted: true,
  payoutsEnabled: true,
  onboardingRequired: false,
  payoutLast4: "4021",
  payoutBankName: "Quayside Bank",
});
