import { useSuiteAppActive } from "@tamzo/suite-ui";
import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useEffect } from "react";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useSessionStore } from "@/lib/account/session";
import { followsHours } from "@/lib/branch/follows-hours";
import { useMarketSnapshot } from "@/lib/branch/market";
import { isWithinHours } from "@/lib/branch/opening-hours";
import { takesOrders } from "@/lib/branch/takes-orders";
import { inTurn } from "@/lib/in-turn";
import { useKitchenContext } from "@/lib/kitchen";

/** The toolkit has a tag of its own while the app is developed. */
const TAG = "kitchen";

/** A browser can't take back what it has not granted yet. */
const oneByOne = inTurn();

/** Draws nothing. On a tablet that goes dark by itself, nobody would hear of the next order. */
export function KeepScreenOn() {
  const isSignedIn = useSessionStore((store) => store.session !== null);
  const isInFront = useSuiteAppActive();
  const isAroundService = useIsAroundService();
  const isOpenByHand = useIsOpenByHand();
  const isNeeded = isSignedIn && isInFront && (isAroundService || isOpenByHand);
  useEffect(() => {
    if (!isNeeded) return;
    void oneByOne(keepOn);
    return () => void oneByOne(letGo);
  }, [isNeeded]);
  return null;
}

/** From now. The screen outlasts an afternoon break, and stays on for whoever wakes it early. */
const HOURS_AROUND_SERVICE = [0, -1, 1, 2, 3, 4, 5];

/**
 * By the opening hours alone. A pause ends by itself, and on a dark tablet nobody would hear what
 * comes after it.
 */
function useIsAroundService(): boolean {
  const { hours } = useKitchenContext();
  const timeZone = useMarketSnapshot((market) => market.timezone);
  return useByTheClock((now) =>
    HOURS_AROUND_SERVICE.some((ahead) =>
      isWithinHours(hours, new Date(now + ahead * 3_600_000), timeZone),
    ),
  );
}

/** Where staff open and close by hand, orders come at any hour, and again after a pause. */
function useIsOpenByHand(): boolean {
  const { profile, branch, pauseRecord } = useKitchenContext();
  return useByTheClock(
    (now) =>
      followsHours(branch) === false && (pauseRecord !== null || takesOrders(profile, branch, now)),
  );
}

async function keepOn() {
  // Android forgets what a window was set to when it closes, the library doesn't: it would take the
  // next window for one that stays on already.
  await letGo();
  await activateKeepAwakeAsync(TAG).catch(() => {});
}

const letGo = () => deactivateKeepAwake(TAG).catch(() => {});
