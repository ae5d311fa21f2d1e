/*
 * Nests two views that fill the space they get: the outer one paints the backdrop, or the theme's
 * canvas colour if none is given, and the inner one holds the children under a fixed nativeID.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";

export type SuitePhoneFrameProps = { children?: ReactNode; backdrop?: string };

/** The full-screen host of the whole app. */
export function SuitePhoneFrame({ children, backdrop }: SuitePhoneFrameProps) {
  const { colors } = useSuiteTheme();
  return (
    <View style={[styles.fill, { backgroundColor: backdrop ?? colors.canvas }]}>
      <View nativeID="suite-phone-frame" style={styles.fill}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, width: "100%" } });
