/*
 * Shows one of two bundled logo pictures, fitted whole into a box shaped by the size. The caller's
 * style comes last in the list, so it can override that box.
 */
import { Image, type ImageProps, type ImageStyle, type StyleProp } from "react-native";

export type SuiteBrandMarkProps = Pick<ImageProps, "onLoad" | "onLoadEnd"> & {
  variant?: "color" | "white";
  alt?: string;
  size?: number;
  style?: StyleProp<ImageStyle>;
};

const MARKS = {
  color: require("../assets/brand/tamzo-icon.png"),
  white: require("../assets/brand/tamzo-icon-white.png"),
};

/** The logo alone. */
export function SuiteBrandMark({
  variant = "color",
  alt,
  size = 64,
  style,
  ...loading
}: SuiteBrandMarkProps) {
  // At the default size of 64 the box is 64 wide and about 55.3 high.
  return (
    <Image
      {...loading}
      source={MARKS[variant]}
      accessibilityLabel={alt}
      alt={alt}
      resizeMode="contain"
      style={[{ width: size, height: (size * 19) / 22 }, style]}
    />
  );
}
