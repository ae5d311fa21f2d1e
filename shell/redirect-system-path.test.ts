/*
 * Checks a table of incoming links against the screens they open: plain paths, links with the
 * app's scheme, pages of the web site and links that lead nowhere.
 */
import { redirectSystemPath } from "./redirect-system-path";

/**
 * A URL has its host after the two slashes, so in order/R-104 "order" is the host and "/R-104" the
 * path; the code under test joins them again.
 */
const APP = "tamzo-restaurant-mobile://";
const SITE = "https://www.tamzo.example";

test.each([
  ["/orders?tab=new", "/orders?tab=new"],
  ["/en/orders", "/orders"],
  ["/en", "/"],
  ["/english", "/"],
  ["/menu/", "/menu/"],
  ["/order", "/order"],
  ["/order/R-104/notes", "/"],
  [`${APP}order/R-104`, "/order/R-104"],
  [`${APP}seller/orders/R-104`, "/order/R-104"],
  [APP, "/"],
  [`${SITE}/seller/orders/R-104?ref=mail#top`, "/order/R-104?ref=mail#top"],
  [`${SITE}/seller/orders/history/`, "/orders/history"],
  [`${SITE}/seller/orders/live`, "/orders"],
  [`${SITE}/seller/payouts`, "/earnings"],
  [`${SITE}/seller?from=mail`, "/?from=mail"],
  ["/seller/orders/R-104/", "/"],
  ["/Seller/menu", "/"],
  ["http://www.tamzo.example/seller/menu", "/"],
  ["https://elsewhere.example/seller/menu", "/"],
  ["not an address", "/"],
  ["com.tamzo.restaurant:/oauthredirect?code=1", null],
])("%s opens %s", (path, screen) => {
  expect(redirectSystemPath({ path, initial: false })).toBe(screen);
});
