/*
 * Derives a layout from the size of a window, and from that layout a theme that fits it.
 * `resolveSuiteLayout` settles the flags first and the gutter and widths after them; its
 * `isCompact` and `pageGutter` then steer `resolveSuiteResponsiveTheme`. Compact sizes come from
 * fixed tables, whereas icons are multiplied by the factor in the theme's density. The functions
 * are pure and leave the theme they are given unchanged.
 */
import type { SuiteTheme, SuiteTypeVariant } from "../theme/tokens";

export const SUITE_TABLET_MIN_EDGE = 600;
export const SUITE_WIDE_TABLET_WIDTH = 900;
export const SUITE_COMPACT_PHONE_WIDTH = 380;
export const SUITE_COMPACT_LANDSCAPE_HEIGHT = 430;
export const SUITE_COMPACT_DENSITY_SCALE = 0.9;
export const SUITE_COMPACT_ICON_SCALE = 0.9;

export type SuiteLayout = {
  width: number;
  height: number;
  isTablet: boolean;
  isLandscape: boolean;
  isWide: boolean;
  isCompact: boolean;
  pageGutter: number;
  tabBarPosition: "left" | "bottom";
  tabBarWidth: number;
  overlayMaxWidth: number;
  /** Absent where content may take the whole width. */
  contentMaxWidth?: number;
};

export function resolveSuiteLayout(width: number, height: number): SuiteLayout {
  // The shorter edge decides, so turning a device does not make a tablet a phone: 600 × 899 and
  // 899 × 600 are both tablets.
  const isTablet = Math.min(width, height) >= SUITE_TABLET_MIN_EDGE;
  const isLandscape = width > height;
  const isWide = isTablet && width >= SUITE_WIDE_TABLET_WIDTH;
  const isWidePhone = !isTablet && isLandscape && width >= 700;
  // A window of 891 × 411 has a ratio of about 2.17 and is short; 500 × 400 has 1.25 and is not,
  // though it is low. A height of 0 counts as 1 in the division.
  const isShort =
    isLandscape && height < SUITE_COMPACT_LANDSCAPE_HEIGHT && width / Math.max(1, height) >= 1.5;
  const isCompact = !isTablet && (width < SUITE_COMPACT_PHONE_WIDTH || isShort);

  const layout: SuiteLayout = {
    width,
    height,
    isTablet,
    isLandscape,
    isWide,
    isCompact,
    pageGutter: isTablet ? 28 : isCompact ? 12 : 16,
    tabBarPosition: isTablet && isLandscape ? "left" : "bottom",
    tabBarWidth: 112,
    overlayMaxWidth: isTablet || isWidePhone ? 640 : width,
  };
  if (isWidePhone) layout.pageGutter = isCompact ? 20 : 24;
  if (isTablet || isWidePhone) layout.contentMaxWidth = 720;
  // Must come last, as it overrides the tablet values: 1280 × 800 first gets a gutter of 28 and a
  // limit of 720, then 48 and 1200.
  if (isWide) {
    layout.pageGutter = 48;
    layout.contentMaxWidth = 1200;
  }
  return layout;
}

/** The theme as a window needs it; the very same record when nothing differs. */
export function resolveSuiteResponsiveTheme(
  theme: SuiteTheme,
  { isCompact, pageGutter }: Pick<SuiteLayout, "isCompact" | "pageGutter">,
): SuiteTheme {
  if (!isCompact) {
    // A fresh copy would look like a changed theme to whoever compares by identity.
    if (theme.space.page === pageGutter) return theme;
    return { ...theme, space: { ...theme.space, page: pageGutter } };
  }
  // The compact tables are spread after the theme's own values, so they replace just the keys they
  // name.
  return {
    ...theme,
    density: {
      compact: true,
      scale: SUITE_COMPACT_DENSITY_SCALE,
      iconScale: SUITE_COMPACT_ICON_SCALE,
    },
    space: { ...theme.space, ...compactSpace, page: pageGutter },
    radius: { ...theme.radius, ...compactRadius },
    control: { ...theme.control, ...compactControl },
    type: compactType(theme.type),
  };
}

export function resolveSuiteIconSize(size: number, theme: SuiteTheme): number {
  return Math.max(1, Math.round(size * theme.density.iconScale));
}

/** Before API level 29 the system reports no inset for its navigation bar, which is 48 high. */
export function resolveSuiteNavigationInset({
  safeAreaBottom,
  platform,
  androidApiLevel,
}: {
  safeAreaBottom: number;
  platform: string;
  androidApiLevel?: number | string;
}): number {
  if (safeAreaBottom > 0 || platform !== "android") return safeAreaBottom;
  // `parseFloat` turns a missing level into NaN, and since NaN is not below 29 the result is 0.
  return Number.parseFloat(String(androidApiLevel)) < 29 ? 48 : 0;
}

/**
 * Keyed by the base size, so code that asks for `space[16]` gets 14 without knowing of the
 * density.
 */
const compactSpace = { 8: 7, 12: 10, 16: 14, 20: 17, 24: 20, 32: 27, 40: 34, 48: 40 };

const compactRadius = {
  md: 7,
  lg: 11,
  xl: 13,
  xxl: 16,
  card: 12,
  field: 11,
  button: 11,
  chip: 18,
};

const compactControl = {
  buttonLg: 44,
  buttonMd: 44,
  buttonSm: 44,
  field: 44,
  iconButton: 44,
  tabBar: 64,
  header: 48,
  touch: 44,
};

/** Size and line height; the letter spacing stays. */
const compactTypeSizes: Record<SuiteTypeVariant, [size: number, line: number]> = {
  displayLg: [26, 31],
  displayMd: [20, 25],
  displaySm: [18, 22],
  headingLg: [18, 23],
  heading: [17, 22],
  title: [16, 20],
  body: [13, 18],
  bodyLg: [14, 20],
  label: [11, 15],
  overline: [10, 13],
  caption: [11, 15],
  button: [14, 18],
  price: [16, 20],
  priceLg: [20, 25],
  tab: [10, 13],
};

function compactType(type: SuiteTheme["type"]): SuiteTheme["type"] {
  const compact = { ...type };
  for (const variant of Object.keys(compactTypeSizes) as SuiteTypeVariant[]) {
    const [size, line] = compactTypeSizes[variant];
    // A new record for the variant; writing into the old one would change the base theme, as the
    // copy above is shallow.
    compact[variant] = { ...type[variant], size, line };
  }
  return compact;
}
