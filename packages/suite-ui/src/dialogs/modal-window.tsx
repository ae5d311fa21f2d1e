import { type ReactNode, useState } from "react";
import { Modal } from "react-native";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useIsInFront } from "../signals/screen-in-front";
import { useSpokenTitle } from "../signals/spoken-title";
import { SuiteToastViewport } from "../toasts/suite-toast-viewport";

export type ModalWindowProps = {
  /** Behind another screen, which a notice may open, the window waits until staff come back. */
  visible: boolean;
  /** Read out as the window opens. */
  title?: string;
  accessibilityLabel?: string;
  /** Nothing shows through. */
  isPage?: boolean;
  onRequestClose: () => void;
  children: ReactNode;
};

/** A window of the system above the app's own; toasts show in it while it is open. */
export function ModalWindow({
  visible: isWanted,
  title,
  accessibilityLabel = title,
  isPage = false,
  onRequestClose,
  children,
}: ModalWindowProps) {
  const isInFront = useIsInFront();
  const visible = isWanted && isInFront;
  const isStill = useSuiteReduceMotion();
  useSpokenTitle(title, visible);

  // A browser lays windows in the order in which they were mounted. An alert that opens over a
  // sheet has to lie above it there too, so each opening mounts a window of its own.
  const [opening, setOpening] = useState({ visible, count: visible ? 1 : 0 });
  if (opening.visible !== visible) {
    setOpening({ visible, count: opening.count + (visible ? 1 : 0) });
  }
  // Most windows of a screen are never opened.
  if (opening.count === 0) return null;

  return (
    <Modal
      key={opening.count}
      visible={visible}
      transparent={!isPage}
      presentationStyle={isPage ? "fullScreen" : undefined}
      animationType={isStill ? "none" : "fade"}
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={[...ORIENTATIONS]}
      onRequestClose={onRequestClose}
      aria-label={accessibilityLabel}
    >
      <SuiteToastViewport isOpen={visible}>{children}</SuiteToastViewport>
    </Modal>
  );
}

const ORIENTATIONS = [
  "portrait",
  "portrait-upside-down",
  "landscape",
  "landscape-left",
  "landscape-right",
] as const;
