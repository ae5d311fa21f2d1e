import type { Restaurant } from "@/dev/platform/world";
import { helpFaqHref, menuItemHref, orderHref, routes } from "@/navigation/routes";

/** Every address that has a screen of its own, for this restaurant. */
export function addressesOf({ orders, menu }: Restaurant): string[] {
  const order = orders.findLast(({ status }) => status === "PREPARING") ?? orders.at(-1);
  const dish = menu.items.find(({ id }) => menu.groups.some(({ itemId }) => itemId === id));
  const { tabs, login, forgot, support, onboarding, ...others } = routes;
  return [
    ...Object.values(others).filter((address) => !address.startsWith("/dev/")),
    orderHref(order?.orderNumber ?? "TZ-1"),
    ...(dish ? [menuItemHref(dish.id)] : []),
    helpFaqHref("orders"),
    `/order-chat/${order?.orderNumber ?? "TZ-1"}`,
  ];
}

/** Seen before anybody has signed in. */
export const guestAddresses = [routes.login, routes.forgot, routes.support];
