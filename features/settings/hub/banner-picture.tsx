/*
 * Draws the restaurant's banner as one large button for changing it. Three layers lie on top of
 * each other in the order they are written: the picture, a tint over it, and the pill with the
 * label. The caller owns the upload and passes isBusy, which blocks further presses and changes
 * the pill to a spinner with another text.
 */
import {
  SuiteImage,
  type SuiteLayout,
  SuitePressable,
  SuiteSpinner,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { StyleSheet, View } from "react-native";
import { SettingsIcon } from "@/kit/icons/settings-icon";
import { isLowWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";

const DEFAULT_BANNER = require("@/assets/settings/banner.webp");

/**
 * The low-window check counts for wide layouts too: a wide one 800 high gets 180, but at 599 it
 * falls through to 128 or 140.
 */
export function bannerHeight(layout: SuiteLayout, isWide: boolean): number {
  if (isWide && layout.height >= 600) return 180;
  return isLowWindow(layout) ? 128 : 140;
}

type BannerPictureProps = {
  /**
   * Undefined and an empty text both lead to the bundled picture.
   */
  coverUrl: string | undefined;
  height: number;
  isBusy: boolean;
  onPress: () => void;
};

export function BannerPicture({ coverUrl, height, isBusy, onPress }: BannerPictureProps) {
  const { t } = useTranslation();
  const { colors, fonts, radius, shadow, space } = useSuiteTheme();
  const fill = StyleSheet.absoluteFill;
  // Used in two places: when there is no cover, and as the fallback of a cover that can't be
  // shown.
  const ownPicture = <SuiteImage decorative source={DEFAULT_BANNER} radius="none" style={fill} />;
  return (
    <SuitePressable
      accessibilityLabel={t("suite.restaurant.settings.changeBanner")}
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      haptic="selection"
      onPress={onPress}
      style={{
        height,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.xl,
        overflow: "hidden",
        // In a browser the frame of the focus stands off: on the dark picture it could not be seen.
        outlineOffset: 2,
      }}
    >
      {coverUrl ? (
        <SuiteImage
          decorative
          source={{ uri: coverUrl }}
          radius="none"
          fallback={ownPicture}
          style={fill}
        />
      ) : (
        ownPicture
      )}
      <View style={[fill, { backgroundColor: colors.overlay }]} />
      <View
        style={[
          {
            flexDirection: "row",
            alignItems: "center",
            gap: space[8],
            paddingHorizontal: space[16],
            paddingVertical: space[8],
            borderRadius: radius.pill,
            backgroundColor: colors.card,
          },
          shadow.card,
        ]}
      >
        {isBusy ? <SuiteSpinner size="sm" /> : <SettingsIcon name="camera" size={14} />}
        <SuiteText style={{ fontFamily: fonts.bodyBold }}>
          {t(
            isBusy
              ? "suite.restaurant.settings.updatingBanner"
              : "suite.restaurant.settings.changeBanner",
          )}
        </SuiteText>
      </View>
    </SuitePressable>
  );
}
