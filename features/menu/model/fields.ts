import { asJsonObject, type JsonObject, parseJson } from "@tamzo/api-client";
import { filledText, readText } from "@/lib/json";
import { ALLERGEN_IDS } from "./vocabulary";

/** The objects of a list; nothing for what is no list. */
export const rowsOf = (value: unknown): JsonObject[] =>
  Array.isArray(value) ? value.map(asJsonObject).filter((row) => row !== undefined) : [];

/** The catalogue writes numbers as such or as texts. Null for what is none. */
export function asNumber(value: unknown): number | null {
  if (value === undefined || value === null || value === "") return null;
  const number = Number(value);
  return Number.isFinite(number) ? number : null;
}

export function asId(value: unknown): number | null {
  const number = asNumber(value);
  return number === null ? null : Math.trunc(number);
}

export const asText = (value: unknown): string | null =>
  value === undefined || value === null ? null : String(value);

/** A name is a text, or one for each language; the English one counts first. */
export function localizedName(value: unknown, fallback = ""): string {
  const languages = asJsonObject(value);
  if (!languages) return filledText(value) ?? fallback;
  return [languages.en, ...Object.values(languages)].map(filledText).find(Boolean) ?? fallback;
}

export const parseDietaryTags = (value: unknown): string[] => textsOf(value).map(asTag);

export function parseAllergens(value: unknown): string[] {
  const known: readonly string[] = ALLERGEN_IDS;
  return parseDietaryTags(value).filter((tag) => known.includes(tag));
}

/** For an editor: what it has no chip for goes back to the platform as it was read. */
export const parseTagsToEdit = (value: unknown, chips: readonly string[]): string[] =>
  textsOf(value).map((text) => (chips.includes(asTag(text)) ? asTag(text) : text));

const asTag = (text: string) => text.toUpperCase().replace(/[\s-]+/g, "_");

const textsOf = (value: unknown) => listOf(value).map(readText).filter(Boolean);

/** A list, the JSON text of one, or a text with separators. */
function listOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  if (typeof value !== "string") return [];
  const list = value.trim().startsWith("[") ? parseJson(value) : undefined;
  return Array.isArray(list) ? list : value.split(/[,|]/);
}
