import type { ViewStyle } from "react-native";

/** The edge of an input that has the focus, or whose text is wrong. */
export const focusRing = (color: string, shadowOpacity = 0.1): ViewStyle => ({
  borderWidth: 1.5,
  borderColor: color,
  shadowColor: color,
  shadowOpacity,
  shadowRadius: 4,
  shadowOffset: { width: 0, height: 0 },
  elevation: 1,
});
