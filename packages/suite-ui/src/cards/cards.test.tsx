/*
 * Checks the card parts by what they give out: how a raised card's style is shared, when a chip is
 * a button or has a check mark, and how a stat card is read out. The sharing is tested as a plain
 * function; the others are rendered and mostly looked up by role or label, as a screen reader
 * would meet them.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { splitRaisedCardStyle } from "./split-raised-card-style";
import { SuiteChip } from "./suite-chip";
import { SuiteStatCard } from "./suite-stat-card";

// `backgroundColor` is expected in both `surface` and `outline`, since the outline repeats it. A
// part that a row leaves out has to be undefined, which `toEqual` treats like a missing key.
test.each([
  {
    style: { margin: 8, padding: 4, backgroundColor: "red" },
    outer: { margin: 8 },
    surface: { padding: 4, backgroundColor: "red" },
    outline: { backgroundColor: "red" },
    fills: false,
  },
  { style: [{ flex: 1 }, { gap: 4 }], outer: { flex: 1 }, surface: { gap: 4 }, fills: true },
  { style: { gap: 4 }, surface: { gap: 4 }, fills: false },
  { style: undefined, fills: false },
])("a raised card shares out $style", ({ style, ...parts }) => {
  expect(splitRaisedCardStyle(style)).toEqual(parts);
});

test("a chip is a button only where it can be pressed", async () => {
  const onPress = jest.fn();
  await render(<SuiteChip label="Vegan" selected />);
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.getByLabelText("Vegan")).toBeSelected();

  await screen.rerender(<SuiteChip label="Vegan" selected onPress={onPress} />);
  await userEvent.press(screen.getByRole("button", { name: "Vegan", selected: true }));
  await screen.rerender(<SuiteChip label="Vegan" disabled onPress={onPress} />);
  await userEvent.press(screen.getByRole("button", { name: "Vegan", disabled: true }));
  // One call in all: the press on the enabled chip counts, the one on the disabled chip doesn't.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  { props: {}, marks: 0 },
  { props: { selected: true }, marks: 1 },
  { props: { selected: true, showSelectedMark: false }, marks: 0 },
])("a chip given $props has $marks check marks", async ({ props, marks }) => {
  await render(<SuiteChip label="Vegan" {...props} />);
  // The check mark is the only drawing in a chip, so the number of SVG host views is the number of
  // marks.
  expect(screen.container.queryAll(({ type }) => type === "RNSVGSvgView")).toHaveLength(marks);
});

test("a figure is read out with its label and hint", async () => {
  await render(<SuiteStatCard label="Active" value="3" />);
  expect(screen.getByLabelText("Active, 3")).toBeOnTheScreen();
  await screen.rerender(<SuiteStatCard label="Active" value="3" hint="2 end today" />);
  expect(screen.getByLabelText("Active, 3, 2 end today")).toBeOnTheScreen();
});
