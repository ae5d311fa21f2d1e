/*
 * Checks the headers and the icon button by what a user meets: the names of buttons, their presses
 * and states, and a few styles. Some tests rerender with other props to show what makes a button
 * appear, change its name or go away.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { defaultSuiteStrings, SuiteStringsContext } from "../theme/theme-context";
import { SuiteIconButton } from "./suite-icon-button";
import { SuiteScreenHeader } from "./suite-screen-header";
import { SuiteSectionHeader } from "./suite-section-header";

test("the back button speaks the provider's word unless the screen has its own", async () => {
  const onBack = jest.fn();
  // The other strings stay at their defaults, and only the back word is replaced.
  const strings = { ...defaultSuiteStrings, back: "Zurück" };
  await render(
    <SuiteStringsContext value={strings}>
      <SuiteScreenHeader title="Orders" onBack={onBack} />
    </SuiteStringsContext>,
  );
  await userEvent.press(screen.getByRole("button", { name: "Zurück" }));
  expect(onBack).toHaveBeenCalledTimes(1);
  await screen.rerender(<SuiteScreenHeader title="Orders" onBack={onBack} backLabel="Cancel" />);
  expect(screen.getByRole("button", { name: "Cancel" })).toBeOnTheScreen();
  // Without onBack there is no button of any name, which is why the query gives none.
  await screen.rerender(<SuiteScreenHeader title="Orders" />);
  expect(screen.queryByRole("button")).toBeNull();
});

test("a section's action needs both its label and its handler", async () => {
  await render(<SuiteSectionHeader title="Today" actionLabel="See all" />);
  expect(screen.queryByRole("button")).toBeNull();
  const onAction = jest.fn();
  await screen.rerender(
    <SuiteSectionHeader title="Today" actionLabel="See all" onAction={onAction} />,
  );
  await userEvent.press(screen.getByRole("button", { name: "See all" }));
  expect(onAction).toHaveBeenCalledTimes(1);
});

// A size left out falls back to "heading", so the first row checks the default: 18, between the 17
// of "title" and the 20 of "lg".
test.each([
  { size: undefined, fontSize: 18 },
  { size: "title", fontSize: 17 },
  { size: "lg", fontSize: 20 },
] as const)("a section's title of size $size has letters of $fontSize", async (row) => {
  await render(<SuiteSectionHeader title="Today" size={row.size} />);
  expect(screen.getByRole("header", { name: "Today" })).toHaveStyle({ fontSize: row.fontSize });
});

// Both flags are set on purpose. Either one blocks presses, but the button is dimmed only when it
// is disabled and not loading, so here the opacity of 0.5 must be missing.
test("a loading icon button takes no presses and is not dimmed", async () => {
  const onPress = jest.fn();
  await render(<SuiteIconButton accessibilityLabel="Refresh" disabled loading onPress={onPress} />);
  const button = screen.getByRole("button", { name: "Refresh", busy: true, disabled: true });
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).not.toHaveStyle({ opacity: 0.5 });
});
