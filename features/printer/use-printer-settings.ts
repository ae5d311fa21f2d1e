import { useSuiteToast } from "@tamzo/suite-ui";
import { useNavigation } from "expo-router";
import { useEffect, useState } from "react";
import { useStore } from "zustand";
import { createPrinterSettings } from "./printer-settings";

/** The printer's settings for one visit to their screen. */
export function usePrinterSettings() {
  const toast = useSuiteToast();
  const [store] = useState(() => createPrinterSettings(toast));
  const navigation = useNavigation();
  useEffect(() => {
    void store.getState().load();
  }, [store]);
  useEffect(() => {
    // On a phone a field keeps its focus until the screen is gone, and says nothing then.
    const forget = navigation.addListener("removed", () => void store.getState().leaveScreen());
    // The event comes when this has been cleaned up.
    return () => queueMicrotask(forget);
  }, [store, navigation]);
  return useStore(store);
}
