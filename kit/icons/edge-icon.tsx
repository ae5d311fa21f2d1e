/*
 * Builds its drawings once, when the module loads, and picks one by name. Their own colours show
 * only when the caller passes an empty colour; without a colour, DrawnIcon paints them in the
 * theme's primary.
 */
import { disc, outline } from "./drawing";
import { DrawnIcon, type IconProps } from "./drawn-icon";

export const EDGE_SVG = {
  chefHat: outline("chefHat", 48, "#075E4B"),
  restaurant: outline("shop", 16, "#075E4B"),
  clock: outline("clock", 20, "#D97706"),
  printer: outline("printer", 22, "#075E4B"),
  tablet: outline("tablet", 44, "#3D534A"),
  chevronDown: outline("chevronDown", 14, "#0B1F18"),
  moon: outline("moon", 40, "#075E4B"),
  calendar: outline("calendar", 18, "#075E4B"),
  pulseDot: disc(8, "#059669"),
  arrowLeft: outline("arrowLeft", 20, "#1A2E2A"),
  ellipse: disc(8, "#059669"),
  star: outline("star", 14, "#B68A2E"),
} as const;

export type EdgeIconName = keyof typeof EDGE_SVG;

export const EdgeIcon = ({ name, ...look }: IconProps<EdgeIconName>) => (
  <DrawnIcon drawing={EDGE_SVG[name]} {...look} />
);
