import { useEffect, useState } from "react";
import { AccessibilityInfo, Platform } from "react-native";

/** Whether a screen reader is on; a browser can't tell, and the toolkit would always say yes. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    if (Platform.OS === "web") return;
    let answerCounts = true;
    AccessibilityInfo.isScreenReaderEnabled().then(
      (on) => answerCounts && setOn(on),
      () => {},
    );
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", (on) => {
      answerCounts = false;
      setOn(on);
    });
    return () => {
      answerCounts = false;
      subscription.remove();
    };
  }, []);
  return isOn;
}
