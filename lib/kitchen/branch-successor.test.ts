/*
 * Feeds a search one list of branches after another and checks in which list, if in any, it names
 * a successor of the selected branch. Each test makes a search of its own, because a search
 * remembers earlier lists. The first list has the selected branch, as a branch counts as new only
 * against the last such list.
 */
import { createSuccessorSearch } from "./branch-successor";

const selected = 12;
const sister = 13;
const fresh = 14;

const list = (...ids: number[]) => ids.map((id) => ({ id }));
const lists = (count: number, ...ids: number[]) =>
  Array.from({ length: count }, () => list(...ids));
/**
 * The search tells reads apart by the array itself, not by what is in it. Eight lists and this one
 * twice make nine, one short of ten.
 */
const sameList = list(sister, fresh);

test.each([
  { came: "in nine lists", since: lists(9, sister, fresh), successor: undefined },
  { came: "in ten lists", since: lists(10, sister, fresh), successor: fresh },
  {
    came: "some lists after the other went",
    since: [...lists(5, sister), ...lists(10, sister, fresh)],
    successor: fresh,
  },
  {
    came: "before the other was back for a moment",
    since: [...lists(9, sister, fresh), list(selected, sister), ...lists(9, sister, fresh)],
    successor: undefined,
  },
  {
    came: "and went",
    since: [...lists(8, sister, fresh), list(sister), list(sister, fresh)],
    successor: undefined,
  },
  {
    came: "with another one in the last list",
    since: [...lists(9, sister, fresh), list(15, sister, fresh)],
    successor: fresh,
  },
  {
    came: "in ten reads that shared a list",
    since: [...lists(8, sister, fresh), sameList, sameList],
    successor: undefined,
  },
  { came: "never", since: lists(20, sister), successor: undefined },
])("a new branch that came $came: followed to $successor", ({ since, successor }) => {
  const findSuccessor = createSuccessorSearch();
  const found = [list(selected, sister), ...since].map((branches) =>
    findSuccessor(branches, selected),
  );
  expect(found.at(-1)?.id).toBe(successor);
  // None but the last list may bring a successor, so of ten lists the first nine have to give
  // undefined.
  expect(found.slice(0, -1).filter(Boolean)).toEqual([]);
});

test("a branch that staff select meanwhile isn't left for one list without it", () => {
  const findSuccessor = createSuccessorSearch();
  for (const branches of [list(selected, sister), ...lists(9, sister, fresh)]) {
    findSuccessor(branches, selected);
  }
  // This is the tenth list that lacks 12, but 13 is selected now, and nine of the ten had it.
  expect(findSuccessor(list(fresh), sister)).toBeUndefined();
});

const canal = { id: selected, name: "Canal Street" };
const mill = { id: sister, name: "Mill Road" };

// Plum Yard comes before the new Canal Street in the first list, so the name has to win over the
// order.
test.each([
  { now: [mill, { id: 15, name: "Plum Yard" }, { id: fresh, name: "Canal Street" }], is: fresh },
  { now: [mill, { id: 15, name: "Plum Yard" }], is: 15 },
  { now: [mill], is: undefined },
])("of $now the successor is $is, at once where one list is enough", ({ now, is }) => {
  const findSuccessor = createSuccessorSearch();
  findSuccessor([canal, mill], selected);
  expect(findSuccessor(now, selected, true)?.id).toBe(is);
});
