/** The letters that stand for a name. */
export function monogram(name: string): string {
  const words = name.split(/\s+/).filter(Boolean);
  // Spread, a text falls into whole characters; by index it could cut an emoji in two.
  const letters =
    words.length > 1
      ? [words[0], words[words.length - 1]].map((word) => [...(word ?? "")][0])
      : [...(words[0] ?? "")].slice(0, 2);
  return letters.join("").toLocaleUpperCase() || "•";
}
