/*
 * Checks when the empty state offers its buttons, and how wide the full layout lets them become.
 */
import { render, screen } from "@testing-library/react-native";
import { SuiteEmptyState } from "./suite-empty-state";

// The main action has a label but no handler, so only the secondary button may appear.
test("an action shows only with both its label and something to do", async () => {
  await render(
    <SuiteEmptyState
      title="No orders yet"
      actionLabel="Open the restaurant"
      secondaryActionLabel="See earlier orders"
      onSecondaryAction={() => {}}
    />,
  );
  expect(screen.getByRole("header", { name: "No orders yet" })).toBeOnTheScreen();
  expect(screen.getAllByRole("button")).toHaveLength(1);
  expect(screen.getByRole("button", { name: "See earlier orders" })).toBeOnTheScreen();
});

test("on a wide screen, full actions don't grow into bars", async () => {
  await render(
    <SuiteEmptyState
      title="No orders yet"
      actionLayout="full"
      actionLabel="Open the restaurant"
      onAction={() => {}}
    />,
  );
  // The limit sits on the view around the button, so the style is read from the parent.
  expect(screen.getByRole("button").parent).toHaveStyle({ width: "100%", maxWidth: 300 });
});
