import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { ModalWindow } from "../dialogs/modal-window";
import { Scrim } from "../dialogs/scrim";
import { wasMeantForAnother } from "../pressable/second-tap";
import { SheetPanel, type SuiteSheetProps } from "./sheet-panel";

export function SuiteSheet({ onClose, accessibilityLabel, ...panel }: SuiteSheetProps) {
  const { visible, title, dismissDisabled = false } = panel;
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
      <Scrim>
        {/* No button: a browser would give it the focus that belongs inside the sheet. */}
        <View
          aria-hidden
          onStartShouldSetResponder={() => !dismissDisabled}
          onResponderRelease={(event) => {
            if (!wasMeantForAnother(event)) requestClose();
          }}
          style={styles.fill}
        />
      </Scrim>
      {/* A window that reaches under the system's bars doesn't shrink for the keyboard by itself. */}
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
