/** A stock keeping unit that no other dish has, and that still tells which one it is. */
export function skuFromName(name: string): string {
  const slug = name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "")
    .slice(0, 24);
  return `${slug || "item"}-${Date.now().toString(36)}`;
}
