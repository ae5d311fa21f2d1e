import { useSuiteAppActive } from "@tamzo/suite-ui";
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useEffect } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useSessionStore } from "@/lib/account/session";
import { useMarketSnapshot } from "@/lib/branch/market";
import { inTurn } from "@/lib/in-turn";
import { useKitchenContext } from "@/lib/kitchen";
import { openStateAt } from "@/lib/kitchen/open-state";
import { activeKitchenCount } from "@/lib/order-model/kitchen-buckets";

/** The toolkit has a tag of its own while the app is developed. */
const TAG = "kitchen";

/** A browser can't take back what it has not granted yet. */
const oneByOne = inTurn();

/** Draws nothing. On a tablet that goes dark by itself, nobody would hear of the next order. */
export function KeepScreenOn() {
  const isSignedIn = useSessionStore((store) => store.session !== null);
  const isInFront = useSuiteAppActive();
  const isAtWork = useIsKitchenAtWork();
  const isNeeded = isSignedIn && isInFront && isAtWork;
  useEffect(() => {
    if (!isNeeded) return;
    void oneByOne(keepOn);
    return () => void oneByOne(letGo);
  }, [isNeeded]);
  return null;
}

function useIsKitchenAtWork(): boolean {
  const kitchen = useKitchenContext();
  const timeZone = useMarketSnapshot((market) => market.timezone);
  const openState = useByTheClock((now) => openStateAt(now, kitchen, timeZone));
  // While it is unknown whether the branch takes orders, one may come.
  const mayGetOrders = openState === "open" || openState === "unknown";
  return mayGetOrders || activeKitchenCount(kitchen.orders) > 0;
}

async function keepOn() {
  // Android forgets what a window was set to when it closes, the library doesn't: it would take the
  // next window for one that stays on already.
  await letGo();
  await activateKeepAwakeAsync(TAG).catch(() => {});
}

const letGo = () => deactivateKeepAwake(TAG).catch(() => {});
