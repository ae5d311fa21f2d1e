import { keepFocus } from "./keep-focus";

/** A browser runs transitions by itself. */
export { Pressable as PressTarget } from "react-native";

keepFocus(document);
