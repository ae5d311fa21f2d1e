import { StoreApiError } from "../errors";
import { asJsonObject, type JsonObject, type JsonValue } from "../json";
import { asListOf } from "../records/values";

type Reader<Item> = (row: JsonObject) => Item;

/** Reads an answer that is one record. */
export function recordOf<Item>(read: Reader<Item>) {
  return (answer: JsonValue | undefined): Item => {
    const row = asJsonObject(answer);
    if (!row) throw unreadable();
    return read(row);
  };
}

/** Reads an answer that is a list of records. */
export function listOf<Item>(read: Reader<Item>) {
  return (answer: JsonValue | undefined): Item[] => {
    const list = asListOf(answer, read);
    if (!list) throw unreadable();
    return list;
  };
}

/** Reads the records of a list that comes bare or as the items of a page. */
export function itemsOf<Item = JsonObject>(read: Reader<Item> = asSent) {
  return (answer: JsonValue | undefined): Item[] => {
    const items = asListOf(answer, read);
    if (items) return items;
    const page = asJsonObject(answer);
    if (!page) throw unreadable();
    return asListOf(page.items, read) ?? [];
  };
}

/** Turns the answer that there is no such thing into a value; every other failure stays one. */
export function ifMissing<Value>(value: Value) {
  return (failure: unknown): Value => {
    if (failure instanceof StoreApiError && failure.statusCode === 404) return value;
    throw failure;
  };
}

/** For rows that nobody reshapes: their type says which members the apps read. */
export function asSent<Item>(row: JsonObject): Item {
  return row as Item;
}

/** For a call whose answer is of no use to anybody. */
export function nothing(): void {}

function unreadable() {
  return new StoreApiError("The server's answer can't be read.", 502);
}
