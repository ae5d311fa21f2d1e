/*
 * Draws a bar with a line along its top and a single centred button in it. The bar takes its place
 * in the normal layout, so the page has to put it after the content that scrolls. The caller owns
 * the loading and disabled states; here they only decide how the button looks and what a screen
 * reader hears.
 */
import {
  SuitePressable,
  SuiteSpinner,
  SuiteText,
  useSuiteLayout,
  useSuiteNavigationInset,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { View } from "react-native";

export type OpsFloatingCtaProps = {
  /**
   * Also the button's accessible name, so it keeps its name while the spinner stands in for the
   * text.
   */
  label: string;
  onPress: () => void;
  leading?: ReactNode;
  loading?: boolean;
  disabled?: boolean;
};

/** The one main action of a page, always in reach at its foot. */
export function OpsFloatingCta({
  label,
  onPress,
  leading,
  loading = false,
  disabled = false,
}: OpsFloatingCtaProps) {
  const { colors, control, radius, shadow, space } = useSuiteTheme();
  // The button's maximum loses the gutter twice because the bar pads both sides with it: 640 with
  // a gutter of 16 leaves 608. The floor of 0 keeps a very small maximum from turning negative.
  const { overlayMaxWidth, pageGutter } = useSuiteLayout();
  // The foot takes the larger of this inset and space[16], not their sum, so the two don't add up
  // to a needlessly tall bar.
  const navigationInset = useSuiteNavigationInset();
  // Loading counts as blocked too: either one dims the button and reports it as disabled, but only
  // loading reports it as busy.
  const blocked = disabled || loading;
  return (
    <View
      style={{
        paddingHorizontal: pageGutter,
        paddingTop: space[12],
        paddingBottom: Math.max(navigationInset, space[16]),
        borderTopWidth: 1,
        borderTopColor: colors.border,
        backgroundColor: colors.card,
      }}
    >
      <SuitePressable
        accessibilityLabel={label}
        accessibilityState={{ disabled: blocked, busy: loading }}
        haptic="medium"
        onPress={onPress}
        style={[
          {
            flexDirection: "row",
            alignItems: "center",
            justifyContent: "center",
            alignSelf: "center",
            width: "100%",
            maxWidth: Math.max(0, overlayMaxWidth - 2 * pageGutter),
            minHeight: control.buttonMd,
            // In a browser the frame of the focus stands off: on dark green it could not be seen.
            outlineOffset: 2,
            gap: space[8],
            paddingHorizontal: space[16],
            borderRadius: radius.pill,
            backgroundColor: colors.primary,
            ...(blocked && { opacity: 0.5 }),
          },
          shadow.card,
        ]}
      >
        {loading ? (
          <SuiteSpinner tone="onPrimary" />
        ) : (
          <>
            {leading}
            <SuiteText
              variant="button"
              tone="onPrimary"
              numberOfLines={2}
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              style={{ flexShrink: 1, textAlign: "center" }}
            >
              {label}
            </SuiteText>
          </>
        )}
      </SuitePressable>
    </View>
  );
}
