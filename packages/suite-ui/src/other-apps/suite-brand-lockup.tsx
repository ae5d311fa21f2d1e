/*
 * Shows the brand image that suits the background, at a chosen width and with its proportions
 * kept.
 */
import { Image, type ImageStyle, type StyleProp } from "react-native";
import { type SuiteColorScheme, useSuiteThemeSettings } from "../theme/theme-context";

export type SuiteBrandLockupProps = {
  /** The background it stands on; the theme's when left out. */
  tone?: SuiteColorScheme;
  alt?: string;
  width?: number;
  style?: StyleProp<ImageStyle>;
};

/**
 * Each `require` needs a literal path, because Metro resolves images when it bundles. The keys
 * must match the colour schemes.
 */
const LOCKUPS = {
  light: require("../assets/brand/tamzo-lockup-on-light.png"),
  dark: require("../assets/brand/tamzo-lockup-on-dark.png"),
};

/** The logo with the product's name. */
export function SuiteBrandLockup({ tone, alt, width = 220, style }: SuiteBrandLockupProps) {
  const { colorScheme } = useSuiteThemeSettings();
  // An explicit `tone` wins over the theme's scheme. The height follows the ratio of 771 to 323,
  // so a width of 220 gives about 92. `style` comes last and can override both.
  return (
    <Image
      source={LOCKUPS[tone ?? colorScheme]}
      accessibilityLabel={alt}
      alt={alt}
      resizeMode="contain"
      style={[{ width, height: (width * 323) / 771 }, style]}
    />
  );
}
