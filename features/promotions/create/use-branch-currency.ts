import { useEffect, useState } from "react";
import { canReadPrivateRestaurantData, useSessionStore } from "@/lib/account/session";
import { resolveBranchCurrency } from "@/lib/branch/branch-currency";
import { hydrateMarketMoney } from "@/lib/branch/market";

/** In which currency the selected branch sells; undefined until it is known. */
export function useBranchCurrency() {
  const session = useSessionStore((store) => store.session);
  const canRead = useSessionStore((store) =>
    canReadPrivateRestaurantData(store.hydrated, store.session),
  );
  const [currency, setCurrency] = useState<string>();
  const [attempt, setAttempt] = useState(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another session may see another branch.
  useEffect(() => {
    if (!canRead) return;
    let isWanted = true;
    void hydrateMarketMoney()
      .then(resolveBranchCurrency)
      .then((code) => {
        if (isWanted) setCurrency(code);
      });
    return () => {
      isWanted = false;
    };
  }, [canRead, session, attempt]);

  return { currency, readAgain: () => setAttempt(attempt + 1) };
}
