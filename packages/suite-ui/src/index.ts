export {
  resolveSuiteIconSize,
  resolveSuiteLayout,
  resolveSuiteNavigationInset,
  resolveSuiteResponsiveTheme,
  SUITE_COMPACT_DENSITY_SCALE,
  SUITE_COMPACT_ICON_SCALE,
  SUITE_COMPACT_LANDSCAPE_HEIGHT,
  SUITE_COMPACT_PHONE_WIDTH,
  SUITE_TABLET_MIN_EDGE,
  SUITE_WIDE_TABLET_WIDTH,
  type SuiteLayout,
} from "./layout/layout";
export { suiteSafeAreaMetrics } from "./layout/suite-safe-area-metrics";
export { useSuiteLayout } from "./layout/use-suite-layout";
export { useSuiteNavigationInset } from "./layout/use-suite-navigation-inset";
export { fnv1a, type SuitePersistedKey, suitePersistedKey } from "./persisted-key";
export { SuitePressable, type SuitePressableProps } from "./pressable/suite-pressable";
export { useSuiteAppActive } from "./signals/app-active";
export { type SuiteHapticKind, suiteHaptic } from "./signals/haptics";
export { useSuiteReduceMotion } from "./signals/reduce-motion";
export type { SuiteGlyphName } from "./text/glyph-paths";
export { SuiteEmptyGlyph, type SuiteEmptyGlyphProps } from "./text/suite-empty-glyph";
export { SuiteGlyph, type SuiteGlyphProps } from "./text/suite-glyph";
export { SuiteText, type SuiteTextProps } from "./text/suite-text";
export {
  type SuiteColorScheme,
  type SuiteStrings,
  type SuiteThemeSettings,
  suitePlatformShadow,
  useSuiteFontsReady,
  useSuiteStrings,
  useSuiteTheme,
  useSuiteThemeSettings,
  useSuiteTypeface,
} from "./theme/theme-context";
export {
  type SuiteColorName,
  type SuiteColors,
  type SuiteShadowStyle,
  type SuiteTheme,
  type SuiteTypeStyle,
  type SuiteTypeVariant,
  setSuiteStaticColors,
  suiteColorAlpha,
  suiteColors,
  suiteControl,
  suiteDarkColors,
  suiteDarkShadow,
  suiteDarkTheme,
  suiteDensity,
  suiteFonts,
  suiteLightColors,
  suiteMotion,
  suiteRadius,
  suiteShadow,
  suiteSpace,
  suiteTheme,
  suiteType,
} from "./theme/tokens";
