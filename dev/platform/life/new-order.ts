/*
 * Makes up orders that look like those of real customers, with dishes, choices, prices and small
 * wishes. composeOrder lets the caller fix any field and draws the rest from the world's chance.
 * Lines come first because the food amount, and from it the discount and fees, are built on them.
 * The order is only returned: putting it among the restaurant's orders and announcing it is left
 * to the caller.
 */
import { asRows } from "../json.ts";
import { customers } from "../sample/people.ts";
import type { MenuItem, Order, OrderLine, Restaurant, World } from "../world.ts";
import { dishAt } from "./dish.ts";

/** What is asked of a new order; all else is left to chance. */
export type OrderWishes = Partial<Order> & {
  /** How long ago it was placed. */
  ageSeconds?: number;
};

const lineNotes = ["Sauce on the side please", "Extra crispy", "Cut in half for the kids"];
const orderNotes = [
  "Please ring the bell twice, it is a little quiet.",
  "Nut allergy! Please use clean tongs.",
  "No cutlery, thank you.",
  "It's a birthday – could you write “Happy 40th, Dad” on the bag?",
];
const dropOffs = ["leave_door", "meet_door", "meet_outside"];

function isOrderable(item: MenuItem) {
  // A stockCount of null means that nobody counts the portions, so only an exact 0 rules a dish
  // out.
  return item.active && item.available && item.stockCount !== 0;
}

/** An order as a customer of this restaurant would place it. */
export function composeOrder(world: World, restaurant: Restaurant, wishes: OrderWishes = {}) {
  const { chance, time } = world;
  // ageSeconds only helps to work out createdAt and is no field of an order, so it is kept out of
  // what is copied onto the order at the end.
  const { ageSeconds = 0, ...fields } = wishes;
  const customer = chance.oneOf(customers);
  const createdAt = fields.createdAt ?? time.iso(-ageSeconds * 1000);
  // A wished mode decides by itself. Otherwise about three orders in ten are collected.
  const isPickup = (fields.fulfillmentMode ?? (chance.happens(0.3) ? "PICKUP" : "")) === "PICKUP";
  const branchId = fields.branchId ?? restaurant.branches[0]?.id ?? 0;
  // When no dish can be ordered the lines are empty and the food amount is 0, so callers who need
  // a real order have to look at the menu first.
  const lines = fields.lines ?? composeLines(world, restaurant, branchId);
  const foodAmount = fields.foodAmount ?? lines.reduce((sum, line) => sum + line.lineTotal, 0);
  const discount = fields.discountPence ?? (chance.happens(0.12) ? Math.round(foodAmount / 10) : 0);
  const shipping = isPickup ? 0 : deliveryFee(world, restaurant, branchId);
  // Five percent of the food, at most 299: food for 2000 gives 100, while 7000 would give 350 and
  // is held at 299.
  const serviceFee = Math.min(299, Math.round(foodAmount * 0.05));
  const smallOrderFee = foodAmount < 1000 ? 150 : 0;
  const tip = !isPickup && chance.happens(0.3) ? 100 * chance.between(1, 4) : 0;
  // Food for 900 with no discount, delivery at 250 and a tip of 200 comes to 900 + 250 + 45
  // service + 150 for a small order + 200 = 1545.
  const total = foodAmount - discount + shipping + serviceFee + smallOrderFee + tip;
  const { currency, tenantId } = restaurant;

  const order: Order = {
    orderNumber: `TZ-${world.nextNumber()}`,
    status: "PLACED",
    sellerTenantId: tenantId,
    // Namesakes, so that some buyers are new to the restaurant.
    buyerTenantId: `${customer.id}-${chance.between(1, 40)}`,
    branchId,
    fulfillmentMode: isPickup ? "PICKUP" : "DELIVERY",
    currency,
    amount: total,
    foodAmount,
    tipPence: tip,
    discountPence: discount,
    paymentMode: "CARD",
    settlementStatus: "AUTHORISED",
    createdAt,
    updatedAt: createdAt,
    orderNotes: chance.happens(0.25) ? chance.oneOf(orderNotes) : undefined,
    buyerDisplayName: customer.name,
    buyerPhone: customer.phone,
    utensils: chance.happens(0.3) ? chance.happens(0.5) : undefined,
    dietaryNotes: chance.happens(0.06) ? "Coeliac" : undefined,
    lines,
    metadata: {
      pricing: { discount, shipping, serviceFee, smallOrderFee, tip, total, currency },
    },
    courierChance: chance.happens(0.06) ? "nobody" : "found",
    ...(isPickup
      ? { pickupCode: String(chance.between(1000, 9999)) }
      : {
          deliveryAddressLine: customer.address,
          dropOff: chance.oneOf(dropOffs),
          contactless: chance.happens(0.2),
        }),
  };
  // The wishes are laid over the finished order and win over anything drawn. A wish that is
  // present but undefined also overwrites its field.
  return Object.assign(order, fields);
}

/** What the restaurant asks for in one of the rings that it delivers to. */
function deliveryFee({ chance }: World, { branches }: Restaurant, branchId: number) {
  const branch = branches.find(({ id }) => id === branchId);
  const km = chance.between(1, 3);
  const zones = asRows(branch?.deliveryZones).filter(({ enabled }) => enabled !== false);
  // The distance picks the zone by remainder: 3 km with two zones gives index 1. With no enabled
  // zone the index is NaN, no zone is found, and the fee is reckoned by distance instead.
  const zone = zones[km % zones.length];
  if (zone) return Number(zone.feePence);
  // With a base of 150 and 40 per km, 2 km cost 230.
  return Number(branch?.deliveryFeeBasePence) + km * Number(branch?.deliveryFeePerKmPence);
}

function composeLines(world: World, restaurant: Restaurant, branchId: number) {
  const { chance } = world;
  // The branch's own overrides are applied before the filter, so a dish that is sold out in this
  // branch alone is left out here.
  const dishes = restaurant.menu.items
    .map((item) => dishAt(world, restaurant, item, branchId))
    .filter(isOrderable);
  if (dishes.length === 0) return [];
  // Repeated numbers weigh the draw: two or three dishes are twice as likely as one, four or six.
  const count = chance.oneOf([1, 2, 2, 3, 3, 4, 6]);
  // A dish drawn twice is kept once, so the count is an upper limit. Asking for several portions
  // is the task of the line's quantity.
  const chosen = new Set(Array.from({ length: count }, () => chance.oneOf(dishes)));
  return [...chosen].map((dish) => composeLine(world, restaurant, dish));
}

function composeLine(world: World, restaurant: Restaurant, dish: MenuItem): OrderLine {
  const { chance } = world;
  const groups = restaurant.menu.groups.filter(({ itemId }) => itemId === dish.id);
  const modifiers = groups.flatMap((group) => {
    // Customers take the fewest choices allowed or one more, within the group's limit: 1 to 3
    // allowed gives one or two, exactly 1 allowed gives one.
    const count = chance.between(group.minSelect, Math.min(group.maxSelect, group.minSelect + 1));
    const picked = new Set(Array.from({ length: count }, () => chance.oneOf(group.modifiers)));
    return [...picked].map(({ id, name, priceDeltaPence }) => ({ id, name, priceDeltaPence }));
  });
  const quantity = chance.oneOf([1, 1, 1, 2, 2, 3]);
  // The choices are part of the unit price: a dish at 850 with extras of 100 and 50 costs 1000,
  // and two of them make a line of 2000.
  const unitPrice = modifiers.reduce(
    (sum, option) => sum + option.priceDeltaPence,
    dish.pricePence,
  );
  return {
    sku: dish.sku,
    title: dish.name,
    quantity,
    unitPrice,
    lineTotal: unitPrice * quantity,
    currency: dish.currency,
    // Nobody wants a drink extra crispy: what is cooked to order has several choices.
    notes: groups.length > 1 && chance.happens(0.2) ? chance.oneOf(lineNotes) : undefined,
    modifiers: modifiers.length > 0 ? modifiers : undefined,
  };
}
