/*
 * Checks the loading layouts as a set, through their drawings, their galleries and their embedded
 * forms. The drawings are recoloured with both palettes and compared as text. Each gallery is
 * opened and every one of its chips pressed, to prove that each shows a layout of its own. Last,
 * layouts that can sit inside another screen are rendered with and without `embedded` and compared
 * by the size of their output.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { suiteDarkColors, suiteLightColors } from "../theme/tokens";
import { recolorBone } from "./bone-svg";
import { SuiteCourierEarningsSkeleton } from "./courier/suite-courier-earnings-skeleton";
import { SuiteCourierHomeSkeleton } from "./courier/suite-courier-home-skeleton";
import { SuiteCourierOrderDetailSkeleton } from "./courier/suite-courier-order-detail-skeleton";
import { SuiteCourierOrdersSkeleton } from "./courier/suite-courier-orders-skeleton";
import { SuiteCourierSkeletonGallery } from "./courier/suite-courier-skeleton-gallery";
import { SuiteCartSkeleton } from "./customer/suite-cart-skeleton";
import { SuiteCheckoutSkeleton } from "./customer/suite-checkout-skeleton";
import { SuiteOrderHistorySkeleton } from "./customer/suite-order-history-skeleton";
import { SuiteSearchSkeleton } from "./customer/suite-search-skeleton";
import { SuiteSkeletonGallery } from "./customer/suite-skeleton-gallery";
import { SuiteTrackingSkeleton } from "./customer/suite-tracking-skeleton";
import { skeletonXml } from "./skeleton-xml";
import { SuiteRestaurantSkeletonGallery } from "./suite-restaurant-skeleton-gallery";

test("drawings take the colours of the theme", () => {
  for (const xml of Object.values(skeletonXml)) {
    // In the light theme the drawn colours must come out as they are, apart from white, which
    // becomes a hex value. `replace` with a string changes only the first match, so a drawing with
    // two white fills would fail here.
    expect(recolorBone(xml, suiteLightColors)).toBe(xml.replace('"white"', '"#FFFFFF"'));
    // No colour of the drawing may survive in the dark theme, or a light patch would remain on a
    // dark screen.
    expect(recolorBone(xml, suiteDarkColors)).not.toMatch(/#C8EBD9|#F0F5F2|#F2FAF6|white/);
  }
  expect(recolorBone(skeletonXml.menuToggle, suiteDarkColors)).toContain('fill="#151F1B"');
});

const texts = { title: "Loading layouts", subtitle: "Content only", a11yLabel: "Loading" };
/**
 * Maps each key to itself, so `namesOf("home")` gives `{ home: "home" }`. The cast keeps the
 * literal keys, which `Object.fromEntries` would widen to `string`.
 */
const namesOf = <Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key])) as { [Name in Key]: Name };

// The number beside each gallery is how many different layouts it must show; raise it when a
// layout is added.
test.each([
  [
    <SuiteRestaurantSkeletonGallery
      key="restaurant"
      {...texts}
      labels={namesOf("dashboard", "queue", "menu", "analytics", "reviews")}
    />,
    5,
  ],
  [
    <SuiteSkeletonGallery
      key="customer"
      {...texts}
      labels={namesOf(
        "home",
        "restaurant",
        "search",
        "cart",
        "checkout",
        "tracking",
        "profile",
        "orders",
      )}
    />,
    8,
  ],
  [
    <SuiteCourierSkeletonGallery
      key="courier"
      {...texts}
      labels={namesOf("home", "orders", "earnings", "orderDetail", "profile")}
    />,
    5,
  ],
])(
  "every layout can be looked at, and a screen reader hears only that something loads",
  async (gallery, count) => {
    await render(gallery);
    const chips = screen.getAllByRole("button", { name: / layout$/ });
    expect(chips[0]).toBeSelected();
    // Holds the output of each layout as text, so two chips that show the same tree count once.
    const seen = new Set<string>();
    for (const chip of chips) {
      await userEvent.press(chip);
      expect(chip).toBeSelected();
      seen.add(JSON.stringify(screen.getByRole("progressbar", { name: "Loading" }).toJSON()));
    }
    // Falls short if two layouts are alike or if pressing a chip leaves the previous one in place.
    expect(seen.size).toBe(count);
  },
);

test.each([
  SuiteSearchSkeleton,
  SuiteCartSkeleton,
  SuiteCheckoutSkeleton,
  SuiteTrackingSkeleton,
  SuiteOrderHistorySkeleton,
  SuiteCourierHomeSkeleton,
  SuiteCourierOrdersSkeleton,
  SuiteCourierEarningsSkeleton,
  SuiteCourierOrderDetailSkeleton,
])("inside a screen that has a header, a layout draws none", async (Skeleton) => {
  // Length stands in for "draws less": without its header, the embedded tree must serialise to a
  // shorter text than the whole one.
  const whole = JSON.stringify((await render(<Skeleton />)).toJSON());
  const inside = JSON.stringify((await render(<Skeleton embedded />)).toJSON());
  expect(inside.length).toBeLessThan(whole.length);
});
