/*
 * Renders the whole gallery once and walks through it: first with every section drawn, then with a
 * single one picked, then through the loading-layouts button. The steps build on each other, so
 * their order matters.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import type { FoundationGalleryProps } from "./gallery-screen";
import GalleryScreen from "./gallery-screen";

const gallery: FoundationGalleryProps = {
  title: "Design system",
  subtitle: "Every component",
  sampleCurrency: "EUR",
  onBack: jest.fn(),
  skeletonActionLabel: "Open loading layouts",
};

test("the gallery draws every section, or the one that was picked", async () => {
  const onOpenSkeletons = jest.fn();
  await render(<GalleryScreen {...gallery} onOpenSkeletons={onOpenSkeletons} />);
  expect(screen.getByRole("header", { name: "Rows" })).toBeOnTheScreen();
  expect(screen.getByText("€1,204.00 will arrive on Friday.")).toBeOnTheScreen();

  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Charts" }));
  expect(screen.getByRole("header", { name: "Charts" })).toBeOnTheScreen();
  // queryByRole gives null for a missing element, where getByRole would throw before the check.
  expect(screen.queryByRole("header", { name: "Rows" })).toBeNull();

  await user.press(screen.getByRole("button", { name: "Open loading layouts" }));
  expect(onOpenSkeletons).toHaveBeenCalled();
});
