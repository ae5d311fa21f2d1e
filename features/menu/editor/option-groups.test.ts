/*
 * Pins down how option groups are merged for saving, how many choices a customer may pick, and how
 * the option sheet is read. The merge tests play the editor's draft against earlier versions and
 * the platform's rows, with a colleague or a failed save in between. The rest are tables of cases
 * for selectionBounds and readOption.
 */
import type { MenuModifierGroup } from "../model";
import { mergeOptionGroups } from "./merge-option-groups";
import { type OptionDraft, readOption, selectionBounds } from "./option-draft";

const choice = (id: number | null, name: string, priceDeltaPence = 0) => ({
  id,
  name,
  priceDeltaPence,
});
const group = (
  id: number | null,
  name: string,
  modifiers = [choice(1, "S")],
): MenuModifierGroup => ({
  id,
  localId: `group-${id}`,
  name,
  minSelect: 1,
  maxSelect: 1,
  modifiers,
});

test("a save takes away what the editor removed, and nothing that a colleague added", () => {
  const size = group(7, "Size", [choice(1, "S"), choice(2, "M")]);
  const bread = group(8, "Bread");
  // Without `before`, no save has written yet, so a deletion needs an id that the editor once had.
  // Bread (8) and M (2) qualify; Dips (9) and XL (3) are unknown to the editor and stay.
  const { groupsToWrite, groupsToDelete } = mergeOptionGroups({
    earlier: [[size, bread]],
    draft: [{ ...size, modifiers: [choice(1, "S", 50)] }],
    server: [{ ...size, modifiers: [...size.modifiers, choice(3, "XL")] }, bread, group(9, "Dips")],
  });
  expect(groupsToDelete).toEqual([8]);
  expect(groupsToWrite).toMatchObject([
    { id: 7, modifiers: [choice(1, "S", 50)], choicesToDelete: [2] },
  ]);
});

test("what a failed save created is replaced by the next one", () => {
  const size = group(7, "Size");
  // Null ids mark rows that the failed save may have created without the editor learning their
  // ids.
  const draft = [{ ...size, modifiers: [choice(1, "S"), choice(null, "XL")] }, group(null, "Dips")];
  // The second entry of `earlier` is what the failed save sent. Rows 5 and 9 are absent from
  // `before` and match its names despite case and blanks, so they count as leftovers.
  const { groupsToWrite, groupsToDelete } = mergeOptionGroups({
    earlier: [[size], draft],
    draft,
    before: [size],
    server: [{ ...size, modifiers: [choice(1, "S"), choice(5, "xl ")] }, group(9, "dips")],
  });
  expect(groupsToDelete).toEqual([9]);
  expect(groupsToWrite[0]?.choicesToDelete).toEqual([5]);
});

test("what a failed save wrote goes when the editor has thought better of it", () => {
  const size = group(7, "Size");
  const sent = [
    { ...size, modifiers: [choice(1, "S", 50), choice(null, "XL")] },
    group(null, "Dip"),
  ];
  // The draft equals the first version but not the sent one, so the price of 0 counts as a change
  // and overwrites the 50 already written.
  const { groupsToWrite, groupsToDelete } = mergeOptionGroups({
    earlier: [[size], sent],
    draft: [size],
    before: [size],
    server: [{ ...size, modifiers: [choice(1, "S", 50), choice(5, "XL")] }, group(9, "Dip")],
  });
  expect(groupsToDelete).toEqual([9]);
  expect(groupsToWrite).toMatchObject([{ modifiers: [choice(1, "S", 0)], choicesToDelete: [5] }]);
});

test("what the editor left alone stays as a colleague has made it", () => {
  const [size, bread] = [group(7, "Size"), group(8, "Bread")];
  const { groupsToWrite } = mergeOptionGroups({
    earlier: [[size, bread, group(9, "Dips")]],
    draft: [size, { ...bread, name: "Loaf" }, group(9, "Dips")],
    server: [{ ...size, name: "Portion", modifiers: [choice(1, "Small", 20)] }],
  });
  // Dips is untouched and gone, so it is dropped. Loaf was changed, so it loses its id first; its
  // choices then find no earlier version, count as changed too, and are created anew instead of
  // vanishing.
  expect(groupsToWrite).toMatchObject([
    { id: 7, name: "Portion", modifiers: [choice(1, "Small", 20)] },
    { id: null, name: "Loaf", modifiers: [choice(null, "S")] },
  ]);
});

/**
 * Zeros will do as modifiers, since selectionBounds reads just their number.
 */
const edited = (minSelect: number, maxSelect: number, count: number) => ({
  minSelect,
  maxSelect,
  modifiers: Array(count).fill(0),
});

// Allowing two of three isn't allowing all, so four choices still give a maximum of 2. "Choose 1"
// of one does allow all, yet stays at 1. "Choose 2" with one choice left drops to 1 and 1.
test.each([
  { what: "a new optional group", required: false, count: 3, bounds: [0, 3] },
  { what: "a new required group", required: true, count: 3, bounds: [1, 1] },
  {
    what: "a group made optional",
    required: false,
    count: 4,
    from: edited(1, 1, 2),
    bounds: [0, 4],
  },
  {
    what: "one that allowed all",
    required: false,
    count: 4,
    from: edited(0, 3, 3),
    bounds: [0, 4],
  },
  {
    what: "one that allowed two",
    required: false,
    count: 4,
    from: edited(0, 2, 3),
    bounds: [0, 2],
  },
  { what: "“choose 1” of one", required: true, count: 3, from: edited(1, 1, 1), bounds: [1, 1] },
  {
    what: "“choose 2” cut to one",
    required: true,
    count: 1,
    from: edited(2, 2, 3),
    bounds: [1, 1],
  },
])("$what with $count choices lets customers pick $bounds", ({ required, count, from, bounds }) => {
  // Relies on selectionBounds listing minSelect before maxSelect in what it returns.
  expect(Object.values(selectionBounds(required, count, from))).toEqual(bounds);
});

/**
 * A blank price is read as 0, so a named row without one is valid.
 */
const row = (name: string, price = "") => ({ name, price, modifierId: null });
const sheet = (name: string, ...choices: OptionDraft["choices"]): OptionDraft => ({
  localId: null,
  name,
  required: true,
  choices,
});

// Rows are numbered before empty ones are left out: the repeated "s " is reported at row 2, where
// the sheet shows it, not at 1.
test.each([
  { option: sheet(" ", row("S")), message: "needOptionName", at: "name" },
  { option: sheet("size ", row("S")), message: "duplicateOptionName", at: "name" },
  {
    option: sheet("A", row("S"), row("", "1")),
    message: "needChoiceName",
    at: { row: 1, part: "name" },
  },
  { option: sheet("A", row(" ")), message: "needChoice", at: { row: 0, part: "name" } },
  {
    option: sheet("A", row("S"), row(""), row("s ")),
    message: "duplicateChoiceName",
    at: { row: 2, part: "name" },
  },
  {
    option: sheet("A", row("S", "-1")),
    message: "invalidChoicePrice",
    at: { row: 0, part: "price" },
  },
])("an option is refused: $message", ({ option, message, at }) => {
  expect(readOption(option, [group(7, "Size")], "GBP")).toEqual({
    fault: { message: `suite.restaurant.menu.${message}`, at },
  });
});

test("an edited option keeps its place and its choices' ids, and drops empty rows", () => {
  const size = group(7, "Size");
  // The localId ties the sheet to the existing group, which supplies the id and the bounds; with
  // null it would be read as a new group.
  const option = {
    ...sheet("Portion", { ...row("S", "1,5"), modifierId: 1 }, row("")),
    localId: size.localId,
  };
  expect(readOption(option, [size], "GBP")).toEqual({
    group: { ...size, name: "Portion", modifiers: [choice(1, "S", 150)] },
  });
});
