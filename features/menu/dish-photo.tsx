/*
 * Draws a dish's photo as a square, or a tinted square of the same size with a camera in it. Size
 * and label are the same in both cases, so a row keeps its layout when a photo is added or
 * removed.
 */
import { SuiteImage, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { CameraGlyph } from "./glyphs";

type DishPhotoProps = { url: string | null; size: number; label: string };

/** The square photo of a dish in a list, or the place where one is missing. */
export function DishPhoto({ url, size, label }: DishPhotoProps) {
  const { colors, radius } = useSuiteTheme();
  const square = { width: size, height: size };
  // An empty url counts as a missing photo, just as null does.
  if (url) {
    return (
      <SuiteImage source={{ uri: url }} radius="lg" accessibilityLabel={label} style={square} />
    );
  }
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      style={{
        ...square,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.lg,
        backgroundColor: colors.primaryTint,
      }}
    >
      <CameraGlyph size={22} color={colors.primary} />
    </View>
  );
}
