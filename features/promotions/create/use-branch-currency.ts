import { useEffect, useState } from "react";
import {
  canReadPrivateRestaurantData,
  getSessionLifecycleRevision,
  useSessionStore,
} from "@/lib/account/session";
import { resolveBranchCurrency } from "@/lib/branch/branch-currency";
import { hydrateMarketMoney } from "@/lib/branch/market";

/** In which currency the selected branch sells; undefined until it is known. */
export function useBranchCurrency() {
  const session = useSessionStore((store) => store.session);
  const canRead = useSessionStore((store) =>
    canReadPrivateRestaurantData(store.hydrated, store.session),
  );
  const [currency, setCurrency] = useState<string>();

  async function readCurrency() {
    if (!canRead) return undefined;
    const revision = getSessionLifecycleRevision();
    await hydrateMarketMoney();
    const code = await resolveBranchCurrency();
    // Somebody else may see another branch. These calls may also just have renewed the token.
    if (getSessionLifecycleRevision() !== revision) return undefined;
    setCurrency(code);
    return code;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is read once for each session.
  useEffect(() => void readCurrency(), [canRead, session]);

  return { currency, readCurrency };
}
