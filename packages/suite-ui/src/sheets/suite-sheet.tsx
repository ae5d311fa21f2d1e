import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { ModalWindow } from "../dialogs/modal-window";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";
import { SheetPanel } from "./sheet-panel";

export type SuiteSheetProps = {
  visible: boolean;
  /** The person asks to close; the sheet stays until its owner clears `visible`. */
  onClose: () => void;
  title?: string;
  /** Names a sheet that has no title of its own. */
  accessibilityLabel?: string;
  children?: ReactNode;
  /** Stays in place below the body, for the buttons. */
  footer?: ReactNode;
  scrollable?: boolean;
  dragToClose?: boolean;
  /** The largest limits the height: up to 1 a share of the window, above it a height. */
  snapPoints?: number[];
  dismissLabel?: string;
  /** The owner is busy: nothing closes the sheet. */
  dismissDisabled?: boolean;
  showClose?: boolean;
};

export function SuiteSheet({ onClose, accessibilityLabel, ...panel }: SuiteSheetProps) {
  const { visible, title, dismissDisabled = false } = panel;
  const { colors } = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const requestClose = () => {
    if (!dismissDisabled) onClose();
  };
  return (
    <ModalWindow
      visible={visible}
      title={title}
      accessibilityLabel={accessibilityLabel}
      onRequestClose={requestClose}
    >
      <Animated.View
        entering={isStill ? undefined : FadeIn.duration(140)}
        exiting={isStill ? undefined : FadeOut.duration(110)}
        style={StyleSheet.absoluteFill}
      >
        {/* No button: a browser would give it the focus that belongs inside the sheet. */}
        <View
          aria-hidden
          onStartShouldSetResponder={() => !dismissDisabled}
          onResponderRelease={requestClose}
          style={[styles.fill, { backgroundColor: colors.overlay }]}
        />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={[styles.fill, styles.bottom]}>
        <SheetPanel {...panel} requestClose={requestClose} />
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottom: { alignItems: "center", justifyContent: "flex-end", pointerEvents: "box-none" },
});
