import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { useKeyboardTop } from "../signals/keyboard-top";

/**
 * Keeps its content above the on-screen keyboard, wherever in the window it stands. The toolkit's
 * own view for this goes by its place in its parent, and doesn't know of a keyboard that was open
 * before it.
 */
export function SuiteKeyboardPane({ children }: { children?: ReactNode }) {
  const pane = useRef<ComponentRef<typeof View>>(null);
  const [bottom, setBottom] = useState(0);
  const keyboardTop = useKeyboardTop() ?? bottom;
  return (
    <View
      ref={pane}
      onLayout={() =>
        pane.current?.measureInWindow((_left, top, _width, height) => setBottom(top + height))
      }
      style={{ flex: 1, paddingBottom: Math.max(0, bottom - keyboardTop) }}
    >
      {children}
    </View>
  );
}
