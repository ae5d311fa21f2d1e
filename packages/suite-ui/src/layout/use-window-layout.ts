/*
 * Shares one layout record of the window among its readers and renews it when the size has
 * changed.
 */
import { useSyncExternalStore } from "react";
import { Dimensions } from "react-native";
import { shareSubscription } from "../signals/share-subscription";
import { resolveSuiteLayout } from "./layout";

let layout = resolveSuiteLayout(0, 0);

const subscribe = shareSubscription((notify) => {
  const subscription = Dimensions.addEventListener("change", notify);
  return () => subscription.remove();
});

function readLayout() {
  const { width, height } = Dimensions.get("window");
  // `useSyncExternalStore` compares by identity, so a new record at every read would make it
  // render without end.
  if (width !== layout.width || height !== layout.height) {
    layout = resolveSuiteLayout(width, height);
  }
  return layout;
}

/** The layout of the window; all readers share the record and one subscription. */
export function useWindowLayout() {
  return useSyncExternalStore(subscribe, readLayout);
}
