import type { JsonObject } from "@tamzo/api-client";

const isObject = (value: unknown): value is JsonObject =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export const asObject = (value: unknown): JsonObject => (isObject(value) ? value : {});

export const asRows = (value: unknown): JsonObject[] =>
  Array.isArray(value) ? value.filter(isObject) : [];
