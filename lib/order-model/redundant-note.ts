const normalise = (text: string) =>
  text
    .toLocaleLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, " ")
    .replace(/\bthe\b/g, " ")
    .replace(/\s+/g, " ")
    .trim();

/** Whether an order's free note only repeats the hand-off lines that stand beside it as badges. */
export function isRedundantStructuredNote(note: string, structuredLines: string[]): boolean {
  const known = new Set(structuredLines.map(normalise));
  if (known.has(normalise(note))) return true;
  const pieces = note
    .split(/[·,;|]+/)
    .map(normalise)
    .filter(Boolean);
  return pieces.length > 0 && pieces.every((piece) => known.has(piece));
}
