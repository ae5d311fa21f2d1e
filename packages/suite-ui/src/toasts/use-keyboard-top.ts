import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** Where the on-screen keyboard begins, measured from the top of the window; undefined while hidden. */
export function useKeyboardTop(): number | undefined {
  const [top, setTop] = useState(() =>
    Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined,
  );
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
      setTop(endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener("keyboardDidHide", () => setTop(undefined));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return top;
}
