/*
 * Pins how values of uncertain type from a server are read as lists, records, flags and texts, and
 * what counts as absent.
 */
import { asStringArray, filledText, readFlag, readJsonObject, readText } from "./json";

test.each([
  [
    ["Vegan", " ", null, " Thai "],
    ["Vegan", "null", "Thai"],
  ],
  ['["Vegan", " Thai "]', ["Vegan", "Thai"]],
  ["Vegan, Thai,, ", ["Vegan", "Thai"]],
  ["17", ["17"]],
  [{ tag: "Vegan" }, []],
])("%j holds the texts %j", (value, texts) => {
  // A null inside a list becomes the text "null", since String runs before blanks are dropped.
  // "17" parses as JSON but is no list, so it stays one text.
  expect(asStringArray(value)).toEqual(texts);
});

test.each([
  [{ mon: [] }, { mon: [] }],
  ['{"mon":[]}', { mon: [] }],
  ["[1]", undefined],
  ['{"mon":', undefined],
  [17, undefined],
])("%j is the record %j", (value, record) => {
  expect(readJsonObject(value)).toEqual(record);
});

test.each([
  [true, true],
  [1, true],
  ["True", true],
  [0, false],
  [" false ", false],
  ["0", false],
  [null, undefined],
  ["", undefined],
  ["closed", undefined],
])("%j says %j", (value, flag) => {
  // undefined must stay apart from false: takesOrders counts it as open.
  expect(readFlag(value)).toBe(flag);
});

test.each([
  [" Canal Street ", "Canal Street", "Canal Street"],
  [4242, "4242", undefined],
  [" ", "", undefined],
  [null, "", undefined],
  [{ en: "Canal Street" }, "", undefined],
])("%j reads as %j, and as a text alone it is %j", (value, read, text) => {
  expect(readText(value)).toBe(read);
  expect(filledText(value)).toBe(text);
});
