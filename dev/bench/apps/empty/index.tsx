/*
 * A screen with one text, so its build is nearly all libraries.
 */
import { Text } from "react-native";

export default function Empty() {
  return <Text aria-label="Empty">Empty</Text>;
}
