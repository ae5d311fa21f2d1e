/*
 * Paints a strip as high as each safe-area inset, at the top in the canvas colour and at the
 * bottom in the card colour. An inset of 0 draws no strip.
 */
import { StyleSheet, View } from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteTheme } from "../theme/theme-context";

/** Covers what scrolls beneath the system's bars; it goes last in the root view. */
export function SuiteSystemChrome() {
  const { colors } = useSuiteTheme();
  const { top, bottom } = useSuiteInsets();
  return (
    <View aria-hidden style={styles.overlay}>
      {top > 0 && (
        <View
          testID="suite-system-status-surface"
          style={[styles.strip, { top: 0, height: top, backgroundColor: colors.canvas }]}
        />
      )}
      {bottom > 0 && (
        <View
          testID="suite-system-navigation-surface"
          style={[styles.strip, { bottom: 0, height: bottom, backgroundColor: colors.card }]}
        />
      )}
    </View>
  );
}

/**
 * The overlay spans the whole parent, so without pointerEvents "none" it would swallow every
 * touch; the high zIndex keeps it over its siblings.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: "none", zIndex: 10_000 },
  strip: { position: "absolute", left: 0, right: 0 },
});
