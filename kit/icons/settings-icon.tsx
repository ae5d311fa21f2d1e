/*
 * Maps names to drawings made at load, then lets DrawnIcon size and colour the chosen one. The
 * keys of the map form the type of allowed names, so a new entry can be used at once.
 */
import { disc, outline, ringedDot, stepMarker } from "./drawing";
import { DrawnIcon, type IconProps } from "./drawn-icon";

/**
 * Drawings of several colours need an empty colour to keep them: any other makes the pale and
 * strong parts of currentStep alike, and the white ring of a status dot takes the dot's colour.
 */
export const SETTINGS_SVG = {
  camera: outline("camera", 14, "#0B1F18"),
  pencil: outline("pencil", 18, "#075E4B"),
  pencilSm: outline("pencil", 14, "#075E4B"),
  phone: outline("phone", 14, "#3D534A"),
  mail: outline("mail", 14, "#3D534A"),
  mapPin: outline("mapPin", 14, "#3D534A"),
  chevronRight: outline("chevronRight", 16, "#3D534A"),
  chevronLeft: outline("chevronLeft", 14, "#075E4B"),
  statusDot: disc(8, "#075E4B"),
  plus: outline("plus", 12, "white"),
  moreVertical: outline("moreVertical", 16, "#3D534A"),
  statusDotOnline: ringedDot("#059669"),
  statusDotOffline: ringedDot("#9CA3AF"),
  arrowRight: outline("arrowRight", 10, "#075E4B"),
  check: outline("check", 12, "white"),
  creditCard: outline("creditCard", 24, "#52635E"),
  calendar: outline("calendar", 24, "#52635E"),
  authMail: outline("mail", 18, "#3D534A"),
  authLock: outline("padlock", 18, "#3D534A"),
  authCheck: outline("check", 10, "white"),
  authBiometrics: outline("fingerprint", 28, "#075E4B", { line: 1.6, joins: "round" }),
  onboardingCheck: outline("check", 14, "#15803D"),
  currentStep: stepMarker("#FEF3C7", "#D97706"),
} as const;

export type SettingsIconName = keyof typeof SETTINGS_SVG;

export const SettingsIcon = ({ name, ...look }: IconProps<SettingsIconName>) => (
  <DrawnIcon drawing={SETTINGS_SVG[name]} {...look} />
);
