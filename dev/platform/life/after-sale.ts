/*
 * Books the money for a finished order and lets its customer write a review an hour later.
 * Settling adds the sale, less commission, to the restaurant's open statement, then puts the
 * review on the world's agenda. The review takes its words from a fixed list in turn and announces
 * itself through a notice.
 */
import type { Order, Restaurant, World } from "../world.ts";
import { notify } from "./notify.ts";
import { commissionOn } from "./sales.ts";

const HOUR = 3_600_000;

export const opinions = [
  { rating: 5, body: "Best wrap on this side of the river. Still warm when it came." },
  { rating: 5, body: "" },
  { rating: 4, body: "Lovely food, a bit late." },
  { rating: 4, body: "Good portions.", reply: "Thank you! See you soon." },
  { rating: 2, body: "The chips were cold and one sauce was missing.", reply: "" },
  { rating: 5, body: "Generous, spicy, quick." },
  { rating: 1, body: "Wrong order. Waited an hour for somebody else's dinner." },
  { rating: 3, body: "Fine, but last time was better.", reply: "Sorry to hear it. Tell us more?" },
];

/** What follows once the customer has their food: the money, and later their opinion. */
export function settle(world: World, restaurant: Restaurant, order: Order) {
  order.settlementStatus = "SETTLED";
  addToStatement(world, restaurant, order);
  // The hour runs on the world's clock, so a test that moves that clock also brings the review.
  world.time.after(HOUR, () => review(world, restaurant, order));
}

/** Sales gather on the open statement until a payout closes it. */
function addToStatement(world: World, { statements }: Restaurant, order: Order) {
  const today = world.time.iso().slice(0, 10);
  // Statements are kept per currency. The newest pending one is used, and a new one is started if
  // there is none.
  let open = statements.findLast(
    ({ status, currency }) => status === "PENDING" && currency === order.currency,
  );
  if (!open) {
    open = {
      statementRef: `ST-${today}-${world.nextNumber()}`,
      periodStart: today,
      periodEnd: today,
      netPence: 0,
      currency: order.currency,
      status: "PENDING",
      createdAt: world.time.iso(),
      updatedAt: world.time.iso(),
    };
    statements.push(open);
  }
  // Food alone counts here: delivery, fees, tip and discount do not enter the sum.
  open.netPence += order.foodAmount - commissionOn(order.foodAmount);
  open.periodEnd = today;
  open.updatedAt = world.time.iso();
}

/** Every customer says something, each in their own way. */
function review(world: World, restaurant: Restaurant, order: Order) {
  const line = order.lines[0];
  // The number of reviews so far picks the next opinion and wraps around: with 8 opinions, a
  // restaurant that has 10 reviews gets the one at index 2.
  const opinion = opinions[restaurant.reviews.length % opinions.length];
  // An order without lines has no dish to review, so it brings neither review nor notice.
  if (!line || !opinion) return;
  const { rating, body } = opinion;
  // The finer marks follow from the rating: 4 gives food quality 8 and speed 9, while 5 would give
  // speed 11 and is held at 10.
  restaurant.reviews.push({
    id: world.nextNumber(),
    sku: line.sku,
    rating,
    body,
    createdAt: world.time.iso(),
    orderNumber: order.orderNumber,
    buyerDisplayName: order.buyerDisplayName,
    itemName: line.title,
    foodQuality: 2 * rating,
    deliverySpeed: Math.min(10, 2 * rating + 1),
    packaging: 8,
  });
  notify(world, restaurant, {
    category: "REVIEW",
    templateKey: "REVIEW_RECEIVED",
    title: "A new review",
    body: `${order.buyerDisplayName} gave ${rating} out of 5.`,
    referenceId: order.orderNumber,
  });
}
