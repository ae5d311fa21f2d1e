import type { MenuItem, Restaurant, World } from "../world.ts";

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
