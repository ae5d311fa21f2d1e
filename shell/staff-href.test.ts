/*
 * Checks a table of redirects: for a visitor's state and the first two segments of the route, the
 * address to move on to, or undefined to stay.
 */
import { resolveStaffHref } from "./staff-href";

const guest = { session: false, onboardingSeen: false, gateReady: true };
const newcomer = { session: true, onboardingSeen: false, gateReady: true };
const staff = { session: true, onboardingSeen: true, gateReady: true };

// The order of the checks shows in the rows without gateReady: dev is answered first, so a guest
// there still goes to /login, whereas the newcomer on login stays until the sign-in is complete.
// Inside (auth) the screen decides, elsewhere the root: a guest may stay on (auth)/support but not
// on (tabs)/orders.
test.each([
  { who: guest, root: "", screen: "", href: "/login" },
  { who: guest, root: "(tabs)", screen: "orders", href: "/login" },
  { who: guest, root: "(auth)", screen: "login", href: undefined },
  { who: guest, root: "(auth)", screen: "forgot", href: undefined },
  { who: guest, root: "(auth)", screen: "support", href: undefined },
  { who: guest, root: "offline", screen: "", href: undefined },
  { who: { ...guest, gateReady: false }, root: "dev", screen: "skeletons", href: "/login" },
  { who: newcomer, root: "(auth)", screen: "support", href: "/onboarding" },
  { who: newcomer, root: "(auth)", screen: "onboarding", href: undefined },
  { who: newcomer, root: "(auth)", screen: "", href: "/onboarding" },
  { who: { ...newcomer, gateReady: false }, root: "(auth)", screen: "login", href: undefined },
  { who: staff, root: "", screen: "", href: "/(tabs)" },
  { who: staff, root: "(auth)", screen: "login", href: "/(tabs)" },
  { who: staff, root: "(auth)", screen: "onboarding", href: "/(tabs)" },
  { who: staff, root: "(auth)", screen: "support", href: undefined },
  { who: staff, root: "order", screen: "[orderNumber]", href: undefined },
  { who: staff, root: "dev", screen: "foundation", href: "/" },
])("$root/$screen leads to $href ($who)", ({ who, root, screen, href }) => {
  expect(resolveStaffHref({ ...who, root, screen })).toBe(href);
});
