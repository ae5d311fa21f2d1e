/*
 * Adds to a restaurant the records that follow from its orders, so it has to run once the orders
 * are in place. The restaurant is changed directly: reviews and weekly statements are both derived
 * from completedOrders, and the notices are then derived from those two lists. Times hang on
 * world.time or on the orders themselves. A restaurant without orders still gets its payout
 * account and offer, but no reviews or statements.
 */
import { connectedAccount } from "../areas/payouts.ts";
import { opinions } from "../life/after-sale.ts";
import { notify } from "../life/notify.ts";
import { commissionOn, completedOrders } from "../life/sales.ts";
import type { Restaurant, World } from "../world.ts";
import { sampleTenants } from "./accounts.ts";

const DAY = 86_400_000;

/** What gathers around three weeks of trade: reviews, weekly payouts, notices, an offer. */
export function fillBackOffice(world: World, restaurant: Restaurant) {
  restaurant.payoutAccount = connectedAccount(restaurant);
  // The offer began 20 days ago and ends in 40, so it is running now, with 61 of its 500
  // redemptions used.
  restaurant.promotions.push({
    id: world.nextNumber(),
    tenantId: restaurant.tenantId,
    code: "LUNCH10",
    description: "10% off before three",
    discountType: "PERCENT",
    discountValue: 10,
    minOrderAmount: 15,
    currency: restaurant.currency,
    maxRedemptions: 500,
    redemptionCount: 61,
    startsAt: world.time.iso(-20 * DAY),
    endsAt: world.time.iso(40 * DAY),
    active: true,
  });
  // Reviews and statements come before the notices, because addNotices reads both lists and would
  // find them empty.
  addReviews(world, restaurant);
  addStatements(world, restaurant);
  addNotices(world, restaurant);
}

function addNotices(world: World, restaurant: Restaurant) {
  const { reviews, statements, tenantId } = restaurant;
  if (tenantId === sampleTenants.restaurant) {
    notify(world, restaurant, {
      category: "TEAM",
      templateKey: "STAFF_JOINED",
      title: "Sipho Dube joined your team",
      body: "He can work orders and the menu.",
      createdAt: world.time.iso(-2 * DAY),
    });
  }
  // Statements lie oldest first, so the last transferred one is the newest payout; the pending
  // week after it is passed over.
  const paid = statements.findLast(({ status }) => status === "TRANSFERRED");
  if (paid) {
    notify(world, restaurant, {
      category: "PAYOUT",
      templateKey: "PAYOUT_SENT",
      title: "Your payout is on its way",
      body: "It reaches your bank in one or two working days.",
      createdAt: paid.createdAt,
    });
  }
  const review = reviews.at(-1);
  if (review) {
    notify(world, restaurant, {
      category: "REVIEW",
      templateKey: "REVIEW_RECEIVED",
      title: "A new review",
      body: `${review.buyerDisplayName} gave ${review.rating} out of 5.`,
      referenceId: review.orderNumber,
      createdAt: review.createdAt,
    });
  }
  // The notices above were added by kind, not by time. ISO strings of one format sort as text in
  // time order.
  restaurant.notices.sort((one, other) => one.createdAt.localeCompare(other.createdAt));
  const yesterday = world.time.iso(-DAY);
  for (const notice of restaurant.notices) {
    // A notice older than 24 hours counts as read at the moment it came.
    if (notice.createdAt < yesterday) notice.readAt = notice.createdAt;
  }
}

function addReviews(world: World, restaurant: Restaurant) {
  // Places 0, 5, 10 and so on: one finished order in five is considered for a review.
  const reviewed = completedOrders(restaurant).filter((_, place) => place % 5 === 0);
  for (const [place, order] of reviewed.entries()) {
    // Opinions are taken in turn and start again after the last; an order skipped below still uses
    // up its turn.
    const opinion = opinions[place % opinions.length];
    const line = order.lines[0];
    if (!opinion || !line) continue;
    const at = Date.parse(order.updatedAt) + 2 * 3_600_000;
    // An order last changed 90 minutes ago would be reviewed half an hour from now, so it is left
    // out.
    if (at > world.time.now()) continue;
    // The reply comes six hours after the review but not after now: a review from two hours ago is
    // answered this moment.
    const repliedAt = Math.min(at + DAY / 4, world.time.now());
    const { rating, body, reply } = opinion;
    // Part scores run on a doubled scale, so a rating of 4 gives a foodQuality of 8. Without a
    // reply the last spread adds no fields.
    restaurant.reviews.push({
      id: world.nextNumber(),
      sku: line.sku,
      rating,
      body,
      createdAt: new Date(at).toISOString(),
      orderNumber: order.orderNumber,
      buyerDisplayName: order.buyerDisplayName,
      itemName: line.title,
      foodQuality: 2 * rating,
      deliverySpeed: 2 * world.chance.between(2, 5),
      packaging: 2 * world.chance.between(3, 5),
      ...(reply && { sellerReply: reply, sellerRepliedAt: new Date(repliedAt).toISOString() }),
    });
  }
}

/** Each past week is paid out; the running one waits. */
function addStatements(world: World, restaurant: Restaurant) {
  // Counting down puts the oldest week first, an order that addNotices and the splice below rely
  // on.
  for (let weeksAgo = 3; weeksAgo >= 0; weeksAgo -= 1) {
    const end = world.time.now() - weeksAgo * 7 * DAY;
    const [from, to] = [end - 7 * DAY, end].map((at) => new Date(at).toISOString());
    if (!from || !to) continue;
    // The start is excluded and the end included, so an order on the border of two weeks is paid
    // once.
    const sales = completedOrders(restaurant).filter(
      ({ createdAt }) => createdAt > from && createdAt <= to,
    );
    if (sales.length === 0) continue;
    const gross = sales.reduce((sum, order) => sum + order.foodAmount, 0);
    restaurant.statements.push({
      statementRef: `ST-${to.slice(0, 10)}`,
      periodStart: from.slice(0, 10),
      periodEnd: to.slice(0, 10),
      netPence: gross - commissionOn(gross),
      currency: restaurant.currency,
      status: weeksAgo > 0 ? "TRANSFERRED" : "PENDING",
      createdAt: to,
      updatedAt: to,
    });
  }
  if (restaurant.tenantId !== sampleTenants.restaurant) return;
  // A stall at a fair abroad was paid in the money of the place.
  const paidAt = world.time.iso(-10 * DAY);
  const fair = restaurant.statements.find(({ createdAt }) => createdAt > paidAt);
  if (!fair) return;
  // Goes in front of the first statement newer than ten days, which keeps the list in time order.
  // The amount is 412.50 in euros.
  restaurant.statements.splice(restaurant.statements.indexOf(fair), 0, {
    statementRef: `ST-FAIR-${paidAt.slice(0, 10)}`,
    periodStart: world.time.iso(-12 * DAY).slice(0, 10),
    periodEnd: paidAt.slice(0, 10),
    netPence: 412_50,
    currency: "EUR",
    status: "TRANSFERRED",
    createdAt: paidAt,
    updatedAt: paidAt,
  });
}
