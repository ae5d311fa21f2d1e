import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { useStore } from "zustand";
import { createPrinterSettings } from "./printer-settings";

/** The printer's settings for one visit to their screen. */
export function usePrinterSettings() {
  const toast = useSuiteToast();
  const [store] = useState(() => createPrinterSettings(toast));
  useEffect(() => {
    void store.getState().load();
  }, [store]);
  return useStore(store);
}
