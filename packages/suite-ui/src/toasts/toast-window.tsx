import { type ReactNode, useState } from "react";
import { trackBarHeights } from "./bar-heights";
import { ToastColumn } from "./toast-column";
import { type ToastAvoidance, ToastAvoidanceContext } from "./toast-context";

type ToastWindowProps = {
  children?: ReactNode;
  /** Only one window at a time shows the toasts. */
  showsToasts: boolean;
};

/** The content of a window of the system, and above it the toasts, clear of this window's bars. */
export function ToastWindow({ children, showsToasts }: ToastWindowProps) {
  const [navigationHeight, setNavigationHeight] = useState(0);
  const [stickyHeight, setStickyHeight] = useState(0);
  const [overlayHeight, setOverlayHeight] = useState(0);
  // Made once: a bar that got another registry would have to be measured again.
  const [avoidance] = useState<ToastAvoidance>(() => ({
    navigation: trackBarHeights(setNavigationHeight),
    sticky: trackBarHeights(setStickyHeight),
    overlay: trackBarHeights(setOverlayHeight),
  }));
  return (
    <ToastAvoidanceContext value={avoidance}>
      {children}
      {showsToasts && <ToastColumn {...{ navigationHeight, stickyHeight, overlayHeight }} />}
    </ToastAvoidanceContext>
  );
}
