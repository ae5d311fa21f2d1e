import type { ImperativeRouter } from "expo-router";

/** Every screen's address that needs nothing more; the builders below make the others. */
export const routes = {
  tabs: "/(tabs)",
  dashboard: "/(tabs)",
  orders: "/(tabs)/orders",
  menu: "/(tabs)/menu",
  analytics: "/(tabs)/analytics",
  settings: "/(tabs)/settings",
  login: "/login",
  onboarding: "/onboarding",
  forgot: "/forgot",
  support: "/support",
  hours: "/hours",
  team: "/team",
  legal: "/legal",
  reviews: "/reviews",
  notifications: "/notifications",
  notificationSettings: "/notification-settings",
  earnings: "/earnings",
  earningsSetup: "/earnings/setup",
  earningsInstant: "/earnings/instant",
  earningsDisconnect: "/earnings/disconnect",
  menuItem: "/menu/item",
  menuCategories: "/menu/categories",
  menuInventory: "/menu/inventory",
  orderHistory: "/orders/history",
  chats: "/chats",
  help: "/help",
  helpChat: "/help/chat",
  promotions: "/promotions",
  promotionsCreate: "/promotions/create",
  deliveryZones: "/delivery-zones",
  printer: "/printer",
  branch: "/branch",
  account: "/account",
  language: "/language",
  offline: "/offline",
  devFoundation: "/dev/foundation",
  devSkeletons: "/dev/skeletons",
} as const;

type Maybe<Value> = Value | null | undefined;

export const orderHref = (orderNumber: string) => `/order/${encodeURIComponent(orderNumber)}`;

export const helpFaqHref = (category: string) => `/help/faq/${encodeURIComponent(category)}`;

/** The editor of a dish, or of a new one without an id. */
export const menuItemHref = (id?: Maybe<number | string>) =>
  (id ?? "") === "" ? routes.menuItem : `${routes.menuItem}?id=${encodeURIComponent(String(id))}`;

/** The editor of a new dish, which begins with that section. */
export const newDishHref = (sectionId: number) => `${routes.menuItem}?section=${sectionId}`;

export const helpHref = (orderNumber?: Maybe<string>) =>
  orderNumber ? `${routes.help}?orderNumber=${encodeURIComponent(orderNumber)}` : routes.help;

export function helpChatHref(threadKey?: Maybe<string>, orderNumber?: Maybe<string>) {
  const query = new URLSearchParams();
  if (threadKey) query.set("threadKey", threadKey);
  if (orderNumber) query.set("orderNumber", orderNumber);
  return threadKey || orderNumber ? `${routes.helpChat}?${query}` : routes.helpChat;
}

/**
 * Leaves a screen for good: no way back leads to it. Where `address` lies below, all above it goes;
 * replacing the screen by it would open a second set of tabs.
 */
export const popTo = (router: Pick<ImperativeRouter, "dismissTo">, address: string) =>
  router.dismissTo(address);

/** Goes back, or to `address` when a link or notice opened the screen and nothing lies behind it. */
export function backOrReplace(
  router: Pick<ImperativeRouter, "canGoBack" | "back" | "replace">,
  address: string,
) {
  if (router.canGoBack()) router.back();
  else router.replace(address);
}
