import { Platform, type ScrollViewProps } from "react-native";

/** How everything that scrolls gets on with the on-screen keyboard. */
export const scrollingWithKeyboard = {
  showsVerticalScrollIndicator: false,
  removeClippedSubviews: false,
  keyboardShouldPersistTaps: "handled",
  // A browser scrolls to the field that gets the focus; the field would lose it at once.
  keyboardDismissMode: Platform.OS === "web" ? "none" : "on-drag",
} satisfies ScrollViewProps;
