/*
 * Checks the menu model through its index: loose answers are parsed into dishes, sections and
 * option groups, and the helpers that sort, price and label them are run on small inputs. The
 * server clock is pinned before each test, because parsing a dish compares its unavailableUntil
 * with it. The stock keeping unit reads Date.now instead, so its test pins that separately.
 */
import { configureSuiteMoney } from "@tamzo/suite-ui";
import * as clock from "@/lib/server-clock";
import {
  categoryDotTone,
  featuredSection,
  flattenItems,
  isLowStock,
  localizedName,
  majorToMinor,
  minorToMajor,
  moneyLabel,
  parseAllergens,
  parseDietaryTags,
  parseMenuItem,
  parseMenuSections,
  parseModifierGroups,
  signedMoneyLabel,
  skuFromName,
  sortItems,
} from ".";

const NOW = Date.parse("2026-05-08T18:00:00Z");
beforeEach(() => jest.spyOn(clock, "serverNow").mockReturnValue(NOW));

test("a dish of loose values becomes a whole record", () => {
  const record = {
    id: "12.9",
    title: { de: "Suppe", en: " Soup " },
    name: " ",
    pricePence: "12.5",
    stockCount: " ",
    photoUrl: "",
    imageUrl: "http://a/b",
    dietaryTags: ["vegan", null, "gluten-free"],
    allergensDeclared: 1,
  };
  // The blank name gives way to the title, whose English text wins over the German one listed
  // first. A stockCount of " " is not the empty string, so Number makes it 0, and that count is
  // what turns available false. Only a literal true declares allergens, so 1 doesn't.
  expect(parseMenuItem(record, "Starters")).toEqual({
    id: 12,
    sku: "item-12",
    name: "Soup",
    description: "",
    sectionId: null,
    sectionName: "Starters",
    pricePence: 12.5,
    currency: null,
    photoUrl: "",
    active: true,
    available: false,
    unavailableUntil: null,
    stockCount: 0,
    prepTimeMinutes: null,
    dietaryTags: ["VEGAN", "GLUTEN_FREE"],
    allergens: [],
    sortOrder: 0,
    allergensDeclared: false,
    ageRestricted: false,
  });
});

// 19:30 at +01:00 is 18:30 UTC, half an hour after NOW, so that dish is off. An end equal to NOW
// has passed, as the comparison is strict, and a bare number yields no instant at all.
test.each([
  { record: {}, available: true },
  { record: { available: true, stockCount: null }, available: true },
  { record: { available: false }, available: false },
  { record: { active: false }, available: false },
  { record: { stockCount: "0" }, available: false },
  { record: { unavailableUntil: " 2026-05-08T19:30:00+01:00 " }, available: false },
  { record: { unavailableUntil: "2026-05-08T18:00:00Z" }, available: true },
  { record: { unavailableUntil: NOW + 5000 }, available: true },
])("a dish with $record can be ordered: $available", ({ record, available }) => {
  // The id has to be there: without one the parser returns null, and available would be undefined.
  expect(parseMenuItem({ id: 1, ...record }, "")?.available).toBe(available);
});

test("sections keep their order, and lose only what is no dish", () => {
  const sections = parseMenuSections([
    { id: 3, name: "Mains", sortOrder: 2, items: [{ id: 1 }, null, { name: "No id" }, { id: 2 }] },
    "not a section",
    { name: "Other", items: "none" },
    { id: 5, name: "Drinks", sortOrder: 1, active: false },
    { id: 4, name: "Sweets", sortOrder: 2 },
  ]);
  // Mains loses null in rowsOf and the nameless id-less row in parseMenuItem. A section without an
  // id stays, with null in its place.
  expect(sections.map(({ id, items }) => [id, items.length])).toEqual([
    [3, 2],
    [null, 0],
    [5, 0],
    [4, 0],
  ]);
  expect(flattenItems(sections)).toMatchObject([{ sectionName: "Mains" }, { id: 2 }]);
  // Drinks has the lowest sortOrder but is inactive, and Other has no id. Mains and Sweets tie at
  // 2, so the name decides.
  expect(featuredSection(sections)?.name).toBe("Mains");
  expect(parseMenuSections({ items: [] })).toEqual([]);
});

// "[soya, fish" opens like JSON but doesn't parse, so it is split at the comma: "[SOYA" is no
// known id, FISH is. Repeats are kept, and "peanut" fails to match PEANUTS.
test.each([
  { value: "gluten, Milk | peanut", allergens: ["GLUTEN", "MILK"] },
  { value: '["soya", "soya"]', allergens: ["SOYA", "SOYA"] },
  { value: "[soya, fish", allergens: ["FISH"] },
  { value: '["dairy free"]', tags: ["DAIRY_FREE"], allergens: [] },
  { value: 7, allergens: [] },
])("$value names the allergens $allergens", ({ value, tags, allergens }) => {
  expect(parseAllergens(value)).toEqual(allergens);
  if (tags) expect(parseDietaryTags(value)).toEqual(tags);
});

test("a name without English takes its first language", () => {
  expect(localizedName({ en: " ", fr: "", de: " Suppe " }, "?")).toBe("Suppe");
  expect(localizedName({ en: 5 }, "?")).toBe("?");
});

test("dishes sort by the menu, by name or by price", () => {
  const dish = (id: number, name: string, pricePence: number, sortOrder: number) =>
    parseMenuItem({ id, name, pricePence, sortOrder }, "") ?? raise();
  // Dishes 4 and 3 share name and sortOrder, so their order here matters: "popular" leaves ties as
  // they stand, while "name" goes on to the id and puts 3 first.
  const items = [
    dish(1, "b", 300, 1),
    dish(4, "a", 300, 2),
    dish(3, "a", 500, 2),
    dish(2, "C", 100, 0),
  ];
  const order = (sort: Parameters<typeof sortItems>[1]) =>
    sortItems(items, sort).map(({ id }) => id);
  expect(order("popular")).toEqual([2, 1, 4, 3]);
  // The collator puts "b" before "C"; plain comparison of character codes would put the capital
  // first.
  expect(order("name")).toEqual([3, 4, 1, 2]);
  expect(order("price")).toEqual([2, 4, 1, 3]);
});

test("option groups without an id are told apart by their place", () => {
  // The place counts in the raw list, null included, so Extras becomes group-2 and not group-1.
  expect(
    parseModifierGroups([
      { id: 7, name: "Size", minSelect: "1", modifiers: [{ id: 9, name: "Large" }, 5] },
      null,
      { name: "Extras", maxSelect: 3 },
    ]),
  ).toEqual([
    {
      id: 7,
      localId: "group-7",
      name: "Size",
      minSelect: 1,
      maxSelect: 1,
      modifiers: [{ id: 9, name: "Large", priceDeltaPence: 0 }],
    },
    { id: null, localId: "group-2", name: "Extras", minSelect: 0, maxSelect: 3, modifiers: [] },
  ]);
  expect(parseModifierGroups({})).toEqual([]);
});

test.each([
  { text: " 9,5 ", currency: "GBP", amount: 950 },
  { text: "9.505", currency: "GBP", amount: Number.NaN },
  { text: "-3", currency: "GBP", amount: Number.NaN },
  { text: "", currency: "GBP", amount: Number.NaN },
  { text: "950", currency: "JPY", amount: 950 },
])("$text typed in $currency is $amount", ({ text, currency, amount }) => {
  // The default currency has three decimals, so a currency that got lost on the way would show:
  // "9,5" would give 9500 instead of 950.
  configureSuiteMoney({ currency: "KWD", locale: "en-GB" });
  // toBe compares with Object.is, for which NaN equals NaN.
  expect(majorToMinor(text, currency)).toBe(amount);
});

test("amounts are written for a field and for people", () => {
  expect([minorToMajor(5, "GBP"), minorToMajor(1299, "JPY")]).toEqual(["0.05", "1299"]);
  expect([moneyLabel(950, "GBP", "en-GB"), moneyLabel(950, null)]).toEqual(["£9.50", "—"]);
  const deltas = [150, -150, 0].map((delta) => signedMoneyLabel(delta, "GBP", "en-GB"));
  expect([...deltas, signedMoneyLabel(5, "XXX")]).toEqual(["+£1.50", "-£1.50", "£0.00", "—"]);
});

test("a stock keeping unit comes from the name and the time", () => {
  // 36 cubed is written 1000 in base 36, which gives the suffix below.
  jest.spyOn(Date, "now").mockReturnValue(36 ** 3);
  // Each run of other characters, accented letters included, becomes one hyphen; the slug is then
  // cut at 24 characters, just after "the".
  expect(skuFromName(" Crème brûlée (for two), the big one ")).toBe(
    "cr-me-br-l-e-for-two-the-1000",
  );
  expect(skuFromName("!?")).toBe("item-1000");
});

test("low stock needs a count, and dots repeat after seven", () => {
  expect([8, 9, -1, null].map(isLowStock)).toEqual([true, false, true, false]);
  // Place 8 leaves 1 when divided by seven, hence the second tone.
  expect([categoryDotTone(0), categoryDotTone(8)]).toEqual(["primary", "success"]);
});

/**
 * Lets a throw stand after ??; as it returns never, dish() has the type MenuItem without null.
 */
function raise(): never {
  throw new Error("No dish.");
}
