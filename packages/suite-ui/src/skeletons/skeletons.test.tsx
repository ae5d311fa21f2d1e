import { render, screen, userEvent } from "@testing-library/react-native";
import { suiteDarkColors, suiteLightColors } from "../theme/tokens";
import { recolorBone } from "./bone-svg";
import { skeletonXml } from "./skeleton-xml";
import { SuiteRestaurantSkeletonGallery } from "./suite-restaurant-skeleton-gallery";

test("drawings take the colours of the theme", () => {
  for (const xml of Object.values(skeletonXml)) {
    expect(recolorBone(xml, suiteLightColors)).toBe(xml.replace('"white"', '"#FFFFFF"'));
    expect(recolorBone(xml, suiteDarkColors)).not.toMatch(/#C8EBD9|#F0F5F2|#F2FAF6|white/);
  }
  expect(recolorBone(skeletonXml.menuToggle, suiteDarkColors)).toContain('fill="#151F1B"');
});

test("every layout can be looked at, and a screen reader hears only that something loads", async () => {
  const labels = {
    dashboard: "Dashboard",
    queue: "Orders",
    menu: "Menu",
    analytics: "Analytics",
    reviews: "Reviews",
  };
  await render(
    <SuiteRestaurantSkeletonGallery
      title="Loading layouts"
      subtitle="Content only"
      labels={labels}
      a11yLabel="Loading"
      onBack={() => {}}
    />,
  );
  const seen = new Set<string>();
  for (const label of Object.values(labels)) {
    await userEvent.press(screen.getByRole("button", { name: `${label} layout` }));
    expect(screen.getByRole("button", { name: `${label} layout` })).toBeSelected();
    seen.add(JSON.stringify(screen.getByRole("progressbar", { name: "Loading" }).toJSON()));
  }
  expect(seen.size).toBe(5);
});
