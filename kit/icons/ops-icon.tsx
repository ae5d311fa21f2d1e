/*
 * Builds a set of drawings at load and hands the named one to DrawnIcon, which recolours it unless
 * the colour is an empty string. Entries that differ only in colour, such as trendingUp and
 * trendingUpGold, therefore look the same once recoloured.
 */
import { area, outline, solid } from "./drawing";
import { DrawnIcon, type IconProps } from "./drawn-icon";

/**
 * The size given here also sets the line's weight: at 10 the scale is 10 / 24, so a line of 1 is
 * written as 2.4 and comes out 1 unit wide. The radius areas keep their opacity when recoloured,
 * and their edge stays inside the box: 60 with a line of 1 gives a radius of 29.5.
 */
export const OPS_SVG = {
  search: outline("search", 16, "#075E4B"),
  alertTriangle: outline("alertTriangle", 14, "#BE123C"),
  phone: outline("phone", 18, "white"),
  bookOpen: outline("bookOpen", 18, "#075E4B"),
  chevronLeft: outline("chevronLeft", 16, "#14221D"),
  chevronRight: outline("chevronRight", 16, "#8DA29A"),
  chevronDown: outline("chevronDown", 12, "#075E4B"),
  messageCircle: outline("messageCircle", 14, "#244036"),
  calendar: outline("calendar", 14, "#4F625B"),
  users: outline("users", 14, "#4F625B"),
  plus: outline("plus", 16, "#075E4B"),
  pinArrow: solid(8.66026, 4.5, "M4.33013 0 8.66026 4.5H0Z", "#075E4B"),
  radius1: area(60, "#075E4B", 0.2, 1),
  radius2: area(120, "#075E4B", 0.15, 1.5),
  chatPhone: outline("phone", 18, "#075E4B"),
  moreVertical: outline("moreVertical", 18, "#5F746F"),
  checkCheck: outline("checkCheck", 12, "#CDE8DF"),
  chatPlus: outline("plus", 20, "#5F746F"),
  smile: outline("smile", 18, "#5F746F"),
  send: outline("send", 18, "white"),
  trendingUp: outline("trendingUp", 10, "#075E4B"),
  trendingUpGold: outline("trendingUp", 10, "#B68A2E"),
  checkCircle: outline("checkCircle", 10, "#075E4B"),
  alarmClock: outline("alarmClock", 18, "#075E4B"),
  award: outline("award", 18, "#075E4B"),
  walletCards: outline("wallet", 18, "#B68A2E"),
  truck: outline("truck", 16, "#075E4B"),
  bell: outline("bell", 32, "#075E4B"),
  volume2: outline("speaker", 16, "#D7F0E4"),
  filter: outline("filter", 16, "#0B1F18"),
  download: outline("download", 16, "#075E4B"),
  arrowLeft: outline("arrowLeft", 16, "#0B1F18"),
} as const;

export type OpsIconName = keyof typeof OPS_SVG;

export const OpsIcon = ({ name, ...look }: IconProps<OpsIconName>) => (
  <DrawnIcon drawing={OPS_SVG[name]} {...look} />
);
