import type { JsonObject, JsonValue } from "../json";

type MemberReader = (value: JsonValue | undefined, row: JsonObject) => unknown;
type MemberReaders = Record<string, MemberReader>;

/** A member whose reader may find nothing is optional. */
type OptionalNames<Readers extends MemberReaders> = {
  [Name in keyof Readers]: undefined extends ReturnType<Readers[Name]> ? Name : never;
}[keyof Readers];

type Read<Readers extends MemberReaders, Name extends keyof Readers> = Exclude<
  ReturnType<Readers[Name]>,
  undefined
>;

type RecordOf<Readers extends MemberReaders> = {
  [Name in Exclude<keyof Readers, OptionalNames<Readers>>]: Read<Readers, Name>;
} & { [Name in OptionalNames<Readers>]?: Read<Readers, Name> };

/**
 * A reader of rows as the server sends them: each member comes from the row's member of the same
 * name, and one for which nothing is found is left out.
 */
export function recordReader<Readers extends MemberReaders>(readers: Readers) {
  const members = Object.entries(readers);
  return (row: JsonObject): RecordOf<Readers> => {
    const record: Record<string, unknown> = {};
    for (const [name, read] of members) {
      const value = read(row[name], row);
      if (value !== undefined) record[name] = value;
    }
    return record as RecordOf<Readers>;
  };
}
