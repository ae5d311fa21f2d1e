import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
import { create } from "zustand";

type Windows = { newest: object | null; drawn: object | null };
const useWindows = create<Windows>()(() => ({ newest: null, drawn: null }));

/**
 * For larger letters or another language the phone opens the app's window anew, and closes the old
 * one only afterwards. What the old one then takes down would be missing in the new one, such as the
 * answer to taps on notifications: so the new one waits until the old one is empty.
 */
function OnlyWindow({ children }: { children?: ReactNode }) {
  const [self] = useState({});
  useLayoutEffect(() => useWindows.setState({ newest: self }), [self]);
  const isNext = useWindows(
    ({ newest, drawn }) => newest === self && (drawn === null || drawn === self),
  );
  return isNext && <Drawn self={self}>{children}</Drawn>;
}

function Drawn({ self, children }: { self: object; children: ReactNode }) {
  useEffect(() => {
    useWindows.setState({ drawn: self });
    return () => useWindows.setState({ drawn: null });
  }, [self]);
  return children;
}

const ToolkitWindow = ({ children }: { children?: ReactNode }) => children;

/** While the app is developed, the toolkit shows its warnings in a window of their own. */
export const windowOf = (_parameters: object, appKey?: string) =>
  appKey === "LogBox" ? ToolkitWindow : OnlyWindow;
