import { asJsonObject, type JsonObject, parseJson } from "@tamzo/api-client";

/** Servers send some records as objects and some as the JSON text of one. */
export const readJsonObject = (value: unknown): JsonObject | undefined =>
  asJsonObject(typeof value === "string" ? parseJson(value) : value);

/** The filled texts of a list, of a JSON list, or of a text with commas. */
export function asStringArray(value: unknown): string[] {
  if (Array.isArray(value)) return value.map((item) => String(item).trim()).filter(Boolean);
  if (typeof value !== "string" || !value.trim()) return [];
  const parsed = parseJson(value);
  if (parsed === undefined) return asStringArray(value.split(","));
  return Array.isArray(parsed) ? asStringArray(parsed) : [value.trim()];
}

/** Numbers may come as texts; undefined for what spells none. */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === "object" && value !== null ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : undefined;
}

/** Names, phone numbers and ids may come as texts or numbers; trimmed, and "" for what is neither. */
export const readText = (value: unknown): string =>
  typeof value === "string" || typeof value === "number" ? String(value).trim() : "";

/** A text alone, trimmed; undefined for a blank one and for whatever else, even a number. */
export const filledText = (value: unknown): string | undefined =>
  (typeof value === "string" && value.trim()) || undefined;

/** Some servers write a flag as 0 or as the text "false"; undefined for what says neither. */
export function readFlag(value: unknown): boolean | undefined {
  if (typeof value === "boolean") return value;
  const word = typeof value === "string" ? value.trim().toLowerCase() : value;
  if (word === "true" || word === "1" || word === 1) return true;
  if (word === "false" || word === "0" || word === 0) return false;
  return undefined;
}
