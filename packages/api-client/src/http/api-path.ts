import { StoreApiError } from "../errors";

/** An address below the API base, or why there is none: the call then fails with it, unsent. */
export type ApiPath = string | StoreApiError;

/**
 * Writes an address with each value as one percent-encoded segment. "." and ".." survive that
 * encoding and would be folded away on the road, so that a call would reach another address.
 */
export function apiPath(texts: TemplateStringsArray, ...values: (string | number)[]): ApiPath {
  if (values.some((value) => value === "." || value === "..")) {
    return new StoreApiError("Invalid path value.", 422);
  }
  return texts.reduce(
    (path, text, index) => path + encodeURIComponent(String(values[index - 1])) + text,
  );
}

/** The address itself, thrown instead where there is none. */
export function addressOf(path: ApiPath): string {
  if (typeof path !== "string") throw path;
  return path;
}

export type QueryValues = Record<string, string | number | boolean | null | undefined>;

/**
 * Appends the values that are present, in their order. An empty text counts as absent, except for
 * the one that `mayBeEmpty` names.
 */
export function withQuery(path: ApiPath, values: QueryValues, mayBeEmpty?: string): ApiPath {
  if (typeof path !== "string") return path;
  const query = new URLSearchParams();
  for (const [key, value] of Object.entries(values)) {
    if (value == null || (value === "" && key !== mayBeEmpty)) continue;
    query.append(key, String(value));
  }
  return query.size > 0 ? `${path}?${query}` : path;
}
