/*
 * Renders the swap direction hook and the spinner and checks what they remember, announce and fall
 * back to.
 */
import { render, renderHook, screen } from "@testing-library/react-native";
import { SuiteSpinner, type SuiteSpinnerProps } from "./suite-spinner";
import { useSuiteSwapDirection } from "./swap-direction";

test("content comes from the side that one moved to", async () => {
  const { result, rerender } = await renderHook(useSuiteSwapDirection, { initialProps: 2 });
  const directions = [result.current];
  // From 2, staying at 2 keeps the first direction, going to 1 turns it to -1, and 3 turns it
  // forwards again.
  for (const index of [2, 1, 3]) {
    await rerender(index);
    directions.push(result.current);
  }
  expect(directions).toEqual([1, 1, -1, 1]);
});

test("only a spinner with a label is there for screen readers", async () => {
  await render(
    <>
      <SuiteSpinner accessibilityLabel="Loading orders" />
      <SuiteSpinner />
    </>,
  );
  // Comparing whole lists also proves that the spinner without a label has no such role.
  expect(screen.getAllByRole("progressbar")).toEqual([screen.getByLabelText("Loading orders")]);
});

test("a spinner of a size or tone that it doesn't know is a plain one", async () => {
  const odd = { size: "huge", tone: "loud" } as unknown as SuiteSpinnerProps;
  await render(<SuiteSpinner {...odd} accessibilityLabel="Loading" />);
  // 20 is the side of the md size.
  expect(screen.getByRole("progressbar")).toHaveStyle({ width: 20 });
});
