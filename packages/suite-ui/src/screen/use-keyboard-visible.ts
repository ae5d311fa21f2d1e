/*
 * Turns the keyboard's show and hide events into a flag, listening only while `enabled`.
 */
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

/** Whether the on-screen keyboard is open; always false while not enabled. */
export function useKeyboardVisible(enabled: boolean): boolean {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    if (!enabled) return;
    const shown = Keyboard.addListener("keyboardDidShow", () => setVisible(true));
    const hidden = Keyboard.addListener("keyboardDidHide", () => setVisible(false));
    return () => {
      shown.remove();
      hidden.remove();
      // Once the listeners are gone no hide event arrives, and a true would stay for good.
      setVisible(false);
    };
  }, [enabled]);
  return visible;
}
