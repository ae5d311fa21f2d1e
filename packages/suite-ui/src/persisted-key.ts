export type SuitePersistedKey = string;

/** The name under which a record is stored on the device, built from its name, version and scope. */
export function suitePersistedKey(...segments: unknown[]): SuitePersistedKey {
  return segments.map(safeSegment).join("_");
}

/** Storage takes few characters: others give way, and a hash keeps the scopes apart. */
function safeSegment(segment: unknown): string {
  const text = String(segment).trim();
  if (/^[A-Za-z0-9._-]{1,96}$/.test(text)) return text;
  const readable = text
    .replace(/[^A-Za-z0-9._-]+/g, "_")
    .replace(/^_+|_+$/g, "")
    .slice(0, 87);
  return `${readable || "value"}.${fnv1a(text).toString(36)}`;
}

/** A short digest that tells texts apart but keeps no secret. */
export function fnv1a(text: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < text.length; i++) {
    hash = Math.imul(hash ^ text.charCodeAt(i), 0x01000193);
  }
  return hash >>> 0;
}
