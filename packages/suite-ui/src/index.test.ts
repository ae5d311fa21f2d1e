/*
 * Guards the package's public names at run time. One test looks up a plain list of names in what
 * the index exports, and another compares a function reached through its own path with the one
 * from the index. Types are gone at run time, so the list can hold only values.
 */
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import * as suite from "./index";

/** What apps may count on; a name that goes missing breaks one that isn't built with this test. */
const NAMES = `
  suiteTheme suiteDarkTheme suiteColors suiteLightColors suiteDarkColors setSuiteStaticColors
  suiteColorAlpha suiteSpace suiteRadius suiteFonts suiteType suiteShadow suiteDarkShadow
  suiteControl suiteMotion suiteDensity
  suitePlatformShadow useSuiteTheme useSuiteThemeSettings useSuiteFontsReady useSuiteStrings
  useSuiteTypeface
  SuiteProvider lockSuiteSurface useSuiteFonts
  resolveSuiteLayout SUITE_TABLET_MIN_EDGE SUITE_WIDE_TABLET_WIDTH SUITE_COMPACT_PHONE_WIDTH
  SUITE_COMPACT_LANDSCAPE_HEIGHT resolveSuiteResponsiveTheme resolveSuiteIconSize
  SUITE_COMPACT_DENSITY_SCALE SUITE_COMPACT_ICON_SCALE useSuiteLayout suiteSafeAreaMetrics
  resolveSuiteNavigationInset useSuiteNavigationInset
  useSuiteAppActive useSuiteReduceMotion suiteHaptic
  configureSuiteMoney formatMinorUnits formatDualCurrency majorUnitStep minorUnitDigits
  parseMajorUnitsInRange
  formatSuiteDate formatSuiteDateTime formatSuiteTime suiteCalendarDayDelta
  suiteCalendarDayIndex suiteCalendarDayKey suiteDateInputToIso formatSuiteDateInput
  isSuiteDateString
  suitePersistedKey
  SuiteToastProvider useSuiteToast useSuiteToastAvoidance
  SuiteEnter SuiteRevealDelay useSuiteRevealDelay SuiteSwap useSuiteSwapDirection
  suiteSwapDirection SuiteKenBurns SuiteBreathe SuiteDot SuiteSpinner
  SuiteLaunchRouteProvider useSuiteNativeSplashHandoff useSuiteLaunchRouteReady
  useSuiteStackScreenOptions useSuiteTabScreenOptions
  SuitePhoneFrame SuiteSystemChrome
  SuiteText SuiteGlyph SuiteEmptyGlyph
  SuitePressable
  SuiteButton SuiteBrandLockup SuiteBrandMark SuiteAuthFormSurface SuiteRegistrationStepHeader
  SuiteField
  SuiteOAuthButtons
  SuiteCard SuiteBadge SuiteChip SuiteDivider
  SuiteStatCard SuiteListRow SuiteNoticeRow
  SuiteScreen useSuiteScreenTopInset useSuiteStatusFallback SuiteRefreshControl
  SuiteTabBar SuiteRouterTabBar useSuiteBottomTabBarMetrics
  SuiteScreenHeader SuiteSectionHeader SuiteIconButton SuiteChevronLeft
  SuiteBanner SuiteLoadError
  SuiteConnectivityScreen SuiteConnectivityOverlay
  SuiteSheet
  SuiteNotificationPermissionSheet
`;

// Works one way: an export that isn't listed passes, while a listed name without an export fails.
test("the package offers every name that apps count on", () => {
  // Any run of white space parts two names, so the line breaks are only for reading. Without the
  // trim there would be an empty name at both ends, and those would be reported as missing.
  const names = NAMES.trim().split(/\s+/);
  // Comparing with an empty list, and not a count, makes a failure print the names that are gone.
  expect(names.filter((name) => !(name in suite))).toEqual([]);
});

test("stored keys can be worked out without loading the components", () => {
  // Asks for the very same function, so a second copy with an equal body would fail.
  expect(suite.suitePersistedKey).toBe(suitePersistedKey);
});
