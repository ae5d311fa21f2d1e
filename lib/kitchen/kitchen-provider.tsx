/*
 * Runs one kitchen for everything below the provider and hands its state down through a React
 * context, whose null default tells the hooks that no provider is above.
 */
import { createContext, type ReactNode, useContext } from "react";
import { type KitchenState, useKitchen } from "./use-kitchen";

const KitchenContext = createContext<KitchenState | null>(null);

export function KitchenProvider({ children }: { children: ReactNode }) {
  return <KitchenContext value={useKitchen()}>{children}</KitchenContext>;
}

export const useOptionalKitchen = () => useContext(KitchenContext);

export function useKitchenContext(): KitchenState {
  const kitchen = useOptionalKitchen();
  if (!kitchen) throw new Error("useKitchenContext requires KitchenProvider");
  return kitchen;
}
