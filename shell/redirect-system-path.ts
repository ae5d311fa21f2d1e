import { ANDROID_APPLICATION_ID, WEB_SITE_HOSTS } from "@/lib/env";

const APP_SCHEME = "tamzo-restaurant-mobile:";

const APP_PATHS = [
  "/orders",
  "/orders/history",
  "/menu",
  "/analytics",
  "/earnings",
  "/promotions",
  "/reviews",
  "/team",
  "/delivery-zones",
  "/settings",
];

/** Where the web site's pages for sellers have their place in the app. */
const SELLER_PATHS: Record<string, string> = {
  "/seller": "/",
  "/seller/orders": "/orders",
  "/seller/orders/live": "/orders",
  "/seller/orders/history": "/orders/history",
  "/seller/menu": "/menu",
  "/seller/analytics": "/analytics",
  "/seller/payouts": "/earnings",
  "/seller/settlement": "/earnings",
  "/seller/promotions": "/promotions",
  "/seller/reviews": "/reviews",
  "/seller/staff": "/team",
  "/seller/delivery": "/delivery-zones",
  "/seller/dispatch": "/settings",
  "/seller/settings": "/settings",
};

/** The path of a link to the app or to the web site; undefined for anything else. */
function appRelative(link: string): string | undefined {
  if (link.startsWith("/")) return link;
  let url: URL;
  try {
    url = new URL(link);
  } catch {
    return undefined;
  }
  const rest = url.search + url.hash;
  if (url.protocol === APP_SCHEME) {
    return (url.host ? `/${url.host}${url.pathname}` : url.pathname || "/") + rest;
  }
  const isWebSite = url.protocol === "https:" && WEB_SITE_HOSTS.includes(url.host);
  return isWebSite ? url.pathname + rest : undefined;
}

/**
 * The screen that an incoming link opens; "/" for a link that has none. Null leaves the router
 * where it is.
 */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string | null {
  // The browser's return from Google belongs to the sign-in screen, which must stay.
  if (path.startsWith(`${ANDROID_APPLICATION_ID}:/oauthredirect`)) return null;

  const link = appRelative(path)?.replace(/^\/en(?=[/?#]|$)/, "");
  if (link === undefined) return "/";
  const end = link.search(/[?#]/);
  const address = end < 0 ? link : link.slice(0, end);
  const suffix = end < 0 ? "" : link.slice(end);

  const plain = address.replace(/(.)\/$/, "$1");
  if (APP_PATHS.includes(plain) || /^\/order(\/[^/]+)?$/.test(plain)) return address + suffix;
  const sellerPage = Object.hasOwn(SELLER_PATHS, plain) ? SELLER_PATHS[plain] : undefined;
  if (sellerPage) return sellerPage + suffix;
  const order = address.match(/^\/seller\/orders\/([^/]+)$/)?.[1];
  return order ? `/order/${order}${suffix}` : "/";
}
