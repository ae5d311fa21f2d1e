/** A browser has gestures of its own. */
export { View as GestureRoot } from "react-native";
