/*
 * Presses every chip of the three skeleton galleries and checks that each becomes selected and
 * brings up a drawing unlike the others.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { SuiteCourierSkeletonGallery } from "./suite-courier-skeleton-gallery";
import { SuiteRestaurantSkeletonGallery } from "./suite-restaurant-skeleton-gallery";
import { SuiteSkeletonGallery } from "./suite-skeleton-gallery";

const texts = { title: "Loading layouts", subtitle: "Content only", a11yLabel: "Loading" };
/**
 * Makes each key its own label: namesOf("home", "cart") gives { home: "home", cart: "cart" }. The
 * cast brings back the exact keys, which Object.fromEntries loses and the labels prop asks for.
 */
const namesOf = <Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, key])) as { [Name in Key]: Name };

// The counts are written by hand, so a layout added to a gallery also needs its count raised here.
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
    const seen = new Set<string>();
    for (const chip of chips) {
      await userEvent.press(chip);
      expect(chip).toBeSelected();
      // The set keeps equal drawings once, so two chips with the same drawing would leave it
      // smaller than the count.
      seen.add(JSON.stringify(screen.getByRole("progressbar", { name: "Loading" }).toJSON()));
    }
    expect(seen.size).toBe(count);
  },
);
