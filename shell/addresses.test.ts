/*
 * Turns the names of the screen files into patterns and holds against them the addresses that
 * buttons, notices and web links lead to. A renamed or removed screen thus fails here. Layouts and
 * the not-found screen are left out, as they are no destination. The search is relative, so the
 * tests must run from the folder that contains `screens`.
 */
import { globSync } from "node:fs";
import { routeNotification } from "@/lib/push/notices/routing";
import {
  helpChatHref,
  helpFaqHref,
  helpHref,
  menuItemHref,
  orderHref,
  routes,
} from "@/navigation/routes";
import { redirectSystemPath } from "./redirect-system-path";

/** The screens' addresses as the router reads them from their files. */
const screens = globSync("screens/**/*.tsx")
  .filter((file) => !/\/[_+]/.test(file))
  .map((file) => {
    // Cuts the name down to its address: screens/(tabs)/orders.tsx becomes /orders, and
    // screens/chats/index.tsx becomes /chats. A parameter then stands for any one segment, so
    // order/[orderNumber] matches /order/TZ-1 but not /order/TZ-1/x.
    const address = file.replace(/^screens|\.tsx$|\/\([^)]+\)|\/index(?=\.tsx$)/g, "");
    return new RegExp(`^${address.replace(/\[[^\]]+\]/g, "[^/]+") || "/"}$`);
  });

const hasScreen = (address: string) => {
  // Query, fragment and group don't choose the file, so /(tabs)/orders?x=1 is looked up as
  // /orders.
  const path = address.replace(/[?#].*/, "").replace(/\/\([^)]+\)/g, "") || "/";
  return screens.some((screen) => screen.test(path));
};

test.each([
  ...Object.values(routes),
  orderHref("TZ-1"),
  menuItemHref(7),
  helpHref("TZ-1"),
  helpFaqHref("orders"),
  helpChatHref("t-1", "TZ-1"),
])("a button that leads to %s finds a screen there", (address) => {
  expect(hasScreen(address)).toBe(true);
});

test.each([
  { eventType: "CHAT_MESSAGE", threadKey: "t-1" },
  { ticketNumber: "T-1" },
  { eventType: "PAYOUT_SENT" },
  { eventType: "REVIEW_RECEIVED" },
  { eventType: "MAINTENANCE" },
  { eventType: "PLACED", orderNumber: "TZ-1" },
])("a tapped notice about %j finds its screen", (data) => {
  expect(hasScreen(routeNotification(data) ?? "")).toBe(true);
});

test.each([
  "",
  "/orders",
  "/orders/live",
  "/orders/history",
  "/orders/TZ-1",
  "/menu",
  "/analytics",
  "/payouts",
  "/settlement",
  "/promotions",
  "/reviews",
  "/staff",
  "/delivery",
  "/dispatch",
  "/settings",
])("a link to the web site's page /seller%s finds its screen", (page) => {
  // The whole address is handed over, host included, as the system does when a link launches the
  // app.
  const path = `https://tamzo.example/seller${page}`;
  expect(hasScreen(redirectSystemPath({ path, initial: true }) ?? "")).toBe(true);
});
