export type ToastSurroundings = {
  navigationHeight: number;
  stickyHeight: number;
  /** Of an open sheet, which stands on the keyboard while that is open. */
  sheetHeight: number;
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
  const sheet = length(around.sheetHeight);
  const below = around.keyboardVisible
    ? length(around.keyboardHeight) + sheet
    : Math.max(
        length(around.navigationHeight) + length(around.stickyHeight) + sheet,
        length(around.minimumActionClearance),
      );
  return Math.max(inset, below) + length(around.gap);
}

function length(value: number) {
  return Number.isFinite(value) ? Math.max(0, value) : 0;
}
