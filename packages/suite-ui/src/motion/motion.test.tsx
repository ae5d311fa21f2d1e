import { render, renderHook, screen } from "@testing-library/react-native";
import { SuiteSpinner } from "./suite-spinner";
import { useSuiteSwapDirection } from "./swap-direction";

test("content comes from the side that one moved to", async () => {
  const { result, rerender } = await renderHook(useSuiteSwapDirection, { initialProps: 2 });
  const directions = [result.current];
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
  expect(screen.getAllByRole("progressbar")).toEqual([screen.getByLabelText("Loading orders")]);
});
