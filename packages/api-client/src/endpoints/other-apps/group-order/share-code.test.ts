/*
 * Checks that a cart survives the trip into a share code and back, that odd codes are read
 * leniently or rejected as null, and that live codes and join addresses are recognised and built
 * correctly.
 */
import { groupOrderJoinUrl, isLiveGroupCode } from "./join-address";
import { createGroupOrderShare, getGroupOrderShare } from "./share-code";

/**
 * Uses plain Base64 without the address-friendly letters, so these tests also show that the reader
 * accepts that form.
 */
const code = (payload: unknown) => btoa(JSON.stringify(payload));

test("whoever gets the code finds the same cart", () => {
  // The lines hold edge cases: a quantity of 0 that must become 1, modifiers without usable ids,
  // text beyond Latin-1, and a last line without a seller that must vanish.
  const lines = [
    {
      sellerTenantId: "bistro",
      sku: "PHO",
      quantity: 0,
      title: "Phở – ½",
      branchId: 12,
      modifiers: [{ id: 7 }, { id: null }, {}],
    },
    { sellerTenantId: "bistro", sku: "TEA", quantity: 2, notes: "??>>~~", modifiers: [{}] },
    { sku: "GONE" },
  ];
  const options = { restaurantName: "Bistro", deadlineMins: 15, splitMode: "even" };
  const share = createGroupOrderShare(lines, "Ana", options);
  expect(share).toMatchObject({
    hostLabel: "Ana",
    ...options,
    items: [
      { sku: "PHO", quantity: 1, title: "Phở – ½", branchId: 12, modifierIds: [7] },
      { sku: "TEA", quantity: 2, notes: "??>>~~" },
    ],
  });
  // No usable id means no field at all, not an empty list.
  expect(share.items[1]).not.toHaveProperty("modifierIds");
  expect(share.code).toMatch(/^[\w-]+$/);
  const read = getGroupOrderShare(share.code);
  // createdAt is taken from the clock at each reading and isn't in the code, so it is left out of
  // the comparison.
  expect(read).toEqual({ ...share, createdAt: read?.createdAt });
  expect(() => createGroupOrderShare([], "Ana")).toThrow("Cart is empty");
});

test("a foreign code is read as far as it makes sense", () => {
  // The null item is dropped, "many" falls back to 1, "7" is read as a number and "x" is skipped.
  // The deadline "15" is text and therefore ignored.
  const items = [null, { s: "bistro", k: "TEA", q: "many", m: ["7", "x"] }];
  expect(getGroupOrderShare(code({ v: 1, d: "15", i: items }))).toEqual({
    code: expect.any(String),
    createdAt: expect.any(Number),
    items: [{ sellerTenantId: "bistro", sku: "TEA", quantity: 1, modifierIds: [7] }],
  });
});

// The cases fail at different steps: address decoding, JSON parsing, the version check and the
// check for items.
test.each([
  ["nothing", undefined],
  ["a live code", "ABC234"],
  ["a broken address", "%E0%A4%A"],
  ["another version", code({ v: 2, i: [{}] })],
  ["an empty cart", code({ v: 1, i: [] })],
])("%s is no shared cart", (_, text) => {
  expect(getGroupOrderShare(text)).toBeNull();
});

// Blanks around the code and lower case are accepted; the letters O and I, the digits 0 and 1 and
// a seventh character are not.
test.each([
  [" abc234 ", true],
  ["ABCO23", false],
  ["ABCI23", false],
  ["ABC023", false],
  ["ABC123", false],
  ["ABC2345", false],
])("%p is a live code: %p", (text, isLive) => {
  expect(isLiveGroupCode(text)).toBe(isLive);
});

test("others join under an address of the web site", () => {
  expect(groupOrderJoinUrl("https://tamzo.example//", "", " a/b ")).toBe(
    "https://tamzo.example/en/cart/join/a%2Fb",
  );
});
