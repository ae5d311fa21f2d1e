import { asJsonObject, type JsonObject, type JsonValue } from "../json";

/** A text as it is, a number or a flag in words. */
export function asText(value: unknown): string | undefined {
  if (typeof value === "string") return value;
  return typeof value === "number" || typeof value === "boolean" ? String(value) : undefined;
}

/** The text, unless it is blank; spaces around it stay. */
export function asFilledText(value: unknown): string | undefined {
  const text = asText(value);
  return text?.trim() ? text : undefined;
}

/** Trimmed; undefined when nothing is left. */
export function asTrimmedText(value: unknown): string | undefined {
  return asText(value)?.trim() || undefined;
}

export function asTextOrEmpty(value: unknown): string {
  return asText(value) ?? "";
}

export function asTexts(value: unknown): string[] | undefined {
  return Array.isArray(value) ? value.flatMap((entry) => asText(entry) ?? []) : undefined;
}

/** NaN for what is there but is no number, so that a reader can tell it from a missing one. */
export function asNumber(value: unknown): number | undefined {
  return value === undefined || value === null ? undefined : Number(value);
}

export function asFiniteNumber(value: unknown): number | undefined {
  const number = value === "" ? undefined : asNumber(value);
  return Number.isFinite(number) ? number : undefined;
}

/** Some services write their flags as 0 and 1. */
export function isTrueOrOne(value: unknown): boolean {
  return value === true || value === 1;
}

export function parseJson(text: string): JsonValue | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Reads each entry that is an object; undefined when the value is no list. */
export function asListOf<Entry>(
  value: unknown,
  read: (entry: JsonObject) => Entry,
): Entry[] | undefined {
  if (!Array.isArray(value)) return undefined;
  return value.filter((entry) => asJsonObject(entry)).map(read);
}

/** Leaves members without a value out, so that a record laid over another hides nothing. */
export function compact<Members extends object>(members: Members): Members {
  const record = {} as Members;
  for (const key in members) {
    if (members[key] !== undefined) record[key] = members[key];
  }
  return record;
}
