import { useEffect, useState } from "react";
import { Platform } from "react-native";

/** Two changes that follow at once may reach the phone's screen as one. */
const SETTLED_AFTER_MS = 200;

/**
 * The live region of what comes up together with its text. A phone reads out only what changes in a
 * region that is there already, so this one becomes live a moment later. A browser reads what comes.
 */
export function useNewsRegion(): "none" | "polite" {
  const [isLive, setLive] = useState(Platform.OS === "web");
  useEffect(() => {
    const timer = setTimeout(() => setLive(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLive ? "polite" : "none";
}
