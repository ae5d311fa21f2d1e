import { useEffect, useRef } from "react";
import { Platform, type ViewInstance } from "react-native";

/**
 * Keeps clicks from what lies in a view. A browser takes the end of a swipe for one; a phone
 * doesn't.
 */
export function useClicksWithheld(isWithheld: boolean) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    if (Platform.OS !== "web" || !isWithheld) return;
    const element = view.current as unknown as HTMLElement;
    const withhold = (event: Event) => event.stopPropagation();
    element.addEventListener("click", withhold, true);
    return () => element.removeEventListener("click", withhold, true);
  }, [isWithheld]);
  return view;
}
