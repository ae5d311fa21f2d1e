/*
 * Settles how the forms before sign-in fit their window, and builds a shadow in the theme's
 * primary colour for their button.
 */
import {
  type SuiteTheme,
  suiteColorAlpha,
  suitePlatformShadow,
  useSuiteLayout,
} from "@tamzo/suite-ui";
import { isCompactPortraitLayout, isLowWindow } from "@/kit/window-size";

const FORM_MAX_WIDTH = 520;

/** How wide and how tight a form before sign-in is drawn. */
export function useAuthFormLayout() {
  const layout = useSuiteLayout();
  const isLow = isLowWindow(layout);
  const isNarrowed = layout.isTablet || layout.isLandscape;
  // A low window takes the overlay's width as it is. A tablet or a landscape window is capped: an
  // overlay width of 600 gives 520, while 480 stays 480. Any other window gets undefined, which
  // sets no limit.
  return {
    compact: isLow || isCompactPortraitLayout(layout),
    maxWidth: isLow
      ? layout.overlayMaxWidth
      : isNarrowed
        ? Math.min(layout.overlayMaxWidth, FORM_MAX_WIDTH)
        : undefined,
  };
}

/**
 * The same shadow is written twice, as CSS text and as native values, so a change to one belongs
 * in the other.
 */
export const authCtaShadow = ({ colors }: SuiteTheme) =>
  suitePlatformShadow(`0 4px 12px ${suiteColorAlpha(colors.primary, 0.12)}`, {
    shadowColor: colors.primary,
    shadowOpacity: 0.12,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 4 },
    elevation: 4,
  });
