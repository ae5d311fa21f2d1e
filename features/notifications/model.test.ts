/*
 * Checks which notices dedupeRestaurantNotices joins, and what the one that is left looks like.
 * Each case builds its list with notices(), whose ids are the places 0, 1, 2 unless the case gives
 * its own, and merged() turns the result into texts such as "0+1" that show who was joined with
 * whom.
 */
import { dedupeRestaurantNotices, type RestaurantNotice } from "./model";

const MINUTE = 60_000;

/** Notices that differ in everything but what a case says; `at` counts in minutes. */
function notices(...wishes: (Partial<RestaurantNotice> & { at?: number })[]) {
  return wishes.map(({ at, ...wish }, place): RestaurantNotice => {
    // Without `at` the time is an empty text, which can't be parsed, so such a notice can be
    // joined by its id only.
    const createdAt = at === undefined ? "" : new Date(at * MINUTE).toISOString();
    return { id: `${place}`, title: `Title ${place}`, body: "", kind: "order", createdAt, ...wish };
  });
}

/** What is left, as the ids that each notice stands for. */
const merged = (list: RestaurantNotice[]) =>
  dedupeRestaurantNotices(list).map(({ relatedIds }) => relatedIds?.join("+"));

/**
 * Spread into several notices, this gives them the same words, while their ids still differ by
 * place.
 */
const same = { title: "No courier", body: "Offer it again", referenceId: "A-1" };

// The window is 900,000 ms: 15 minutes still fit, and 1 / MINUTE more is one millisecond too many.
// With times 20, 10 and 0, the window opens at 0 and takes in 10, but 20 starts another.
test.each([
  {
    case: "an id with blanks around it is the same id, days apart",
    list: notices({ id: "7", at: 0 }, { id: " 7 ", at: 9999 }),
    left: ["7"],
  },
  {
    case: "a quarter of an hour is the most",
    list: notices({ ...same, at: 0 }, { ...same, at: 15 }, { ...same, at: 15 + 1 / MINUTE }),
    left: ["0+1", "2"],
  },
  {
    case: "the window starts with the first notice, whatever their order",
    list: notices({ ...same, at: 20 }, { ...same, at: 10 }, { ...same, at: 0 }),
    left: ["0", "1+2"],
  },
  {
    case: "spaces and capitals make no difference",
    list: notices({ ...same, at: 1 }, { ...same, title: " no\n  COURIER ", at: 0 }),
    left: ["0+1"],
  },
  {
    case: "another body or reference does",
    list: notices(
      { ...same, at: 2 },
      { ...same, body: "", at: 1 },
      { ...same, referenceId: "A-2", at: 0 },
    ),
    left: ["0", "1", "2"],
  },
  {
    case: "without a time or without words only the id counts",
    list: notices(same, same, { title: "", at: 0 }, { title: "", at: 0 }),
    left: ["0", "1", "2", "3"],
  },
  {
    case: "an id and a signature make a chain",
    list: notices({ id: "a", at: 999 }, { ...same, id: "a", at: 1 }, { ...same, id: "c", at: 0 }),
    left: ["a+c"],
  },
  { case: "notices without an id", list: notices({ id: "" }, { id: " " }), left: ["", ""] },
])("$case", ({ list, left }) => {
  expect(merged(list)).toEqual(left);
});

// Places 0 and 2 are alike and nine minutes apart, so place 2 stands for both, behind the
// unrelated place 1. One is read and the other has no flag, which makes the pair unread. Where no
// notice of a group has a flag, the result has none either.
test("the newest notice stands for all, in its own place, and is read only if all are", () => {
  const list = notices({ ...same, at: 0, read: true }, { at: 5, read: true }, { ...same, at: 9 });
  const [other, newest] = dedupeRestaurantNotices(list);
  expect(other).toEqual({ ...list[1], relatedIds: ["1"] });
  expect(newest).toEqual({ ...list[2], read: false, relatedIds: ["0", "2"] });
  expect(dedupeRestaurantNotices(notices({}))[0]).not.toHaveProperty("read");
});
