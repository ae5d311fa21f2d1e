import { useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";

/** Lies blank under the splash screen while the launch gate decides where to go. */
export default function LaunchAnchor() {
  return <View style={{ flex: 1, backgroundColor: useSuiteTheme().colors.canvas }} />;
}
