export type ToastSurroundings = {
  navigationHeight: number;
  stickyHeight: number;
  /** How high an open sheet or dialog reaches; it stands on the keyboard while that is open. */
  overlayHeight: number;
  systemInset: number;
  minimumActionClearance: number;
  gap: number;
  keyboardVisible: boolean;
  /** How much of the window the keyboard covers; 0 where the window shrinks for it. */
  keyboardHeight: number;
};

/** How far above the window's lower edge toasts stand, clear of bars and of a screen's last button. */
export function suiteToastBottomOffset(around: ToastSurroundings): number {
  const inset = length(around.systemInset);
  const overlay = length(around.overlayHeight);
  const below = around.keyboardVisible
    ? length(around.keyboardHeight) + overlay
    : Math.max(
        length(around.navigationHeight) + length(around.stickyHeight) + overlay,
        length(around.minimumActionClearance),
      );
  return Math.max(inset, below) + length(around.gap);
}

function length(value: number) {
  return Number.isFinite(value) ? Math.max(0, value) : 0;
}
