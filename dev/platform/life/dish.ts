import type { MenuItem, Order, Restaurant, World } from "../world.ts";

/** A dish as one branch sells it, or as the restaurant does when no branch is named. */
export function dishAt(
  world: World,
  restaurant: Restaurant,
  item: MenuItem,
  branchId: number | string | null,
): MenuItem {
  const override = restaurant.menu.overrides.get(`${branchId}:${item.id}`) ?? {};
  const until = item.unavailableUntil;
  const isBack = until !== null && Date.parse(until) <= world.time.now();
  return {
    ...item,
    available: override.availableOverride ?? (item.available || isBack),
    unavailableUntil: isBack ? null : until,
    pricePence: override.pricePenceOverride ?? item.pricePence,
    stockCount: override.stockCountOverride ?? item.stockCount,
    active: override.activeOverride ?? item.active,
  };
}

/** An accepted order's portions are gone from what the branch, or the restaurant, has counted. */
export function takePortions({ menu }: Restaurant, { branchId, lines }: Order) {
  for (const { sku, quantity } of lines) {
    const item = menu.items.find((other) => other.sku === sku);
    if (!item) continue;
    const left = (count: number) => Math.max(0, count - quantity);
    const override = menu.overrides.get(`${branchId}:${item.id}`);
    if (typeof override?.stockCountOverride === "number") {
      override.stockCountOverride = left(override.stockCountOverride);
    } else if (item.stockCount !== null) {
      item.stockCount = left(item.stockCount);
    }
  }
}
