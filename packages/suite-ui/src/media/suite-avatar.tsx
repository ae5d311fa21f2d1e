/*
 * Draws a round picture, or the letters of a name on a tinted disc where there is no address or
 * its load reported an error. The side is worked out once and goes into a frame that both branches
 * share, so swapping one for the other doesn't move the layout. The only state is the address that
 * failed: the image's error sets it, the next render falls through to the letters, and a different
 * address clears it.
 */
import { useState } from "react";
import { View } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { monogram } from "./monogram";
import { SuiteImage } from "./suite-image";

export type SuiteAvatarProps = {
  /** A name; its letters show while there is no picture. */
  initials: string;
  size?: number;
  uri?: string;
  bordered?: boolean;
  accessibilityLabel?: string;
  decorative?: boolean;
};

export function SuiteAvatar({
  initials,
  size = 48,
  uri,
  bordered = false,
  accessibilityLabel = initials,
  decorative = false,
}: SuiteAvatarProps) {
  const theme = useSuiteTheme();
  const { colors, density, fonts, radius } = theme;
  const [failedUri, setFailedUri] = useState<string>();
  // A picture that comes back later is tried again.
  if (failedUri !== undefined && failedUri !== uri) setFailedUri(undefined);

  // Compact density shrinks the side but never below 32: with a scale of 0.9, 48 becomes 43, while
  // 30 becomes 32 and so ends up larger than asked for.
  const side = density.compact ? Math.max(32, Math.round(size * density.iconScale)) : size;
  const frame = {
    width: side,
    height: side,
    borderWidth: bordered ? 1 : 0,
    borderColor: colors.border,
  };

  if (uri && failedUri !== uri) {
    return (
      <SuiteImage
        source={uri}
        radius="pill"
        accessibilityLabel={accessibilityLabel}
        decorative={decorative}
        onError={() => setFailedUri(uri)}
        style={frame}
      />
    );
  }
  const fontSize = letterSize(side, theme);
  return (
    <View
      accessible={!decorative}
      accessibilityRole={decorative ? "none" : "image"}
      accessibilityLabel={decorative ? undefined : accessibilityLabel}
      aria-hidden={decorative}
      style={[
        frame,
        {
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.pill,
          backgroundColor: colors.primarySurface,
        },
      ]}
    >
      <SuiteText
        variant="label"
        tone="primary"
        numberOfLines={1}
        allowFontScaling={false}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={{
          maxWidth: Math.max(18, side - 10),
          textAlign: "center",
          fontFamily: fonts.bodyBold,
          fontSize,
          lineHeight: Math.round(1.3 * fontSize),
        }}
      >
        {monogram(initials)}
      </SuiteText>
    </View>
  );
}

/**
 * Goes by the side after the compact scaling, not by the size asked for. An avatar of 48 at normal
 * density takes the label's size.
 */
function letterSize(side: number, { density, type }: SuiteTheme): number {
  if (side < 40) return density.compact ? 9 : 10;
  return side < 64 ? type.label.size : Math.round(16 * density.scale);
}
