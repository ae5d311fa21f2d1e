/** Colours: every value is #RRGGBB, except the see-through `overlay`. */
export const suiteLightColors = {
  primary: "#075E4B",
  primaryPressed: "#053F33",
  primaryTint: "#C8EBD9",
  primarySurface: "#D7F0E4",
  actionSecondary: "#E6F0EC",
  ink: "#0B1F18",
  inkSecondary: "#244036",
  inkMuted: "#3D534A",
  inkSubtle: "#566F64",
  deepForest: "#021C18",
  canvas: "#F2FAF6",
  card: "#FFFFFF",
  controlBorder: "#718C81",
  inverse: "#042F26",
  gold: "#B68A2E",
  goldText: "#85600F",
  goldSoft: "#F4E7C3",
  coral: "#BE123C",
  allergenSurface: "#FFF5F5",
  border: "#C8EBD9",
  success: "#059669",
  successText: "#047857",
  successSurface: "#ECFDF5",
  warning: "#D97706",
  warningText: "#9A5300",
  warningSurface: "#FEF3C7",
  danger: "#DC2626",
  dangerText: "#B91C1C",
  dangerSurface: "#FEF2F2",
  onPrimary: "#FFFFFF",
  onDark: "#FFFFFF",
  overlay: "rgba(11, 31, 24, 0.52)",
  skeleton: "#F0F5F2",
  skeletonStrong: "#E0EBE5",
  skeletonMedia: "#D4E0DB",
  skeletonMap: "#E2EDE8",
};

/**
 * The light palette sets the shape: a name added there has to be given in `suiteDarkColors` too,
 * or that no longer compiles. The values widen to `string`, which lets the dark palette hold other
 * colours.
 */
export type SuiteColors = typeof suiteLightColors;
export type SuiteColorName = keyof SuiteColors;

export const suiteDarkColors: SuiteColors = {
  primary: "#67C3A3",
  primaryPressed: "#48A181",
  primaryTint: "#1C2A24",
  primarySurface: "#173F30",
  actionSecondary: "#151F1B",
  ink: "#F4F1E9",
  inkSecondary: "#D6DBD6",
  inkMuted: "#B4B9B5",
  inkSubtle: "#9FA7A2",
  deepForest: "#021C18",
  canvas: "#0D1512",
  card: "#151F1B",
  controlBorder: "#718C81",
  inverse: "#F4F1E9",
  gold: "#E5C46F",
  goldText: "#E5C46F",
  goldSoft: "#4A3515",
  coral: "#E9A2AA",
  allergenSurface: "#3A1E24",
  border: "#2A3731",
  success: "#95D5B8",
  successText: "#95D5B8",
  successSurface: "#173F30",
  warning: "#E5C46F",
  warningText: "#E5C46F",
  warningSurface: "#4A3515",
  danger: "#E9A2AA",
  dangerText: "#E9A2AA",
  dangerSurface: "#4A1920",
  onPrimary: "#0D1512",
  onDark: "#FFFFFF",
  overlay: "rgba(0, 0, 0, 0.64)",
  skeleton: "#1A2420",
  skeletonStrong: "#26332D",
  skeletonMedia: "#2A3731",
  skeletonMap: "#1C2A24",
};

/** `page` is the gutter beside a screen's content; each window sets its own. */
export const suiteSpace = {
  0: 0,
  2: 2,
  4: 4,
  8: 8,
  12: 12,
  16: 16,
  20: 20,
  24: 24,
  32: 32,
  40: 40,
  48: 48,
  page: 16,
};

/**
 * The 9999 of `pill` and `avatar` is far more than half the side of a control, so the ends come
 * out fully round whatever the height.
 */
export const suiteRadius = {
  sm: 4,
  md: 8,
  lg: 12,
  xl: 14,
  xxl: 18,
  card: 14,
  field: 12,
  button: 12,
  pill: 9999,
  chip: 20,
  avatar: 9999,
};

/** Least heights of controls; `touch` is the least side of anything that can be pressed. */
export const suiteControl = {
  buttonLg: 48,
  buttonMd: 46,
  buttonSm: 44,
  field: 48,
  iconButton: 44,
  tabBar: 72,
  header: 52,
  touch: 44,
  statusBar: 44,
};

/**
 * In each variant `line` is greater than `size`, which leaves room between lines; a change to one
 * needs a look at the other. A negative `letter` draws the letters together, as in the display and
 * heading variants.
 */
export const suiteType = {
  displayLg: { size: 28, line: 34, letter: -0.65 },
  displayMd: { size: 22, line: 28, letter: -0.35 },
  displaySm: { size: 19, line: 24, letter: -0.25 },
  headingLg: { size: 20, line: 26, letter: -0.2 },
  heading: { size: 18, line: 24, letter: -0.2 },
  title: { size: 17, line: 22, letter: -0.15 },
  body: { size: 14, line: 20, letter: 0 },
  bodyLg: { size: 15, line: 22, letter: 0 },
  label: { size: 12, line: 16, letter: 0.2 },
  overline: { size: 11, line: 14, letter: 0.6 },
  caption: { size: 12, line: 16, letter: 0.1 },
  button: { size: 15, line: 20, letter: 0.12 },
  price: { size: 17, line: 22, letter: -0.16 },
  priceLg: { size: 22, line: 28, letter: -0.25 },
  tab: { size: 11, line: 14, letter: 0.08 },
};

export type SuiteTypeVariant = keyof typeof suiteType;
export type SuiteTypeStyle = { size: number; line: number; letter: number };

/**
 * The fields carry React Native's own names, so a shadow can be put straight into a style, as
 * `ToastCard` does with `shadow.float`.
 */
export type SuiteShadowStyle = {
  shadowColor: string;
  shadowOpacity: number;
  shadowRadius: number;
  shadowOffset: { width: number; height: number };
  /**
   * Android draws its shadow from this and also orders overlapping views by it, so a higher value
   * can lift a view above its siblings.
   */
  elevation: number;
};

/**
 * Naming the three keys here makes the light and the dark set answer to the same names, so a
 * component can read either without a check.
 */
type SuiteShadows = Record<"card" | "float" | "tabBar", SuiteShadowStyle>;

/**
 * These calls run while the module loads, before the line where `shadow` stands. That works
 * because a function declaration is hoisted; as a `const` arrow function it would throw here.
 */
export const suiteShadow: SuiteShadows = {
  card: shadow("#042F26", 0.055, 9, 3, 2),
  float: shadow("#042F26", 0.11, 16, 6, 5),
  tabBar: shadow("#042F26", 0.06, 10, -2, 8),
};

/**
 * Dark surfaces hide a faint shadow, so these are black and stronger: `card` has an opacity of
 * 0.24 here against 0.055 in the light set.
 */
export const suiteDarkShadow: SuiteShadows = {
  card: shadow("#000000", 0.24, 11, 4, 3),
  float: shadow("#000000", 0.36, 18, 7, 7),
  tabBar: shadow("#000000", 0.42, 12, -2, 9),
};

export const suiteMotion = {
  pressScale: 0.985,
  pressMs: 80,
  enterHeroMs: 300,
  enterCopyMs: 220,
  staggerMs: 48,
  enterRisePx: 8,
  swapMs: 240,
  swapSlidePx: 14,
  kenBurnsMs: 7000,
  kenBurnsScale: 1.06,
  breatheMs: 2400,
  breatheScale: 1.04,
  reduceFadeMs: 160,
  revealDelayMs: 80,
  stackMs: 280,
  tabMs: 180,
};

/** `scale` and `iconScale` are for components to apply; the other tokens are scaled already. */
export const suiteDensity = { compact: false, scale: 1, iconScale: 1 };

/** The names under which the faces are loaded. */
export const suiteFonts = {
  display: "Fraunces_700Bold",
  displayItalic: "Fraunces_700Bold_Italic",
  displaySemi: "Fraunces_600SemiBold",
  displaySemiItalic: "Fraunces_600SemiBold_Italic",
  displayBlack: "Fraunces_900Black",
  body: "PlusJakartaSans_400Regular",
  bodyItalic: "PlusJakartaSans_400Regular_Italic",
  bodyMedium: "PlusJakartaSans_500Medium",
  bodySemi: "PlusJakartaSans_600SemiBold",
  bodyBold: "PlusJakartaSans_700Bold",
  bodyExtra: "PlusJakartaSans_800ExtraBold",
};

/**
 * This is the default of `SuiteThemeContext`, so components without a provider get the light
 * theme. `themeForWindow` remembers its result by the identity of the theme object, so a theme
 * should be built once and kept: a new copy on each render would be fitted anew each time.
 */
export const suiteTheme = {
  colors: suiteLightColors,
  space: suiteSpace,
  radius: suiteRadius,
  control: suiteControl,
  type: suiteType,
  shadow: suiteShadow,
  motion: suiteMotion,
  density: suiteDensity,
  fonts: suiteFonts,
};

export type SuiteTheme = typeof suiteTheme;

/**
 * The spread is shallow: only colours and shadows differ, while space, type and the rest are the
 * very objects that `suiteTheme` holds. Writing to one of those would change both themes.
 */
export const suiteDarkTheme: SuiteTheme = {
  ...suiteTheme,
  colors: suiteDarkColors,
  shadow: suiteDarkShadow,
};

/**
 * One palette for the whole module, light until `setSuiteStaticColors` is called. The getters of
 * `suiteColors` read this variable at each access, so they follow when it is reassigned.
 */
let staticColors = suiteLightColors;

/**
 * Only later reads of `suiteColors` see the new palette. Nothing is drawn again, and a string
 * already taken from it, such as one in a style sheet made at load, stays as it was.
 */
export function setSuiteStaticColors(colors: SuiteColors) {
  staticColors = colors;
}

/** The palette of the theme in use, for code outside components. */
export const suiteColors: Readonly<SuiteColors> = Object.defineProperties(
  {} as SuiteColors,
  Object.fromEntries(
    (Object.keys(suiteLightColors) as SuiteColorName[]).map((name) => [
      name,
      { enumerable: true, get: () => staticColors[name] },
    ]),
  ),
);

/** A #RRGGBB colour made see-through; any other form of colour comes back as it is. */
export function suiteColorAlpha(color: string, alpha: number): string {
  // Only six digits pass, in either case. `#FFF`, an `rgba()` text and a colour that already has
  // its two alpha digits come back unchanged, so a second call doesn't add another pair.
  if (!/^#[0-9a-f]{6}$/i.test(color)) return color;
  // Clamping comes before scaling so that the level stays within 0 to 255 and fits two hex digits:
  // 7 becomes 1 and then 255, and -1 becomes 0.
  const level = Math.round(Math.min(1, Math.max(0, alpha)) * 255);
  // Low levels need the leading zero: an alpha of 0.01 gives 2.55, rounded to 3, and is written
  // `03`. Without it the colour would have seven digits, which is no valid form.
  return color + level.toString(16).padStart(2, "0");
}

function shadow(
  shadowColor: string,
  shadowOpacity: number,
  shadowRadius: number,
  offsetDown: number,
  elevation: number,
): SuiteShadowStyle {
  // The shadow falls straight down, as the width is 0. A negative `offsetDown` casts it upwards,
  // as the -2 of `tabBar` does for a bar at the lower edge.
  return {
    shadowColor,
    shadowOpacity,
    shadowRadius,
    shadowOffset: { width: 0, height: offsetDown },
    elevation,
  };
}
