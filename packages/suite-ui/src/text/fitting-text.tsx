/** A text with `adjustsFontSizeToFit`, which phones heed by themselves. */
export { Text as FittingText } from "react-native";
