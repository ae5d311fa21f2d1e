import { StyleSheet, View } from "react-native";
import { useIsSeen } from "@/kit/use-is-seen";

/**
 * Takes the presses on a screen that the alert has just uncovered. The finger may have been on its
 * way to the alert, whose last order a colleague answered, and would press what lay below.
 */
export function JustUncovered() {
  if (useIsSeen("screen")) return null;
  return (
    // A view that neither draws nor listens isn't there on the phone.
    <View
      collapsable={false}
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  );
}
