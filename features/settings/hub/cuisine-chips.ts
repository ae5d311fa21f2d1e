import { formatCuisineTag, type SettingsHub } from "../model";

/** The first tags, and at the end that the kitchen is halal, unless they say so. */
export function cuisineChips(
  { cuisineTags, halal }: Pick<SettingsHub, "cuisineTags" | "halal">,
  halalLabel: string,
): string[] {
  const chips = cuisineTags.slice(0, 3).map(formatCuisineTag).filter(Boolean);
  const saysHalal = chips.some((chip) => chip.toLowerCase() === "halal");
  return halal && !saysHalal ? [...chips, halalLabel] : chips;
}
