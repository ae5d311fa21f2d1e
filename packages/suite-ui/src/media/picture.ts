import type { ImageProps } from "expo-image";

type Source = ImageProps["source"];

/** What a source comes down to. A picture without an address comes with the app, or is missing. */
export type Picture = { key: string; uri?: string; isMissing: boolean };

export function readPicture(source: Source): Picture {
  const uri = sourceUriFrom(source);
  if (uri) return { key: uri, uri, isMissing: false };
  if (typeof source === "number") return { key: String(source), isMissing: false };
  const isMissing = typeof source === "string" || !source || asList(source).length === 0;
  return { key: isMissing ? "missing-image" : "local-image", isMissing };
}

export const sourceUriFrom = (source: Source) => asList(source).map(addressOf).find(Boolean);

/** The toolkit shows any one of several, so those without an address have to go. */
export function withAddress(source: Source): Source {
  if (typeof source === "string") return source.trim();
  return Array.isArray(source) ? (source.filter(addressOf) as Source) : source;
}

const asList = (source: Source): readonly unknown[] => (Array.isArray(source) ? source : [source]);

function addressOf(entry: unknown): string | undefined {
  if (typeof entry === "string") return entry.trim();
  if (typeof entry !== "object" || entry === null || !("uri" in entry)) return undefined;
  return typeof entry.uri === "string" ? entry.uri.trim() : undefined;
}
