/*
 * Keeps the setting's last known value outside React, shared by all users of the made hook. It
 * starts as false and follows the first answer and later events.
 */
import { useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";
import { shareSubscription } from "./share-subscription";

/** Makes a hook that tells whether something is on in the system's accessibility settings. */
export function systemSetting(
  changeEvent: "reduceMotionChanged" | "screenReaderChanged",
  ask: () => Promise<boolean>,
) {
  let isOn = false;
  const subscribe = shareSubscription((notify) => {
    // Turns false with the first event or the disconnect, so a slow answer can't overwrite newer
    // news.
    let answerCounts = true;

    function update(next: boolean) {
      if (next === isOn) return;
      isOn = next;
      notify();
    }

    ask().then(
      (answer) => answerCounts && update(answer),
      () => {},
    );
    const subscription = AccessibilityInfo.addEventListener(changeEvent, (next) => {
      answerCounts = false;
      update(next);
    });
    return () => {
      answerCounts = false;
      subscription.remove();
    };
  });
  return () => useSyncExternalStore(subscribe, () => isOn);
}
