import { Pressable } from "react-native";
import Animated from "react-native-reanimated";

/** A pressable whose changes of style can run as transitions. */
export const PressTarget = Animated.createAnimatedComponent(Pressable);
