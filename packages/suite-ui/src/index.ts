export {
  SuiteAuthFormSurface,
  type SuiteAuthFormSurfaceProps,
} from "./auth/suite-auth-form-surface";
export { SuiteOAuthButtons, type SuiteOAuthButtonsProps } from "./auth/suite-oauth-buttons";
export { SuiteBanner, type SuiteBannerProps, type SuiteBannerTone } from "./banners/suite-banner";
export { SuiteLoadError, type SuiteLoadErrorProps } from "./banners/suite-load-error";
export {
  SuiteButton,
  type SuiteButtonProps,
  type SuiteButtonSize,
  type SuiteButtonVariant,
} from "./buttons/suite-button";
export { SuiteBadge, type SuiteBadgeProps, type SuiteBadgeTone } from "./cards/suite-badge";
export { SuiteCard, type SuiteCardProps, type SuiteCardVariant } from "./cards/suite-card";
export { SuiteChip, type SuiteChipProps } from "./cards/suite-chip";
export { SuiteDivider, type SuiteDividerProps } from "./cards/suite-divider";
export { SuiteStatCard, type SuiteStatCardProps } from "./cards/suite-stat-card";
export {
  SuiteBarChart,
  type SuiteBarChartProps,
  type SuiteBarDatum,
} from "./charts/suite-bar-chart";
export { SuiteProgressBar, type SuiteProgressBarProps } from "./charts/suite-progress-bar";
export { SuiteProgressRing, type SuiteProgressRingProps } from "./charts/suite-progress-ring";
export { SuiteRail, type SuiteRailProps } from "./charts/suite-rail";
export { SuiteSparkline, type SuiteSparklineProps } from "./charts/suite-sparkline";
export type { SuiteChatMessage } from "./chat/chat-message";
export { SuiteChat, type SuiteChatProps } from "./chat/suite-chat";
export type { SuiteConnectivityState } from "./connectivity/connectivity-look";
export {
  SuiteConnectivityOverlay,
  type SuiteConnectivityOverlayProps,
} from "./connectivity/suite-connectivity-overlay";
export {
  SuiteConnectivityScreen,
  type SuiteConnectivityScreenProps,
} from "./connectivity/suite-connectivity-screen";
export type { SuiteDialogAction, SuiteDialogProps } from "./dialogs/dialog-props";
export { SuiteConfirmDialog, type SuiteConfirmDialogProps } from "./dialogs/suite-confirm-dialog";
export { SuiteDialog } from "./dialogs/suite-dialog";
export {
  SuiteUnsavedChangesGuard,
  type SuiteUnsavedChangesGuardProps,
} from "./dialogs/suite-unsaved-changes-guard";
export { SuiteField, type SuiteFieldProps } from "./fields/suite-field";
export * from "./formats";
export { SuitePhoneFrame, type SuitePhoneFrameProps } from "./frame/suite-phone-frame";
export { SuiteSystemChrome } from "./frame/suite-system-chrome";
export { FoundationGallery } from "./gallery/foundation-gallery";
export type { FoundationGalleryProps } from "./gallery/gallery-screen";
export {
  SuiteCourierSkeletonGallery,
  type SuiteCourierSkeletonGalleryProps,
} from "./gallery/suite-courier-skeleton-gallery";
export {
  SuiteRestaurantSkeletonGallery,
  type SuiteRestaurantSkeletonGalleryProps,
} from "./gallery/suite-restaurant-skeleton-gallery";
export {
  SuiteSkeletonGallery,
  type SuiteSkeletonGalleryProps,
} from "./gallery/suite-skeleton-gallery";
export { SuiteChevronLeft, type SuiteChevronLeftProps } from "./headers/suite-chevron-left";
export {
  SuiteIconButton,
  type SuiteIconButtonProps,
  type SuiteIconButtonShape,
  type SuiteIconButtonVariant,
} from "./headers/suite-icon-button";
export { SuiteScreenHeader, type SuiteScreenHeaderProps } from "./headers/suite-screen-header";
export { SuiteSectionHeader, type SuiteSectionHeaderProps } from "./headers/suite-section-header";
export { SuiteAccordion, type SuiteAccordionProps } from "./inputs/suite-accordion";
export { SuiteCheckbox, type SuiteCheckboxProps } from "./inputs/suite-checkbox";
export { SuiteDateField, type SuiteDateFieldProps } from "./inputs/suite-date-field";
export { SuiteOtpField, type SuiteOtpFieldProps } from "./inputs/suite-otp-field";
export { SuiteRadio, type SuiteRadioProps } from "./inputs/suite-radio";
export {
  SuiteRadioGroup,
  type SuiteRadioGroupProps,
  type SuiteRadioOption,
} from "./inputs/suite-radio-group";
export { SuiteRating, type SuiteRatingProps } from "./inputs/suite-rating";
export { SuiteSearchField, type SuiteSearchFieldProps } from "./inputs/suite-search-field";
export {
  SuiteSegmented,
  type SuiteSegmentedItem,
  type SuiteSegmentedProps,
} from "./inputs/suite-segmented";
export { SuiteSelect, type SuiteSelectOption, type SuiteSelectProps } from "./inputs/suite-select";
export { SuiteStepper, type SuiteStepperProps } from "./inputs/suite-stepper";
export { SuiteSwitch, type SuiteSwitchProps } from "./inputs/suite-switch";
export { useSuiteStackScreenOptions, useSuiteTabScreenOptions } from "./launch/screen-options";
export {
  SuiteLaunchRouteProvider,
  type SuiteLaunchRouteProviderProps,
  useSuiteLaunchRouteReady,
} from "./launch/suite-launch-route-provider";
export { useSuiteNativeSplashHandoff } from "./launch/use-suite-native-splash-handoff";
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
export { SuiteAvatar, type SuiteAvatarProps } from "./media/suite-avatar";
export { SuiteImage, type SuiteImageProps } from "./media/suite-image";
export { SuiteBreathe, type SuiteBreatheProps } from "./motion/suite-breathe";
export { SuiteEnter, type SuiteEnterProps } from "./motion/suite-enter";
export {
  SuiteRevealDelay,
  type SuiteRevealDelayProps,
  useSuiteRevealDelay,
} from "./motion/suite-reveal-delay";
export { SuiteSpinner, type SuiteSpinnerProps } from "./motion/suite-spinner";
export { SuiteSwap, type SuiteSwapProps } from "./motion/suite-swap";
export { suiteSwapDirection, useSuiteSwapDirection } from "./motion/swap-direction";
export { SuiteCourierEarningsSkeleton } from "./other-apps/skeletons/courier/suite-courier-earnings-skeleton";
export { SuiteCourierHomeSkeleton } from "./other-apps/skeletons/courier/suite-courier-home-skeleton";
export { SuiteCourierOrderDetailSkeleton } from "./other-apps/skeletons/courier/suite-courier-order-detail-skeleton";
export { SuiteCourierOrdersSkeleton } from "./other-apps/skeletons/courier/suite-courier-orders-skeleton";
export { SuiteCourierProfileSkeleton } from "./other-apps/skeletons/courier/suite-courier-profile-skeleton";
export { SuiteCartSkeleton } from "./other-apps/skeletons/customer/suite-cart-skeleton";
export { SuiteCheckoutSkeleton } from "./other-apps/skeletons/customer/suite-checkout-skeleton";
export { SuiteHomeSkeleton } from "./other-apps/skeletons/customer/suite-home-skeleton";
export { SuiteOrderHistorySkeleton } from "./other-apps/skeletons/customer/suite-order-history-skeleton";
export { SuiteProfileSkeleton } from "./other-apps/skeletons/customer/suite-profile-skeleton";
export { SuiteRestaurantFeedCardSkeleton } from "./other-apps/skeletons/customer/suite-restaurant-feed-card-skeleton";
export { SuiteRestaurantSkeleton } from "./other-apps/skeletons/customer/suite-restaurant-skeleton";
export { SuiteSearchSkeleton } from "./other-apps/skeletons/customer/suite-search-skeleton";
export { SuiteTrackingSkeleton } from "./other-apps/skeletons/customer/suite-tracking-skeleton";
export {
  SuiteSkeletonRow,
  type SuiteSkeletonRowProps,
} from "./other-apps/skeletons/suite-skeleton-row";
export { snapSuiteSliderValue } from "./other-apps/slider-value";
export { SuiteBrandLockup, type SuiteBrandLockupProps } from "./other-apps/suite-brand-lockup";
export { SuiteBrandMark, type SuiteBrandMarkProps } from "./other-apps/suite-brand-mark";
export { SuiteDot, type SuiteDotProps } from "./other-apps/suite-dot";
export { SuiteKenBurns, type SuiteKenBurnsProps } from "./other-apps/suite-ken-burns";
export {
  SuiteRegistrationStepHeader,
  type SuiteRegistrationStepHeaderProps,
} from "./other-apps/suite-registration-step-header";
export { SuiteSlider, type SuiteSliderProps } from "./other-apps/suite-slider";
export { SuiteSplitPane, type SuiteSplitPaneProps } from "./panes/suite-split-pane";
export { SuiteStickyBar, type SuiteStickyBarProps } from "./panes/suite-sticky-bar";
export { type SuitePersistedKey, suitePersistedKey } from "./persisted-key";
export { SuitePressable, type SuitePressableProps } from "./pressable/suite-pressable";
export { SuiteListRow, type SuiteListRowProps } from "./rows/suite-list-row";
export { SuiteNoticeRow, type SuiteNoticeRowProps } from "./rows/suite-notice-row";
export { useSuiteScreenTopInset, useSuiteStatusFallback } from "./screen/screen-insets";
export { SuiteKeyboardPane } from "./screen/suite-keyboard-pane";
export { SuiteRefreshControl, type SuiteRefreshControlProps } from "./screen/suite-refresh-control";
export { SuiteScreen, type SuiteScreenEdge, type SuiteScreenProps } from "./screen/suite-screen";
export type { SuiteSheetProps } from "./sheets/sheet-panel";
export {
  SuiteNotificationPermissionSheet,
  type SuiteNotificationPermissionSheetProps,
  type SuitePermissionFeature,
} from "./sheets/suite-notification-permission-sheet";
export { SuiteSheet } from "./sheets/suite-sheet";
export * from "./signals";
export { type SuiteHapticKind, suiteHaptic } from "./signals/haptics";
export { isOldAndroid } from "./signals/old-android";
export { useSuiteReduceMotion } from "./signals/reduce-motion";
export { useSuiteSpokenScreen } from "./signals/spoken-title";
export { useIsAnswerable } from "./signals/use-is-answerable";
export { useLasting } from "./signals/use-lasting";
export { useLooksWaiting } from "./signals/use-looks-waiting";
export { SuiteRestaurantAnalyticsSkeleton } from "./skeletons/suite-restaurant-analytics-skeleton";
export { SuiteRestaurantDashboardSkeleton } from "./skeletons/suite-restaurant-dashboard-skeleton";
export { SuiteRestaurantMenuSkeleton } from "./skeletons/suite-restaurant-menu-skeleton";
export { SuiteRestaurantOrderQueueSkeleton } from "./skeletons/suite-restaurant-order-queue-skeleton";
export { SuiteRestaurantReviewsSkeleton } from "./skeletons/suite-restaurant-reviews-skeleton";
export { SuiteSkeleton, type SuiteSkeletonProps } from "./skeletons/suite-skeleton";
export { SuiteSkeletonPulse, type SuiteSkeletonPulseProps } from "./skeletons/suite-skeleton-pulse";
export { SuiteEmptyState, type SuiteEmptyStateProps } from "./states/suite-empty-state";
export { SuiteRouterTabBar, type SuiteRouterTabBarProps } from "./tab-bar/suite-router-tab-bar";
export { SuiteTabBar, type SuiteTabBarProps } from "./tab-bar/suite-tab-bar";
export type { SuiteTabItem } from "./tab-bar/tab-bar-item";
export {
  type SuiteBottomTabBarMetrics,
  useSuiteBottomTabBarMetrics,
} from "./tab-bar/tab-bar-metrics";
export type { SuiteGlyphName } from "./text/glyph-paths";
export { SuiteEmptyGlyph, type SuiteEmptyGlyphProps } from "./text/suite-empty-glyph";
export { SuiteErrorText, type SuiteErrorTextProps } from "./text/suite-error-text";
export { SuiteGlyph, type SuiteGlyphProps } from "./text/suite-glyph";
export { SuiteIconTile, type SuiteIconTileProps } from "./text/suite-icon-tile";
export { SuiteLineDrawing, type SuiteLineDrawingProps } from "./text/suite-line-drawing";
export { SuiteText, type SuiteTextProps } from "./text/suite-text";
export { useSuiteLineLimit } from "./text/use-suite-line-limit";
export { lockSuiteSurface } from "./theme/lock-suite-surface";
export { SuiteProvider, type SuiteProviderProps } from "./theme/suite-provider";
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
export { useSuiteFonts } from "./theme/use-suite-fonts";
export { SuiteToastProvider, type SuiteToastProviderProps } from "./toasts/suite-toast-provider";
export { ToastContext as SuiteToastContext } from "./toasts/toast-context";
export { useSuiteToastAvoidance } from "./toasts/use-suite-toast-avoidance";
