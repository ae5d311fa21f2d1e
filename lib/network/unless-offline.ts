import { StoreApiError } from "@tamzo/api-client";
import { useNetworkStore } from "./network-store";

/** As much time as the platform has to prove that it is there. */
const GRACE_MS = 4000;

/**
 * Waits for an order action's call, but once the app is offline not for its whole time limit: with
 * every order staff would stand before a ringing alert for a quarter of a minute. A call that
 * arrives after all does no harm, since the stored action then finds its work done.
 */
export function unlessOffline<Result>(call: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new StoreApiError("The platform can't be reached."));
    let limit: ReturnType<typeof setTimeout> | undefined;
    const follow = ({ phase } = useNetworkStore.getState()) => {
      if (phase === "offline") {
        limit ??= setTimeout(giveUp, GRACE_MS);
      } else {
        clearTimeout(limit);
        limit = undefined;
      }
    };
    follow();
    const stopFollowing = useNetworkStore.subscribe((network) => follow(network));
    call.then(resolve, reject).finally(() => {
      stopFollowing();
      clearTimeout(limit);
    });
  });
}
