import type { JsonObject } from "@tamzo/api-client";

const isObject = (value: unknown): value is JsonObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export const asObject = (value: unknown): JsonObject => (isObject(value) ? value : {});

export const asRows = (value: unknown): JsonObject[] =>
  Array.isArray(value) ? value.filter(isObject) : [];

/** What is free in form often comes as the text that the platform keeps of it. */
export const asWritten = (value: unknown) => value && JSON.stringify(value);

/** Trimmed; empty for whatever isn't a text. */
export const text = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** Writes the fields that a call names and keeps what it leaves out. */
export function change(record: JsonObject, body: JsonObject, fields: string[]) {
  for (const field of fields) {
    if (body[field] !== undefined) record[field] = body[field];
  }
}
