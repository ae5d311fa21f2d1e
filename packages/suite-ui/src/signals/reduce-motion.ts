import { useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";
import { isOldAndroid } from "./old-android";
import { shareSubscription } from "./share-subscription";

let isReduced = false;

const subscribe = shareSubscription((notify) => {
  let answerCounts = true;

  function update(reduced: boolean) {
    if (reduced === isReduced) return;
    isReduced = reduced;
    notify();
  }

  AccessibilityInfo.isReduceMotionEnabled().then(
    (reduced) => answerCounts && update(reduced),
    () => {},
  );
  const subscription = AccessibilityInfo.addEventListener("reduceMotionChanged", (reduced) => {
    answerCounts = false;
    update(reduced);
  });
  return () => {
    answerCounts = false;
    subscription.remove();
  };
});

/** Whether things should move as little as possible: the person asked for it, or the phone is old. */
export function useSuiteReduceMotion(): boolean {
  return useSyncExternalStore(subscribe, () => isReduced) || isOldAndroid;
}
