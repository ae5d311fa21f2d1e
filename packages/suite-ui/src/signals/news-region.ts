import { Platform } from "react-native";
import { useLasting } from "./use-lasting";

/** Two changes that follow at once may reach the phone's screen as one. */
const SETTLED_AFTER_MS = 200;

const isPhone = Platform.OS !== "web";

/**
 * The live region of what comes up together with its text. A phone reads out only what changes in a
 * region that is there already, so this one becomes live a moment later. A browser reads what comes.
 */
export function useNewsRegion(): "none" | "polite" {
  const isSettled = useLasting(isPhone, SETTLED_AFTER_MS);
  return isPhone && !isSettled ? "none" : "polite";
}
