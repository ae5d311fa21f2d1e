/*
 * Checks when the search field offers its clear button and what that sends, how the focus look
 * follows the input or the owner, and what a screen reader is told. The `search` helper gives a
 * field whose text can be cleared, and each test changes just the props it is about.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { SuiteSearchField, type SuiteSearchFieldProps } from "./suite-search-field";

const search = (props: SuiteSearchFieldProps) => (
  <SuiteSearchField
    placeholder="Search orders"
    value="ramen"
    onChangeText={() => {}}
    clearLabel="Clear"
    {...props}
  />
);
const input = () => screen.getByLabelText("Search orders");

test("the text can be cleared with one press", async () => {
  const onChangeText = jest.fn();
  await render(search({ onChangeText }));
  await userEvent.press(screen.getByRole("button", { name: "Clear" }));
  expect(onChangeText).toHaveBeenCalledWith("");
});

// Four rows each take away one thing that the button needs; in the loading row the spinner has its
// place instead.
test.each<{ when: string; props: SuiteSearchFieldProps }>([
  { when: "no text", props: { value: "" } },
  { when: "no label for it", props: { clearLabel: "" } },
  { when: "no one to hear of it", props: { onChangeText: undefined } },
  { when: "a field that can't be edited", props: { editable: false } },
  { when: "results on their way", props: { loading: true } },
])("with $when there is no button to clear the text", async ({ props }) => {
  await render(search(props));
  expect(screen.queryByRole("button")).toBeNull();
});

test("the field shows the focus of its input unless its owner decides", async () => {
  const onFocus = jest.fn();
  const focused = { borderWidth: 1.5 };
  await render(search({ onFocus }));
  // Goes two parents up from the input to the outer view, which carries the border, so a change in
  // how the views are nested breaks this lookup.
  const box = () => input().parent?.parent ?? null;
  await fireEvent(input(), "focus");
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(box()).toHaveStyle(focused);
  // The input got no blur, so the missing focus border shows that the owner's `false` overrules
  // it.
  await screen.rerender(search({ focused: false }));
  expect(box()).not.toHaveStyle(focused);
});

test("a screen reader hears that results are on their way, or that nothing can be typed", async () => {
  await render(search({ loading: true }));
  expect(input()).toBeBusy();
  // Busy must not mean disabled: typing goes on while results load.
  expect(input()).toBeEnabled();
  await screen.rerender(search({ editable: false }));
  expect(input()).toBeDisabled();
});
