import { NavigationContext } from "expo-router/react-navigation";
import { useContext, useEffect, useState } from "react";

/** Whether no other screen covers the one around. It goes by the router's events, if there is one. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const stopFocus = navigation?.addListener("focus", () => setInFront(true));
    const stopBlur = navigation?.addListener("blur", () => setInFront(false));
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }, [navigation]);
  return isInFront;
}
