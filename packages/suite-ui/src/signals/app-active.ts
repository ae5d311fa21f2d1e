import { useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { shareSubscription } from "./share-subscription";

let isActive = AppState.currentState === "active";

const subscribe = shareSubscription((notify) => {
  // It may have changed while nobody listened.
  isActive = AppState.currentState === "active";
  const subscription = AppState.addEventListener("change", (state) => {
    if (isActive === (state === "active")) return;
    isActive = !isActive;
    notify();
  });
  return () => subscription.remove();
});

/** Whether the app is in the foreground. */
export function useSuiteAppActive(): boolean {
  return useSyncExternalStore(subscribe, () => isActive);
}
