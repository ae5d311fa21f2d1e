import { useContext, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useKeyboardTop } from "../signals/keyboard-top";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteToastBottomOffset, type ToastSurroundings } from "./toast-bottom-offset";
import { ToastCard } from "./toast-card";
import { ToastStageContext } from "./toast-context";

type ToastColumnProps = Pick<
  ToastSurroundings,
  "navigationHeight" | "stickyHeight" | "overlayHeight"
>;

/** The toasts, over the whole of the window that it is put in. */
export function ToastColumn(heights: ToastColumnProps) {
  const { toasts } = useContext(ToastStageContext);
  const { control, space } = useSuiteTheme();
  const insets = useSuiteInsets();
  const keyboardTop = useKeyboardTop();
  const [windowHeight, setWindowHeight] = useState(0);

  const bottom = suiteToastBottomOffset({
    ...heights,
    systemInset: insets.bottom,
    minimumActionClearance: control.buttonMd + space[12] + Math.max(insets.bottom, space[12]),
    gap: space[8],
    keyboardVisible: keyboardTop !== undefined,
    keyboardHeight: windowHeight - (keyboardTop ?? windowHeight),
  });

  return (
    <View
      onLayout={(event) => setWindowHeight(event.nativeEvent.layout.height)}
      style={[
        styles.column,
        {
          paddingTop: Math.max(insets.top, space[8]),
          paddingLeft: Math.max(space[12], insets.left + space[8]),
          paddingRight: Math.max(space[12], insets.right + space[8]),
        },
      ]}
    >
      <View style={[styles.toasts, { gap: space[8] }]}>
        {toasts.map((toast) => (
          <ToastCard key={toast.id} toast={toast} />
        ))}
      </View>
      {/* It gives way where an overlay leaves too little room above it, so that no toast is cut off. */}
      <View style={[styles.below, { height: bottom }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    ...StyleSheet.absoluteFill,
    justifyContent: "flex-end",
    pointerEvents: "box-none",
    zIndex: 1000,
    // The phone paints raised views last, whatever their order: a dialog's card would cover toasts.
    elevation: 10,
  },
  toasts: { alignItems: "center", pointerEvents: "box-none" },
  below: { flexShrink: 1, pointerEvents: "none" },
});
