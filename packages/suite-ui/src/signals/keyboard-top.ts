import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/**
 * Where the on-screen keyboard begins, measured from the top of the window; undefined while it is
 * hidden, or nobody needs to know.
 */
export function useKeyboardTop(isNeeded = true): number | undefined {
  const [top, setTop] = useState(() =>
    isNeeded && Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined,
  );
  useEffect(() => {
    if (!isNeeded) return;
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
      setTop(endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener("keyboardDidHide", () => setTop(undefined));
    return () => {
      shown.remove();
      hidden.remove();
      setTop(undefined);
    };
  }, [isNeeded]);
  return top;
}
